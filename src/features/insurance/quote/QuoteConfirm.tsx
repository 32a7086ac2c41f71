/*
 * Shows the quote for the chosen device and lets the user switch add-ons on and off while the
 * monthly total follows. The quote is loaded once the step is drawn, with a loading screen in its
 * place until it is there. Only the switches are kept as state; the total is worked out from the
 * quote and the switches on each render, so it cannot fall behind them.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {textOf} from '@/core/format/values';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {FormStep} from '@/design-system/FormStep';
import {useIsDarkMode} from '@/design-system/theme';
import {RAVEN} from '@/design-system/theme/colors';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {coverKindOf, useInsuranceApi} from '../data/useInsuranceApi';
import type {StepProps} from '../steps';
import {useStepLoad} from '../useStepLoad';
import {AddonCard, CoverInfo, DeviceValue, FeatureListCard, ImageIcon, TotalCard} from './confirmParts';
import {monthlyTotalOf, type ChosenDevice, type ChosenModel} from './selection';

/**
 * Handed to useStepLoad with the loader. The screen test lets 1100 pass before it looks for the
 * quote.
 */
const LOAD_WAIT = 1000;

type QuoteConfirmProps = StepProps & {device: ChosenDevice; model: ChosenModel; quoteId: number; goToEdit: () => void};

export function QuoteConfirm({device, model, quoteId, goToEdit, onError}: QuoteConfirmProps) {
  const isDarkMode = useIsDarkMode();
  // An empty display name also falls through to 'Hi User', which then opens the greeting: "Hi
  // User, here's the cover we can offer you."
  const name = textOf(useDataContext().userData.data?.displayName) || 'Hi User';
  const {getQuotesDetails} = useInsuranceApi();
  const fetchQuotesDetails = () => getQuotesDetails(quoteId, device.type);
  // A load that ends without details is reported through onError.
  const quote = useStepLoad(fetchQuotesDetails, LOAD_WAIT, details => !details && onError('No quotes found!'));
  // Holds only the switches that were touched, by add-on name. A missing name counts as on, both
  // for the card and in monthlyTotalOf, and the two must agree. Switching off an add-on of R5,90
  // takes a total of R190,80 to R184,90. Add-ons that shared a name would share a switch.
  const [choices, setChoices] = useState<Record<string, boolean>>({});
  const edit = useGuardedAction(goToEdit);

  // This return has to stay below all the hooks, because React needs them to run in the same order
  // on every render.
  if (!quote) return <AppLoadingScreen bgColor="transparent" />;

  // A SIM has no device value to show. A quote without add-ons draws no cards, and its total is
  // the premium alone. The switch handler builds on the previous choices, so two quick changes to
  // different add-ons are both kept.
  return (
    <FormStep>
      <View style={styles.greeting}>
        <ZolvaText bold customSize={18} numberOfLines={2}>{`${name}, here's the cover we can offer you.`}</ZolvaText>
      </View>
      <ImageIcon deviceType={device.type} />
      <View style={styles.model}>
        <View style={styles.names}>
          <ZolvaText upperCase customSize={12}>
            {model.brandName}
          </ZolvaText>
          <ZolvaText bold customSize={16} numberOfLines={2}>
            {model.name}
          </ZolvaText>
        </View>
        <ZolvaButton
          compact
          maxWidth={false}
          icon="Edit"
          aria-label="Edit"
          gradient="switchGradientLight"
          customIconColor={RAVEN}
          paddingHorizontal={16}
          onPress={edit}
        />
      </View>
      <ZolvaDivider />
      <CoverInfo quote={quote} />
      {coverKindOf(device.type) !== 'cyber sim' && <DeviceValue cents={quote.deviceValue} />}
      <FeatureListCard coverages={quote.coverages} />
      <ZolvaDivider />
      <ZolvaHeading customSize={20} paddingBottom={false}>
        Would you like to add onto your policy?
      </ZolvaHeading>
      {quote.addons?.map(addon => (
        <AddonCard
          key={addon.id}
          addon={addon}
          isOn={choices[addon.name] ?? true}
          onChange={isOn => setChoices(before => ({...before, [addon.name]: isOn}))}
        />
      ))}
      <TotalCard cents={monthlyTotalOf(quote, choices)} />
      {/* The insurer takes no applications from the app yet, so these two lead nowhere. */}
      <ZolvaButton
        align="center"
        text="Apply now"
        gradient={isDarkMode ? 'darkModeGradientSunrise' : 'lightModeGradientSunrise'}
      />
      <View>
        <ZolvaText align="center" customSize={14}>
          By using this service, you agree to our
        </ZolvaText>
        <ZolvaButton align="center" type="hyperLink" underLine text="Terms and Conditions" />
      </View>
    </FormStep>
  );
}

/**
 * The names take the width that the edit button leaves, so a long model name wraps instead of
 * pushing the button out.
 */
const styles = StyleSheet.create({
  greeting: {maxWidth: '80%'},
  model: {flexDirection: 'row', alignItems: 'center', gap: 16},
  names: {flex: 1, gap: 4},
});
