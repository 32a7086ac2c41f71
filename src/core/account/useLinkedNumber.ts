import type {LinkAccountResult} from '@/core/api/records/user';
import {useChange} from '@/core/changes/useChange';
import {waitForOrder} from '@/core/changes/waitForOrder';
import {forceTokenRefresh, oweRenewal} from '@/core/session/refresh';
import {restartInSession, triggerLoginRedirect} from '@/core/session/session';
import {watchForSignOut} from '@/core/session/signOuts';
import {decodeJWTToken} from '@/core/session/tokens';
import {showLoading, showResult} from '@/core/stores/overlay';
import type {ErrorData} from '@/core/stores/useErrors';
import {openLink} from '@/platform/links';
import {linkNumber} from './changes';
import {TECHNICAL_ISSUE} from './technicalIssue';

/** Opens the page on which linking goes on, or tells of the number, with a button that restarts the app to take it on. */
async function goOn({redirect, redirectUrl, title, subtitle, iconName}: LinkAccountResult) {
  if (redirect !== true) {
    return showResult({
      title: title || 'Your number has been linked.',
      description: subtitle,
      icon: iconName || 'TickLarge',
      errorTriggerEvent: 'Done',
      successTriggerEvent: 'autoLinking',
    });
  }
  // The page may take the app's place.
  const hasSignedOut = watchForSignOut();
  await waitForOrder();
  if (hasSignedOut()) return;
  if (!redirectUrl || !(await openLink(redirectUrl, {leadsBack: true}))) showResult(TECHNICAL_ISSUE);
}

/**
 * A new default number arrives inside the identity token, from which only the start-up rebuilds everything. Tells
 * whether the app restarts; when the session is over it goes to the login instead.
 */
export async function restartWithLinkedNumber() {
  const hasSignedOut = watchForSignOut();
  await waitForOrder();
  if (hasSignedOut()) return false;
  // Never released: both ways out, the restart and a sign-out, take the loader away.
  showLoading();
  const tokens = await forceTokenRefresh();
  if (hasSignedOut()) return false;
  await (tokens ? restartInSession() : triggerLoginRedirect());
  return tokens !== null;
}

const NOT_VERIFIED: ErrorData = {
  title: 'You number isn’t verified.',
  description: 'Check the verification link that was sent to you via SMS or try to link your number again.',
  subDescription: '',
  icon: 'Fault',
  defaultButton: false,
  errorTriggerEvent: 'LinkNumber',
  secondaryButtonText: 'Cancel',
  secondaryButtonTextBorder: true,
};

/** Restarts the app when fresh tokens name a default number, and offers to link again when they do not. */
async function verifyLinkNumbers() {
  const hasSignedOut = watchForSignOut();
  const tokens = await forceTokenRefresh();
  if (!tokens?.id_token || tokens.isRenewalOwed || hasSignedOut()) return;
  const claims = decodeJWTToken(tokens.id_token);
  if (claims.default_number || claims.ebu_default_number) await restartInSession();
  else showResult(NOT_VERIFIED);
}

/** Starts linking. The linking page opens, or the result sheet tells the outcome. */
export function useLinkedNumber() {
  const {run, isBusy: isLinking} = useChange(linkNumber, {ownLoader: true});

  async function linkANumber(linkOtherNumber: 'true' | 'false') {
    const how = await run(linkOtherNumber);
    if (how?.kind === 'done' && how.answer) await goOn(how.answer);
    // The number may have been linked all the same.
    if (how?.kind === 'unconfirmed') oweRenewal();
  }

  return {linkANumber, isLinking, verifyLinkNumbers};
}
