import {operationAddress} from '@/core/gateway/addresses';
import {bodyOf, filledListOf, listOf} from '@/core/gateway/replies';
import {plainRequest} from '@/core/gateway/request';
import {log} from '@/core/log';
import {callAsUser} from '@/core/session/refresh';
import type {
  ClosedNotification,
  InAppNotification,
  InAppNotificationNumber,
  InboxMessage,
  DeviceRegistration,
} from './records/notification';
import type {LinkedNumberSummary} from './records/user';

// The notification service takes none of the gateway's headers. Only the inbox can fail: the other calls have a fallback.

async function post(operation: string, data: unknown, keepsTexts = false) {
  const url = operationAddress('BASE_URL_NOTIFICATION', operation);
  return callAsUser(Authorization =>
    plainRequest({method: 'post', url, data, headers: {Accept: 'application/json', Authorization}, keepsTexts}),
  );
}

function fallingBackTo<Fallback>(fallback: Fallback, name: string) {
  return (error: unknown) => {
    log.warn(`${name} error:`, error);
    return fallback;
  };
}

export const getInboxNotifications = (
  numbers: Pick<LinkedNumberSummary, 'msisdn' | 'subscriberType' | 'isDefault'>[],
) =>
  filledListOf<InboxMessage>(post('userInbox', [{MSISDN: numbers}], true)).catch(error => {
    log.warn('getInboxNotifications error:', error);
    throw error;
  });

export const getInAppNotifications = (numbers: InAppNotificationNumber[]) =>
  listOf<InAppNotification>(post('userNotifications', numbers)).catch(fallingBackTo(null, 'getInAppNotifications'));

export const readInboxMessage = (message: InboxMessage) =>
  bodyOf(post('readMessage', message)).catch(fallingBackTo(null, 'readInboxMessage'));

export const removeNotification = (card: ClosedNotification) =>
  bodyOf(post('closeNotification', card)).catch(() => undefined);

/** Null only when the registration failed. */
export const sendFCMToken = (registration: DeviceRegistration) =>
  bodyOf(post('devices', registration)).then(body => body ?? {}, fallingBackTo(null, 'sendFCMToken'));
