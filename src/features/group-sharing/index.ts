export {stopReceivingMinutes} from './voiceShare/changes';
export {VoiceShareStopSharingBeneficiaryDrawer} from './voiceShare/drawers';
export {formatMinutesUsed} from './voiceShare/format';
