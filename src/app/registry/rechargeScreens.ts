/*
 * Holds the screens for recharging, by voucher or for others, with payment, cards and recurring
 * bundles. They travel as one file, so whoever opens RechargeScreen already has PayScreen's code
 * when the checkout follows.
 */
import {PaymethodsScreen} from '@/features/recharge/cards/PaymethodsScreen';
import {PayScreen} from '@/features/recharge/checkout/PayScreen';
import {ProvisionsSelectorScreen} from '@/features/recharge/checkout/ProvisionsSelectorScreen';
import {RechargeForOthers} from '@/features/recharge/others/RechargeForOthersScreen';
import {RechargeScreen} from '@/features/recharge/RechargeScreen';
import {RecurringBundlesScreen} from '@/features/recharge/recurring/RecurringBundlesScreen';
import {VoucherRechargeScreen} from '@/features/recharge/voucher/VoucherRechargeScreen';

export const screens = {
  PayScreen: () => PayScreen,
  PaymethodsScreen: () => PaymethodsScreen,
  ProvisionsSelectorScreen: () => ProvisionsSelectorScreen,
  // The key has no Screen ending, and the registry's list must spell it likewise.
  RechargeForOthers: () => RechargeForOthers,
  RechargeScreen: () => RechargeScreen,
  RecurringBundlesScreen: () => RecurringBundlesScreen,
  VoucherRechargeScreen: () => VoucherRechargeScreen,
};
