import {
  getBillingAccount,
  getBillSoFar,
  getPurchaseHistory,
  getTopUpUsage,
  overdueBills,
  upcomingBill,
  useBalances,
  useKuvoBalance,
} from './balance';

const endpoints = {
  getPurchaseHistory,
  getBillingDetails: getBillingAccount,
  getTopUpUsage,
  getBillSoFar,
  overdueBills,
  upcomingBill,
  // Query hooks, whatever their names say: call them while drawing.
  getKuvoBalance: useKuvoBalance,
  getBalances: useBalances,
};

/** The calls about balances, bills and usage. */
export const useBalanceApi = () => endpoints;
