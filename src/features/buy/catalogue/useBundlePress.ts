import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {useChange} from '@/core/changes/useChange';
import {lower} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigate} from '@/core/navigation/navigationRef';
import {payForBundle} from '../changes';
import {formatBundle} from '../formatBundle';
import {openKredaSheet} from '../kreda/useKredaStore';
import {afterCardPress, firstFrequencyOf} from '../purchase/cardPress';
import {bundleRequestOf} from '../purchase/requests';
import {useBuyer} from '../purchase/useBuyer';

export const openCheckout = (bundle: CatalogueBundle, msisdn: string) =>
  navigate('BuyStack', {
    screen: 'PayScreen',
    params: {msisdn, selectedBundle: formatBundle(bundle), rechargeType: firstFrequencyOf(bundle) ?? ''},
  });

function askFrequency(bundle: CatalogueBundle, msisdn: string) {
  const isSocial = lower(bundle.bundleType) === 'lifestyle';
  navigate('BuyStack', {
    screen: 'ProvisionsSelectorScreen',
    params: {msisdn, bundle: {...formatBundle(bundle), ...(isSocial && {catalogueType: 'Social'})}},
  });
}

function handleKredaPurchase(bundle: CatalogueBundle) {
  openKredaSheet(bundle);
  navigate('BuyStack', {screen: 'BuyKredaScreen'});
}

/** What a press on any bundle card of one view does, for the number that the view serves. The function never changes. */
export function useBundlePress(msisdn: string) {
  const buyer = useBuyer();
  const {run: pay} = useChange(payForBundle);

  return useGuardedAction((bundle: CatalogueBundle) => {
    const steps = {
      askFrequency,
      checkout: openCheckout,
      advanceSheet: handleKredaPurchase,
      // Not awaited: a press during the payment must reach the lock, which brings the loader back.
      payNow: () =>
        void pay({...bundleRequestOf(msisdn, formatBundle(bundle), firstFrequencyOf(bundle)), paymentMethod: ''}),
    };
    steps[afterCardPress(bundle, buyer)](bundle, msisdn);
  });
}
