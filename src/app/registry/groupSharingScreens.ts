import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  AddGroupMemberScreen: () => UnbuiltScreen,
  SharwellScreen: () => UnbuiltScreen,
  SharwellSubscriberScreen: () => UnbuiltScreen,
  VoiceShareLimitScreen: () => UnbuiltScreen,
  VoiceShareScreen: () => UnbuiltScreen,
};
