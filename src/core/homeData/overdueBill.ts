import {overdueBills} from '@/core/api/balance';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {textOf} from '@/core/format/values';
import {keys} from '@/core/query/keys';
import {useDataContext} from './useDataContext';
import {useUpcomingBillOptions} from './useUpcomingBill';

/** The default number's record, when that number holds the account: only then can what is owed be paid here. */
export const holderOf = (numbers: LinkedNumberSummary[] = []) =>
  numbers.find(({isAccountHolder, isDefault}) => isAccountHolder && isDefault);

/** The query for what is owed for a linked number. */
export function useOverdueBillOptions(msisdn: string) {
  const system = textOf(useDataContext().dashboardData.data?.kyc?.system);
  // An account has both bills or neither.
  const {enabled} = useUpcomingBillOptions(msisdn);
  return {queryKey: keys.overdueBill(msisdn), queryFn: () => overdueBills(msisdn, system), enabled};
}
