import {useQuery} from '@tanstack/react-query';
import {useMemo} from 'react';
import {getRecentTransactions} from '@/core/api/account';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';

const RECENTS_SHOWN = 3;

const contactsOf = (numbers: string[]) =>
  numbers.filter(Boolean).map(number => ({phoneNumbers: [{label: '', number}]}));

/** The numbers last bought for, and the user's other linked numbers, as the contact picker takes them. */
export function useContactExistingMsisdn() {
  const {msisdn, linkedNumbersData} = useDataContext();
  const linkedNumbers = linkedNumbersData.data;
  const {data: transactions} = useQuery({
    queryKey: [`recentTransactions${msisdn}`, msisdn],
    queryFn: () => getRecentTransactions(msisdn),
    enabled: msisdn !== '',
  });

  return useMemo(
    () => ({
      recents: contactsOf(
        (transactions ?? []).slice(0, RECENTS_SHOWN).map(({product}) => textOf(product?.beneficiaryId)),
      ),
      linked: contactsOf((linkedNumbers ?? []).map(row => textOf(row.msisdn)).filter(number => number !== msisdn)),
    }),
    [transactions, linkedNumbers, msisdn],
  );
}
