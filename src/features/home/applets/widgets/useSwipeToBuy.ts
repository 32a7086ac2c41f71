import {useEffect, useState} from 'react';
import {useChange} from '@/core/changes/useChange';
import {lower} from '@/core/format/values';
import {pause} from '@/core/helpers/pause';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {asOfThisPress} from '@/core/interaction/movement';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigate} from '@/core/navigation/navigationRef';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {showNotice} from '@/design-system/ZolvaToast';
import {buyAirtime, type InstantRechargeFavourite} from '@/features/buy';

type AirtimeFavourite = Extract<InstantRechargeFavourite, {bundlePrice: unknown}>;

/** The handle is seen to arrive before anything covers it, and is back only when that has. */
const ARRIVAL_TIME = 700;
const RETURN_DELAY = 1000;

export const isAirtime = (favourite: InstantRechargeFavourite): favourite is AirtimeFavourite =>
  lower(favourite.catalogueType) === 'airtime';

/** `buy` leads to the checkout of a bundle, or to the payment page for airtime. */
export function useSwipeToBuy() {
  const msisdn = useDefaultMsisdn();
  const [step, setStep] = useState<'resting' | 'ordering' | 'done'>('resting');
  const isStillShown = useIsStillShown();
  const {run: order} = useChange(buyAirtime, {ownEnding: true});

  useEffect(() => {
    if (step !== 'done') return;
    const timer = setTimeout(() => setStep('resting'), RETURN_DELAY);
    return () => clearTimeout(timer);
  }, [step]);

  /** Always for the default number, whichever one the favourite was saved for. */
  async function buyAirtimeFavourite(favourite: AirtimeFavourite) {
    setStep('resting');
    const outcome = await order({...favourite, beneficiaryId: msisdn});
    if (outcome && !outcome.isTold) showNotice({title: 'Error, please try again'}, 5000);
  }

  const buy = useGuardedAction(async (favourite: InstantRechargeFavourite) => {
    // What moves while the handle is seen to arrive does not undo the swipe.
    const orderAirtime = asOfThisPress(buyAirtimeFavourite);
    setStep('ordering');
    await pause(ARRIVAL_TIME);
    if (!isStillShown()) return setStep('resting');
    if (isAirtime(favourite)) return orderAirtime(favourite);
    const params = {selectedBundle: favourite, rechargeType: favourite.rechargeType};
    navigate('RechargeStack', {screen: 'PayScreen', params});
    setStep('done');
  });

  return {buy, isBuying: step !== 'resting'};
}
