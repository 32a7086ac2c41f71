import {useEffect} from 'react';
import {create} from 'zustand';
import {useDataContext} from '@/core/homeData/useDataContext';
import {device} from '@/platform/device';

/** While either flag is set, the app shows the update prompt and nothing else. */
export const useAppUpdates = create(() => ({
  isForceUpdates: false,
  isNewVersionAvailable: false,
  /** Keeps the notice away for this run, even when the server never heard of the answer. */
  isNoticeAnswered: false,
}));

const partsOf = (version: string) => version.split('.').map(part => Number(part) || 0);

export function isVersionBelow(installed: string, required: string) {
  const [have, need] = [partsOf(installed), partsOf(required)];
  const length = Math.max(have.length, need.length);
  const differences = Array.from({length}, (_, index) => (have[index] ?? 0) - (need[index] ?? 0));
  return (differences.find(difference => difference !== 0) ?? 0) < 0;
}

/** Raises the update prompt when the user's profile asks for it. Only an answer in the prompt lowers it. */
export function useUpdateChecks() {
  const profile = useDataContext().userData.data;

  useEffect(() => {
    if (!profile) return;
    const isTooOld = isVersionBelow(device.readFacts().appVersion, String(profile.appRequiredVersion ?? ''));
    if (isTooOld) useAppUpdates.setState({isForceUpdates: true});
    if (profile.showAppNotification && !useAppUpdates.getState().isNoticeAnswered) {
      useAppUpdates.setState({isNewVersionAvailable: true});
    }
  }, [profile]);
}
