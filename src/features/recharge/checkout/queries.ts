import {useQuery, type UseQueryResult} from '@tanstack/react-query';
import {useEffect} from 'react';
import {useKuvoBalance} from '@/core/api/balance';
import {getpaymentMethod} from '@/core/api/subscription';
import {keys} from '@/core/query/keys';
import {pointsOf, useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';
import type {Purses} from './paymentOptions';

export const usePaymentMethodList = (payer: string, purchase: Parameters<typeof getpaymentMethod>[1]) =>
  useQuery({queryKey: [...keys.paymentMethods(payer), purchase], queryFn: () => getpaymentMethod(payer, purchase)});

/** A balance in the cache may have been spent since, so only one that was loaded for this opening counts. */
function useFresh<Balance>({data, isSuccess, isFetchedAfterMount, isEnabled, refetch}: UseQueryResult<Balance>) {
  useEffect(() => {
    if (isEnabled) void refetch({cancelRefetch: false});
  }, [isEnabled, refetch]);
  return isSuccess && isFetchedAfterMount ? data : undefined;
}

export const usePurses = (payer: string): Purses => ({
  wallet: useFresh(useKuvoBalance(payer))?.displayName,
  points: pointsOf(useFresh(useHelvobucksBalances({selectedMsisdn: payer}))?.value),
});
