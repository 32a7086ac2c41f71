/** The top bar of most pages of this area. */
export const CLOSE_AT_RIGHT = {customNavCloseButton: 'Close', navCloseButtonAlign: 'right'} as const;
