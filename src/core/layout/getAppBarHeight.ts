import {ZolvaConst} from '@/design-tokens/enumerations';
import type {AppDimensions} from './useAppDimensions';

export type ScreenFrame = {appDimensions: AppDimensions; insets?: {top?: number} | null};

/** The top inset, or the platform's usual bar height on a screen that has none. */
export function getTopOffset({appDimensions, insets}: ScreenFrame): number {
  return (
    insets?.top || (appDimensions.platformOs === 'android' ? ZolvaConst.appBarHeightAndroid : ZolvaConst.appBarHeight)
  );
}

export const getAppBarHeight = (frame: ScreenFrame) => (frame.appDimensions.showDrawer ? 0 : getTopOffset(frame));
