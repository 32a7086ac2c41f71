import {useEffect} from 'react';
import {log} from '@/core/log';
import {navigateByName, navigationRef} from '@/core/navigation/navigationRef';
import {stackTables} from '@/core/navigation/routeTables';
import {scheduleAfterInteractions} from '@/core/scheduler';
import {useAppStore} from '@/core/stores/useAppStore';
import {lookUp} from '@/design-tokens/lookUp';
import {readSpotloParams} from '../webView/spotloParams';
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

/** Opens the pending link above the home screen, once the user is signed in and the navigator is ready. */
export function useOpenPendingLink(isSignedIn: boolean) {
  const link = useDeepLink(state => (state.isOnHold ? null : state.pendingDeepLink));

  useEffect(() => {
    if (!link || !isSignedIn) return;
    let isCurrent = true;

    const open = async () => {
      const params = await paramsOfLink(link);
      if (!isCurrent) return;
      if (!navigationRef.isReady()) return void setTimeout(open, RETRY_MS);
      // Forgotten first: a screen that brings the app down on these parameters must not do so again at the next start.
      await clearPendingDeepLink();
      if (isMounted(link)) navigateByName(link.stack, {screen: link.screen, params});
    };

    scheduleAfterInteractions(open);
    return () => {
      isCurrent = false;
    };
  }, [link, isSignedIn]);
}
