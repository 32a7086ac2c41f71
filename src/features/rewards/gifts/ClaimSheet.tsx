import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {Fact, SheetHead} from '../components/SheetParts';
import type {Result} from '../results';
import type {ShownGift} from './gift';
import {GiftCard} from './GiftCard';

export type Claim = {gift: ShownGift; msisdn: string; isBusy?: boolean; result?: Result};

type ClaimSheetProps = {claim: Claim; onClaim: () => void; onClose: () => void};

const SHEET = {open: true, dismissible: false, minHeightPercent: 88};

export function ClaimSheet({claim: {gift, msisdn, isBusy, result}, onClaim, onClose}: ClaimSheetProps) {
  if (result) {
    return (
      <ZolvaBottomSheet
        {...SHEET}
        {...result}
        showCloseButton={false}
        bottomButtonText="Done"
        onBottomButtonPress={onClose}
      />
    );
  }
  return (
    <ZolvaBottomSheet
      {...SHEET}
      loadingIndicator={isBusy}
      closeButtonTextPress={onClose}
      bottomButtonText="Claim"
      onBottomButtonPress={onClaim}>
      <SheetHead icon={gift.name ? 'SummerGift' : 'TickLarge'} iconSize={52} title="You are claiming" />
      <GiftCard cardItem={gift} />
      <Fact label="Claiming for" value={formatPhoneNumberWithSpacing(msisdn)} />
      <Fact label="Amount" value={gift.price} />
    </ZolvaBottomSheet>
  );
}
