import {useMutation, useQuery} from '@tanstack/react-query';
import {getOwnBeneficiaryDetails, getVoiceShareStatus, removeVoiceShareBeneficiary} from '@/core/api/account';
import {ALWAYS_ANEW, queryClient} from '@/core/query/queryClient';
import {
  activateVoiceShare,
  addVoiceShareBeneficiary,
  deactivateVoiceShare,
  getVoiceShareBeneficiaries,
  updateVoiceShareBeneficiary,
} from './api';

const STATUS = 'voiceShareStatus';
const BENEFICIARY = 'voiceShareBeneficiary';
const OWN_DETAILS = 'ownBeneficiaryDetails';

export const useVoiceShareStatus = (msisdn: string) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: [STATUS, msisdn],
    queryFn: () => getVoiceShareStatus(msisdn),
    enabled: msisdn !== '',
  });

export const useVoiceShareBeneficiary = (msisdn: string, voiceShareActive: boolean) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: [BENEFICIARY, msisdn],
    queryFn: () => getVoiceShareBeneficiaries(msisdn),
    enabled: voiceShareActive && msisdn !== '',
  });

export const useOwnBeneficiaryDetails = (msisdn: string, enabled: boolean) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: [OWN_DETAILS],
    async queryFn() {
      const details = await getOwnBeneficiaryDetails(msisdn);
      if (!details?.masterMsisdn) throw new Error('The answer names no host');
      return details;
    },
    enabled,
  });

/** A change is in progress until the service's view has been fetched again, after a failure too. */
function useChange<Variables>(
  name: string,
  mutationFn: (variables: Variables) => Promise<unknown>,
  first: string[] = [],
) {
  return useMutation({
    mutationKey: [`${name}Mutation`],
    mutationFn,
    async onSettled() {
      for (const key of [...first, STATUS, BENEFICIARY]) await queryClient.invalidateQueries({queryKey: [key]});
    },
  });
}

export const useActivateVoiceShare = () => useChange('activateVoiceShare', activateVoiceShare);
export const useDeactivateVoiceShare = () => useChange('deactivateVoiceShare', deactivateVoiceShare);
export const useAddVoiceBeneficiary = () => useChange('addVoiceShareBeneficiary', addVoiceShareBeneficiary);
export const useUpdateVoiceShare = () => useChange('updateVoiceShareBeneficiary', updateVoiceShareBeneficiary);

export const useRemoveVoiceShare = ({isBeneficiaryScreen = false} = {}) =>
  useChange('removeVoiceShareBeneficiary', removeVoiceShareBeneficiary, isBeneficiaryScreen ? [] : [OWN_DETAILS]);
