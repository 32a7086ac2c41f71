import {useQuery, type UseQueryResult} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {useKuvoBalance} from '@/core/api/balance';
import {getpaymentMethod} from '@/core/api/subscription';
import {writtenRand} from '@/core/format/money';
import {keys} from '@/core/query/keys';
import {useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';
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
  const wallets = useKuvoBalance(payer);
  const members = useHelvobucksBalances({selectedMsisdn: payer});
  const wallet = useFresh(wallets);
  const points = useFresh(members);
  const purses: Purses = {
    // Null for a number without a wallet.
    wallet: wallet && writtenRand(wallet),
    points: points?.value,
  };
  const arePointsUnknown = members.isSuccess && members.data.value === undefined;
  const failed = [...(wallets.isError ? [wallets] : []), ...(members.isError || arePointsUnknown ? [members] : [])];
  return {
    purses,
    hasFailed: failed.length > 0,
    isFetching: failed.some(({isFetching}) => isFetching),
    refetch: () => failed.forEach(query => void query.refetch()),
  };
}
