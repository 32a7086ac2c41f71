import {useFocusEffect} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useCallback, useEffect, useRef} from 'react';
import type {InAppNotification} from '@/core/api/records/notification';
import {useNotificationsQuery} from '@/core/homeData/inAppNotifications';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';

export type MissedPayment = InAppNotification & {content?: {msisdn?: string; pricePlanId?: string}};

/** Renews the notifications on every screen, so that none asks for what has just been paid. */
const checkAgain = () => void queryClient.invalidateQueries({queryKey: keys.notifications()});

/**
 * The number's first missed Plexano payment. It is checked again whenever the screen is returned to. Until that has
 * succeeded it may have been paid already.
 */
export function useMissedPayment(msisdn: string) {
  const {data, isFetching, isError} = useQuery({...useNotificationsQuery(), staleTime: 0});
  const missed = (data as MissedPayment[] | undefined)?.find(
    ({appletId, content}) => appletId === 'MISSED_PAYMENT_APPLET' && content?.msisdn === msisdn,
  );

  const isOwing = useRef(false);
  useEffect(() => {
    isOwing.current = Boolean(missed);
  });
  useFocusEffect(
    useCallback(() => {
      if (isOwing.current) checkAgain();
    }, []),
  );

  return {missedPayment: missed, isChecking: isFetching, hasCheckFailed: isError, checkAgain};
}
