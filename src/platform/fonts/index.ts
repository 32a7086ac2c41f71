/** Whether text may be drawn. On the phone the faces are part of the build, under the names of their files. */
export const useBrandFonts = (): boolean => true;
