import {formatCurrencyWithSpacing} from '@/core/format/money';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {getIconByContentIcon} from '@/core/icons/contentIcons';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaText} from '@/design-system/ZolvaText';
import {Fact, SheetHead} from '../components/SheetParts';
import {GiftCard} from './GiftCard';
import {resultOf, type Purchase} from './purchase';

type PurchaseSheetProps = {purchase: Purchase; onBuy: () => void; onReload: () => void; onClose: () => void};

/** Asks before a purchase, and tells how it went. */
export function PurchaseSheet({purchase, onBuy, onReload, onClose}: PurchaseSheetProps) {
  const {stage, offer, bearerName, msisdn} = purchase;
  const {iconColor} = getIconByContentIcon({contentIcon: 'error', isDarkMode: useIsDarkMode()});
  const outcome = {open: true, showCloseButton: false, bottomButtonText: 'Done', onDismiss: onClose};
  const summary = (
    <>
      <GiftCard cardItem={offer} bearerName={bearerName} />
      <Fact label="Purchasing for" value={formatPhoneNumberWithSpacing(msisdn)} />
    </>
  );

  if (stage === 'buy') {
    return (
      <ZolvaBottomSheet
        open
        minHeightPercent={95}
        bottomButtonText="Buy"
        onBottomButtonPress={onBuy}
        onDismiss={onClose}>
        <SheetHead icon="TickLarge" title="You are purchasing." />
        {summary}
        <Fact label="Amount" value={formatCurrencyWithSpacing(offer.displayName1)} />
      </ZolvaBottomSheet>
    );
  }
  const {title, subTitle} = resultOf(purchase);
  if (stage === 'done') {
    return (
      <ZolvaBottomSheet {...outcome} minHeightPercent={100}>
        <SheetHead icon="TickLarge" title={title} />
        {summary}
        {!!offer.filterDisplayName && <Fact label="Validity" value={offer.filterDisplayName} />}
        <Fact label="Purchase Method" value="HelvoBucks" />
      </ZolvaBottomSheet>
    );
  }
  return (
    <ZolvaBottomSheet {...outcome} minHeightPercent={70} onBottomButtonPress={onReload}>
      <SheetHead icon="Fault" iconColor={iconColor} title={title} />
      <ZolvaText customSize={14}>{subTitle}</ZolvaText>
    </ZolvaBottomSheet>
  );
}
