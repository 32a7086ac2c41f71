import type {PurchaseRequest} from '@/core/api/records/purchase';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {sentenceCaseStyle} from '@/core/format/text';
import type {LooseValue} from '@/core/format/values';
import {useIsMounted} from '@/core/interaction/useIsMounted';
import {takeAdvance} from '../changes';
import {orderNameOf, renewalOf} from '../purchase/orderFacts';
import {OrderSheet} from '../purchase/OrderSheet';
import {useOneOrder} from '../purchase/useOneOrder';

type AdvanceSheetProps = {
  order: PurchaseRequest;
  serviceFee: LooseValue;
  closeText: string;
  onClose: () => void;
  /** After an advance was taken. */
  onDone?: () => void;
};

/** Sells one advance. Mounted only while open, so that no summary outlives it. */
export function AdvanceSheet({order, serviceFee, closeText, onClose, onDone = onClose}: AdvanceSheetProps) {
  const {buy, isBusy, ending} = useOneOrder(takeAdvance, {ownLoader: true});
  const isMounted = useIsMounted();

  async function take() {
    const outcome = await buy(order);
    // Told elsewhere, or on a page. By now another advance may have its own sheet.
    if (outcome?.isTold && isMounted()) onClose();
  }

  return (
    <OrderSheet
      order={order}
      question={[
        ['Bundle', orderNameOf(order)],
        ['Validity', order.validity?.filter],
        renewalOf(order),
        ['Purchasing for', formatPhoneNumberWithSpacing(order.beneficiaryId)],
        ['Amount', sentenceCaseStyle(order.bundlePrice.displayName)],
        ['Service fee', serviceFee],
      ]}
      ending={ending}
      minHeightPercent={90}
      scrollEnabled
      closeButtonText={closeText}
      closeButtonTextPress={onClose}
      loadingIndicator={isBusy}
      onBuy={take}
      onDone={ending?.kind === 'done' ? onDone : onClose}
    />
  );
}
