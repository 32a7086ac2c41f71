import {UpdateConsent} from '@/core/api/account';
import {activateRoaming, deactivateRoaming, deRegisterDisability, registerDisability} from '@/core/api/profile';
import type {DisabilityDeregistration, DisabilityRegistration, RoamingType} from '@/core/api/records/user';
import {updateUser, uploadProfileImage} from '@/core/api/user';
import {change} from '@/core/changes/change';
import {reasonsOf, verdictIn} from '@/core/changes/verdicts';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {keys} from '@/core/query/keys';
import {appendPicture, type PickedPicture} from '@/platform/pictures';
import {disabilityKey} from './accessibility/useDisability';
import type {ConsentItem} from './consent/catalogue';
import {consentsKey} from './consent/useConsent';
import {noticeOf} from './roaming/roamingAlert';

/** The services of this area say that a change was taken with an answer: an empty one leaves it open. */
const judge = verdictIn;

/** Each consent has a lock of its own. */
export const setConsent = ({title, ApiTitle}: ConsentItem) =>
  change({
    lock: `consent ${ApiTitle}`,
    about: () => title,
    isSwitch: true,
    send: ({msisdn, status}: {msisdn: string; status: boolean}) =>
      UpdateConsent(msisdn, {description: ApiTitle, title: ApiTitle, ApiTitle, status}),
    judge,
    alters: ({msisdn}) => [consentsKey(msisdn)],
    words: {
      refused: () => ({title: `“${title}” could not be changed.`}),
      unconfirmed: () => ({
        title: `We couldn't confirm your choice for “${title}”.`,
        description: 'Look at its switch before you try again.',
      }),
    },
  });

const ofProfile = {lock: 'profile', judge, alters: () => [keys.userProfile()]};

export const changeDisplayName = change({
  ...ofProfile,
  about: () => 'Display name',
  send: ({displayName}: {displayName: string}) => updateUser({displayName}),
  words: {
    done: (_answer, {displayName}) => ({
      title: 'Display name changed.',
      description: `Your display name was changed to ${displayName}.`,
    }),
    refused: () => ({title: 'Your display name could not be changed.'}),
    unconfirmed: ({displayName}) => ({
      title: "We couldn't confirm your new display name.",
      description: `You may be called ${displayName} already. Look at your profile before you try again.`,
    }),
  },
});

async function upload(picture: PickedPicture) {
  const form = new FormData();
  await appendPicture(form, 'file', picture, `PickedApp-${Date.now()}`);
  return uploadProfileImage(form);
}

export const changePicture = change({
  ...ofProfile,
  about: () => 'Profile picture',
  send: ({picture}: {picture: PickedPicture}) => upload(picture),
  words: {
    done: () => ({title: 'Profile picture changed.'}),
    refused: error => ({title: 'Error', description: reasonsOf(error)[0] ?? 'Please try again'}),
    unconfirmed: () => ({
      title: "We couldn't confirm your new profile picture.",
      description: 'Look at your profile before you try again.',
    }),
  },
});

const ofDisability = {
  lock: 'disability',
  about: () => 'Disability',
  judge,
  alters: ({msisdn}: {msisdn: string}) => [disabilityKey(msisdn)],
};

type Registration = {msisdn: string; request: DisabilityRegistration};

export const registerForSupport = change({
  ...ofDisability,
  send: ({msisdn, request}: Registration) => registerDisability(msisdn, request),
  words: {
    done: () => ({
      title: 'Registration complete.',
      description: 'You have registered your disability status with Orvane.',
    }),
    refused: () => ({title: 'You could not be registered at this time.'}),
    unconfirmed: () => ({
      title: "We couldn't confirm your registration.",
      description: 'Look at your disability status before you try again.',
    }),
  },
});

type Deregistration = {msisdn: string; request: DisabilityDeregistration};

export const deregisterFromSupport = change({
  ...ofDisability,
  send: ({msisdn, request}: Deregistration) => deRegisterDisability(msisdn, request),
  words: {
    done: () => ({
      title: 'You have deregistered your disability.',
      description: 'You can register again if required.',
    }),
    refused: () => ({title: 'You could not be deregistered at this time.'}),
    unconfirmed: () => ({
      title: "We couldn't confirm that you have been deregistered.",
      description: 'Look at your disability status before you try again.',
    }),
  },
});

type RoamingSwitch = {msisdn: string; type: RoamingType; isWanted: boolean};

/** "Done" means that the network has accepted the change. It makes it later, and tells so by SMS. */
export const switchRoaming = change({
  lock: 'roaming',
  about: ({msisdn}: RoamingSwitch) => formatPhoneNumberWithSpacing(msisdn),
  send: ({msisdn, type, isWanted}) => (isWanted ? activateRoaming : deactivateRoaming)(msisdn, type),
  judge: ({statusCode}) => (textOf(statusCode) === '0' ? 'done' : 'refused'),
  alters: ({msisdn}) => [keys.roamingStatus(msisdn)],
  touches: () => [keys.linkedNumbers()],
  words: {
    done(_answer, {isWanted}) {
      const {title, body, icon} = noticeOf(isWanted);
      return {title, description: body, icon};
    },
    refused: (_error, {isWanted}) => ({title: `Roaming could not be ${isWanted ? 'activated' : 'deactivated'}.`}),
    unconfirmed: ({isWanted}) => ({
      title: `${isWanted ? 'Activation' : 'Deactivation'} not confirmed yet`,
      description: `Roaming may still be switched ${isWanted ? 'on' : 'off'}. Look at its switches before you try again.`,
    }),
  },
});
