import {useQuery} from '@tanstack/react-query';
import {getVoiceShareStatus} from '@/core/api/account';
import {getPurchaseHistory, getTopUpUsage} from '@/core/api/balance';
import {queryClient} from '@/core/query/queryClient';
import {TYPE_KEYS, type TypeKey} from './balanceTypes';

/** A member is null when its request failed. */
export type BalanceTypeRecord = Awaited<ReturnType<typeof fetchData>>;

const usageKeys = {
  first: (msisdn: string) => [`prioritizedBalanceType${msisdn}`, msisdn],
  others: (msisdn: string) => [`remainingBalanceTypes${msisdn}`, msisdn],
};

async function fetchData(type: TypeKey, msisdn: string) {
  const [purchaseHistory, topUpUsage, voiceShareStatus] = await Promise.all([
    getPurchaseHistory(type, msisdn).catch(() => null),
    getTopUpUsage(type, msisdn).catch(() => null),
    getVoiceShareStatus(msisdn).catch(() => null),
  ]);
  return {type, purchaseHistory, topUpUsage, voiceShareStatus};
}

/** Asks for all four types at once, so that they divide the same way. Ends when the type in view has answered. */
export function refreshRecords(msisdn: string) {
  void queryClient.invalidateQueries({queryKey: usageKeys.others(msisdn)});
  return queryClient.invalidateQueries({queryKey: usageKeys.first(msisdn)});
}

/** The history and top usage of every type. `typeInView` comes first; a change of it asks for nothing. */
export function useBalanceTypeRecords(msisdn: string, typeInView: TypeKey) {
  const options = {enabled: msisdn !== '', refetchOnMount: 'always'} as const;
  const first = useQuery({
    ...options,
    queryKey: usageKeys.first(msisdn),
    queryFn: async () => [await fetchData(typeInView, msisdn)],
  });
  const others = useQuery({
    ...options,
    queryKey: usageKeys.others(msisdn),
    queryFn: () => Promise.all(TYPE_KEYS.filter(type => type !== typeInView).map(type => fetchData(type, msisdn))),
  });
  const newestFirst = first.dataUpdatedAt > others.dataUpdatedAt ? [first, others] : [others, first];

  return {
    recordOf: (type?: TypeKey) => newestFirst.flatMap(({data}) => data ?? []).find(record => record.type === type),
    isLoading: first.isLoading,
    isFetching: first.isFetching || others.isFetching,
  };
}
