/*
 * Answers the billing requests: payment details, overdue bills, lists of documents, itemised
 * usage, and the documents themselves as PDF or by mail. No document is stored. documentsOf
 * derives them from a line and today's date, and documentOf finds one again by generating the same
 * list and comparing ids. The PDF and the detailed listing both take their rows from usageOf, so
 * they agree. The handlers also change shared state: one sets the number of usage lines, another
 * adds mail to the outbox.
 */
import {endOfMonth} from 'date-fns/endOfMonth';
import {format} from 'date-fns/format';
import {parseISO} from 'date-fns/parseISO';
import {setDate} from 'date-fns/setDate';
import {startOfMonth} from 'date-fns/startOfMonth';
import {subMonths} from 'date-fns/subMonths';
import {day, quantity, rand} from '../format';
import {body, caller, complain, header, originOf, ownLine, refuse, segmentOf, service, type Call} from '../http';
import {pdf} from '../pdf';
import {findPlan} from '../plans';
import {findLine, linesOf} from '../state';
import type {Line} from '../state/lines';
import {readToken, signToken} from '../tokens';
import {accountsOf, BILLING_SYSTEM} from './profile';

/**
 * The keys are the document types themselves: they form the ids, are compared with the
 * documentType of a mail request and appear in its reply. Adding a key makes documentOf search
 * that type too.
 */
const titles = {invoice: 'Tax invoice', statement: 'Statement', 'itemised bill': 'Itemised bill'};

type DocumentType = keyof typeof titles;

const documentTypes = Object.keys(titles) as DocumentType[];

const ISO_DAY = /^\d{4}-\d\d-\d\d$/;

/** Each month's charged usage, by the day of the month. */
const usage = [
  {bearer: 'Data', date: 4, amount: 120, cents: 5_880, party: 'Orvane 5G'},
  {bearer: 'Voice', date: 7, amount: 12, cents: 1_188, party: '27830000021'},
  {bearer: 'SMS', date: 11, amount: 1, cents: 50, party: '27830000022'},
  {bearer: 'Data', date: 18, amount: 35, cents: 1_715, party: 'Orvane LTE'},
  {bearer: 'Voice', date: 23, amount: 3, cents: 297, party: '27830000023'},
] as const;

/**
 * Gives the first moment of a month: on 31 March a count of 1 gives 1 February, since subMonths
 * stops at the end of a shorter month.
 */
const monthsBack = (count: number) => startOfMonth(subMonths(Date.now(), count));
const periodOf = (month: Date) => `${day(month)} - ${day(endOfMonth(month))}`;

/** Nothing was texted in the month before last. */
function usageOf({billing}: Line, month: Date) {
  // Dates are objects, so their times are compared; === on the dates themselves would be false
  // even for the same month.
  const isQuiet = month.getTime() === monthsBack(2).getTime();
  if (billing?.usageLines === undefined) return usage.filter(({bearer}) => !isQuiet || bearer !== 'SMS');
  // With a count set, the rows are all copies of the first data row at 1 cent each, so the total
  // in cents equals the count. The days run from 1 to 28 and start again, row 29 falling on day 1,
  // so they exist in every month. A count of 0 gives no usage.
  return Array.from({length: billing.usageLines}, (_, n) => ({
    ...usage[0],
    date: 1 + (n % 28),
    amount: n + 1,
    cents: 1,
  }));
}

/** A contract has each kind of document for its closed months. Only the itemised bill is the number's own. */
function documentsOf(line: Line, type: DocumentType) {
  // The owner is part of the id, so lines billed to the same account produce equal invoice and
  // statement ids, while itemised bills differ by number.
  const owner = type === 'itemised bill' ? line.msisdn : accountsOf(line).billingAccount;
  // Prepaid lines have no documents. Only an absent closedMonths falls back to 6; a 0 is kept and
  // gives an empty list.
  const length = line.kind === 'prepaid' ? 0 : (line.billing?.closedMonths ?? 6);
  // Starts at last month and goes back, so the newest comes first and the current month is left
  // out. An itemised bill of January 2025 has an id like itemised-bill-27830000021-202501. As
  // months pass, the oldest ids drop out of the list and are no longer found.
  return Array.from({length}, (_, n) => monthsBack(n + 1)).map(month => ({
    id: `${type.replace(' ', '-')}-${owner}-${format(month, 'yyyyMM')}`,
    line,
    type,
    month,
  }));
}

const documentOf = (lines: Line[], documentId: string) =>
  lines.flatMap(line => documentTypes.flatMap(type => documentsOf(line, type))).find(({id}) => id === documentId) ??
  refuse(404, 'Unknown document');

/** Any of the caller's numbers may ask for the documents of the others. */
function ownDocument(c: Call, documentId: string) {
  // The result is not used: the request's own line is resolved first, and then the search covers
  // all the caller's lines.
  ownLine(c);
  return documentOf(linesOf(c.var.state, caller(c)), documentId);
}

/** The caller's contracts on a customer account. */
export const contractsOf = (c: Call, account: string) =>
  linesOf(c.var.state, caller(c)).filter(line => line.kind !== 'prepaid' && accountsOf(line).account === account);

