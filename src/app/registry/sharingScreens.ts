/*
 * Holds the data-sharing, group-sharing and balances screens that the registry fetches as one
 * file. Two generations of data sharing stand side by side: the keys that begin with New lead to
 * the newer modules, and the other data-sharing keys to the older ones.
 */
import {DataShareLandingScreen} from '@/features/data-sharing/newer/DataShareLandingScreen';
import {DataShareSubscriberScreen as NewDataShareManageScreen} from '@/features/data-sharing/newer/DataShareSubscriberScreen';
import {NewUpdateLimitScreenWrapper} from '@/features/data-sharing/newer/NewUpdateLimitScreen';
import {DataShareScreen} from '@/features/data-sharing/older/DataShareScreen';
import {DataShareSubscriberScreen} from '@/features/data-sharing/older/DataShareSubscriberScreen';
import {UpdateLimitScreen} from '@/features/data-sharing/older/UpdateLimitScreen';
import {AddGroupMemberScreen} from '@/features/group-sharing/groupPlan/AddGroupMemberScreen';
import {SharwellScreen} from '@/features/group-sharing/groupPlan/SharwellScreen';
import {SharwellSubscriberScreen} from '@/features/group-sharing/groupPlan/SharwellSubscriberScreen';
import {VoiceShareLimitScreen} from '@/features/group-sharing/voiceShare/VoiceShareLimitScreen';
import {VoiceShareScreen} from '@/features/group-sharing/voiceShare/VoiceShareScreen';
import {BalancesScreen} from '@/features/landing/usage/BalancesScreen';

export const screens = {
  AddGroupMemberScreen: () => AddGroupMemberScreen,
  // It also ends what is shared, and that code would otherwise load at each start.
  BalancesScreen: () => BalancesScreen,
  DataShareScreen: () => DataShareScreen,
  DataShareSubscriberScreen: () => DataShareSubscriberScreen,
  // Both generations export a DataShareSubscriberScreen. The newer one is imported under this
  // key's name, so the alias above decides which of the two opens here.
  NewDataShareManageScreen: () => NewDataShareManageScreen,
  // The newer landing screen, whose name differs from the key.
  NewDataShareScreen: () => DataShareLandingScreen,
  // The key gives the module's wrapper, not a component of the key's own name.
  NewUpdateLimitScreen: () => NewUpdateLimitScreenWrapper,
  SharwellScreen: () => SharwellScreen,
  SharwellSubscriberScreen: () => SharwellSubscriberScreen,
  UpdateLimitScreen: () => UpdateLimitScreen,
  VoiceShareLimitScreen: () => VoiceShareLimitScreen,
  VoiceShareScreen: () => VoiceShareScreen,
};
