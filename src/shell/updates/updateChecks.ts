import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {create} from 'zustand';
import {updateUserAppNotificationPreference} from '@/core/api/user';
import {isOrdering, untilOrderIsRead} from '@/core/changes/waitForOrder';
import {useDataContext} from '@/core/homeData/useDataContext';
import {isLayerOpen} from '@/core/layout/Layer';
import {onSignOut} from '@/core/session/signOuts';
import {device} from '@/platform/device';

export const useAppForecUpdates = create<{isForceUpdates: boolean; setForceUpdates: (isForced: boolean) => void}>(
  set => ({
    isForceUpdates: false,
    setForceUpdates: isForceUpdates => set({isForceUpdates}),
  }),
);

type NewVersionNotification = {
  isNewVersionAvailable: boolean;
  /** Keeps the notice away for this run, even when the server never heard of the answer. */
  isAnswered: boolean;
  /** Lowering the flag counts as the answer. */
  setNewVersionAvailable: (isAvailable: boolean) => void;
};

export const useNewVersionNotification = create<NewVersionNotification>(set => ({
  isNewVersionAvailable: false,
  isAnswered: false,
  setNewVersionAvailable: isNewVersionAvailable => set({isNewVersionAvailable, isAnswered: !isNewVersionAvailable}),
}));

// The prompt would greet the former user and answer in their name. The next login raises it again.
onSignOut(() => {
  useAppForecUpdates.setState({isForceUpdates: false});
  useNewVersionNotification.setState({isNewVersionAvailable: false});
});

/** While this holds, the app shows the update prompt and nothing else. */
export function useNeedsUpdate() {
  const isForced = useAppForecUpdates(state => state.isForceUpdates);
  return useNewVersionNotification(state => state.isNewVersionAvailable) || isForced;
}

const partsOf = (version: string) => version.split('.').map(part => Number(part) || 0);

export function isVersionBelow(installed: string, required: string) {
  const [have, need] = [partsOf(installed), partsOf(required)];
  const length = Math.max(have.length, need.length);
  const differences = Array.from({length}, (_, index) => (have[index] ?? 0) - (need[index] ?? 0));
  return (differences.find(difference => difference !== 0) ?? 0) < 0;
}

function checkAppForceUpdates(requiredVersion?: string | null) {
  const isTooOld = isVersionBelow(device.readFacts().appVersion, String(requiredVersion ?? ''));
  if (isTooOld) useAppForecUpdates.getState().setForceUpdates(true);
}

function checkForAppUpdate(showAppNotification?: boolean) {
  const {isAnswered, setNewVersionAvailable} = useNewVersionNotification.getState();
  if (showAppNotification && !isAnswered) setNewVersionAvailable(true);
}

export const useForceUpdates = () => ({checkAppForceUpdates});

export function useAppUpdate() {
  const {userData} = useDataContext();

  async function updateUserAppNotificationFrequency(frequency: number) {
    await updateUserAppNotificationPreference(frequency);
    await userData.refetch();
    useNewVersionNotification.getState().setNewVersionAvailable(false);
  }

  return {checkForAppUpdate, updateUserAppNotificationFrequency};
}

async function untilFree() {
  if (isOrdering() || isLayerOpen()) await untilOrderIsRead();
}

/**
 * Raises the update prompt when the user's profile asks for it. It takes away whatever page or sheet is open, a payment too,
 * so it waits until the caller's screen is shown and free. Only an answer or a sign-out lowers it.
 */
export function useUpdateChecks() {
  const profile = useDataContext().userData.data;

  useFocusEffect(
    useCallback(() => {
      let isShown = true;
      // Never at once: a browser's address would still name the page that was left, and open it again after the prompt.
      void untilFree().then(() => {
        if (!isShown) return;
        checkAppForceUpdates(profile?.appRequiredVersion);
        checkForAppUpdate(profile?.showAppNotification);
      });
      return () => void (isShown = false);
    }, [profile]),
  );
}