const ROWS_ON_A_PAGE = 20;

/**
 * The result is also passed to btoa, which throws on characters above U+00FF, so the PDF string
 * must not contain them.
 */
function pdfOf({line, type, month}: ReturnType<typeof documentOf>) {
  const used = usageOf(line, month);
  const planCents = findPlan(line.plan.id)?.cents ?? 0;
  const usageCents = used.reduce((sum, {cents}) => sum + cents, 0);
  // An itemised bill with more rows than the limit is printed like an invoice, with one sum for
  // usage. The total is the same either way: the five standard rows add up to 9130 cents, or 9080
  // in the month without SMS.
  const isItemised = type === 'itemised bill' && used.length <= ROWS_ON_A_PAGE;
  const items = (isItemised ? used : []).map(
    ({bearer, date, party, cents}) => [`${day(setDate(month, date))}, ${bearer}, ${party}`, cents] as const,
  );
  const charges = [
    [line.plan.name, planCents] as const,
    ...(isItemised ? items : [['Usage outside the plan', usageCents] as const]),
    ['Total, VAT included', planCents + usageCents] as const,
  ];
  return pdf(`Orvane ${titles[type].toLowerCase()}`, [
    ['Account', accountsOf(line).billingAccount],
    ['Number', `0${line.msisdn.slice(2)}`],
    ['Period', periodOf(month)],
    ['', ''],
    ...charges.map(([label, cents]): [string, string] => [label, rand(cents).displayName]),
  ]);
}

/** The caller's line that is billed to the account in the `accountNumber` header. A business itemises by customer. */
function billedLine(c: Call, type: DocumentType) {
  // Resolving the line comes first, as the expected account number is derived from it.
  const line = ownLine(c);
  const {account, billingAccount} = accountsOf(line);
  header(c, 'accountNumber', line.segment === 'EBU' && type === 'itemised bill' ? account : billingAccount);
  return line;
}

function entriesOf(c: Call, type: DocumentType) {
  const line = billedLine(c, type);
  // Invoices and statements need two more headers than itemised bills do.
  if (type !== 'itemised bill') {
    segmentOf(c);
    header(c, 'Customer-Account-Number', accountsOf(line).account);
  }
  return documentsOf(line, type).map(({id, month}) => ({
    documentId: id,
    billingCycle: {
      billingMonth: format(month, 'MMMM yyyy'),
      billingPeriod: periodOf(month),
      monthYear: format(month, 'yyyy-MM'),
    },
  }));
}

const paymentDetails = {
  'Debit order': {
    bankAccountName: 'Demo account',
    bankName: 'Sandbox Bank',
    bankAccountNumber: '******4821',
    bankAccountType: 'Cheque',
    bankBranch: '000123',
  },
  Payroll: {paymentType: 'monthly salary deduction'},
  'Credit card': {creditCardName: 'Demo card', creditCardNumber: '**** **** **** 1111'},
};

function paymentOf({billing}: Line) {
  const paymentMethod = billing?.method ?? 'Debit order';
  // The payment day is the last day of the current month, written month first, such as 01/31/2025.
  return {paymentMethod, ...paymentDetails[paymentMethod], paymentDay: format(endOfMonth(Date.now()), 'MM/dd/yyyy')};
}

function overdueBillOf({overdueCents, billing}: Line) {
  const amount = rand(overdueCents);
  // An amount alone does not mean arrears: a line marked isInTime still owes it but is not late.
  const inArrears = overdueCents > 0 && !billing?.isInTime;
  const bill = {label: 'Outstanding bill', inArrears, amount, overdueAmount: amount};
  // Leaves early with an empty invoice list, so the code below can assume that something is owed.
  if (overdueCents === 0) return {...bill, status: 'Paid up', invoices: []};
  const month = monthsBack(1);
  // On 10 March a bill in arrears was due at the end of February, and one still in time is due on
  // 31 March. Both are for February's period.
  const dueDate = day(endOfMonth(inArrears ? month : Date.now()));
  // Arrears are told by a message and an open bill by a status; the reply has one or the other.
  return {
    ...bill,
    ...(inArrears ? {message: 'Your account is in arrears'} : {status: 'Due at the end of the month'}),
    metaData: {message: 'Pay now to stay connected.', disclaimer: 'Payments by bank transfer show within two days.'},
    invoices: [{label: format(month, 'MMMM yyyy'), amount, billingPeriod: periodOf(month), dueDate}],
  };
}

