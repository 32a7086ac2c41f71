import type {BillDocumentEntry} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

export const BILL_TYPES = {STATEMENT: 'statement', INVOICE: 'invoice', ITEMISED_BILL: 'itemised bill'} as const;

export type BillType = (typeof BILL_TYPES)[keyof typeof BILL_TYPES];

/** One month's document, as a row of a list and as it is handed on. */
export type BillingDocument = {
  title: string;
  subTitle: string;
  actionIcon: string;
  itemIcon?: string;
  /** The id by which its PDF is fetched. */
  reference: string;
  /** YYYY-MM. */
  monthYear: string;
  /** Added when it is opened. */
  billType?: BillType;
};

/** `content` is the PDF as base64 text. */
export type DocumentReply = {content?: string};

export const contentOf = (reply?: DocumentReply | null) => (typeof reply?.content === 'string' ? reply.content : '');

export const documentsOf = (entries: BillDocumentEntry[] | undefined, itemIcon: 'Statement' | 'Invoice') =>
  recordsOf(entries).map(({documentId, billingCycle}): BillingDocument => ({
    title: textOf(billingCycle?.billingMonth),
    subTitle: textOf(billingCycle?.billingPeriod),
    actionIcon: 'ChevronRight',
    itemIcon,
    reference: textOf(documentId),
    monthYear: textOf(billingCycle?.monthYear),
  }));
