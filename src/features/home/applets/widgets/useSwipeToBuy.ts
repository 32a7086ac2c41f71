import {useEffect, useState} from 'react';
import {makePaymentQuery} from '@/core/api/subscription';
import {textOf} from '@/core/format/values';
import {pause} from '@/core/helpers/pause';
import {useOrder} from '@/core/interaction/useOrder';
import {navigate} from '@/core/navigation/navigationRef';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {showLoading} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {PEARL} from '@/design-system/theme/colors';
import {showToast} from '@/design-system/ZolvaToast';
import {zolvaTokens} from '@/design-tokens/tokens';
import type {InstantRechargeFavourite} from '@/features/buy';

type AirtimeFavourite = Extract<InstantRechargeFavourite, {bundlePrice: unknown}>;

/** The handle is seen to arrive before anything covers it, and is back only when that has. */
const ARRIVAL_TIME = 700;
const RETURN_DELAY = 1000;
const PAGE_OPENING_TIME = 500;

export const isAirtime = (favourite: InstantRechargeFavourite): favourite is AirtimeFavourite =>
  textOf(favourite.catalogueType).toLowerCase() === 'airtime';

/** Always for the default number, whichever one the favourite was saved for. */
async function fetchPaymentPage(favourite: AirtimeFavourite) {
  const user = useAppStore.getState().appStoreZust.userData;
  const msisdn = user?.defaultLinkedNumber?.msisdn;
  if (!msisdn || !user.sub) return '';
  const reply = await makePaymentQuery({...favourite, beneficiaryId: msisdn}, msisdn, user.sub).catch(() => null);
  return reply?.statusMessage === 'Success' ? textOf(reply.orderRedirectUrl) : '';
}

function showFailure() {
  showToast({
    duration: 5000,
    data: {
      alertProps: {
        title: 'Error, please try again',
        theme: 'primary',
        align: 'center',
        composition: 'center',
        icon: 'Info',
      },
    },
  });
}

/** `buy` leads to the checkout of a bundle, or to the payment page for airtime. */
export function useSwipeToBuy() {
  const [step, setStep] = useState<'resting' | 'ordering' | 'done'>('resting');
  const isStillShown = useIsStillShown();

  useEffect(() => {
    if (step !== 'done') return;
    const timer = setTimeout(() => setStep('resting'), RETURN_DELAY);
    return () => clearTimeout(timer);
  }, [step]);

  async function buyAirtime(favourite: AirtimeFavourite) {
    const release = showLoading();
    setStep('resting');
    const url = await fetchPaymentPage(favourite);
    if (url && isStillShown()) {
      navigate('WebviewScreen', {
        url,
        custombgcolor: PEARL,
        custombuttoncolor: zolvaTokens.zolvaBaseOptionsColourRaven64,
      });
      setTimeout(release, PAGE_OPENING_TIME);
    } else {
      release();
      if (!url) showFailure();
    }
  }

  const buy = useOrder(async (favourite: InstantRechargeFavourite) => {
    setStep('ordering');
    await pause(ARRIVAL_TIME);
    if (!isStillShown()) return setStep('resting');
    if (isAirtime(favourite)) return buyAirtime(favourite);
    const params = {selectedBundle: favourite, rechargeType: favourite.rechargeType};
    navigate('RechargeStack', {screen: 'PayScreen', params});
    setStep('done');
  });

  return {buy, isBuying: step !== 'resting'};
}
