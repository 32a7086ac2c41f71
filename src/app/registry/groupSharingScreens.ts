/*
 * Holds the screens for group members and voice-share limits, each behind a function of the same
 * name. Reading a key gives that function, and only calling it gives the component, which is not
 * rendered yet.
 */
import {AddGroupMemberScreen} from '@/features/group-sharing/groupPlan/AddGroupMemberScreen';
import {SharwellScreen} from '@/features/group-sharing/groupPlan/SharwellScreen';
import {SharwellSubscriberScreen} from '@/features/group-sharing/groupPlan/SharwellSubscriberScreen';
import {VoiceShareLimitScreen} from '@/features/group-sharing/voiceShare/VoiceShareLimitScreen';
import {VoiceShareScreen} from '@/features/group-sharing/voiceShare/VoiceShareScreen';

export const screens = {
  AddGroupMemberScreen: () => AddGroupMemberScreen,
  SharwellScreen: () => SharwellScreen,
  SharwellSubscriberScreen: () => SharwellSubscriberScreen,
  VoiceShareLimitScreen: () => VoiceShareLimitScreen,
  VoiceShareScreen: () => VoiceShareScreen,
};
