import {restartWithLinkedNumber} from '@/core/account/useLinkedNumber';
import {trackNavigation} from '@/core/analytics/useAnalytics';
import {waitForOrder} from '@/core/changes/waitForOrder';
import {goBack} from '@/core/navigation/navigationRef';
import {authNativeValidateSession, isSignedInAfterStart} from '@/core/session/session';
import {incomingLinks} from '@/platform/incomingLinks';
import {extractParamsFromURL, extractUtmFromParams, mapRechargeDeepLink} from './linkText';
import {restorePendingDeepLink, setPendingDeepLink, useDeepLink} from './pendingLink';

async function finishLinking() {
  useDeepLink.setState({isOnHold: true});
  useDeepLink.setState({isOnHold: await restartWithLinkedNumber()});
}

/** The number may have been linked all the same, or the user's tokens revoked. */
async function endLinking() {
  await waitForOrder();
  await authNativeValidateSession();
}

/** What follows when the linking page or the PIN page sends the user back. */
const RETURNS = new Map<string, () => unknown>([
  ['linking-success', finishLinking],
  ['linking-cancel', endLinking],
  ['linking-error', endLinking],
  ['changePin-cancel', goBack],
  ['changePin-error', goBack],
]);

async function handleOpenURL(address: string) {
  const params = extractParamsFromURL(address);
  const {stack, screen, value, activeState, status} = params;

  const utm = extractUtmFromParams(params);
  if (utm) trackNavigation(utm);

  if (stack && screen) await setPendingDeepLink({...mapRechargeDeepLink(stack, screen, value), value});

  // Anybody can send such a link, and the tokens of the last user are still on the phone.
  const onReturn = RETURNS.get(`${activeState}-${status}`);
  if (onReturn && (await isSignedInAfterStart())) await onReturn();
}

/** Reads the link that launched the app and every later one. Gives back its own end. */
export function deepLinkAddListener() {
  void incomingLinks
    .takeLaunchLink()
    .catch(() => null)
    .then(address => Promise.all([address && handleOpenURL(address), restorePendingDeepLink()]));
  return incomingLinks.subscribe(handleOpenURL);
}
