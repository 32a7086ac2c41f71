import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  AccountManagementScreen: () => UnbuiltScreen,
  CreditLimitUpdateScreen: () => UnbuiltScreen,
  OutOfBundleScreen: () => UnbuiltScreen,
  ViewStatementInvoice: () => UnbuiltScreen,
};
