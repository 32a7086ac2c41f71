import {useQuery, type UseQueryResult} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {useKuvoBalance} from '@/core/api/balance';
import {getpaymentMethod} from '@/core/api/subscription';
import {textOf} from '@/core/format/values';
import {keys} from '@/core/query/keys';
import {pointsOf, useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';
import type {Purses} from './paymentOptions';

export const usePaymentMethodList = (payer: string, purchase: Parameters<typeof getpaymentMethod>[1]) =>
  useQuery({queryKey: [...keys.paymentMethods(payer), purchase], queryFn: () => getpaymentMethod(payer, purchase)});

/** A balance in the cache may have been spent since, so only one that was loaded for this opening counts. */
function useFresh<Balance>({data, isSuccess, dataUpdatedAt, isEnabled, refetch}: UseQueryResult<Balance>) {
  // Not `isFetchedAfterMount`, which can stay false for ever once the balances have been forgotten.
  const [openedAt] = useState(Date.now);
  useEffect(() => {
    if (isEnabled) void refetch({cancelRefetch: false});
  }, [isEnabled, refetch]);
  return isSuccess && dataUpdatedAt >= openedAt ? data : undefined;
}

export function usePurses(payer: string) {
  const queries = [useKuvoBalance(payer), useHelvobucksBalances({selectedMsisdn: payer})] as const;
  const wallet = useFresh(queries[0]);
  const points = useFresh(queries[1]);
  const purses: Purses = {
    // Null for a number without a wallet.
    wallet: wallet === undefined ? undefined : textOf(wallet?.displayName),
    points: points && pointsOf(points.value),
  };
  const failed = queries.filter(({isError}) => isError);
  return {
    purses,
    hasFailed: failed.length > 0,
    isFetching: failed.some(({isFetching}) => isFetching),
    refetch: () => failed.forEach(query => void query.refetch()),
  };
}
