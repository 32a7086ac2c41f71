/*
 * Decides whether a feature's screen may open, from a flag, the user's applet lists and the focus
 * of the screen. The lists depend on the number and the dashboard data.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {useUserApplets} from '@/core/api/applets';
import type {LandingAppletLists} from '@/core/api/records/applets';
import {useFlag} from '@/core/config/appConfig';
import type {FlagKey} from '@/core/config/keys';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {goBackOrHome} from '@/core/navigation/navigationRef';

const holdsApplet = (lists: LandingAppletLists | null | undefined, appletId: string) =>
  [lists?.discover, lists?.applets, lists?.more].some(list => recordsOf(list).some(({id}) => textOf(id) === appletId));

/** Lets a screen open when its flag is on and the user's tiles hold its applet, and else leaves it. `checking` ends only by opening. */
export function useFeatureGate(appletId: string, configKey: FlagKey) {
  const {msisdn, userEnabled, dashboardData} = useDataContext();
  const applets = useUserApplets(msisdn, dashboardData.data, userEnabled && msisdn !== '');
  const isSwitchedOn = useFlag(configKey);
  const isShown = useIsFocused();
  const [checking, setChecking] = useState(true);

  // A background refresh of the dashboard does not count as waiting once its data is there, but a
  // fetch of the applets does.
  const isWaiting = applets.isFetching || (dashboardData.isFetching && !dashboardData.data);
  const isOffered = !applets.isError && holdsApplet(applets.data, appletId);
  // A flag that is off refuses at once, without waiting for the lists.
  const isRefused = !isSwitchedOn || (!isWaiting && !isOffered);
  if (checking && !isWaiting && !isRefused) setChecking(false);

  useEffect(() => {
    // A covered screen holds its refusal back until it has the focus again, so that it does not
    // close whatever lies over it.
    if (isRefused && isShown) goBackOrHome();
  }, [isRefused, isShown]);

  return {checking};
}
