import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {textOf} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {useServedMsisdn, type Served} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {goBack, goHome} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaText} from '@/design-system/ZolvaText';
import {reloadDashboard, useRecharge, type FormattedBundle} from '@/features/buy';
import {FallOut} from '@/shell/FallOut';
import {setHappyJourney} from '@/shell/rating/appRating';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {NoBundlePage} from '../components/NoBundlePage';
import {PageCard} from '../components/PageCard';
import {OrderSummary} from './OrderSummary';
import {PaymentOptionList} from './PaymentOptionList';
import {paymentOptionOf} from './paymentOptions';
import {usePaymentMethodList, usePurses} from './queries';
import {ConfirmationSheet, FailureSheet, SummarySheet} from './sheets';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    PayScreen: Served & {selectedBundle?: FormattedBundle; rechargeType?: string};
  }
}

const RATING_DELAY = 1000;

export function PayScreen({route}: ScreenProps<'PayScreen'>) {
  const {selectedBundle, rechargeType} = route.params ?? {};
  if (!isRecord(selectedBundle)) return <NoBundlePage title="Pay" />;
  return <Checkout bundle={selectedBundle} rechargeType={rechargeType} />;
}

function Checkout({bundle, rechargeType}: {bundle: FormattedBundle; rechargeType?: string}) {
  const recipient = useServedMsisdn();
  const {dashboardData} = useDataContext();
  const recharge = useRecharge(recipient);
  const {msisdn: payer, ispayment, errorData, rechargeSuccessStatus: isBought} = recharge;
  const methods = usePaymentMethodList(payer, recharge.getPaymentMethodList(bundle, rechargeType));
  const purses = usePurses(payer);
  /** The method that waits for the user's "Buy". */
  const [methodToConfirm, setMethodToConfirm] = useState<string>();
  // A tap arrives late, maybe after the answer to an earlier one. A checkout that has its answer pays no more.
  const isAnswered = useRef(false);

  useLoadingOverlay(methods.isLoading || (ispayment && !methodToConfirm));

  async function pay(method: string) {
    if (isAnswered.current) return;
    const outcome = await recharge.onNewMethodSubmitBtnPress(bundle, rechargeType, method);
    if (!outcome) return;
    isAnswered.current = outcome.kind !== 'page';
    setMethodToConfirm(undefined);
    if (outcome.kind === 'bought') reloadDashboard();
  }

  function choose(method: string) {
    if (method.toLowerCase() === 'airtime') setMethodToConfirm(method);
    else if (method) void pay(method);
  }

  const finish = useWhileShown(() => {
    recharge.setRechargeSuccessStatus(false);
    goHome();
    setTimeout(() => setHappyJourney(true), RATING_DELAY);
  });

  // Back past the screen that opened the checkout.
  const giveUp = useWhileShown(() => {
    recharge.setErrorData({});
    goBack();
    goBack();
  });

  function drawSheet() {
    if (errorData.title) return <FailureSheet error={errorData} onDone={giveUp} />;
    if (isBought) return <SummarySheet reply={recharge.successResponse} onDone={finish} />;
    if (!methodToConfirm) return null;
    return (
      <ConfirmationSheet
        bundle={bundle}
        recipient={recipient}
        isPrepaid={textOf(dashboardData.data?.kyc?.subscriptionType).toUpperCase() === 'PREPAID'}
        isPaying={ispayment}
        onBuy={() => pay(methodToConfirm)}
        onCancel={() => setMethodToConfirm(undefined)}
      />
    );
  }

  return (
    <ZolvaSafeAreaView pageTitle="Pay" customNavCloseButton="Close" navCloseButtonAlign="right" bottomSpacer={false}>
      <OrderSummary bundle={bundle} recipient={recipient} />
      <PageCard>
        <View style={styles.prompt}>
          <ZolvaText customSize={16}>Pick a payment option.</ZolvaText>
        </View>
        {methods.data && (
          <PaymentOptionList
            options={methods.data.map(option => paymentOptionOf(option, bundle.value1, purses))}
            onChoose={choose}
          />
        )}
        {methods.isError && !methods.data && <FallOut refetch={methods.refetch} />}
      </PageCard>
      {drawSheet()}
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({prompt: {paddingHorizontal: 16}});
