import type {ClosedNotification, InAppNotification} from '@/core/api/records/notification';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOrNone, unbroken} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';

type Target = {navStack: string; navScreen: string; navParams: Record<string, unknown>};

/** A card as it is drawn, and as the service gets it back when it is closed. */
export type NotificationCardItem = ClosedNotification & Target & {id: number; key: number};

export const RATING = 'APP_RATING_APPLET';
export const MISSED_PAYMENT = 'MISSED_PAYMENT_APPLET';

/** A member of the content, or of its first entry where it is a list. */
export function contentField(content: unknown, name: string) {
  const entry: unknown = Array.isArray(content) ? content[0] : content;
  const value = isRecord(entry) ? entry[name] : undefined;
  return typeof value === 'number' ? String(value) : textOrNone(value);
}

function targetOf(notification: InAppNotification): Target {
  const {appletId, content} = notification;
  switch (appletId) {
    case 'REWARD_APPLET':
    case 'SUMMER_CAMPAIGN_APPLET':
      return {navStack: 'RewardsStack', navScreen: 'GiftScreen', navParams: {giftDetails: notification}};
    case 'UPGRADE_APPLET':
      return Array.isArray(content) && content.length > 1
        ? {navStack: 'SettingsStack', navScreen: 'UpgradeNumberScreen', navParams: {upgradeDetails: content}}
        : {navStack: '', navScreen: 'WebviewScreen', navParams: {url: contentField(content, 'upgradesShopUrl')}};
    case MISSED_PAYMENT:
      return {navStack: '', navScreen: 'WebviewScreen', navParams: {paymentContent: content}};
    default:
      return {navStack: '', navScreen: '', navParams: {}};
  }
}

export const cardOf = (notification: InAppNotification, position: number): NotificationCardItem => ({
  id: position,
  key: position,
  msisdn: notification.msisdn,
  title: textOrNone(notification.message),
  action: textOrNone(notification.navLabel),
  icon: textOrNone(notification.icon),
  type: notification.appletId,
  appletId: notification.appletId,
  theme: textOrNone(notification.status?.color)?.toLowerCase(),
  content: notification.content ?? {},
  ...targetOf(notification),
});

/** The number that ends a card's sentence, if its content names one. It never breaks across lines. */
export function formatNumberLine({content}: NotificationCardItem) {
  const msisdn = contentField(content, 'msisdn')?.trim();
  return msisdn ? unbroken(`${formatPhoneNumberWithSpacing(msisdn)}!`) : '';
}

/** The whole sentence of a card. A number out of a list stands on a line of its own. */
export function formatMessage(card: NotificationCardItem) {
  const parts = [card.title?.trimEnd(), formatNumberLine(card)];
  return parts.filter(Boolean).join(Array.isArray(card.content) ? '\n' : ' ');
}
