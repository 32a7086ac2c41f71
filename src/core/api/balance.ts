import {useQuery} from '@tanstack/react-query';
import {parseIsPrepaid} from '@/core/format/balances';
import {textOf} from '@/core/format/values';
import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf, filledListOf, filledRecordOf, listOf, recordOrNone} from '@/core/gateway/replies';
import {path} from '@/core/gateway/request';
import {keys} from '@/core/query/keys';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import type {
  DashboardRecord,
  OverdueBill,
  PurchasedBundle,
  TopUsageEntry,
  UnifiedBalances,
  UpcomingBill,
} from './records/balance';
import type {Money} from './records/money';

const {balances, profile} = gateway;

export const getDashboard = (msisdn: string) =>
  filledRecordOf<DashboardRecord>(
    profile.get('dashboard', forNumber(msisdn, {'X-API-VERSION': 2})),
    'subscriber',
    'kyc',
    'unifiedBalances',
  );

export function useBalances(msisdn: string, enabled = true) {
  const segment = useCustomerProfileType(state => state.customerProfileType);
  return useQuery({
    queryKey: keys.balances(msisdn),
    queryFn: () =>
      filledRecordOf<UnifiedBalances>(
        balances.get('unifiedBalances', forNumber(msisdn, {'X-Customer-Segment': segment})),
        'mainBalances',
      ),
    enabled: enabled && Boolean(msisdn),
    ...ALWAYS_ANEW,
  });
}

/** Null for a number without a wallet. */
export const useKuvoBalance = (msisdn: string) =>
  useQuery({
    queryKey: keys.wallet(msisdn),
    queryFn: () => recordOrNone<Money>(balances.get('kuvoBalance', forNumber(msisdn)), 'value', 'displayName'),
    enabled: Boolean(msisdn),
  });

export const getPurchaseHistory = (bundleType: string, msisdn: string) =>
  filledListOf<PurchasedBundle>(
    balances.get(path`purchaseHistory?bundleType=${bundleType}`, forNumber(msisdn)),
    'name',
    'size',
  );

/** An empty body means that nothing was used. */
export const getTopUpUsage = (bundleType: string, msisdn: string) =>
  listOf<TopUsageEntry>(
    balances.get(path`topUsage?bundleType=${bundleType}`, forNumber(msisdn)),
    'totalUsage',
    'actualUsage',
  );

export const getBillingAccount = (msisdn: string) => bodyOf(balances.get('billingAccount', forNumber(msisdn)));

export const getBillSoFar = (msisdn: string) => bodyOf(balances.get('currentBill', forNumber(msisdn)));

/** `system` is the billing system, from the dashboard's `kyc`. */
export const overdueBills = (msisdn: string, system: string) =>
  filledRecordOf<OverdueBill>(
    balances.get('overdueBills', forNumber(msisdn, {'X-Customer-System': system})),
    'amount',
    'overdueAmount',
  );

/** Null when there is no bill at present. */
export const upcomingBill = (msisdn: string, system: string) =>
  recordOrNone<UpcomingBill>(
    balances.get('upcomingBill', forNumber(msisdn, {'X-Customer-System': system})),
    'amount',
    'dueDate',
  );

/** The query for a number's next bill. It is off where the account has no bill, and then a refetch sends nothing. */
export function upcomingBillQuery(msisdn: string, kyc: DashboardRecord['kyc']) {
  const system = parseIsPrepaid(kyc) ? '' : textOf(kyc?.system);
  const hasBill = msisdn !== '' && system !== '';
  return {
    // With the system in the key, the nothing that a refetch gives before the dashboard has answered does not count as
    // the bill afterwards.
    queryKey: [...keys.upcomingBill(msisdn), system],
    queryFn: async () => (hasBill ? upcomingBill(msisdn, system) : null),
    enabled: hasBill,
  };
}
