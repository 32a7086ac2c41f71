/*
 * Holds the three bottom sheets of a purchase: the question before it, the receipt after it and
 * the notice of a failure. They keep no state, so the caller decides which one is mounted and
 * reacts to their buttons. All spread `FIRM` first and add their own texts and handlers after it.
 */
import type {PurchaseResponse} from '@/core/api/records/purchase';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import type {ErrorData} from '@/core/stores/useErrors';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import type {FormattedBundle} from '@/features/buy';
import {Facts} from '../components/Facts';
import {KredaSuccess} from '../components/KredaSuccess';

/** Only its buttons close a sheet of the checkout. */
const FIRM = {open: true, dismissible: false, closeButtonText: '', minHeightPercent: 80};

/**
 * The caller owns the order: `onBuy` starts it and `isPaying` reports it back as the loading
 * indicator.
 */
type ConfirmationSheetProps = {
  bundle: FormattedBundle;
  recipient: string;
  isPrepaid: boolean;
  isPaying: boolean;
  onBuy: () => void;
  onCancel: () => void;
};

/**
 * `isPrepaid` affects nothing but the wording of the payment method. A bundle without a text,
 * validity or amount loses that row, since `Facts` drops empty values.
 */
export function ConfirmationSheet({bundle, recipient, isPrepaid, isPaying, onBuy, onCancel}: ConfirmationSheetProps) {
  return (
    <ZolvaBottomSheet
      {...FIRM}
      title="You are about to purchase."
      loadingIndicator={isPaying}
      bottomButtonText="Buy"
      onBottomButtonPress={onBuy}
      bottomButtonTextSecondary="Cancel"
      bottomButtonTextSecondaryPress={onCancel}>
      <Facts
        facts={[
          ['Buying', bundle.text],
          ['Validity', bundle.filter],
          ['Amount', bundle.displayName1],
          ['Purchasing for', formatPhoneNumberWithSpacing(recipient)],
          ['Payment method', isPrepaid ? 'Airtime' : 'Orvane Account'],
        ]}
      />
    </ZolvaBottomSheet>
  );
}

/**
 * The sheet has no visible title of its own, so the label names it for screen readers.
 */
export function SummarySheet({reply, onDone}: {reply: PurchaseResponse; onDone: () => void}) {
  return (
    <ZolvaBottomSheet {...FIRM} aria-label="Summary" bottomButtonText="Done" onBottomButtonPress={onDone}>
      <KredaSuccess paymentData={reply} />
    </ZolvaBottomSheet>
  );
}

/**
 * Shows title and description as they come, so they must be worded for the customer beforehand.
 */
export function FailureSheet({error, onDone}: {error: ErrorData; onDone: () => void}) {
  return (
    <ZolvaBottomSheet
      {...FIRM}
      contentIcon={getContentIconFromString(error.icon)}
      title={error.title}
      subTitle={error.description}
      bottomButtonText="Done"
      onBottomButtonPress={onDone}
    />
  );
}
