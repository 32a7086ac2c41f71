import {useQuery} from '@tanstack/react-query';
import {useMemo} from 'react';
import {getRecentTransactions} from '@/core/api/account';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {keys} from '@/core/query/keys';

const RECENTS_SHOWN = 3;

const contactsOf = (numbers: string[]) => numbers.map(number => ({phoneNumbers: [{label: '', number}]}));

/** The different numbers but the user's own, in their order. */
const othersOf = (numbers: string[], msisdn: string) =>
  [...new Set(numbers)].filter(number => number !== '' && number !== msisdn);

/** The numbers last bought for, and the user's other linked numbers, as the contact picker takes them. */
export function useContactExistingMsisdn() {
  const {msisdn, linkedNumbersData} = useDataContext();
  const linkedNumbers = linkedNumbersData.data;
  const {data: transactions} = useQuery({
    queryKey: keys.recentTransactions(msisdn),
    queryFn: () => getRecentTransactions(msisdn),
    enabled: msisdn !== '',
  });

  return useMemo(
    () => ({
      recents: contactsOf(
        othersOf(
          (transactions ?? []).map(({product}) => formatSouthAfricanPhoneNumber(product?.beneficiaryId)),
          msisdn,
        ).slice(0, RECENTS_SHOWN),
      ),
      linked: contactsOf(
        othersOf(
          (linkedNumbers ?? []).map(row => textOf(row.msisdn)),
          msisdn,
        ),
      ),
    }),
    [transactions, linkedNumbers, msisdn],
  );
}
