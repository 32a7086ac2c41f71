/*
 * Gathers the billing screens behind functions, so that one dynamic import brings them together.
 * The registry picks a function by its key and calls it to get the component.
 */
import {AccountManagementScreen} from '@/features/billing/AccountManagementScreen';
import {ViewStatementInvoice} from '@/features/billing/documents/ViewStatementInvoiceScreen';
import {CreditLimitUpdateScreen} from '@/features/billing/limits/CreditLimitUpdateScreen';
import {OutOfBundleScreen} from '@/features/billing/outOfBundle/OutOfBundleScreen';

export const screens = {
  AccountManagementScreen: () => AccountManagementScreen,
  CreditLimitUpdateScreen: () => CreditLimitUpdateScreen,
  OutOfBundleScreen: () => OutOfBundleScreen,
  ViewStatementInvoice: () => ViewStatementInvoice,
};
