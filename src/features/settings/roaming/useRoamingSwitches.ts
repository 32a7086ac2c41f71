import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import type {RoamingType} from '@/core/api/records/user';
import {recordsOf} from '@/core/helpers/json';
import {sortBy} from '@/core/helpers/lists';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useRoaming} from '@/features/buy';
import {showNotice} from '../notices';
import {hasExpired, keepAlert, newAlert, readAlert, removeAlert, type RoamingAlert} from './roamingAlert';

const POLL_INTERVAL = 15_000;

/** One number's roaming types and balance, the way to switch a type, and the change that is still on its way. */
export function useRoamingSwitches(msisdn: string) {
  const roaming = useRoaming();
  const {roamingData, isRefetchingRoamingData, refetchRoamingData, refetchLinkedNumbersData, setselectedMsisdn} =
    roaming;
  // Unset until the store has been read.
  const [alert, setAlert] = useState<RoamingAlert | null>();
  const [activity, setActivity] = useState<'changing' | 'retrying'>();
  const types = recordsOf(roamingData?.roamingTypes).sort(sortBy('index'));
  const hasTypes = types.length > 0;
  const isOn = types.some(type => type.active === true);
  const pending = hasTypes && alert && alert.status !== isOn ? alert : undefined;

  useEffect(() => {
    setselectedMsisdn(msisdn);
    void readAlert(msisdn).then(setAlert);
  }, [msisdn, setselectedMsisdn]);

  // The balance may have grown by a purchase on the page above.
  useFocusEffect(useCallback(() => void refetchLinkedNumbersData({cancelRefetch: false}), [refetchLinkedNumbersData]));

  // A record that outlived its change would lock the switches as soon as roaming was switched back elsewhere.
  useEffect(() => {
    if (!alert || !hasTypes || isRefetchingRoamingData) return;
    if (alert.status === isOn || hasExpired(alert)) void removeAlert(msisdn).then(() => setAlert(null));
  }, [alert, hasTypes, isOn, isRefetchingRoamingData, msisdn]);

  // Home's roaming applet reads the same query, so it follows by itself.
  useEffect(() => {
    if (!pending) return;
    const timer = setInterval(() => void refetchRoamingData(), POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [pending, refetchRoamingData]);

  const isLocked = (type: RoamingType) => pending !== undefined || (isOn && type.active !== true);

  const change = useGuardedAction(async (type: RoamingType, isWanted: boolean) => {
    if (isLocked(type)) return;
    setActivity('changing');
    const answer = await (isWanted ? roaming.enableRoaming : roaming.disableRoaming)(msisdn, type).catch(() => null);
    if (answer?.statusCode === '0') {
      const accepted = newAlert(msisdn, isWanted);
      await keepAlert(accepted);
      setAlert(accepted);
    } else showNotice(`Roaming could not be ${isWanted ? 'activated' : 'deactivated'}.`, 'Please try again later.');
    void refetchRoamingData();
    setActivity(undefined);
  });

  async function retry() {
    setActivity('retrying');
    await refetchRoamingData();
    setActivity(undefined);
  }

  const isRetrying = activity === 'retrying';
  return {
    types,
    isOn,
    pending,
    isLocked,
    change,
    balance: roaming.linkedNumbersData?.find(number => number.msisdn === msisdn)?.roamingBalance?.totalRemaining,
    isWaiting: activity === 'changing' || alert === undefined || (roaming.isLoadingRoamingData && !isRetrying),
    isRetrying,
    retry,
  };
}
