export {VoiceShareStopSharingBeneficiaryDrawer} from './voiceShare/drawers';
export {stopFailureOf, type Failure} from './voiceShare/failures';
export {formatMinutesUsed} from './voiceShare/format';
export {useFailureDrawer} from './voiceShare/useFailureDrawer';
