import {useState} from 'react';
import {LinkingMsisdn} from '@/core/api/user';
import type {LinkAccountResult} from '@/core/api/records/user';
import {SPENDING, useLocks, whenFree} from '@/core/changes/locks';
import {pause} from '@/core/helpers/pause';
import {isLayerOpen} from '@/core/layout/Layer';
import {log} from '@/core/log';
import {forceTokenRefresh} from '@/core/session/refresh';
import {restartInSession, triggerLoginRedirect} from '@/core/session/session';
import {watchForSignOut} from '@/core/session/signOuts';
import {decodeJWTToken, readHeldTokens} from '@/core/session/tokens';
import {showLoading, showResult} from '@/core/stores/overlay';
import type {ErrorData} from '@/core/stores/useErrors';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {openLink} from '@/platform/links';
import {TECHNICAL_ISSUE} from './technicalIssue';

function resultOf({statusMessage, title, subtitle, iconName}: LinkAccountResult): ErrorData {
  if (statusMessage?.toLowerCase() === 'success') {
    return {
      title,
      description: subtitle,
      icon: iconName,
      errorTriggerEvent: 'Done',
      successTriggerEvent: 'autoLinking',
    };
  }
  if (statusMessage !== 'Error') return TECHNICAL_ISSUE;
  return {
    title: title || 'Error',
    description: subtitle || 'Error linking your number',
    icon: iconName || 'Info',
    errorTriggerEvent: 'Done',
  };
}

/** Starts linking: the linking page opens, or the result sheet tells the outcome. Never fails. */
export async function linkANumber(linkOtherNumber: 'true' | 'false') {
  try {
    const answer = (await LinkingMsisdn(readHeldTokens().id_token ?? '', linkOtherNumber)) ?? {};
    if (answer.redirect !== true) showResult(resultOf(answer));
    else if (!answer.redirectUrl || !(await openLink(answer.redirectUrl))) showResult(TECHNICAL_ISSUE);
  } catch (error) {
    log.warn('linkANumber error:', error);
    showResult(TECHNICAL_ISSUE);
  }
}

const LOOK_AGAIN_MS = 500;

/** A restart would end an order under way, and take its outcome along before the user has read it. */
async function waitForOrder() {
  if (!useLocks.getState()[SPENDING]) return;
  await whenFree(SPENDING);
  do await pause(LOOK_AGAIN_MS);
  while (isLayerOpen());
}

/**
 * A new default number arrives inside the identity token, from which only the start-up rebuilds everything. Tells
 * whether the app restarts; without new tokens it goes to the login instead.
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
  if (!tokens?.id_token || hasSignedOut()) return;
  const claims = decodeJWTToken(tokens.id_token);
  if (claims.default_number || claims.ebu_default_number) await restartInSession();
  else showResult(NOT_VERIFIED);
}

/** `linkANumber` for a button: a second press does nothing, and `isLinking` holds until the answer is handled. */
export function useLinkedNumber() {
  const [isLinking, setIsLinking] = useState(false);
  const guarded = useGuardedAction(async (linkOtherNumber: 'true' | 'false') => {
    setIsLinking(true);
    await linkANumber(linkOtherNumber);
    setIsLinking(false);
  });
  return {linkANumber: guarded, isLinking, verifyLinkNumbers};
}
