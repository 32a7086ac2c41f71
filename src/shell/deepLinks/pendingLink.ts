import {create} from 'zustand';
import {appStorage} from '@/core/storage/appStorage';

export type PendingDeepLink = {stack: string; screen: string; value?: string};

const key = 'pending-deep-link-store';

/** The one link that waits to be opened. It outlives restarts, and waits for a sign-in. */
export const useDeepLink = create(() => ({
  pendingDeepLink: null as PendingDeepLink | null,
  /** The app is about to restart, which would take a link opened now with it. */
  isOnHold: false,
  setPendingDeepLink,
  clearPendingDeepLink,
}));

export async function setPendingDeepLink(pendingDeepLink: PendingDeepLink): Promise<void> {
  useDeepLink.setState({pendingDeepLink});
  await appStorage({key, type: 'setItem', value: pendingDeepLink});
}

export async function clearPendingDeepLink(): Promise<void> {
  useDeepLink.setState({pendingDeepLink: null});
  await appStorage({key, type: 'removeItem'});
}

/** Takes up the link of an earlier run, unless a newer one has come. */
export async function restorePendingDeepLink() {
  const stored = await appStorage<PendingDeepLink | null>({key, type: 'getItem', value: null});
  if (stored?.stack && stored.screen) {
    useDeepLink.setState(({pendingDeepLink}) => ({pendingDeepLink: pendingDeepLink ?? stored}));
  }
}
