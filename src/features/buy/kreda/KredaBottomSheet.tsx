import {StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import type {PurchaseResponse} from '@/core/api/records/purchase';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {sentenceCaseStyle} from '@/core/format/text';
import {textOf, type LooseValue} from '@/core/format/values';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexSunshine} from '@/design-tokens/palette';
import {summaryRowsOf} from '../purchase/outcomes';
import {useKredaRecharge} from './useKredaRecharge';
import {closeKredaSheet} from './useKredaStore';

type Row = {label?: LooseValue; value?: LooseValue};
type Contents = {title?: string; message?: string; rows: Row[]};

const confirmationOf = (bundle: CatalogueBundle, msisdn: string): Contents => ({
  title: 'You are about to purchase.',
  rows: [
    {label: 'Bundle', value: bundle.description},
    {label: 'Validity', value: bundle.validity?.filter},
    {label: 'Purchasing for', value: formatPhoneNumberWithSpacing(msisdn)},
    {label: 'Amount', value: sentenceCaseStyle(textOf(bundle.cost?.displayName))},
    {label: 'Service fee', value: bundle.serviceFee?.displayName},
  ],
});

const summaryOf = (reply: PurchaseResponse): Contents => ({
  title: textOf(reply.title),
  message: textOf(reply.message),
  rows: summaryRowsOf(reply),
});

/** Asks before an advance is taken, and then shows its summary. Mounted only while open, so no summary outlives it. */
export function KredaBottomSheet({bundle, onDone}: {bundle: CatalogueBundle; onDone: () => void}) {
  const {ispayment, KredaRechargeResponse: summary, buyKredaBundle} = useKredaRecharge();
  const msisdn = useDefaultMsisdn();

  // One guard for both labels: the second tap of a double tap on "Buy" must not land on "Done".
  const handleButton = useGuardedAction(() => {
    if (!summary) return void buyKredaBundle(bundle);
    closeKredaSheet();
    onDone();
  });

  const {title, message, rows} = summary ? summaryOf(summary) : confirmationOf(bundle, msisdn);

  return (
    <ZolvaBottomSheet
      open
      dismissible={false}
      minHeightPercent={90}
      scrollEnabled
      closeButtonText="Close"
      closeButtonTextPress={closeKredaSheet}
      loadingIndicator={ispayment}
      bottomButtonText={summary ? 'Done' : 'Buy'}
      onBottomButtonPress={handleButton}>
      <View style={styles.contents}>
        <ZdsIcon name="Tick" size={64} colour={hexSunshine} />
        <ZolvaHeading customSize={26} paddingBottom={false}>
          {title}
        </ZolvaHeading>
        {!!message && <ZolvaText customSize={16}>{message}</ZolvaText>}
        {rows.map((row, index) => (
          <View key={index}>
            <ZolvaText>{textOf(row.label)}</ZolvaText>
            <ZolvaText bold customSize={18}>
              {textOf(row.value)}
            </ZolvaText>
          </View>
        ))}
      </View>
    </ZolvaBottomSheet>
  );
}

const styles = StyleSheet.create({contents: {gap: 16}});
