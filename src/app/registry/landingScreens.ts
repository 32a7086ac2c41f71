import {LandingAccountScreen} from '@/features/landing/LandingAccountScreen';
import {LandingDiscoverScreen} from '@/features/landing/LandingDiscoverScreen';
import {LandingMoreScreen} from '@/features/landing/LandingMoreScreen';
import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  LandingAccountScreen: () => LandingAccountScreen,
  LandingDiscoverScreen: () => LandingDiscoverScreen,
  LandingMoreScreen: () => LandingMoreScreen,
  BalancesScreen: () => UnbuiltScreen,
  InstantRechargeAddSuccessScreen: () => UnbuiltScreen,
  InstantRechargeEditScreen: () => UnbuiltScreen,
  InstantRechargePaymentMethodScreen: () => UnbuiltScreen,
  InstantRechargeScreen: () => UnbuiltScreen,
  LandingBuyScreen: () => UnbuiltScreen,
  RechargeDashboardScreen: () => UnbuiltScreen,
};
