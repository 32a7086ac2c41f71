import {useQuery, type UseQueryResult} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {getBanners, useUserApplets} from '@/core/api/applets';
import {getDashboard, upcomingBillQuery} from '@/core/api/balance';
import {getInboxNotifications} from '@/core/api/notification';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {getSubscriptionPromoQuery, getSubscriptionQuery} from '@/core/api/subscription';
import {createUser, getUser, linkedNumbersQuery, userLinkedNumbers} from '@/core/api/user';
import {scheduleWhenIdle} from '@/core/helpers/scheduler';
import {navigationRef} from '@/core/navigation/navigationRef';
import {keys} from '@/core/query/keys';
import {HANDED_DOWN} from '@/core/query/queryClient';
import {isNumberDisabled} from '@/core/session/userData';
import {useAppStore} from '@/core/stores/useAppStore';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {useDefaultMsisdn} from './selectedNumber';

export type DataContextValue = ReturnType<typeof useFetchData>;

type LinkedNumbersData = Pick<
  UseQueryResult<LinkedNumberSummary[]>,
  | 'data'
  | 'error'
  | 'isSuccess'
  | 'isLoading'
  | 'isFetching'
  | 'isError'
  | 'isLoadingError'
  | 'isRefetching'
  | 'refetch'
>;

/** The summary comes quickly and stands in until the detailed list has arrived. */
function useLinkedNumbersData(msisdn: string, enabled: boolean): LinkedNumbersData {
  const segment = useCustomerProfileType(state => state.customerProfileType);
  const summary = useQuery({
    queryKey: keys.linkedNumbersSummary(msisdn),
    queryFn: () => userLinkedNumbers(segment, 'true'),
    enabled,
  });
  const detailed = useQuery({...linkedNumbersQuery(msisdn, segment), enabled});
  const data = detailed.data ?? summary.data;
  const {error, isError, isLoadingError, refetch} = detailed;
  useRetryOnNextScreen(isError, refetch);

  return {
    data,
    error,
    isError,
    isLoadingError,
    isSuccess: data !== undefined && !isError,
    isLoading: !detailed.data && (summary.isLoading || detailed.isLoading),
    isFetching: summary.isFetching || detailed.isFetching,
    isRefetching: detailed.isRefetching,
    refetch,
  };
}

const currentScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/** Many screens need the numbers, and none of them would ask again for a list that failed before it opened. */
function useRetryOnNextScreen(hasFailed: boolean, refetch: (options: {cancelRefetch: boolean}) => unknown) {
  useEffect(() => {
    if (!hasFailed) return undefined;
    let last = currentScreen();
    return navigationRef.addListener('state', () => {
      const now = currentScreen();
      if (now !== last) void refetch({cancelRefetch: false});
      last = now;
    });
  }, [hasFailed, refetch]);
}

/** Turns true once the first balances have been drawn. What Home does not show waits for that. */
function useIsPastStart(hasDashboardAnswered: boolean) {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => (hasDashboardAnswered ? scheduleWhenIdle(() => setIsPast(true)) : undefined), [hasDashboardAnswered]);
  return isPast;
}

/** The queries behind `DataProvider`. Each starts as soon as what it needs is known. */
export function useFetchData() {
  const isSignedIn = useAppStore(state => state.appStoreZust.isUserLoggedIn);
  const sub = useAppStore(state => state.appStoreZust.userData?.sub);
  const userEnabled = useAppStore(state => !isNumberDisabled(state.appStoreZust.userData?.defaultLinkedNumber));
  const msisdn = useDefaultMsisdn();
  const hasUsableNumber = userEnabled && msisdn !== '';

  const dashboardData = useQuery({
    ...HANDED_DOWN,
    queryKey: keys.dashboard(msisdn),
    queryFn: () => getDashboard(msisdn),
    enabled: hasUsableNumber,
  });
  const userData = useQuery({
    ...HANDED_DOWN,
    queryKey: keys.userProfile(sub ?? ''),
    queryFn: getUser,
    enabled: isSignedIn,
  });
  useQuery({queryKey: ['createUser', sub], queryFn: createUser, enabled: isSignedIn});
  const banners = useQuery({
    ...HANDED_DOWN,
    queryKey: ['banners', msisdn],
    queryFn: () => getBanners(msisdn),
    enabled: isSignedIn && userEnabled,
  });

  const dashboard = dashboardData.data;
  const isPastStart = useIsPastStart(dashboardData.isFetched);
  const applets = useUserApplets(msisdn, dashboard, hasUsableNumber && isPastStart);
  const digitalSubscriptionsAppletPromo = useQuery({
    ...HANDED_DOWN,
    queryKey: ['digitalSubscriptionsAppletPromo', msisdn],
    queryFn: () => getSubscriptionPromoQuery(msisdn),
    enabled: hasUsableNumber && isPastStart,
  });
  const billQuery = upcomingBillQuery(msisdn, dashboard?.kyc);
  const billSoFarData = useQuery({...HANDED_DOWN, ...billQuery, enabled: hasUsableNumber && billQuery.enabled});

  const linkedNumbersData = useLinkedNumbersData(msisdn, hasUsableNumber);
  const linkedNumbers = linkedNumbersData.data ?? [];
  const numberSummary = linkedNumbers.map(({msisdn, subscriberType, isDefault}) => ({
    msisdn,
    subscriberType,
    isDefault,
  }));
  const numbersText = JSON.stringify(numberSummary);
  const hasLinkedNumbers = hasUsableNumber && linkedNumbers.length > 0;
  const appletDigitalSubscriptionData = useQuery({
    ...HANDED_DOWN,
    queryKey: [...keys.subscriptions(msisdn), numbersText],
    queryFn: () => getSubscriptionQuery(msisdn, linkedNumbers),
    enabled: hasLinkedNumbers && isPastStart,
  });
  const notificationsData = useQuery({
    ...HANDED_DOWN,
    queryKey: [...keys.inbox(msisdn), numbersText],
    queryFn: () => getInboxNotifications(numberSummary),
    // Comparing thousands of messages with the former answer costs more than drawing the few that show.
    structuralSharing: false,
    enabled: hasLinkedNumbers,
  });

  return {
    msisdn,
    linkedNumbersData,
    userData,
    dashboardData,
    appletDigitalSubscriptionData,
    digitalSubscriptionsAppletPromo,
    notificationsData,
    userEnabled,
    hasUsableNumber,
    applets,
    banners,
    billSoFarData,
  };
}
