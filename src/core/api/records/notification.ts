export type InboxMessage = {
  totalUnread?: number;
  created?: string;
  status?: {name?: string; icon?: string};
  content?: {
    SHORTMESSAGE?: string;
    MESSAGE?: string;
    MESSAGEV1?: string;
    BANNERURL?: string;
    OFFERTYPE?: string;
    PRICE?: string;
  };
  action?: string;
  detailedMessageView?: {
    title?: string;
    url?: string;
    pin?: string;
    content?: {title?: string; label?: string};
    termsAndConditions?: {title?: string; url?: string};
    learnMore?: {title?: string; url?: string};
    actionButton?: {title?: string; navigation_stack?: string; navigation_screen?: string};
  };
};

export type InAppNotification = {
  message?: string;
  navLabel?: string;
  icon?: string;
  /** REWARD_APPLET, SUMMER_CAMPAIGN_APPLET, UPGRADE_APPLET, MISSED_PAYMENT_APPLET or APP_RATING_APPLET. */
  appletId?: string;
  status?: {
    /** red (any case) gives the red card. */
    color?: string;
  };
  msisdn?: string;
  content?: unknown;
  longMessage?: string;
};

export type InAppNotificationNumber = {
  msisdn?: string;
  subscriberType?: string;
  isDefault?: boolean;
  pricePlanId?: string;
  pricePlanName?: string;
};

export type ClosedNotification = {
  id?: number;
  key?: number;
  msisdn?: string;
  title?: string;
  action?: string;
  icon?: string;
  type?: string;
  appletId?: string;
  theme?: string;
  content?: unknown;
  navStack?: string;
  navScreen?: string;
  navParams?: Record<string, unknown>;
};

export type DeviceRegistration = {
  userId: string;
  deviceToken: string;
  isPushEnabled: boolean;
  msisdn: string;
  platform: string;
  tags: string[];
  deviceId: string;
};
