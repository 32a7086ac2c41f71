import type {ZolvaBottomSheetProps} from './types';

export const SHEET_INSET = 24;

export function topRowOf(sheet: ZolvaBottomSheetProps) {
  const {renderButtons = true, showCloseButton = true, closeButtonText = 'Close', dismissible = true} = sheet;
  const closeText = showCloseButton ? closeButtonText : '';
  const hasCloseIcon = !!sheet.showCloseIcon && dismissible;
  const hasText = !!(closeText || sheet.actionText);
  return {isDrawn: renderButtons && (hasText || hasCloseIcon), closeText, hasCloseIcon, hasText};
}

export const hasFooter = (sheet: ZolvaBottomSheetProps) =>
  !!(sheet.bottomButtonText || sheet.bottomButtonTextSecondary || sheet.bottomCustomContent);

/** `room` is what the keyboard leaves of the window. The sheet is never higher. */
export function sheetHeightsOf(sheet: ZolvaBottomSheetProps, windowHeight: number, room: number) {
  const {minHeightPercent = 80, maxHeightPercent = 90, scrollEnabled = true} = sheet;
  const share = (percent: number) => Math.min((windowHeight * percent) / 100, room);
  const height = share(minHeightPercent);
  // A low sheet would otherwise keep its question scrolled away behind the buttons that answer it.
  const grows = scrollEnabled && hasFooter(sheet);
  return {minHeight: height, maxHeight: grows ? Math.max(height, share(maxHeightPercent)) : height};
}

/** The space under the footer's buttons. */
export function footerBaseOf(sheet: ZolvaBottomSheetProps, bottomInset: number, isKeyboardUp: boolean) {
  if (isKeyboardUp) return 16;
  return Math.max(bottomInset, 16) + 16 + (topRowOf(sheet).isDrawn ? SHEET_INSET : 0);
}
