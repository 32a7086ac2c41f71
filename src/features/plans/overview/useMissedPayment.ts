import {useFocusEffect} from '@react-navigation/native';
import {keepPreviousData, useQuery} from '@tanstack/react-query';
import {useCallback, useEffect, useRef} from 'react';
import {getInAppNotifications} from '@/core/api/notification';
import type {InAppNotification} from '@/core/api/records/notification';
import {useDataContext} from '@/core/homeData/useDataContext';
import {reloadNotifications} from '@/core/query/reloadNotifications';

export type MissedPayment = InAppNotification & {content?: {msisdn?: string; pricePlanId?: string}};

/** The number's first missed Plexano payment. It is checked again whenever the screen is returned to. */
export function useMissedPayment(msisdn: string) {
  const numbers = (useDataContext().linkedNumbersData.data ?? []).map(number => ({
    msisdn: number.msisdn,
    subscriberType: number.subscriberType,
    isDefault: number.isDefault,
    pricePlanId: number.planId,
    pricePlanName: number.planName,
  }));
  const {data, isFetching} = useQuery({
    queryKey: ['userNotifications', numbers],
    async queryFn() {
      const notifications = await getInAppNotifications(numbers);
      // As a failure, this leaves the banner as it is.
      if (!notifications) throw new Error('The notifications could not be loaded');
      return notifications as MissedPayment[];
    },
    enabled: numbers.length > 0,
    placeholderData: keepPreviousData,
    gcTime: 0,
  });
  const missed = data?.find(
    ({appletId, content}) => appletId === 'MISSED_PAYMENT_APPLET' && content?.msisdn === msisdn,
  );

  const isOwing = useRef(false);
  useEffect(() => {
    isOwing.current = Boolean(missed);
  });
  useFocusEffect(
    useCallback(() => {
      if (isOwing.current) reloadNotifications();
    }, []),
  );

  return {missedPayment: missed, isRechecking: Boolean(missed) && isFetching};
}
