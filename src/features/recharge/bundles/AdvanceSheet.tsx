/*
 * Shows a sheet with the facts of an advance and a Buy button, and swaps it for the summary once a
 * reply has come. It keeps no state: `reply` selects the step, and the owner runs the purchase and
 * closes the sheet.
 */
import type {PurchaseResponse} from '@/core/api/records/purchase';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {sentenceCaseStyle} from '@/core/format/text';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import type {FormattedBundle} from '@/features/buy';
import {Facts} from '../components/Facts';
import {KredaSuccess} from '../components/KredaSuccess';

type AdvanceSheetProps = {
  bundle: FormattedBundle;
  recipient: string;
  reply: PurchaseResponse;
  isPaying: boolean;
  onBuy: () => void;
  onClose: () => void;
};

/**
 * Shared by both steps, so the sheet keeps its height between them and is left through its
 * buttons.
 */
const FIRM = {open: true, dismissible: false, minHeightPercent: 90};

/** Asks before an advance is taken, and then shows its summary. */
export function AdvanceSheet({bundle, recipient, reply, isPaying, onBuy, onClose}: AdvanceSheetProps) {
  // An empty object means that no reply has come yet. The owner must pass `{}` until then, since
  // `Object.keys` throws on null or undefined.
  if (Object.keys(reply).length > 0) {
    return (
      <ZolvaBottomSheet {...FIRM} closeButtonText="" bottomButtonText="Done" onBottomButtonPress={onClose}>
        <KredaSuccess paymentData={reply} />
      </ZolvaBottomSheet>
    );
  }

  return (
    <ZolvaBottomSheet
      {...FIRM}
      title="You are about to purchase."
      closeButtonText="close"
      closeButtonTextPress={onClose}
      loadingIndicator={isPaying}
      bottomButtonText="Buy"
      onBottomButtonPress={onBuy}>
      <Facts
        facts={[
          ['Bundle', bundle.displayName],
          ['Validity', bundle.filter],
          ['Purchasing for', formatPhoneNumberWithSpacing(recipient)],
          ['Amount', sentenceCaseStyle(bundle.displayName1)],
          ['Service fee', bundle.serviceFee],
        ]}
      />
    </ZolvaBottomSheet>
  );
}
