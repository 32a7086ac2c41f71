import {useState} from 'react';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {setHappyJourney} from '@/shell/rating/appRating';
import {useFailureReport, type Failure} from './failures';
import {isUpdating, limitOf, transformMsisdn, type LimitChoice} from './limit';
import type {DataShareApi} from './operations';
import {renewGroupsOf} from './queries';
import type {DataShareBeneficiary} from './records';

type Ways = {
  api: DataShareApi;
  /** Waits for the request, and for whatever must be done before the change counts as saved. */
  complete: (request: Promise<unknown>) => Promise<unknown>;
  explain: (error: unknown) => Failure;
  onSaved: () => void;
};

/** Adds the beneficiary to the owner's group or changes its limit. A failure is held with the choice that met it. */
export function useLimitSaving(owner: string, beneficiary: DataShareBeneficiary, ways: Ways) {
  const [isSaving, setIsSaving] = useState(false);
  const [failure, setFailure] = useState<Failure>();
  const [lastChoice, setLastChoice] = useState<LimitChoice>();
  const report = useFailureReport(setFailure);

  const save = useGuardedAction(async (choice: LimitChoice) => {
    const send = isUpdating(beneficiary) ? ways.api.updateBeneficiaryLimit : ways.api.addBeneficiary;
    setLastChoice(choice);
    setFailure(undefined);
    setIsSaving(true);
    try {
      await ways.complete(send(owner, transformMsisdn(beneficiary.beneficiaryMsisdn), ...limitOf(choice)));
      setHappyJourney(true);
      ways.onSaved();
    } catch (error) {
      report(ways.explain(error));
      // A change whose answer was lost may have gone through.
      renewGroupsOf(owner);
    } finally {
      setIsSaving(false);
    }
  });

  return {
    isSaving,
    failure,
    save,
    retry: () => lastChoice && save(lastChoice),
    forgetFailure: () => setFailure(undefined),
  };
}
