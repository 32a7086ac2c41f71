/*
 * Turns a billing account's payment record into labelled sections ready to draw. The payment
 * method picks one of three layout functions, which lists every row it could show, even those for
 * which the record has no value. The last step turns the values into text, drops the empty rows
 * and then the sections left with none, so the layouts need no checks of their own.
 */
import {format} from 'date-fns/format';
import type {BillingAccountDetails} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';

export type BillingAccountInfo = NonNullable<
  NonNullable<BillingAccountDetails['billingDetails']>[number]['BillingAccountInfo']
>;

type Item = [label: string, icon: string, value?: string];
type Layout = {heading?: string; items: Item[]}[];

/** "12/31/2026" as "31 DEC 2026"; what is no such day gives nothing. */
function formatPaymentDay(text?: string) {
  // Without a match the parts are undefined, the date becomes invalid, and its month, NaN, equals
  // nothing. The pattern has no end anchor, so a time after the year is ignored.
  const [, month, day, year] = /^(\d\d?)\/(\d\d?)\/(\d{4})/.exec(textOf(text)) ?? [];
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  // Date rolls impossible days over instead of refusing them: "02/30/2026" becomes 2 March, whose
  // month 2 differs from the expected 1, so nothing is returned.
  return date.getMonth() === Number(month) - 1 ? format(date, 'dd MMM yyyy').toUpperCase() : undefined;
}

const debitOrder = (info: BillingAccountInfo): Layout => [
  {heading: 'Personal details', items: [['Account holder', 'GreenIdBook', info.bankAccountName]]},
  {
    heading: 'Bank details',
    items: [
      ['Billing method', 'BillSq', info.paymentMethod],
      ['Bank', 'Organisation', info.bankName],
      ['Bank account number', 'DebitOrderSq', info.bankAccountNumber],
      ['Account type', 'CardCvv', info.bankAccountType],
      ['Branch code', 'BuildingSq', info.bankBranch],
    ],
  },
];

const creditCard = (info: BillingAccountInfo): Layout => [
  {
    heading: 'Credit card',
    items: [
      ['Billing method', 'BillSq', info.paymentMethod],
      ['Name on card', 'DebitOrderSq', info.creditCardName],
      ['Card number', 'CardFront', info.creditCardNumber],
      ['Next payment date', 'Subscription', formatPaymentDay(info.paymentDay)],
    ],
  },
];

const payroll = (info: BillingAccountInfo): Layout => [
  {
    items: [
      ['Billing Method', 'BillSq', info.paymentMethod],
      ['Billing type', 'Subscription', info.paymentType],
    ],
  },
];

/**
 * Keys are matched exactly, case included; any other method, or none, falls back to the payroll
 * layout.
 */
const layouts = new Map<string | undefined, typeof payroll>([
  ['Debit order', debitOrder],
  ['Credit card', creditCard],
]);

/** The sections that tell how the account is paid, without what the record leaves out. */
export const paymentSectionsOf = (info: BillingAccountInfo) =>
  (layouts.get(info.paymentMethod) ?? payroll)(info)
    .map(({heading, items}) => ({
      heading,
      items: items.map(([label, icon, value]) => ({label, icon, value: textOf(value)})).filter(({value}) => value),
    }))
    .filter(({items}) => items.length > 0);
