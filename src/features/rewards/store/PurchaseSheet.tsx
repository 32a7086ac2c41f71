import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Ending} from '@/core/changes/change';
import {formatCurrencyWithSpacing} from '@/core/format/money';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {getIconByContentIcon} from '@/core/icons/contentIcons';
import {useWhileUncovered} from '@/core/interaction/useWhileUncovered';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {Order} from '../changes';
import {ReceiptLine, SheetHead} from '../components/SheetParts';
import {GiftCard} from './GiftCard';

type QuestionProps = {order: Order; isBusy: boolean; onBuy: () => void; onClose: () => void};

export function PurchaseQuestion({order, isBusy, onBuy, onClose}: QuestionProps) {
  return (
    <ZolvaBottomSheet
      open
      minHeightPercent={95}
      onDismiss={onClose}
      bottomCustomContent={<SheetButton text="Buy" disabled={isBusy} onPress={onBuy} />}>
      <SheetHead icon="TickLarge" title="You are purchasing." />
      <Summary {...order}>
        <ReceiptLine label="Amount" value={formatCurrencyWithSpacing(order.offer.displayName1)} />
      </Summary>
    </ZolvaBottomSheet>
  );
}

export function PurchaseOutcome({order, ending, onClose}: {order: Order; ending: Ending; onClose: () => void}) {
  const {iconColor} = getIconByContentIcon({contentIcon: 'error', isDarkMode: useIsDarkMode()});
  // "Done" comes to lie where "Buy" was, under an impatient finger.
  const finish = useWhileUncovered(onClose);
  const isDone = ending.kind === 'done';
  return (
    <ZolvaBottomSheet
      open
      minHeightPercent={isDone ? 100 : 70}
      showCloseButton={false}
      onDismiss={onClose}
      bottomCustomContent={<SheetButton text="Done" onPress={finish} />}>
      <SheetHead
        icon={isDone ? 'TickLarge' : 'Fault'}
        iconColor={isDone ? undefined : iconColor}
        title={ending.words?.title}
      />
      {isDone ? (
        <Summary {...order}>
          {!!order.offer.filterDisplayName && <ReceiptLine label="Validity" value={order.offer.filterDisplayName} />}
          <ReceiptLine label="Purchase Method" value="HelvoBucks" />
        </Summary>
      ) : (
        <ZolvaText customSize={14}>{ending.words.description}</ZolvaText>
      )}
    </ZolvaBottomSheet>
  );
}

function Summary({offer, bearerName, msisdn, children}: Order & {children: ReactNode}) {
  return (
    <>
      <GiftCard cardItem={offer} bearerName={bearerName} />
      <ReceiptLine label="Purchasing for" value={formatPhoneNumberWithSpacing(msisdn)} />
      {children}
    </>
  );
}

/** The sheet's own button would close it, also after a press that came too soon to do anything. */
function SheetButton(props: {text: string; disabled?: boolean; onPress: () => void}) {
  return (
    <View style={styles.button}>
      <ZolvaButton align="center" {...props} />
    </View>
  );
}

const styles = StyleSheet.create({button: {marginTop: 16, marginHorizontal: 16}});
