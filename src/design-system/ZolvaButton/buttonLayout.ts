/*
 * Works out a button's box from its props: padding, least width, corner radius and whether it
 * fills its row, and apart from that how far a sticky button stands off the bottom. A padding
 * given by the caller wins over the usual one, even when it is 0.
 */
import type {ZolvaButtonProps} from './types';

type Setting = {hasGradient: boolean; isSmallDevice: boolean};

function usualPadding({type, compact, padding = true}: ZolvaButtonProps, {hasGradient, isSmallDevice}: Setting) {
  if (!padding) return {vertical: 0, horizontal: 0};
  if (type === 'hyperLink') return {vertical: 8, horizontal: 0};
  if (type === 'circle') return compact ? {vertical: 6, horizontal: 6} : {vertical: 12, horizontal: 12};
  // A gradient button gets 1 less on each side: 14 becomes 13 and 16 becomes 15. The 10 of a small
  // device stays 10.
  const less = hasGradient ? 1 : 0;
  return {vertical: (compact ? 8 : 14) - less, horizontal: isSmallDevice ? 10 : (compact ? 24 : 16) - less};
}

export function buttonSizeOf(props: ZolvaButtonProps, setting: Setting) {
  const {type, compact, maxWidth = true, fullWidth = false} = props;
  const padding = usualPadding(props, setting);
  // Circles and links never get a least width or fill a row, whatever `fullWidth` says.
  const hasMinWidth = maxWidth && type !== 'circle' && type !== 'hyperLink';
  const minWidth = compact ? 32 : 176;
  return {
    paddingVertical: props.paddingVertical ?? padding.vertical,
    paddingHorizontal: props.paddingHorizontal ?? padding.horizontal,
    minWidth: hasMinWidth && !fullWidth ? minWidth : 0,
    fillsRow: hasMinWidth && fullWidth,
    borderRadius: type === 'hyperLink' ? 0 : (props.borderRadius ?? (type === 'circle' ? 1000 : 24)),
  };
}

/** The distance of a sticky button from the bottom, given the inset that the screen frame keeps free. */
export function stickyBottomOf(props: ZolvaButtonProps, inset: number, hasCameraIsland: boolean) {
  // A custom distance of 0 counts as not set and falls through to the sum below.
  if (props.stickyBottomPosCustom) return props.stickyBottomPosCustom;
  // With an inset of 64 this adds 96, or 64 beside a camera island, so the button stands at 160 or
  // 128.
  const roomForSecondary = props.stickyBottomHasSecondary ? inset * (hasCameraIsland ? 1 : 1.5) : 0;
  return inset + roomForSecondary - (props.theme === 'tertiary' ? 16 : 0);
}
