import type {PurchaseRequest, PurchaseResponse} from '@/core/api/records/purchase';
import {formatPhoneNumberWithSpacing, parseRecipient} from '@/core/format/phone';
import {sentenceCaseStyle} from '@/core/format/text';
import {textOf, type LooseValue} from '@/core/format/values';
import {isAdvance} from './requests';

/** A label and its value. One without a value is not shown. */
export type OrderFact = [label: string, value: LooseValue];

/** A renewal frequency in the words in which it is chosen. The older catalogue writes them without dashes. */
export const formatRenewal = (title: string) =>
  title === 'Onceoff' ? 'Once-off' : title === 'Autorenew' ? 'Auto-renew' : title;

/** What goes on costing must say so. An advance never renews. */
export function renewalOf(order: PurchaseRequest): OrderFact {
  const frequency = textOf(order.rechargeType);
  return ['Renewal', isAdvance(order) || /^once\W*off$/i.test(frequency) ? '' : formatRenewal(frequency)];
}

export const orderNameOf = ({bundleDescription, bundleSize}: PurchaseRequest) =>
  textOf(bundleDescription) || textOf(bundleSize?.displayName);

/** What was bought, for whom, for how long and for how much: as the service tells it, else as it was ordered. */
export function receiptFactsOf(reply: PurchaseResponse | null, order: PurchaseRequest): OrderFact[] {
  const {productInfo, beneficiaryInfo, validityInfo, paymentInfo} = reply ?? {};
  const told = (info: typeof productInfo, ordered: OrderFact): OrderFact =>
    textOf(info?.value) ? [textOf(info?.label) || ordered[0], textOf(info?.value)] : ordered;

  const [forWhom, recipient] = told(beneficiaryInfo, ['Purchased for', order.beneficiaryId]);
  const [howLong, validity] = told(validityInfo, ['Validity', order.validity?.filter]);
  return [
    told(productInfo, ['Product', orderNameOf(order)]),
    [forWhom, formatPhoneNumberWithSpacing(parseRecipient(recipient) ?? recipient)],
    [howLong, sentenceCaseStyle(textOf(validity))],
    renewalOf(order),
    told(paymentInfo, ['Amount', order.bundlePrice.displayName]),
  ];
}
