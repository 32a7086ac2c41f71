/*
 * Lays several children out as a weighted row, equal columns, a full-width stack or a horizontal
 * scroller. Unwanted children are dropped first; `arrangeRow` then decides from the remaining
 * count and the window's width whether a row scrolls or is centred. `slotOf` sizes each cell, and
 * only rows, scrolling or not, wrap the content in a themed `Cell`.
 */
import {Children, isValidElement, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaConst, type AlignFlex, type Color, type ViewDimensions} from '@/design-tokens/enumerations';
import {getThemeBgColor} from '@/design-tokens/themeColors';
import {useIsDarkMode} from '../theme';
import {GridScroller, type ScrollerOptions} from './GridScroller';
import {arrangeRow, gapAfter, pagesOf, type GridRules} from './layout';

type CellLook = {theme?: Color; borderRadius?: boolean; borderLeft?: boolean};

type ZolvaGridProps = GridRules &
  CellLook &
  ScrollerOptions & {
    testID?: string;
    children?: ReactNode;
    /** The weight of each cell. */
    col?: readonly number[];
    /** Leaves out the cell at this position in this width class. */
    colHidden?: readonly [number, ViewDimensions];
    /** Stacks the cells in this width class. */
    colFullWidth?: ViewDimensions;
    columnView?: boolean;
    columnViewCols?: number;
    marginFirstChild?: boolean;
    marginFirstChildGap?: number;
    align?: AlignFlex;
    /** At most as wide as the layout's fixed body. */
    maxWidth?: boolean;
    style?: StyleProp<ViewStyle>;
  };

type CellProps = ZolvaGridProps & {isFirst: boolean};

const SPACING = ZolvaConst.baseContainerSpacing;

/** A row of cells, equal columns, or a snapping scroller with page dots. A lone child is drawn as it is. */
export function ZolvaGrid(props: ZolvaGridProps) {
  const {children, col, colHidden, colMinWidth, columnView, columnViewCols = 2, align = 'center'} = props;
  const {autoWidth = true, marginLastChild = true} = props;
  const {width, viewDimensions, bodyWidthFixed} = useAppDimensions(state => state.appDimensions);

  // A lone child skips the wrapper too, so `testID` and `style` have no effect on it. An array
  // with a single entry still becomes a grid.
  if (!Array.isArray(children)) return children;

  // `toArray` has already removed null, undefined and booleans, so the position in `colHidden`
  // counts only the children that are left.
  const items = Children.toArray(children).filter(
    (item, index) => item !== '' && !(colHidden?.[0] === index && colHidden[1] === viewDimensions),
  );
  const isStacked = props.colFullWidth === viewDimensions;
  const isRow = !isStacked && !columnView;
  const {isCentred, isScrolling} = arrangeRow(isRow ? props : {}, items.length, width);

  const slotOf = (index: number): ViewStyle => {
    const isLast = index === (col ?? items).length - 1;
    // Checked before stacking, so columns keep their width even in the `colFullWidth` class. With
    // a width of 800 and two columns, a cell is 800 / 2 - 24 = 376 wide, but at most 48% of the
    // grid.
    if (columnView) {
      // Beside the side bar the grid is much narrower than the window.
      return {width: width / columnViewCols - 24, maxWidth: `${100 / columnViewCols - 2}%`, marginBottom: SPACING};
    }
    if (isStacked) return {minWidth: '100%', marginBottom: isLast && !marginLastChild ? 0 : SPACING};
    // Weights of 2 and 1 split the row two to one, and a missing weight counts as 1. Equal minimum
    // and maximum widths pin a cell to `colMinWidth`. The first cell's left margin is dropped in a
    // centred row, where it would shift the cells sideways.
    return {
      flex: autoWidth ? (col?.[index] ?? 1) : undefined,
      minWidth: colMinWidth,
      maxWidth: colMinWidth,
      marginLeft: index === 0 && props.marginFirstChild && !isCentred ? props.marginFirstChildGap || 8 : 0,
      marginRight: gapAfter(props, {isLast, isScrolling}),
    };
  };

  const cells = items.map((item, index) => (
    <View key={isValidElement(item) ? item.key : index} style={slotOf(index)}>
      {isRow ? (
        <Cell {...props} isFirst={index === 0}>
          {item}
        </Cell>
      ) : (
        item
      )}
    </View>
  ));

  // `alignContent` knows no baseline, so the lines are packed at the start instead.
  const alignment = {alignItems: align, alignContent: align === 'baseline' ? 'flex-start' : align} as const;
  return (
    <View testID={props.testID} style={[{maxWidth: props.maxWidth ? bodyWidthFixed : '100%'}, props.style]}>
      {isScrolling ? (
        <GridScroller {...props} {...pagesOf(props, items.length)}>
          {cells}
        </GridScroller>
      ) : (
        <View style={[!isStacked && styles.row, alignment, isCentred && styles.centred, columnView && styles.spread]}>
          {cells}
        </View>
      )}
    </View>
  );
}

/**
 * Each cell has a transparent border of 1 from the start, so a divider only colours its left side
 * and adds padding. The first cell gets none, having no neighbour on its left.
 */
function Cell({theme = 'tertiary', borderRadius, borderLeft, colShadowSpacing, isFirst, children}: CellProps) {
  const {bg, borderColor} = getThemeBgColor({theme, isDarkMode: useIsDarkMode()});
  const divided = borderLeft && !isFirst && {borderLeftColor: borderColor, paddingLeft: SPACING};
  return (
    <View style={[styles.cell, {backgroundColor: bg}, borderRadius && styles.rounded, divided]}>
      {colShadowSpacing ? <View style={styles.shadowRoom}>{children}</View> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  centred: {justifyContent: 'center'},
  spread: {justifyContent: 'space-between'},
  cell: {borderWidth: 1, borderColor: 'transparent'},
  rounded: {borderRadius: 8},
  shadowRoom: {margin: 12},
});
