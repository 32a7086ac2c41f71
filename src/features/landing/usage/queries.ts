import {useQueries} from '@tanstack/react-query';
import {getPurchaseHistory, getTopUpUsage} from '@/core/api/balance';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {TYPE_KEYS, type TypeKey} from './balanceTypes';

/** A member is null when its request failed. */
export type BalanceTypeRecord = Awaited<ReturnType<typeof fetchData>>;

const keyOf = (msisdn: string, type: TypeKey) => [...keys.history(msisdn), type];

async function fetchData(type: TypeKey, msisdn: string) {
  const [purchaseHistory, topUpUsage] = await Promise.all([
    getPurchaseHistory(type, msisdn).catch(() => null),
    getTopUpUsage(type, msisdn).catch(() => null),
  ]);
  return {type, purchaseHistory, topUpUsage};
}

/** Asks again for all four types. Ends when the one in view has answered. */
export function refreshRecords(msisdn: string, typeInView: TypeKey) {
  void queryClient.invalidateQueries({queryKey: keys.history(msisdn)});
  return queryClient.refetchQueries({queryKey: keyOf(msisdn, typeInView)}, {cancelRefetch: false});
}

/** The history and top usage of the type in view. The other types are asked for too, so a change of tab needs no request. */
export function useBalanceTypeRecord(msisdn: string, typeInView: TypeKey) {
  const types = [typeInView, ...TYPE_KEYS.filter(type => type !== typeInView)];
  const [inView] = useQueries({
    queries: types.map(type => ({
      queryKey: keyOf(msisdn, type),
      queryFn: () => fetchData(type, msisdn),
      enabled: msisdn !== '',
      refetchOnMount: 'always' as const,
    })),
  });
  return inView!;
}
