import {keepPreviousData} from '@tanstack/react-query';
import {getInAppNotifications} from '@/core/api/notification';
import type {InAppNotificationNumber} from '@/core/api/records/notification';
import {keys} from '@/core/query/keys';
import {useDataContext} from './useDataContext';

/** The linked numbers as the notification service wants them. */
const useNotificationNumbers = (): InAppNotificationNumber[] =>
  (useDataContext().linkedNumbersData.data ?? []).map(({msisdn, subscriberType, isDefault, planId, planName}) => ({
    msisdn,
    subscriberType,
    isDefault,
    pricePlanId: planId,
    pricePlanName: planName,
  }));

/** No answer is a failure, which leaves what is on the screen as it is. */
async function fetchNotifications(numbers: InAppNotificationNumber[]) {
  const notifications = await getInAppNotifications(numbers);
  if (!notifications) throw new Error('The notifications could not be loaded');
  return notifications;
}

/** The query for the notifications about all linked numbers. */
export function useNotificationsQuery() {
  const {msisdn} = useDataContext();
  const numbers = useNotificationNumbers();

  return {
    queryKey: [...keys.notifications(msisdn), numbers],
    queryFn: () => fetchNotifications(numbers),
    enabled: numbers.length > 0 && msisdn !== '',
    placeholderData: keepPreviousData,
    gcTime: 0,
    // A new list has new records even when it reads the same, so a card whose close was refused comes back.
    structuralSharing: false,
  };
}
