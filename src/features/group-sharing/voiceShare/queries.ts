import {useMutation, useQuery} from '@tanstack/react-query';
import {removeVoiceShareBeneficiary} from '@/core/api/account';
import {keys} from '@/core/query/keys';
import {ALWAYS_ANEW, queryClient} from '@/core/query/queryClient';
import {
  activateVoiceShare,
  addVoiceShareBeneficiary,
  deactivateVoiceShare,
  getVoiceShareBeneficiaries,
  updateVoiceShareBeneficiary,
} from './api';

const activateVoiceShareKey = ['activateVoiceShareMutation'];
const deactivateVoiceShareKey = ['deactivateVoiceShareMutation'];
const addVoiceShareBeneficiaryKey = ['addVoiceShareBeneficiaryMutation'];
const updateVoiceShareBeneficiaryKey = ['updateVoiceShareBeneficiaryMutation'];
const removeVoiceShareBeneficiaryKey = ['removeVoiceShareBeneficiaryMutation'];

export const useVoiceShareBeneficiary = (msisdn: string, voiceShareActive: boolean) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: keys.voiceShareBeneficiaries(msisdn),
    queryFn: () => getVoiceShareBeneficiaries(msisdn),
    enabled: voiceShareActive && msisdn !== '',
  });

/** A change is in progress until the service's view has been fetched again, after a failure too. */
function useChange<Variables>(
  mutationKey: string[],
  mutationFn: (variables: Variables) => Promise<unknown>,
  first: string[][] = [],
) {
  return useMutation({
    mutationKey,
    mutationFn,
    async onSettled() {
      for (const queryKey of [...first, keys.voiceShareStatus(), keys.voiceShareBeneficiaries()])
        await queryClient.invalidateQueries({queryKey});
    },
  });
}

export const useActivateVoiceShare = () => useChange(activateVoiceShareKey, activateVoiceShare);
export const useDeactivateVoiceShare = () => useChange(deactivateVoiceShareKey, deactivateVoiceShare);
export const useAddVoiceBeneficiary = () => useChange(addVoiceShareBeneficiaryKey, addVoiceShareBeneficiary);
export const useUpdateVoiceShare = () => useChange(updateVoiceShareBeneficiaryKey, updateVoiceShareBeneficiary);

export const useRemoveVoiceShare = ({isBeneficiaryScreen = false} = {}) =>
  useChange(
    removeVoiceShareBeneficiaryKey,
    removeVoiceShareBeneficiary,
    isBeneficiaryScreen ? [] : [keys.voiceShareReceived()],
  );
