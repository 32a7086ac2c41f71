/** A sheet fills a phone's width. On a wide window it stands in the middle, so that its rows can be read at a glance. */
export const sheetColumn = {alignSelf: 'center', width: '100%', maxWidth: 650} as const;
