import {getInAppNotifications} from '@/core/api/notification';
import type {InAppNotificationNumber} from '@/core/api/records/notification';
import {useDataContext} from './useDataContext';

/** The linked numbers as the notification service wants them. */
export const useNotificationNumbers = (): InAppNotificationNumber[] =>
  (useDataContext().linkedNumbersData.data ?? []).map(({msisdn, subscriberType, isDefault, planId, planName}) => ({
    msisdn,
    subscriberType,
    isDefault,
    pricePlanId: planId,
    pricePlanName: planName,
  }));

/** For a query. No answer is a failure, which leaves what is on the screen as it is. */
export async function fetchNotifications(numbers: InAppNotificationNumber[]) {
  const notifications = await getInAppNotifications(numbers);
  if (!notifications) throw new Error('The notifications could not be loaded');
  return notifications;
}
