/*
 * Answers each data-sharing key with the same UnbuiltScreen, so these keys differ in name but not
 * in component.
 */
import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  DataShareScreen: () => UnbuiltScreen,
  DataShareSubscriberScreen: () => UnbuiltScreen,
  NewDataShareManageScreen: () => UnbuiltScreen,
  NewDataShareScreen: () => UnbuiltScreen,
  NewUpdateLimitScreen: () => UnbuiltScreen,
  UpdateLimitScreen: () => UnbuiltScreen,
};
