import {StyleSheet, View} from 'react-native';
import type {CatalogueDocument} from '@/core/api/records/catalogue';
import {textOf} from '@/core/format/values';
import {useServedMsisdn, type Served} from '@/core/homeData/selectedNumber';
import {useEarlyFocus} from '@/core/interaction/useEarlyFocus';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {ZolvaText} from '@/design-system/ZolvaText';
import {BuyFrame} from '../BuyFrame';
import {useGiveWay} from '../catalogue/useGiveWay';
import {useCatalogueQuery} from '../queries';
import {AirtimePillTabs} from './AirtimePillTabs';
import {AIRTIME_FIELD} from './amount';
import {useAirtimeLogic} from './useAirtimeLogic';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    BuyAirtimeScreen: Served & {
      /** The screen was opened to settle an advance. */
      isKredaOverdue?: boolean;
      /** What is owed, ready to show. */
      outstandingAmount?: string | number;
      bundleType?: string;
      isKreda?: boolean;
    };
  }
}

const HEADER_HEIGHT = 295;
const LEAST_BODY_HEIGHT = 500;

export function BuyAirtimeScreen({route}: ScreenProps<'BuyAirtimeScreen'>) {
  const msisdn = useServedMsisdn();
  const catalogue = useCatalogueQuery(msisdn);
  useGiveWay();

  const owed = route.params?.isKredaOverdue === true ? textOf(route.params.outstandingAmount) : '';

  return (
    <BuyFrame title="Airtime" recipient={msisdn} scrollEnabled isLoading={catalogue.isLoading}>
      <AirtimeScreenContent recipient={msisdn} catalogue={catalogue.data} owed={owed} />
    </BuyFrame>
  );
}

type AirtimeScreenContentProps = {recipient: string; catalogue: CatalogueDocument | null; owed: string};

function AirtimeScreenContent({recipient, catalogue, owed}: AirtimeScreenContentProps) {
  const airtime = useAirtimeLogic(recipient);
  const minHeight = useAppDimensions(state => Math.max(state.appDimensions.height - HEADER_HEIGHT, LEAST_BODY_HEIGHT));
  const inputRef = useEarlyFocus();

  return (
    <View style={[styles.body, {minHeight}]}>
      {!!owed && <OverdueNotice amount={owed} />}
      <ZolvaInput
        {...AIRTIME_FIELD}
        ref={inputRef}
        largeInputMinWidth={220}
        value={airtime.airtimeValue}
        customErrorMessage={airtime.customErrorMessage}
        onChangeText={airtime.onAirtimeValueUpdate}
        onBlur={airtime.onLeaveField}
        onRightIconPress={airtime.clearInput}
      />
      <AirtimePillTabs
        catalogue={catalogue}
        selectedPill={airtime.selectedPill}
        onPillPress={airtime.handlePillPress}
      />
      <ZolvaButton
        text="Buy now"
        align="center"
        disabled={!airtime.isSubmitBtnActive || airtime.isPaymentLoading}
        showLoader={airtime.isPaymentLoading}
        onPress={airtime.handleBuyNow}
      />
    </View>
  );
}

function OverdueNotice({amount}: {amount: string}) {
  return (
    <View style={styles.notice}>
      <ZolvaIcon icon="Info" size="large" theme="secondary" />
      <View style={styles.lines}>
        <ZolvaText bold customSize={16}>
          You've reached your Kreda limit.
        </ZolvaText>
        <ZolvaText bold customSize={16}>{`${amount} will be deducted.`}</ZolvaText>
        <ZolvaText customSize={16}>Please buy to settle your Kreda bill.</ZolvaText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {width: '100%', maxWidth: 480, alignSelf: 'center', gap: 24, paddingTop: 24},
  notice: {flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 16},
  lines: {flexShrink: 1},
});
