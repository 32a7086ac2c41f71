import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  PayScreen: () => UnbuiltScreen,
  PaymethodsScreen: () => UnbuiltScreen,
  ProvisionsSelectorScreen: () => UnbuiltScreen,
  RechargeForOthers: () => UnbuiltScreen,
  RechargeScreen: () => UnbuiltScreen,
  RecurringBundlesScreen: () => UnbuiltScreen,
  VoucherRechargeScreen: () => UnbuiltScreen,
};
