/*
 * Decides which applets a subscriber may see, by lists of forbidden ids. `eligibilityOf` takes the
 * kind of subscription and the plan from a dashboard and hands back a check that is bound to them.
 */
import type {DashboardRecord} from '@/core/api/records/balance';
import {textOf} from '@/core/format/values';

const NEVER = [
  'AppletWidgetAccountManagement',
  'AppletWidgeOrvanePay',
  'AppletWidgetMyProducts',
  'AppletLinkYourNumber',
  'TopDeals',
  'Play',
  'AppletWidgetHelp',
  'PaymentMethods',
  'Shop1',
  'AppletWidgetSummerCampaign',
];
const NOT_FOR_PREPAID = ['AppletWidgetBillSoFar', 'AppletWidgetInstantRecharge'];
const NOT_FOR_CONVERGED = [
  'AppletWidgetKreda',
  'AppletWidgetInstantRecharge',
  'AppletWidgetLifestyleBundles',
  'AppletWidgetComboDeals',
];
/**
 * Goes by the plan's name and adds to the list for the kind of subscription, so both can apply to
 * one subscriber.
 */
const NOT_FOR_PLEXANO = [
  'AppletWidgetBillSoFar',
  'AppletWidgetGifts',
  'AppletWidgetHelvoBucks',
  'AppletWidgetLifestyleBundles',
  'AppletWidgetComboDeals',
  'AppletWidgetRedeemVoucher',
  'AppletWidgetInstantRecharge',
];

/** Whether a subscriber of this kind and plan may see the applet. */
export function isAppletEligible(appletId: string, subscriptionType?: string, pricePlanName?: string) {
  // Case does not matter: `Prepaid` becomes `PREPAID`, which forbids `AppletWidgetBillSoFar`. Any
  // kind other than the two below adds no list of its own.
  const type = textOf(subscriptionType).toUpperCase();
  const forbidden = [
    ...NEVER,
    ...(type === 'PREPAID' ? NOT_FOR_PREPAID : []),
    ...(type === 'CONVERGED' ? NOT_FOR_CONVERGED : []),
    ...(/plexano/i.test(textOf(pricePlanName)) ? NOT_FOR_PLEXANO : []),
  ];
  return !forbidden.includes(appletId);
}

/** The check for a dashboard's subscriber; none until it has told the kind of subscription and the plan. */
export function eligibilityOf(dashboard?: DashboardRecord) {
  const type = dashboard?.kyc?.subscriptionType;
  const plan = dashboard?.subscriber?.pricePlan?.name;
  // Undefined means not known yet, which a caller must keep apart from a check that allows
  // everything.
  return type && plan ? (appletId: string) => isAppletEligible(appletId, type, plan) : undefined;
}
