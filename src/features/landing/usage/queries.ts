import {useQueries} from '@tanstack/react-query';
import {useState} from 'react';
import {getPurchaseHistory, getTopUpUsage} from '@/core/api/balance';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {TYPE_KEYS, type TypeKey} from './balanceTypes';

/** Asks again for whatever failed, also behind the other tabs. */
const retry = (msisdn: string) =>
  queryClient.refetchQueries(
    {queryKey: keys.history(msisdn), predicate: ({state}) => state.status === 'error'},
    {cancelRefetch: false},
  );

/** One answer for each type. All are asked for at once, that of the type in view first, so a change of tab needs no request. */
function useForEachType<Answer>(
  name: string,
  msisdn: string,
  typeInView: TypeKey,
  fetch: (type: TypeKey, msisdn: string) => Promise<Answer>,
) {
  const types = [typeInView, ...TYPE_KEYS.filter(type => type !== typeInView)];
  const [inView] = useQueries({
    queries: types.map(type => ({
      queryKey: [...keys.history(msisdn), name, type],
      queryFn: () => fetch(type, msisdn),
      enabled: msisdn !== '',
      refetchOnMount: 'always' as const,
    })),
  });
  const {data, isError, isFetching} = inView!;
  return {data, isError, isFetching, refetch: () => retry(msisdn)};
}

/**
 * Whether a section has been in sight, as told by `isThere`. Most numbers receive nothing from others, so only then does
 * it wait for an answer, and say that it couldn't load.
 */
export function useWasInSight(isThere: boolean) {
  const [wasThere, setWasThere] = useState(isThere);
  if (isThere && !wasThere) setWasThere(true);
  return wasThere;
}

export const usePurchases = (msisdn: string, type: TypeKey) =>
  useForEachType('purchases', msisdn, type, getPurchaseHistory);

export const useTopUsage = (msisdn: string, type: TypeKey) => useForEachType('topUsage', msisdn, type, getTopUpUsage);
