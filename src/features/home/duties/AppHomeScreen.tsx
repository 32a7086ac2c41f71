import {useFocusEffect} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import type {UserProfile} from '@/core/api/records/user';
import {APP_CONST, CREDENTIALS} from '@/core/config/holders';
import {scheduleWhenIdle} from '@/core/helpers/scheduler';
import {useDataContext} from '@/core/homeData/useDataContext';
import {isTakenOver} from '@/core/session/roads';
import {takeOnNewNumbers} from '@/core/session/session';
import {readUserSummary, storeUserSummary} from '@/core/session/userSummary';
import {setIsFirstTimeUser, useAppStore} from '@/core/stores/useAppStore';
import {useViewState} from '@/core/stores/useViewState';
import {useOpenPendingLink} from '@/shell/deepLinks/useDeepLinking';
import {usePushSetUp} from '@/shell/push/pushSetUp';
import {useUpdateChecks} from '@/shell/updates/updateChecks';
import {logDeviceInfoInit} from './logDeviceInfoInit';
import {rewardsECheck} from './rewardsECheck';

const GUEST_VIEW_DELAY = 500;
const LOOK_AGAIN_MS = 10_000;

/** Draws nothing: it carries the duties of a signed-in stay. They start in this order, and nothing waits for them. */
export function AppHomeScreen() {
  const user = useAppStore(state => state.appStoreZust.userData);
  const profile = useDataContext().userData.data;
  const firstNumber = user?.linkedCustomers[0]?.msisdn;

  useEffect(() => void setIsFirstTimeUser(false), []);
  useOpenPendingLink();
  usePushSetUp();
  // Without a number the mark is kept, for the start that follows the linking.
  useEffect(() => void (firstNumber && rewardsECheck(firstNumber)), [firstNumber]);
  useUpdateChecks();
  useEffect(() => void (profile && rememberProfile(profile)), [profile, user]);
  useFocusEffect(takeOnNewNumbersHere);
  useOnce(() => user && !APP_CONST.isSimulator && scheduleWhenIdle(() => logDeviceInfoInit(user)));
  useOnce(() => !user?.defaultLinkedNumber && trackGuestView());

  return null;
}

function useOnce(duty: () => unknown) {
  const run = useEffectEvent(duty);
  useEffect(() => void run(), []);
}

/** The login screens greet a returning user with these. */
function rememberProfile({avatar, displayName, firstLogin, lastLogin, userId, profileCompletion}: UserProfile) {
  const summary = readUserSummary();
  if (summary) storeUserSummary({...summary, avatar, displayName, firstLogin, lastLogin, userId, profileCompletion});
}

const isRenewalOwed = () => CREDENTIALS.value?.isRenewalOwed === true && !isTakenOver();

/**
 * Only while Home is shown: elsewhere the user may be paying from the old number. A renewal that got no answer may bring
 * the number that was just linked, so it is made up for here too and not only at the next visit.
 */
function takeOnNewNumbersHere() {
  let isShown = true;
  let nextLook: ReturnType<typeof setTimeout>;

  async function look(isDue: boolean) {
    if (isDue) await takeOnNewNumbers(() => isShown);
    if (isShown) nextLook = setTimeout(() => void look(isRenewalOwed()), LOOK_AGAIN_MS);
  }

  void look(true);
  return () => {
    isShown = false;
    clearTimeout(nextLook);
  };
}

function trackGuestView() {
  if (useViewState.getState().viewState === 'error') return;
  setTimeout(() => trackScreenView(ScreenName.GUEST_HOME_SCREEN), GUEST_VIEW_DELAY);
}
