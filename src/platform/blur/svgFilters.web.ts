export const hasSvgFilters: boolean = true;
