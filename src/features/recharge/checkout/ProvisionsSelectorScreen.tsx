/*
 * Asks how often a bundle is wanted, then either pays for it at once or hands it to the checkout.
 * The route brings the bundle, and a page without one ends at a notice. The name of the tapped
 * frequency is the one value that travels on: it marks its card, decides with the buyer whether
 * payment starts here, and goes into either the payment request or the parameters of the checkout.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useChange} from '@/core/changes/useChange';
import {textOf} from '@/core/format/values';
import {isRecord, recordsOf} from '@/core/helpers/json';
import {useServedMsisdn, type Served} from '@/core/homeData/selectedNumber';
import {useWhileUncovered} from '@/core/interaction/useWhileUncovered';
import {navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown, useGoBack} from '@/core/navigation/useGoBack';
import {CardListview} from '@/design-system/CardListview';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {bundleRequestOf, payForBundle, paysAtOnce, RecipientLine, useBuyer, type FormattedBundle} from '@/features/buy';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {NoBundlePage} from '../components/NoBundlePage';

/**
 * Merges the parameters of this screen into the shared route interface, where `ScreenProps` finds
 * them by name. The bundle is optional, so the screen has to cope without it.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProvisionsSelectorScreen: Served & {bundle?: FormattedBundle};
  }
}

export function ProvisionsSelectorScreen({route}: ScreenProps<'ProvisionsSelectorScreen'>) {
  const bundle = route.params?.bundle;
  // The check stands outside `FrequencyChooser`, so that its hooks and its reads of `bundle` run
  // with a real record.
  return isRecord(bundle) ? <FrequencyChooser bundle={bundle} /> : <NoBundlePage title="Recharge" />;
}

function FrequencyChooser({bundle}: {bundle: FormattedBundle}) {
  const recipient = useServedMsisdn();
  const buyer = useBuyer();
  const {run: pay} = useChange(payForBundle);
  // Undefined before the first tap, so no card is marked. Afterwards it is compared with the name
  // of each frequency.
  const [pressed, setPressed] = useState<string>();
  const goBack = useGoBack();
  const closeWhenShown = useCloseWhenShown();

  // A late tap must not change the frequency of a checkout that is open already.
  const choose = useWhileUncovered(async (rechargeType: string) => {
    setPressed(rechargeType);
    // Nothing is ordered on this branch. The frequency goes along as `rechargeType`, and the
    // checkout asks for the method of payment.
    if (!paysAtOnce(rechargeType, buyer)) {
      const params = {msisdn: recipient, selectedBundle: bundle, rechargeType};
      return navigate('BuyStack', {screen: 'PayScreen', params});
    }
    // `paymentMethod` stands after the spread and so wins over one from `bundleRequestOf`.
    const outcome = await pay({...bundleRequestOf(recipient, bundle, rechargeType), paymentMethod: ''});
    // Without an outcome the chooser stays, so that another frequency can be tapped, and it also
    // stays beneath a payment page. Any other outcome closes it, even when the answer comes while
    // another screen covers it.
    if (outcome && outcome.kind !== 'page') closeWhenShown();
  });

  return (
    <ZolvaSafeAreaView
      pageTitle={textOf(bundle.catalogueType)}
      routeTitle="Recharge"
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      navStackCloseButton
      navStackCloseButtonPressed={goBack}>
      <RecipientLine recipient={recipient} />
      <View style={styles.page}>
        <ZolvaText bold size="extraLarge">
          How often would you like to get this bundle?
        </ZolvaText>
        <View role="radiogroup" style={styles.choices}>
          {recordsOf(bundle.reProvisionFrequencyV2).map(({name, description}) => (
            <CardListview
              key={textOf(name)}
              id={textOf(name)}
              title={textOf(name)}
              subtitle={textOf(description)}
              customHeight={80}
              customborderRadius={16}
              customTitleSize={16}
              customSubTitleSize={14}
              customPaddingLeft={8}
              cardGradientBg
              hitstate={pressed === textOf(name)}
              onChoose={choose}
            />
          ))}
        </View>
        <View style={styles.note}>
          <ZolvaIcon icon="Info" size="large" />
          <View style={styles.noteText}>
            <ZolvaText>You can manage or remove your recurring and auto-renew bundles anytime.</ZolvaText>
          </View>
        </View>
      </View>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {gap: 24, padding: 16},
  choices: {gap: 16},
  note: {flexDirection: 'row', alignItems: 'center', gap: 12},
  noteText: {flex: 1},
});
