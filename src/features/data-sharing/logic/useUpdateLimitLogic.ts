import {useState} from 'react';
import {useChange} from '@/core/changes/useChange';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useIsMounted} from '@/core/interaction/useIsMounted';
import {setHappyJourney} from '@/shell/rating/appRating';
import {saveBeneficiary} from '../changes';
import type {DataShareBeneficiary} from '../records';
import {explainEnding, type Failure} from '../refusals';
import {isUpdating, limitOf, storedChoiceOf, transformMsisdn, type WheelChoice} from '../rules/limit';

type Ways = {
  /** Where the gigabyte wheel ends, unless the stored limit is higher. */
  lastGiga: number;
  explain: (error: unknown) => Failure;
  /** The limit is saved, or may be, and the user has been told. */
  onFinish: () => void;
};

export type UpdateLimitLogic = ReturnType<typeof useUpdateLimitLogic>;

/** The limit being chosen, and the request that adds the beneficiary to the owner's group with it or changes it. */
export function useUpdateLimitLogic(ownerMsisdn: string, beneficiary: DataShareBeneficiary, ways: Ways) {
  const [changes, setChanges] = useState<Partial<WheelChoice>>();
  const isMounted = useIsMounted();
  const {run, isBusy, ending, close} = useChange(saveBeneficiary, {ownLoader: true, ownEnding: true, ownSuccess: true});

  const isUpdateMode = isUpdating(beneficiary);
  const stored = storedChoiceOf(beneficiary);
  const lastGiga = Math.max(ways.lastGiga, stored.giga);
  const choice = {...stored, ...changes, giga: Math.min(changes?.giga ?? stored.giga, lastGiga)};
  const change = (changed: Partial<WheelChoice>) => setChanges(before => ({...before, ...changed}));

  async function handleSubmit() {
    const [limitValue, limitValueUom] = limitOf(choice);
    const beneficiaryMsisdn = transformMsisdn(beneficiary.beneficiaryMsisdn);
    // From here on the choice is the user's own: a list that is fetched anew must not alter what "Retry" sends.
    setChanges(choice);
    const how = await run({ownerMsisdn, beneficiaryMsisdn, limit: {limitValue, limitValueUom}, isNew: !isUpdateMode});
    if (how?.kind === 'done') setHappyJourney(true);
    const isOver = how?.kind === 'done' || (how?.kind === 'unconfirmed' && how.isTold);
    if (isOver && isMounted()) ways.onFinish();
  }

  return {
    isUpdateMode,
    name: beneficiary.name,
    formattedMsisdn: formatPhoneNumberWithSpacing(beneficiary.beneficiaryMsisdn) ?? '',
    choice,
    lastGiga,
    hasInputChanged: changes !== undefined,
    /** Without it, the wheels stand at 0 and say nothing. */
    isLimitKnown: changes !== undefined || Boolean(beneficiary.beneficiaryLimit && beneficiary.beneficiaryLimitUom),
    isBusy,
    failure: ending && ending.kind !== 'done' ? explainEnding(ending, ways.explain) : undefined,
    /** It may have been saved, so this editor must not offer that again. */
    isUnconfirmed: ending?.kind === 'unconfirmed',
    handleLimitToggle: (hasLimit: boolean) => change({hasLimit}),
    handleGigaChange: (giga: number) => change({giga}),
    handleMegaChange: (mega: number) => change({mega}),
    handleSubmit,
    forgetFailure: close,
  };
}
