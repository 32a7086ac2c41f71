/*
 * Shows one claim in a bottom sheet with two faces: it first asks, with the gift's card, the
 * number and the price, and once a result is given it shows those words instead. It keeps no state
 * of its own, so the parent moves it along through the claim, the busy flag and the result, and
 * takes it down when onClose is called.
 */
import type {Words} from '@/core/changes/change';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import type {Claim} from '../changes';
import {ReceiptLine, SheetIcon} from '../components/SheetParts';
import {GiftCard} from './GiftCard';

type ClaimSheetProps = {
  claim: Claim;
  isBusy: boolean;
  /** How the claim ended. */
  result?: Words;
  onClaim: () => void;
  onClose: () => void;
};

/**
 * Spread into both faces, so that the sheet keeps its height when the question gives way to the
 * result.
 */
const SHEET = {open: true, dismissible: false, minHeightPercent: 88};

export function ClaimSheet({claim: {gift, msisdn}, isBusy, result, onClaim, onClose}: ClaimSheetProps) {
  if (result) {
    return (
      <ZolvaBottomSheet
        {...SHEET}
        contentIcon={getContentIconFromString(result.icon)}
        title={result.title}
        subTitle={result.description}
        showCloseButton={false}
        bottomButtonText="Done"
        onBottomButtonPress={onClose}
      />
    );
  }
  return (
    <ZolvaBottomSheet
      {...SHEET}
      customTopContent={<SheetIcon icon={gift.name ? 'SummerGift' : 'TickLarge'} size={52} />}
      title="You are claiming"
      loadingIndicator={isBusy}
      closeButtonTextPress={onClose}
      bottomButtonText="Claim"
      onBottomButtonPress={onClaim}>
      <GiftCard cardItem={gift} />
      <ReceiptLine label="Claiming for" value={formatPhoneNumberWithSpacing(msisdn)} />
      <ReceiptLine label="Amount" value={gift.price} />
    </ZolvaBottomSheet>
  );
}
