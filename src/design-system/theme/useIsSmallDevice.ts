/*
 * Compares the app's current width with a fixed limit: 329 is small, 330 is not.
 */
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaConst} from '@/design-tokens/enumerations';

export const useIsSmallDevice = () =>
  useAppDimensions(state => state.appDimensions.width < ZolvaConst.smallDeviceBreakpoint);
