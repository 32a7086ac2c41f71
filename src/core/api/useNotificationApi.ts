import {
  getInAppNotifications,
  getInboxNotifications,
  readInboxMessage,
  removeNotification,
  sendFCMToken,
} from './notification';
import {getPlexanoPaymentURL} from './subscription';

const endpoints = {
  getInboxNotifications,
  getInAppNotifications,
  readInboxMessage,
  getPlexanoPaymentURL,
  removeNotification,
  sendFCMToken,
};

/** The calls behind the inbox, the in-app notifications and the push registration. */
export const useNotificationApi = () => endpoints;
