import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {changeUsername} from '@/core/api/user';
import {change} from '@/core/changes/change';
import {freshIdToken} from '@/core/session/refresh';
import {changePassword, refusalTextOf, TRY_AGAIN} from './api';

export const changePin = change({
  lock: 'PIN',
  about: () => 'PIN',
  send: ({pin}: {pin: string}) => changePassword(pin),
  words: {
    done: () => ({title: 'PIN changed.'}),
    refused: error => ({title: "Your PIN wasn't changed.", description: refusalTextOf(error) ?? TRY_AGAIN}),
    unconfirmed: () => ({
      title: "We couldn't confirm your new PIN.",
      description:
        'It may be in use already. Set it once more to be sure, or keep the old one in mind for your next login.',
    }),
  },
});

/** Opens the page on which the username is changed. Nothing has changed before that, so a lost answer is a plain failure. */
export const openUsernamePage = change({
  lock: 'username page',
  send: async (_input: void) => changeUsername(await freshIdToken()),
  judge: ({redirect_link: url}) => (url ? {page: {url}} : 'refused'),
  words: {unconfirmed: () => TECHNICAL_ISSUE},
});
