import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {useDefaultMsisdn, useServedMsisdn, type Served} from '@/core/homeData/selectedNumber';
import {goBack, goHome} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown, useGoBack, useWhileShown} from '@/core/navigation/useGoBack';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaText} from '@/design-system/ZolvaText';
import {
  AdvanceSheet,
  bundleRequestOf,
  isAdvance,
  methodsRequestOf,
  orderNameOf,
  OrderSheet,
  payForBundle,
  renewalOf,
  useOneOrder,
  type FormattedBundle,
} from '@/features/buy';
import {FallOut} from '@/shell/FallOut';
import {setHappyJourney} from '@/shell/rating/appRating';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {NoBundlePage} from '../components/NoBundlePage';
import {PageCard} from '../components/PageCard';
import {OrderSummary} from './OrderSummary';
import {PaymentOptionList} from './PaymentOptionList';
import {paymentOptionOf} from './paymentOptions';
import {usePaymentMethodList, usePurses} from './queries';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    PayScreen: Served & {selectedBundle?: FormattedBundle; rechargeType?: string};
  }
}

const RATING_DELAY = 1000;

export function PayScreen({route}: ScreenProps<'PayScreen'>) {
  const {selectedBundle, rechargeType} = route.params ?? {};
  if (!isRecord(selectedBundle)) return <NoBundlePage title="Pay" />;
  const Sale = isAdvance(selectedBundle) ? AdvanceCheckout : Checkout;
  return <Sale bundle={selectedBundle} rechargeType={rechargeType} />;
}

type CheckoutProps = {bundle: FormattedBundle; rechargeType?: string};

/** An advance is not paid now, costs a fee, and always goes to the user's own number. */
function AdvanceCheckout({bundle, rechargeType}: CheckoutProps) {
  const order = bundleRequestOf(useDefaultMsisdn(), bundle, rechargeType);
  const leave = useGoBack();
  return (
    <ZolvaSafeAreaView pageTitle="Pay" customNavCloseButton="Close" navCloseButtonAlign="right">
      <AdvanceSheet order={order} serviceFee={bundle.serviceFee} closeText="Close" onClose={leave} onDone={goHome} />
    </ZolvaSafeAreaView>
  );
}

function Checkout({bundle, rechargeType}: CheckoutProps) {
  const recipient = useServedMsisdn();
  const payer = useDefaultMsisdn();
  const methods = usePaymentMethodList(payer, methodsRequestOf(recipient, bundle, rechargeType));
  const balances = usePurses(payer);
  const price = textOf(bundle.value1) || bundle.displayName1;
  const options = methods.data?.map(option => paymentOptionOf(option, price, balances.purses));
  /** The method that waits for the user's "Buy". */
  const [methodToConfirm, setMethodToConfirm] = useState<string>();
  const {buy, isBusy, ending, isUnsent, close} = useOneOrder(payForBundle, {ownLoader: methodToConfirm !== undefined});
  const order = bundleRequestOf(recipient, bundle, rechargeType);

  useLoadingOverlay(methods.isLoading);
  const closeWhenShown = useCloseWhenShown();

  async function pay(paymentMethod: string) {
    const outcome = await buy({...order, paymentMethod});
    if (!outcome) return;
    setMethodToConfirm(undefined);
    if (outcome.isTold && outcome.kind !== 'page') closeWhenShown();
  }

  function choose(method: string) {
    if (method.toLowerCase() === 'airtime') setMethodToConfirm(method);
    else if (method) void pay(method);
  }

  const finish = useWhileShown(() => {
    goHome();
    setTimeout(() => setHappyJourney(true), RATING_DELAY);
  });

  // Back past the screen that opened the checkout.
  const giveUp = useWhileShown(() => {
    goBack();
    goBack();
  });

  return (
    <ZolvaSafeAreaView pageTitle="Pay" customNavCloseButton="Close" navCloseButtonAlign="right" bottomSpacer={false}>
      <OrderSummary order={order} />
      <PageCard>
        <View style={styles.prompt}>
          <ZolvaText customSize={16}>Pick a payment option.</ZolvaText>
        </View>
        {options && <PaymentOptionList options={options} onChoose={choose} />}
        {balances.hasFailed && options?.some(({isUnknown}) => isUnknown) && (
          <FallOut customHeading="Balances couldn't load" isFetching={balances.isFetching} refetch={balances.refetch} />
        )}
        {methods.isError && !methods.data && <FallOut refetch={methods.refetch} />}
      </PageCard>
      {(methodToConfirm !== undefined || ending) && (
        <OrderSheet
          order={order}
          question={[
            ['Buying', orderNameOf(order)],
            ['Validity', bundle.filter],
            renewalOf(order),
            ['Amount', bundle.displayName1],
            ['Purchasing for', formatPhoneNumberWithSpacing(recipient)],
            ['Payment method', options?.find(({value}) => value === methodToConfirm)?.title],
          ]}
          ending={ending}
          minHeightPercent={80}
          closeButtonText=""
          loadingIndicator={isBusy}
          bottomButtonTextSecondary="Cancel"
          bottomButtonTextSecondaryPress={() => setMethodToConfirm(undefined)}
          onBuy={() => pay(methodToConfirm ?? '')}
          onDone={ending?.kind === 'done' ? finish : isUnsent ? close : giveUp}
        />
      )}
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({prompt: {paddingHorizontal: 16}});
