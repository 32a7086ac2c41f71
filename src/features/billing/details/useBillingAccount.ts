/*
 * Loads the billing account behind the default number and shapes it for the account card and the
 * payment details. The default record supplies the account and number for the query, whose reply
 * is reordered so that the entry holding this number comes first. Without an account there is
 * nothing to query, so the state and refetch of the linked numbers stand in.
 */
import {useQuery} from '@tanstack/react-query';
import {getBillingDetails} from '@/core/api/billing';
import type {CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {arrayOf, recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {useDefaultRecord, useSegment} from '../account';

export const DETAILS_FAILED = 'Your billing details couldn’t load.';

/** A billing account as it is offered: `id` is its position. */
export type AccountFilterItem = {title: string; id: number; numbers: string[]};

export const NUMBER_LINE = 29.5;

const numbersOf = (list?: string[]) => arrayOf(list).map(textOf).filter(Boolean);

/** A customer can have several billing accounts. The one that bills this number leads. */
function withOwnFirst<Account extends {msisdn?: string[]}>(accounts: Account[] | undefined, msisdn: string) {
  // The number compared with must already be in the South African format, because only the list's
  // side is formatted here.
  const isOwn = (account: Account) =>
    numbersOf(account.msisdn).some(each => formatSouthAfricanPhoneNumber(each) === msisdn);
  // An owning account counts 1 and others 0, so with B owning, [A, B, C] becomes [B, A, C]; the
  // sort is stable and keeps the rest in order.
  return recordsOf(accounts).sort((one, other) => Number(isOwn(other)) - Number(isOwn(one)));
}

async function fetchAccount(account: string, segment: CustomerProfileType, msisdn: string) {
  const reply = await getBillingDetails(account, segment);
  const [first] = withOwnFirst(reply.billingDetails, msisdn);
  // Throwing turns an incomplete reply into a query error, so it is told as a failure and not as
  // an empty account.
  if (!first || reply.filters == null) throw new Error('The billing account is incomplete');
  return {
    info: first.BillingAccountInfo ?? {},
    msisdnList: numbersOf(first.msisdn),
    filterList: withOwnFirst(reply.filters, msisdn).map(({BAN_ID, msisdn}, id): AccountFilterItem => ({
      title: textOf(BAN_ID),
      id,
      numbers: numbersOf(msisdn),
    })),
  };
}

/** The billing account of the default number. `hasFailed` holds until a later load has succeeded. */
export function useBillingAccount() {
  const {linkedNumbersData} = useDataContext();
  const record = useDefaultRecord();
  const account = textOf(record?.account);
  const msisdn = formatSouthAfricanPhoneNumber(record?.msisdn);
  const segment = useSegment();
  const {data, isFetching, errorUpdatedAt, dataUpdatedAt, refetch} = useQuery({
    queryKey: ['billingAccount', account, segment, msisdn],
    queryFn: () => fetchAccount(account, segment, msisdn),
    enabled: account !== '',
    ...ALWAYS_ANEW,
  });

  // Comparing times keeps the failure up during a retry: success at 1000 and error at 2000 means
  // failed, until data arrives at, say, 3000. Before any load both are 0, which is no failure.
  return account
    ? {data, isFetching, hasFailed: errorUpdatedAt > dataUpdatedAt, hasAccount: true, refetch}
    : {
        data: undefined,
        isFetching: linkedNumbersData.isFetching,
        hasFailed: linkedNumbersData.isError,
        hasAccount: false,
        refetch: linkedNumbersData.refetch,
      };
}

/** What the account card above the statements and invoices shows. */
export function useAccountSwitcher() {
  // A failed reload counts here only while there is no data, so details already loaded stay on
  // view. Growth is counted beyond the first number: three numbers give 29.5 × 2 = 59, one gives
  // 0.
  const {data, hasFailed, refetch} = useBillingAccount();
  const {filterList = [], msisdnList = []} = data ?? {};
  return {
    fetchBillingDetails: refetch,
    hasFailed: hasFailed && !data,
    filterList,
    msisdnList,
    overflowGrowth: NUMBER_LINE * (msisdnList.length - 1),
  };
}
