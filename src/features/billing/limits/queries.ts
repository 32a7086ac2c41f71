import {useQuery} from '@tanstack/react-query';
import {getCreditLimit, getUsageLimit} from '@/core/api/limits';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {holderOf} from '@/core/homeData/overdueBill';
import {useDataContext} from '@/core/homeData/useDataContext';
import {ceilingOf} from './rules';

export const creditLimitKey = (...account: string[]) => ['creditLimit', ...account];
export const usageLimitKey = (...msisdn: string[]) => ['usageLimit', ...msisdn];

const creditLimitQuery = (account: string) => ({
  queryKey: creditLimitKey(account),
  queryFn: () => (account ? getCreditLimit(account) : Promise.reject(new Error('No account to ask about'))),
});

const usageLimitQuery = (msisdn: string) => ({
  queryKey: usageLimitKey(msisdn),
  queryFn: () => (msisdn ? getUsageLimit(msisdn) : Promise.reject(new Error('No number to ask about'))),
});

export const useCreditLimit = (account: string) => useQuery(creditLimitQuery(account));

/** Read anew whenever the number is shown. */
export const useUsageLimit = (msisdn: string) => useQuery({...usageLimitQuery(msisdn), staleTime: 0});

/**
 * A number's spend limit or bill limit with its ceiling, as the page behind the form has it by now: a refusal brings to
 * light that they were changed elsewhere. Nothing when no such page is open.
 */
export function useLatestLimit(msisdn: string, isPersonalLimit?: boolean) {
  const account = textOf(holderOf(useDataContext().linkedNumbersData.data)?.account);
  const {data: usage} = useQuery({...usageLimitQuery(msisdn), enabled: false});
  const {data: credit} = useQuery({...creditLimitQuery(account), enabled: false});

  if (isPersonalLimit) return usage && {price: usage.personalLimit, ceiling: usage.allocatedLimit};
  const row = recordsOf(credit?.beneficiaries).find(({beneficiaryId}) => textOf(beneficiaryId) === msisdn);
  return row && {price: row.price, ceiling: ceilingOf(credit?.unallocatedCredit, row.price)};
}