export const billing = service()
  .get('/profile/v1/fetchBillingAccount', c => {
    segmentOf(c);
    const lines = contractsOf(c, header(c, 'Customer-Account-Number'));
    if (lines.length === 0) refuse(404, 'The caller has no such account');
    const billedTo = (line: Line) => accountsOf(line).billingAccount;
    // Keeps the first line of each billing account and gathers all its numbers. If A and B are
    // billed to X and C to Y, the result is A with the numbers of A and B, and C with its own. The
    // payment details of an account are those of its first line.
    const accounts = lines
      .filter(line => line === lines.find(first => billedTo(first) === billedTo(line)))
      .map(line => ({line, msisdn: lines.filter(each => billedTo(each) === billedTo(line)).map(each => each.msisdn)}));
    return c.json({
      billingDetails: accounts.map(({line, msisdn}) => ({msisdn, BillingAccountInfo: paymentOf(line)})),
      filters: accounts.map(({line, msisdn}) => ({BAN_ID: billedTo(line), msisdn})),
    });
  })
  .get('/accounts/v1/overdueBills', c => {
    const line = ownLine(c);
    header(c, 'X-Customer-System', BILLING_SYSTEM);
    return line.kind === 'prepaid' ? refuse(404, 'A prepaid number has no bill') : c.json(overdueBillOf(line));
  })
  .get('/accounts/v1/invoices', c => c.json({invoices: entriesOf(c, 'invoice')}))
  .get('/accounts/v1/statements', c => c.json({statements: entriesOf(c, 'statement')}))
  .get('/accounts/v1/itemisedBills', c => c.json({itemizedBills: entriesOf(c, 'itemised bill')}))
  .get('/accounts/v1/detailedItemisedBills', c => {
    const line = billedLine(c, 'itemised bill');
    header(c, 'systemType', BILLING_SYSTEM);
    // The pattern checks only the shape. A day such as 2025-02-31 gives an invalid date, which
    // fails every comparison below, so the lists come out empty.
    const from = parseISO(header(c, 'fromDate', ISO_DAY));
    const to = parseISO(header(c, 'toDate', ISO_DAY));
    // Whole months are chosen first and single items after. From 10 February, the month of
    // February passes because it is compared with 1 February, and then its items before the 10th
    // are dropped. Both ends are midnight, as are the items, so usage on the last day is included.
    const items = documentsOf(line, 'itemised bill')
      .filter(({month}) => month >= startOfMonth(from) && month <= to)
      .flatMap(({month}) => usageOf(line, month).map(item => ({...item, time: setDate(month, item.date)})))
      .filter(({time}) => time >= from && time <= to);
    // Data rows name the network, the others the dialled number and a time. The minutes are the
    // day plus 10, so days 1 to 28 give 11 to 38, which are two digits and valid.
    const rowsOf = (wanted: string) =>
      items
        .filter(({bearer}) => bearer === wanted)
        .map(({bearer, time, date, amount, cents, party}) => ({
          ...(bearer === 'Data' ? {network: party} : {dialledNumber: party, time: `14:${date + 10}`}),
          charge: rand(cents).displayName,
          displayDate: format(time, 'd MMM yyyy'),
          value: quantity(bearer, amount).displayName,
        }));
    return c.json({data: rowsOf('Data'), sms: rowsOf('SMS'), voice: rowsOf('Voice')});
  })
  .put('/accounts/v1/_usage-lines/:count{[0-9]+}', c => {
    const usageLines = Number(c.req.param('count'));
    // Applies to every line in the state, not just the caller's, and keeps their other billing
    // settings. A count of 25, for example, takes itemised PDFs past the row limit.
    for (const line of c.var.state.lines) line.billing = {...line.billing, usageLines};
    return c.json({usageLines});
  })
  .get('/accounts/v1/document/:id', c => c.json({content: btoa(pdfOf(ownDocument(c, c.req.param('id'))))}))
  .post('/accounts/v1/sendEmail', async c => {
    const {state} = c.var;
    type Mail = Record<'name' | 'email' | 'customerBillId' | 'billMonth' | 'documentType', string>;
    const mail = await body<Mail>(c, 'name', 'email', 'customerBillId', 'billMonth', 'documentType');
    const {id, type, line} = ownDocument(c, mail.customerBillId);
    // A business's itemised bill is part of its invoice.
    const sentAs = line.segment === 'EBU' && type === 'itemised bill' ? 'invoice' : type;
    if (mail.documentType !== sentAs) complain('The documentType is not that of the document');
    if (!/^\S+@\S+$/.test(mail.email)) refuse(400, 'That is no e-mail address');
    // The subject holds number and id separated by a space, on which the attachment route splits.
    // Neither may contain one, hence the hyphen that documentsOf puts into "itemised bill".
    const ticket = signToken(state, 'document', {sub: `${line.msisdn} ${id}`}, 86_400);
    const link = `${originOf(c)}/accounts/v1/attachment?ticket=${ticket}`;
    state.outbox.push({to: mail.email, subject: `${titles[type]} for ${mail.billMonth}`, link});
    return c.json({message: `Your ${type} has been sent to ${mail.email}.`});
  })
  .get('/accounts/v1/attachment', c => {
    // The ticket alone stands for the caller here, as a link in a mail carries no login. An
    // unreadable ticket leaves the number undefined, and the refusal below follows when no line is
    // found.
    const [msisdn, id = ''] = readToken(c.var.state, 'document', c.req.query('ticket'))?.sub.split(' ') ?? [];
    const line = findLine(c.var.state, msisdn) ?? refuse(401, 'The link is wrong or has expired');
    return c.body(pdfOf(documentOf([line], id)), 200, {'Content-Type': 'application/pdf'});
  });
