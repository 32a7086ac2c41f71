import {StyleSheet, View} from 'react-native';
import type {Ending} from '@/core/changes/change';
import {formatCurrencyWithSpacing} from '@/core/format/money';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {getIconByContentIcon} from '@/core/icons/contentIcons';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {Order} from '../changes';
import {Fact, SheetHead} from '../components/SheetParts';
import {GiftCard} from './GiftCard';

type PurchaseSheetProps = {
  order: Order;
  isBusy: boolean;
  /** How the purchase ended. */
  ending?: Ending;
  onBuy: () => void;
  onClose: () => void;
};

/** Asks before a purchase, and tells how it went. */
export function PurchaseSheet({order, isBusy, ending, onBuy, onClose}: PurchaseSheetProps) {
  const {offer, bearerName, msisdn} = order;
  const {iconColor} = getIconByContentIcon({contentIcon: 'error', isDarkMode: useIsDarkMode()});
  const outcome = {open: true, showCloseButton: false, bottomButtonText: 'Done', onDismiss: onClose};
  const summary = (
    <>
      <GiftCard cardItem={offer} bearerName={bearerName} />
      <Fact label="Purchasing for" value={formatPhoneNumberWithSpacing(msisdn)} />
    </>
  );

  if (!ending) {
    return (
      <ZolvaBottomSheet
        open
        minHeightPercent={95}
        onDismiss={onClose}
        // The sheet's own button would close it, also after a press that came too soon to buy anything.
        bottomCustomContent={
          <View style={styles.buy}>
            <ZolvaButton text="Buy" align="center" disabled={isBusy} onPress={onBuy} />
          </View>
        }>
        <SheetHead icon="TickLarge" title="You are purchasing." />
        {summary}
        <Fact label="Amount" value={formatCurrencyWithSpacing(offer.displayName1)} />
      </ZolvaBottomSheet>
    );
  }
  if (ending.kind === 'done') {
    return (
      <ZolvaBottomSheet {...outcome} minHeightPercent={100}>
        <SheetHead icon="TickLarge" title={ending.words?.title} />
        {summary}
        {!!offer.filterDisplayName && <Fact label="Validity" value={offer.filterDisplayName} />}
        <Fact label="Purchase Method" value="HelvoBucks" />
      </ZolvaBottomSheet>
    );
  }
  return (
    <ZolvaBottomSheet {...outcome} minHeightPercent={70}>
      <SheetHead icon="Fault" iconColor={iconColor} title={ending.words.title} />
      <ZolvaText customSize={14}>{ending.words.description}</ZolvaText>
    </ZolvaBottomSheet>
  );
}

const styles = StyleSheet.create({buy: {marginTop: 16, marginHorizontal: 16}});
