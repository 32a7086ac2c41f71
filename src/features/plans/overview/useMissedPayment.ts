import {useFocusEffect} from '@react-navigation/native';
import {keepPreviousData, useQuery} from '@tanstack/react-query';
import {useCallback, useEffect, useRef} from 'react';
import type {InAppNotification} from '@/core/api/records/notification';
import {fetchNotifications, useNotificationNumbers} from '@/core/homeData/inAppNotifications';
import {reloadNotifications} from '@/core/query/reloadNotifications';

export type MissedPayment = InAppNotification & {content?: {msisdn?: string; pricePlanId?: string}};

/** The number's first missed Plexano payment. It is checked again whenever the screen is returned to. */
export function useMissedPayment(msisdn: string) {
  const numbers = useNotificationNumbers();
  const {data, isFetching} = useQuery({
    queryKey: ['userNotifications', numbers],
    queryFn: () => fetchNotifications(numbers) as Promise<MissedPayment[]>,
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
