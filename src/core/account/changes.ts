import {getPlexanoPaymentURL} from '@/core/api/subscription';
import {deleteUserProfile, LinkingMsisdn} from '@/core/api/user';
import type {LinkAccountResult, ProfileDeletionAnswer} from '@/core/api/records/user';
import {change, serviceWords} from '@/core/changes/change';
import {SPENDING} from '@/core/changes/locks';
import {judgePage} from '@/core/changes/verdicts';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {lower} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {keys} from '@/core/query/keys';
import {freshIdToken} from '@/core/session/refresh';
import {TECHNICAL_ISSUE} from './technicalIssue';

/** Deletes the picture and display name that the gateway keeps; the login stays. */
export const deleteProfile = change({
  lock: 'profile',
  about: () => 'Your profile',
  send: ({msisdn}: {msisdn: string}) => deleteUserProfile(msisdn),
  judge: ({status}) => (status === 'Success' ? 'done' : 'refused'),
  alters: () => [keys.userProfile()],
  words: {
    done: reply => ({title: reply?.title || 'Your profile has been deleted.', icon: reply?.icon || 'TickLarge'}),
    refused(error) {
      const {icon} = refusalOf<ProfileDeletionAnswer>(error);
      return {...serviceWords(error), ...(icon && {icon})};
    },
    unconfirmed: () => ({
      title: "We couldn't confirm the deletion.",
      description: 'Your profile may be gone already. Look at your name and picture before you try again.',
    }),
  },
});

/** Links a number at once, or gives the address of the page on which that goes on. */
export const linkNumber = change({
  lock: 'linked number',
  about: () => 'Linking a number',
  send: async (linkOtherNumber: 'true' | 'false') => LinkingMsisdn(await freshIdToken(), linkOtherNumber),
  judge: ({redirect, statusMessage}) => (redirect === true || lower(statusMessage) === 'success' ? 'done' : 'refused'),
  touches: () => [keys.linkedNumbersSummary(), keys.linkedNumbers()],
  words: {
    refused(error) {
      const {statusMessage, title, subtitle, iconName} = refusalOf<LinkAccountResult>(error);
      if (statusMessage !== 'Error') return TECHNICAL_ISSUE;
      return {
        title: title || 'Error',
        description: subtitle || 'Error linking your number',
        icon: iconName || 'Info',
      };
    },
    unconfirmed: () => ({
      title: "We couldn't confirm that your number was linked.",
      description: 'Look at your linked numbers before you try again.',
    }),
  },
});

/** Opens the page on which a missed payment is made. Nothing is paid before that, so a lost answer is a plain failure. */
export const payMissedPayment = change({
  lock: SPENDING,
  about: ({msisdn}: {msisdn: string; pricePlanId: string}) => `Payment for ${formatPhoneNumberWithSpacing(msisdn)}`,
  send: ({msisdn, pricePlanId}) => getPlexanoPaymentURL(msisdn, pricePlanId),
  judge: (reply, {msisdn}) => judgePage(reply, true, {purchase_type: 'Plexano', msisdn}),
  words: {refused: () => TECHNICAL_ISSUE, unconfirmed: () => TECHNICAL_ISSUE},
});
