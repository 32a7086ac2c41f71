/*
 * Holds the landing tabs, the recharge dashboard and the steps of instant recharge, fetched as one
 * file, so that moving between them needs no further download.
 */
import {InstantRechargeAddSuccessScreen} from '@/features/landing/instantRecharge/InstantRechargeAddSuccessScreen';
import {InstantRechargeEditScreen} from '@/features/landing/instantRecharge/InstantRechargeEditScreen';
import {InstantRechargePaymentMethodScreen} from '@/features/landing/instantRecharge/InstantRechargePaymentMethodScreen';
import {InstantRechargeScreen} from '@/features/landing/instantRecharge/InstantRechargeScreen';
import {LandingAccountScreen} from '@/features/landing/LandingAccountScreen';
import {LandingDiscoverScreen} from '@/features/landing/LandingDiscoverScreen';
import {LandingMoreScreen} from '@/features/landing/LandingMoreScreen';
import {RechargeDashboardScreen} from '@/features/landing/recharge/RechargeDashboardScreen';

export const screens = {
  LandingAccountScreen: () => LandingAccountScreen,
  LandingDiscoverScreen: () => LandingDiscoverScreen,
  LandingMoreScreen: () => LandingMoreScreen,
  InstantRechargeAddSuccessScreen: () => InstantRechargeAddSuccessScreen,
  InstantRechargeEditScreen: () => InstantRechargeEditScreen,
  InstantRechargePaymentMethodScreen: () => InstantRechargePaymentMethodScreen,
  InstantRechargeScreen: () => InstantRechargeScreen,
  // The same component as under RechargeDashboardScreen. The registry still makes a loader for
  // each key, and screenOf keeps components by loader, so opening one does not count the other as
  // loaded.
  LandingBuyScreen: () => RechargeDashboardScreen,
  RechargeDashboardScreen: () => RechargeDashboardScreen,
};
