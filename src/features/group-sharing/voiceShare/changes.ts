import {removeVoiceShareBeneficiary} from '@/core/api/account';
import {change} from '@/core/changes/change';
import {formatSANWithPrefixZero} from '@/core/format/phone';
import {unbroken} from '@/core/format/values';
import {keys} from '@/core/query/keys';
import {
  activateVoiceShare,
  addVoiceShareBeneficiary,
  deactivateVoiceShare,
  updateVoiceShareBeneficiary,
  type MinuteLimitRequest,
  type Sharing,
} from './api';
import {activationFailureOf, failureOf, isKnownRefusal, mapVoiceShareError, NOT_SHARED, statusCodeOf} from './failures';

const nameOf = (msisdn: string) => unbroken(formatSANWithPrefixZero(msisdn));
const beneficiaryOf = ({beneficiaryMsisdn}: Sharing) => nameOf(beneficiaryMsisdn);

const unconfirmed = () => ({
  title: "We couldn't confirm your change.",
  description: 'Check your VoiceShare before you try again.',
});

/** The list also tells how many edits are left. */
const ofHost = {
  lock: 'VoiceShare',
  hasCodeOfRefusal: isKnownRefusal,
  alters: () => [keys.voiceShareBeneficiaries(), keys.voiceShareReceived()],
  touches: () => [keys.voiceShareStatus()],
};

export const switchVoiceShare = change({
  ...ofHost,
  isSwitch: true,
  about: () => 'VoiceShare',
  send: ({msisdn, isOn}: {msisdn: string; isOn: boolean}) =>
    isOn ? activateVoiceShare(msisdn) : deactivateVoiceShare(msisdn),
  alters: () => [keys.voiceShareStatus(), ...ofHost.alters()],
  words: {
    unconfirmed,
    done: (_answer, {isOn}) => ({title: `VoiceShare is ${isOn ? 'on' : 'off'}.`}),
    refused: (error, {isOn}) =>
      isOn ? activationFailureOf(error) : failureOf('Error deactivating voice share', error),
  },
});

export const shareMinutes = change({
  ...ofHost,
  about: beneficiaryOf,
  send: (request: MinuteLimitRequest) => addVoiceShareBeneficiary(request),
  words: {
    unconfirmed,
    done: (_answer, sharing) => ({title: `You now share minutes with ${beneficiaryOf(sharing)}.`}),
    refused: error => ({title: NOT_SHARED, description: mapVoiceShareError(statusCodeOf(error))}),
  },
});

export const limitMinutes = change({
  ...ofHost,
  about: beneficiaryOf,
  send: (request: MinuteLimitRequest) => updateVoiceShareBeneficiary(request),
  words: {
    unconfirmed,
    done: (_answer, sharing) => ({title: `The minute limit of ${beneficiaryOf(sharing)} has been changed.`}),
    refused: error => failureOf('Error Updating Voice Share', error),
  },
});

const stopRefused = (error: unknown) => failureOf('Error stopping voice share', error);

export const stopSharingMinutes = change({
  ...ofHost,
  about: beneficiaryOf,
  send: (sharing: Sharing) => removeVoiceShareBeneficiary(sharing),
  words: {
    unconfirmed,
    refused: stopRefused,
    done: (_answer, sharing) => ({title: `You no longer share minutes with ${beneficiaryOf(sharing)}.`}),
  },
});

/** Asked for by the beneficiary. Its status then tells whether there is still something to receive. */
export const stopReceivingMinutes = change({
  ...ofHost,
  about: ({msisdn}) => nameOf(msisdn),
  send: (sharing: Sharing) => removeVoiceShareBeneficiary(sharing),
  alters: () => [keys.voiceShareStatus(), keys.voiceShareBeneficiaries()],
  words: {
    unconfirmed,
    refused: stopRefused,
    done: (_answer, {msisdn}) => ({title: `${nameOf(msisdn)} no longer shares minutes with you.`}),
  },
});
