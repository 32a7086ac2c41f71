import {useState} from 'react';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {setHappyJourney} from '@/shell/rating/appRating';
import {runChange, useOutcomes, type Failure} from './changes';
import {isUpdating, limitOf, storedChoiceOf, transformMsisdn, type LimitChoice} from './limit';
import type {DataShareApi} from './operations';
import type {DataShareBeneficiary} from './records';

type Ways = {
  api: DataShareApi;
  /** Where the gigabyte wheel ends, unless the stored limit is higher. */
  lastGiga: number;
  /** Waits for the request, and for whatever must be done before the change counts as saved. */
  complete: (request: Promise<unknown>, numbers: string[]) => Promise<unknown>;
  explain: (error: unknown) => Failure;
  onSuccess: () => void;
};

export type UpdateLimitLogic = ReturnType<typeof useUpdateLimitLogic>;

/** The limit being chosen, and the request that adds the beneficiary to the owner's group with it or changes it. */
export function useUpdateLimitLogic(owner: string, beneficiary: DataShareBeneficiary, ways: Ways) {
  const [changes, setChanges] = useState<Partial<LimitChoice>>();
  const [failure, setFailure] = useState<Failure>();
  const {whileMounted, showFailure} = useOutcomes(setFailure);

  const isUpdateMode = isUpdating(beneficiary);
  const stored = storedChoiceOf(beneficiary);
  const lastGiga = Math.max(ways.lastGiga, stored.giga);
  const choice = {...stored, ...changes, giga: Math.min(changes?.giga ?? stored.giga, lastGiga)};
  const change = (changed: Partial<LimitChoice>) => setChanges(before => ({...before, ...changed}));

  const handleSubmit = useGuardedAction(() => {
    const send = isUpdateMode ? ways.api.updateBeneficiaryLimit : ways.api.addBeneficiary;
    const msisdn = transformMsisdn(beneficiary.beneficiaryMsisdn);
    const numbers = [owner, msisdn];
    // From here on the choice is the user's own: a list that is fetched anew must not alter what "Retry" sends.
    setChanges(choice);
    setFailure(undefined);
    return runChange(
      {kind: 'save', numbers},
      async () => {
        await ways.complete(send(owner, msisdn, ...limitOf(choice)), numbers);
        setHappyJourney(true);
        whileMounted(ways.onSuccess);
      },
      error => showFailure(ways.explain(error)),
    );
  });

  return {
    isUpdateMode,
    name: beneficiary.name,
    formattedMsisdn: formatPhoneNumberWithSpacing(beneficiary.beneficiaryMsisdn) ?? '',
    choice,
    lastGiga,
    hasInputChanged: changes !== undefined,
    failure,
    handleLimitToggle: (hasLimit: boolean) => change({hasLimit}),
    handleGigaChange: (giga: number) => change({giga}),
    handleMegaChange: (mega: number) => change({mega}),
    handleSubmit,
    forgetFailure: () => setFailure(undefined),
  };
}
