import {ZolvaConst} from '@/design-tokens/enumerations';

const SPACING = ZolvaConst.baseContainerSpacing;

export type GridRules = {
  /** Cells take their weight and fill their slot. On by default. */
  autoWidth?: boolean;
  /** The width of every cell; snapping, dots and arrows need it. */
  colMinWidth?: number;
  /** The right margin of every cell, the last included. */
  colCustomSpacing?: number;
  scrollEnabled?: boolean;
  /** One cell for each page, without margins. */
  fullscreen?: boolean;
  /** Keeps a margin after the last cell of a scroller or a column. On by default. */
  marginLastChild?: boolean;
  microCol?: boolean;
  microColXs?: boolean;
  /** Centres up to four cells, without scrolling, when they fit. */
  centerAlignContent?: boolean;
};

/** The right margin of a cell in a row. */
export function gapAfter(rules: GridRules, {isLast = false, isScrolling = false} = {}) {
  const {colCustomSpacing, autoWidth = true, fullscreen, marginLastChild = true, microCol, microColXs} = rules;
  if (colCustomSpacing !== undefined) return colCustomSpacing;
  if (!autoWidth) return SPACING / 3;
  if (fullscreen) return 0;
  if (isLast) return isScrolling && marginLastChild ? SPACING + 8 : 0;
  if (microColXs) return 4;
  return microCol ? 8 : SPACING;
}

export function arrangeRow(rules: GridRules, count: number, windowWidth: number) {
  const {colMinWidth, centerAlignContent = false, scrollEnabled = false} = rules;
  const fits = colMinWidth !== undefined && count > 0 && colMinWidth * count <= windowWidth;
  const isCentred = centerAlignContent && fits && count <= 4;
  return {isCentred, isScrolling: scrollEnabled ? !isCentred : fits};
}

/** A page is one or two cells with their gaps, so that every page starts at the edge of a cell. */
export function pagesOf(rules: GridRules, count: number) {
  if (!rules.colMinWidth) return {pageCount: 0, interval: 0};
  const cellsPerPage = rules.fullscreen || count <= 3 ? 1 : 2;
  return {pageCount: Math.ceil(count / cellsPerPage), interval: cellsPerPage * (rules.colMinWidth + gapAfter(rules))};
}
