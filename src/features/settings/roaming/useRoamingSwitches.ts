import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import type {RoamingType} from '@/core/api/records/user';
import {useChange} from '@/core/changes/useChange';
import {recordsOf} from '@/core/helpers/json';
import {sortBy} from '@/core/helpers/lists';
import {showResult} from '@/core/stores/overlay';
import {useRoaming} from '@/features/buy';
import {switchRoaming} from '../changes';
import {
  hasComeTrue,
  hasExpired,
  isActive,
  keepAlert,
  newAlert,
  readAlert,
  removeAlert,
  type RoamingAlert,
} from './roamingAlert';

const POLL_INTERVAL = 15_000;

/** A change that the network has accepted is stored, and locks the switches. One that may have been lost does neither. */
type Awaited = RoamingAlert & {isUnconfirmed?: boolean};

/** One number's roaming types and balance, the way to switch a type, and the change that is still on its way. */
export function useRoamingSwitches(msisdn: string) {
  const roaming = useRoaming();
  const {roamingData, isRefetchingRoamingData, refetchRoamingData, refetchLinkedNumbersData, setselectedMsisdn} =
    roaming;
  const {run, isBusy} = useChange(switchRoaming, {ownLoader: true, ownEnding: true});
  // Unset until the store has been read.
  const [alert, setAlert] = useState<Awaited | null>();
  const [isRetrying, setIsRetrying] = useState(false);
  const types = recordsOf(roamingData?.roamingTypes).sort(sortBy('index'));
  const hasTypes = types.length > 0;
  const isOn = types.some(isActive);
  const isFulfilled = !!alert && hasTypes && hasComeTrue(alert, types);
  const pending = hasTypes && alert && !isFulfilled ? alert : undefined;

  useEffect(() => {
    setselectedMsisdn(msisdn);
    void readAlert(msisdn).then(setAlert);
  }, [msisdn, setselectedMsisdn]);

  // The balance may have grown by a purchase on the page above.
  useFocusEffect(useCallback(() => void refetchLinkedNumbersData({cancelRefetch: false}), [refetchLinkedNumbersData]));

  // A record that outlived its change would lock the switches as soon as roaming was switched back elsewhere.
  useEffect(() => {
    if (!alert || !hasTypes || isRefetchingRoamingData) return;
    if (isFulfilled || hasExpired(alert)) void removeAlert(msisdn).then(() => setAlert(null));
  }, [alert, hasTypes, isFulfilled, isRefetchingRoamingData, msisdn]);

  // Home's roaming applet reads the same query, so it follows by itself.
  useEffect(() => {
    if (!pending) return;
    const timer = setInterval(() => void refetchRoamingData(), POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [pending, refetchRoamingData]);

  const isLocked = (type: RoamingType) =>
    (pending !== undefined && !pending.isUnconfirmed) || (isOn && !isActive(type));

  async function change(type: RoamingType, isWanted: boolean) {
    if (isLocked(type)) return;
    const how = await run({msisdn, type, isWanted});
    const asked = newAlert(msisdn, type, isWanted);
    if (how?.kind === 'done') {
      await keepAlert(asked);
      setAlert(asked);
    } else if (how?.kind === 'unconfirmed') {
      setAlert({...asked, title: how.words.title!, body: how.words.description!, isUnconfirmed: true});
    } else if (how && !how.isTold) showResult(how.words);
  }

  async function retry() {
    setIsRetrying(true);
    await refetchRoamingData();
    setIsRetrying(false);
  }

  return {
    types,
    isOn,
    pending,
    isLocked,
    change,
    balance: roaming.linkedNumbersData?.find(number => number.msisdn === msisdn)?.roamingBalance?.totalRemaining,
    isWaiting: isBusy || alert === undefined || (roaming.isLoadingRoamingData && !isRetrying),
    isRetrying,
    retry,
  };
}
