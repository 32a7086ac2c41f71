import type {LayoutChangeEvent, ViewStyle} from 'react-native';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {getTopOffset, type ScreenFrame} from './getAppBarHeight';

export type StickyFooterLayout = {
  isScrollContent: boolean;
  contentOffset: number;
  stickyFooterStyle?: ViewStyle;
  stickyFooterheight: number;
  height: number;
};

type MeasuredContent = ScreenFrame & {event: LayoutChangeEvent; stickyFooterheight?: number};

/** Pins a footer to the bottom of the screen under short content; under long content it scrolls along. */
export function onLayoutEvent({event, stickyFooterheight = 0, ...frame}: MeasuredContent): StickyFooterLayout {
  const {height} = event.nativeEvent.layout;
  const contentOffset = frame.appDimensions.height - height;
  if (stickyFooterheight >= contentOffset) return {isScrollContent: true, contentOffset, stickyFooterheight: 0, height};

  const bottom = getTopOffset(frame) + ZolvaConst.baseContainerSpacing - contentOffset;
  const stickyFooterStyle: ViewStyle = {position: 'absolute', width: '100%', bottom};
  return {isScrollContent: false, contentOffset, stickyFooterStyle, stickyFooterheight, height};
}
