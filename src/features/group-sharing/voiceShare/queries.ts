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

const getVoiceShareStatusQueryKey = (msisdn: string) => [STATUS, msisdn];
const getVoiceShareBeneficiaryKey = (msisdn: string) => [BENEFICIARY, msisdn];
const getOwnBeneficiaryDetailsQueryKey = () => [OWN_DETAILS];

const activateVoiceShareKey = ['activateVoiceShareMutation'];
const deactivateVoiceShareKey = ['deactivateVoiceShareMutation'];
const addVoiceShareBeneficiaryKey = ['addVoiceShareBeneficiaryMutation'];
const updateVoiceShareBeneficiaryKey = ['updateVoiceShareBeneficiaryMutation'];
const removeVoiceShareBeneficiaryKey = ['removeVoiceShareBeneficiaryMutation'];

export const useVoiceShareStatus = (msisdn: string) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: getVoiceShareStatusQueryKey(msisdn),
    queryFn: () => getVoiceShareStatus(msisdn),
    enabled: msisdn !== '',
  });

export const useVoiceShareBeneficiary = (msisdn: string, voiceShareActive: boolean) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: getVoiceShareBeneficiaryKey(msisdn),
    queryFn: () => getVoiceShareBeneficiaries(msisdn),
    enabled: voiceShareActive && msisdn !== '',
  });

export const useOwnBeneficiaryDetails = (msisdn: string, enabled: boolean) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: getOwnBeneficiaryDetailsQueryKey(),
    async queryFn() {
      const details = await getOwnBeneficiaryDetails(msisdn);
      if (!details?.masterMsisdn) throw new Error('The answer names no host');
      return details;
    },
    enabled,
  });

/** A change is in progress until the service's view has been fetched again, after a failure too. */
function useChange<Variables>(
  mutationKey: string[],
  mutationFn: (variables: Variables) => Promise<unknown>,
  first: string[] = [],
) {
  return useMutation({
    mutationKey,
    mutationFn,
    async onSettled() {
      for (const key of [...first, STATUS, BENEFICIARY]) await queryClient.invalidateQueries({queryKey: [key]});
    },
  });
}

export const useActivateVoiceShare = () => useChange(activateVoiceShareKey, activateVoiceShare);
export const useDeactivateVoiceShare = () => useChange(deactivateVoiceShareKey, deactivateVoiceShare);
export const useAddVoiceBeneficiary = () => useChange(addVoiceShareBeneficiaryKey, addVoiceShareBeneficiary);
export const useUpdateVoiceShare = () => useChange(updateVoiceShareBeneficiaryKey, updateVoiceShareBeneficiary);

export const useRemoveVoiceShare = ({isBeneficiaryScreen = false} = {}) =>
  useChange(removeVoiceShareBeneficiaryKey, removeVoiceShareBeneficiary, isBeneficiaryScreen ? [] : [OWN_DETAILS]);
