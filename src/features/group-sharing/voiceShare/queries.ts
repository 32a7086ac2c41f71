/*
 * Fetches the beneficiaries of a number while VoiceShare is active and the number is not empty.
 */
import {useQuery} from '@tanstack/react-query';
import {keys} from '@/core/query/keys';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {getVoiceShareBeneficiaries} from './api';

export const useVoiceShareBeneficiary = (msisdn: string, voiceShareActive: boolean) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: keys.voiceShareBeneficiaries(msisdn),
    // The same number goes into the key, which keeps the answers for different numbers apart.
    queryFn: () => getVoiceShareBeneficiaries(msisdn),
    enabled: voiceShareActive && msisdn !== '',
  });
