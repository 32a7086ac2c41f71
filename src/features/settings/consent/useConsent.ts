import {useQuery} from '@tanstack/react-query';
import {getConsent} from '@/core/api/account';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {loadStateOf} from '../loadState';
import {consentGroupsOf} from './catalogue';

export const consentsKey = (msisdn: string) => ['consents', msisdn];

/** The consents of the default number. */
export function useConsent() {
  const msisdn = useDefaultMsisdn();
  const consents = useQuery({
    ...ALWAYS_ANEW,
    queryKey: consentsKey(msisdn),
    queryFn: () => getConsent(msisdn),
    enabled: msisdn !== '',
  });
  return {...loadStateOf(consents), msisdn, groups: consentGroupsOf(consents.data), consents};
}
