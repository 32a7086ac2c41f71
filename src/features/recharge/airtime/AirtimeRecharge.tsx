/*
 * Draws the airtime amount field and, apart from it, the button that buys or saves that amount.
 * Neither component holds the amount: the field reports each edit through `onChange`, and the
 * owner passes the new value back to both. The button therefore depends on the owner giving it the
 * same amount that the field shows.
 */
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import {useChange} from '@/core/changes/useChange';
import {useEarlyFocus} from '@/core/interaction/useEarlyFocus';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaInput, type CurrencyInputValue} from '@/design-system/ZolvaInput';
import {ZolvaText} from '@/design-system/ZolvaText';
import {
  AIRTIME_FIELD,
  airtimeAmountOf,
  airtimeRequestOf,
  buyAirtime,
  inWholeRands,
  saveCatalogueItem,
  type AirtimeAmount,
} from '@/features/buy';
import {setHappyJourney} from '@/shell/rating/appRating';
import {FAVOURITE_BUTTON} from '../bundles/BundleSlider';
import type {OnFavourite} from '../bundles/BundlesRecharge';

export type AirtimeRechargeProps = {
  amount: AirtimeAmount;
  onChange: (amount: AirtimeAmount) => void;
  /**
   * This flag alone brings up the line about the limit. The block about the deduction also needs a
   * non-empty `outstandingAmount`, since its sentence starts with that text.
   */
  isKredaOverdue: boolean;
  outstandingAmount: string;
};

const SCREEN_VIEW_DELAY = 500;

/** The airtime tab of the recharge screen. Its button, `AirtimeBar`, stands at the foot of the screen's frame. */
export function AirtimeRecharge({amount, onChange, isKredaOverdue, outstandingAmount}: AirtimeRechargeProps) {
  const field = useEarlyFocus();

  // The view is recorded once per mount, half a second after it. Leaving the tab sooner clears the
  // timer, so flicking past it records nothing.
  useEffect(() => {
    const timer = setTimeout(() => trackScreenView(ScreenName.AIRTIME_BUNDLE_SCREEN), SCREEN_VIEW_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.tab}>
      {isKredaOverdue && <ZolvaText align="center">You've reached your Kreda limit.</ZolvaText>}
      <ZolvaInput
        {...AIRTIME_FIELD}
        ref={field}
        value={amount.text}
        customErrorMessage={amount.error}
        onChangeText={(typed: CurrencyInputValue) => onChange(airtimeAmountOf(typed))}
        onBlur={() => onChange(inWholeRands(amount))}
      />
      {isKredaOverdue && !!outstandingAmount && (
        <>
          <ZolvaDivider cardContext />
          <View style={styles.debt}>
            <ZolvaIcon icon="Info" size="large" theme="secondary" />
            <View style={styles.debtTexts}>
              <ZolvaText bold>{`${outstandingAmount} will be deducted for Kreda.`}</ZolvaText>
              <ZolvaText customSize={14}>Please recharge to settle your Kreda bill.</ZolvaText>
            </View>
          </View>
        </>
      )}
    </ScrollView>
  );
}

type AirtimeBarProps = {amount: AirtimeAmount; recipient: string; onFavourite?: OnFavourite};

export function AirtimeBar({amount, recipient, onFavourite}: AirtimeBarProps) {
  // `isBusy` disables the button as well as showing the loader, so a second tap cannot send the
  // same order again while the first is running.
  const {run: buy, isBusy} = useChange(buyAirtime, {ownLoader: true});
  const face = onFavourite ? {...FAVOURITE_BUTTON, testID: 'recharge-item-airtime-buy-now'} : {text: 'Buy now'};

  // The result goes back to whoever runs the save, as `OnFavourite` expects, and the happy journey
  // is marked only when the save worked.
  async function save(order: ReturnType<typeof airtimeRequestOf>) {
    const isSaved = await saveCatalogueItem({...order, rechargeType: 'Airtime', catalogueType: 'Airtime'});
    if (isSaved) setHappyJourney(true);
    return isSaved;
  }

  // The order is built at the tap from the current recipient and amount. With `onFavourite` the
  // save is handed over as a function and has not started yet, so the receiver decides when it
  // runs. Without it the purchase starts at once.
  function take() {
    const order = airtimeRequestOf(recipient, amount.rands);
    if (onFavourite) onFavourite(() => save(order));
    else void buy(order);
  }

  return (
    <ZolvaButton {...face} align="center" disabled={!amount.isValid || isBusy} showLoader={isBusy} onPress={take} />
  );
}

const styles = StyleSheet.create({
  tab: {gap: 16, paddingHorizontal: 24, paddingBottom: 80},
  debt: {flexDirection: 'row', alignItems: 'center', gap: 12},
  debtTexts: {flex: 1, gap: 4},
});
