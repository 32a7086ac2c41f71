/** Android works an SVG filter out in software, into a bitmap as large as the drawing. */
export const hasSvgFilters: boolean = false;
