import {refusalIn} from '@/core/changes/verdicts';
import {forNumber, forPayer, gateway} from '@/core/gateway/clients';
import {answerOf, bodyOf, filledListOf, filledRecordOf, listOf, recordOrNone} from '@/core/gateway/replies';
import {path} from '@/core/gateway/request';
import {isEmpty} from '@/core/helpers/json';
import type {CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import type {
  BillDocumentEntry,
  BillingAccountDetails,
  CardCheckout,
  CardRemoval,
  DocumentEmailRequest,
  ItemisedBillDetails,
  ItemisedBillList,
  OutOfBundleOption,
  OutOfBundleRequest,
  SavedCard,
} from './records/billing';

const {accounts, balances, profile} = gateway;

type BillingAccount = [
  msisdn: string,
  accountNumber: string,
  customerAccountNumber: string,
  segment: CustomerProfileType,
];

const forAccount = (...[msisdn, accountNumber, customerAccountNumber, segment]: BillingAccount) =>
  forNumber(msisdn, {accountNumber, 'Customer-Account-Number': customerAccountNumber, 'X-Customer-Segment': segment});

export const getBillingDetails = (customerAccountNumber: string, segment: CustomerProfileType) =>
  filledRecordOf<BillingAccountDetails>(
    profile.get('fetchBillingAccount', {
      headers: {'Customer-Account-Number': customerAccountNumber, 'X-Customer-Segment': segment},
    }),
    'billingDetails',
    'filters',
  );

export const getInvoices = (...account: BillingAccount) =>
  filledRecordOf<{invoices?: BillDocumentEntry[]}>(accounts.get('invoices', forAccount(...account)), 'invoices');

export const getStatements = (...account: BillingAccount) =>
  filledRecordOf<{statements?: BillDocumentEntry[]}>(balances.get('statements', forAccount(...account)), 'statements');

export const getItemisedBills = (msisdn: string, accountNumber: string) =>
  filledRecordOf<ItemisedBillList>(balances.get('itemisedBills', forNumber(msisdn, {accountNumber})), 'itemizedBills');

export async function getItemisedBillDetails(
  msisdn: string,
  accountNumber: string,
  systemType: string,
  fromDate: string,
  toDate: string,
) {
  const month = await filledRecordOf<ItemisedBillDetails>(
    balances.get('detailedItemisedBills', forNumber(msisdn, {accountNumber, systemType, fromDate, toDate})),
  );
  // A month without usage may lack every list. What stands in their place is a complaint, in whatever words.
  const {data, sms, voice, ...others} = month;
  if (!data && !sms && !voice && !Object.values(others).every(isEmpty)) throw refusalIn(month);
  return month;
}

export const getPdfBase64 = (msisdn: string, documentId: string) =>
  filledRecordOf<{content?: string}>(accounts.get(path`document/${documentId}`, forNumber(msisdn)), 'content');

export const sendEmailToUser = (msisdn: string, request: DocumentEmailRequest) =>
  recordOrNone<{message?: string}>(accounts.post('sendEmail', request, forNumber(msisdn)));

/** `ppid` asks for the cards of a flexible plan's payment profile. An empty body means that there are none. */
export const getCardDetails = (msisdn: string, ppid: string | undefined, authId: string) =>
  listOf<SavedCard>(
    accounts.get(ppid ? path`cardDetails?ppid=${ppid}` : 'cardDetails', forPayer(msisdn, authId)),
    'cardNumber',
    'cardTokenisedValue',
  );

export const getPlexanotCardDetails = getCardDetails;

export const deleteCardDetails = (msisdn: string, card: CardRemoval) =>
  bodyOf(accounts.delete('deleteCard', {...forNumber(msisdn), data: card}));

export const addCard = (msisdn: string, authId: string) =>
  answerOf<CardCheckout>(accounts.post('addCard', {data: {}}, forPayer(msisdn, authId)));

export const addPlexanoCard = (msisdn: string, ppid: string, authId: string) =>
  answerOf<CardCheckout>(accounts.post('addPlexanoCard', {ppid}, forPayer(msisdn, authId)));

export const getOutOfBundleUsage = (msisdn: string) =>
  filledListOf<OutOfBundleOption>(accounts.get('oob/usageStatus', forNumber(msisdn)), 'serviceOptionId');

export const getUsageAlerts = (msisdn: string) =>
  filledListOf<OutOfBundleOption>(accounts.get('oob/alertStatus', forNumber(msisdn)), 'serviceOptionId');

export const manageOOBStatus = (msisdn: string, request: OutOfBundleRequest, segment: CustomerProfileType) =>
  bodyOf(accounts.post('oob/manageUsageStatus', request, forNumber(msisdn, {'X-Customer-Segment': segment})));

export const manageAlertStatus = (msisdn: string, request: {serviceOptionId: string}) =>
  bodyOf(accounts.post('oob/manageStatus', request, forNumber(msisdn)));
