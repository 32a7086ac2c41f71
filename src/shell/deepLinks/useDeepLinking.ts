import {useEffect} from 'react';
import {pause} from '@/core/helpers/pause';
import {log} from '@/core/log';
import {LINK_MARK} from '@/core/navigation/fromLink';
import {navigateByName, navigationRef} from '@/core/navigation/navigationRef';
import {stackTables} from '@/core/navigation/routeTables';
import {scheduleAfterInteractions} from '@/core/helpers/scheduler';
import {useAppStore} from '@/core/stores/useAppStore';
import {lookUp} from '@/design-tokens/lookUp';
import {readSpotloParams} from '../webView/spotloParams';
import {deepLinkAddListener} from './deepLinkListener';
import {readPairList} from './linkText';
import {clearPendingDeepLink, useDeepLink, type PendingDeepLink} from './pendingLink';

const RETRY_MS = 600;

/** The ciphers stay out of the app's start. Without them the link keeps its own address. */
async function fetchArcadeUrl() {
  try {
    const {getEncryptedArcadeUrl} = await import('../webView/arcadeUrl');
    return getEncryptedArcadeUrl(useAppStore.getState().appStoreZust.userData?.defaultLinkedNumber?.msisdn);
  } catch (error) {
    log.warn('encryptMsisdn error:', error);
    return null;
  }
}

/** Later pairs replace earlier ones, the fields of the hot-spot page included. */
async function paramsOfLink({stack, value}: PendingDeepLink): Promise<Record<string, unknown>> {
  const arcadeUrl = stack === 'ArcadeGameStack' ? await fetchArcadeUrl() : null;
  return Object.fromEntries(
    readPairList(value).flatMap(([key, text]) => {
      if (key === 'type' && text === 'spotlo') return Object.entries(readSpotloParams());
      return [[key, key === 'url' ? (arcadeUrl ?? text) : text]];
    }),
  );
}

/** The navigator would open a stack's first screen in place of one that the stack does not hold. */
const isMounted = ({stack, screen}: PendingDeepLink) =>
  lookUp(stackTables, stack)?.some(route => route.name === screen);

/** Opens a stack's screen with the parameters of a pair list as soon as the navigator is ready, and forgets the link. */
export async function opendeeplink(stack?: string, screen?: string, value?: string) {
  if (!stack || !screen) return;
  const link = {stack, screen, value};
  const pending = useDeepLink.getState().pendingDeepLink;
  const params = await paramsOfLink(link);
  while (!navigationRef.isReady()) await pause(RETRY_MS);
  // A newer link has taken this one's place meanwhile.
  if (useDeepLink.getState().pendingDeepLink !== pending) return;
  // Forgotten first: a screen that brings the app down on these parameters must not do so again at the next start.
  await clearPendingDeepLink();
  // The mark comes last, so that no pair of the link can take its place.
  if (isMounted(link)) navigateByName(stack, {screen, params: {...params, ...LINK_MARK}});
}

export const useDeepLinking = () => ({deepLinkAddListener, opendeeplink});

/** A duty of the signed-in home, so that a link opens only after a sign-in, and above the home screen. */
export function useOpenPendingLink() {
  const link = useDeepLink(state => (state.isOnHold ? null : state.pendingDeepLink));

  useEffect(() => {
    if (!link) return;
    // Once queued the task cannot be cancelled, so it looks again.
    const isStillPending = () => useDeepLink.getState().pendingDeepLink === link;
    return scheduleAfterInteractions(() => isStillPending() && opendeeplink(link.stack, link.screen, link.value));
  }, [link]);
}
