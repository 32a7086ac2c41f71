import {useState} from 'react';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {setHappyJourney} from '@/shell/rating/appRating';
import {runChange, useOutcomes, type Failure} from './changes';
import {isUpdating, limitOf, transformMsisdn, type LimitChoice} from './limit';
import type {DataShareApi} from './operations';
import type {DataShareBeneficiary} from './records';

type Ways = {
  api: DataShareApi;
  /** Waits for the request, and for whatever must be done before the change counts as saved. */
  complete: (request: Promise<unknown>, numbers: string[]) => Promise<unknown>;
  explain: (error: unknown) => Failure;
  onSaved: () => void;
};

/** Adds the beneficiary to the owner's group or changes its limit. A failure is held with the choice that met it. */
export function useLimitSaving(owner: string, beneficiary: DataShareBeneficiary, ways: Ways) {
  const [failure, setFailure] = useState<Failure>();
  const [lastChoice, setLastChoice] = useState<LimitChoice>();
  const {whileMounted, showFailure} = useOutcomes(setFailure);

  const save = useGuardedAction((choice: LimitChoice) => {
    const send = isUpdating(beneficiary) ? ways.api.updateBeneficiaryLimit : ways.api.addBeneficiary;
    const msisdn = transformMsisdn(beneficiary.beneficiaryMsisdn);
    const numbers = [owner, msisdn];
    setLastChoice(choice);
    setFailure(undefined);
    return runChange(
      {kind: 'save', numbers},
      async () => {
        await ways.complete(send(owner, msisdn, ...limitOf(choice)), numbers);
        setHappyJourney(true);
        whileMounted(ways.onSaved);
      },
      error => showFailure(ways.explain(error)),
    );
  });

  return {
    failure,
    save,
    retry: () => lastChoice && save(lastChoice),
    forgetFailure: () => setFailure(undefined),
  };
}
