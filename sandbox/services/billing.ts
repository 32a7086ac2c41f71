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

const monthsBack = (count: number) => startOfMonth(subMonths(Date.now(), count));
const periodOf = (month: Date) => `${day(month)} - ${day(endOfMonth(month))}`;

/** A contract has each kind of document for the last six closed months. */
const documentsOf = (line: Line, type: DocumentType) =>
  (line.kind === 'prepaid' ? [] : [1, 2, 3, 4, 5, 6]).map(monthsBack).map(month => ({
    id: `${type.replace(' ', '-')}-${accountsOf(line).billingAccount}-${format(month, 'yyyyMM')}`,
    type,
    month,
  }));

const documentOf = (line: Line, documentId: string) =>
  documentTypes.flatMap(type => documentsOf(line, type)).find(({id}) => id === documentId) ??
  refuse(404, 'Unknown document');

function pdfOf(line: Line, documentId: string) {
  const {type, month} = documentOf(line, documentId);
  const planCents = findPlan(line.plan.id)?.cents ?? 0;
  const usageCents = usage.reduce((sum, {cents}) => sum + cents, 0);
  const items = usage.map(
    ({bearer, date, party, cents}) => [`${day(setDate(month, date))}, ${bearer}, ${party}`, cents] as const,
  );
  const charges = [
    [line.plan.name, planCents] as const,
    ...(type === 'itemised bill' ? items : [['Usage outside the plan', usageCents] as const]),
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

/** The caller's line that is billed to the account in the `accountNumber` header. */
function billedLine(c: Call) {
  const line = ownLine(c);
  header(c, 'accountNumber', accountsOf(line).billingAccount);
  return line;
}

function entriesOf(c: Call, type: DocumentType) {
  const line = billedLine(c);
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

const debitOrder = () => ({
  paymentMethod: 'Debit order',
  bankAccountName: 'Demo account',
  bankName: 'Sandbox Bank',
  bankAccountNumber: '******4821',
  bankAccountType: 'Cheque',
  bankBranch: '000123',
  paymentDay: format(endOfMonth(Date.now()), 'MM/dd/yyyy'),
});

export const billing = service()
  .get('/profile/v1/fetchBillingAccount', c => {
    const user = caller(c);
    segmentOf(c);
    const account = header(c, 'Customer-Account-Number');
    const line =
      linesOf(c.var.state, user).find(each => each.kind !== 'prepaid' && accountsOf(each).account === account) ??
      refuse(404, 'The caller has no such account');
    const msisdn = [line.msisdn];
    return c.json({
      billingDetails: [{msisdn, BillingAccountInfo: debitOrder()}],
      filters: [{BAN_ID: accountsOf(line).billingAccount, msisdn}],
    });
  })
  .get('/accounts/v1/overdueBills', c => {
    const {kind, overdueCents} = ownLine(c);
    header(c, 'X-Customer-System', BILLING_SYSTEM);
    if (kind === 'prepaid') refuse(404, 'A prepaid number has no bill');
    const amount = rand(overdueCents);
    const bill = {label: 'Outstanding bill', inArrears: overdueCents > 0, amount, overdueAmount: amount};
    if (!bill.inArrears) return c.json({...bill, status: 'Paid up', invoices: []});
    const month = monthsBack(1);
    return c.json({
      ...bill,
      message: 'Your account is in arrears.',
      metaData: {message: 'Pay now to stay connected.', disclaimer: 'Payments by bank transfer show within two days.'},
      invoices: [
        {label: format(month, 'MMMM yyyy'), amount, billingPeriod: periodOf(month), dueDate: day(endOfMonth(month))},
      ],
    });
  })
  .get('/accounts/v1/invoices', c => c.json({invoices: entriesOf(c, 'invoice')}))
  .get('/accounts/v1/statements', c => c.json({statements: entriesOf(c, 'statement')}))
  .get('/accounts/v1/itemisedBills', c => c.json({itemizedBills: entriesOf(c, 'itemised bill')}))
  .get('/accounts/v1/detailedItemisedBills', c => {
    const line = billedLine(c);
    header(c, 'systemType', BILLING_SYSTEM);
    const from = parseISO(header(c, 'fromDate', ISO_DAY));
    const to = parseISO(header(c, 'toDate', ISO_DAY));
    const items = documentsOf(line, 'itemised bill')
      .flatMap(({month}) => usage.map(item => ({...item, time: setDate(month, item.date)})))
      .filter(({time}) => time >= from && time <= to);
    const rowsOf = (wanted: string) =>
      items
        .filter(({bearer}) => bearer === wanted)
        .map(({bearer, time, date, amount, cents, party}) => ({
          ...(bearer === 'Data' ? {network: party} : {dialledNumber: party, time: `14:${date + 10}`}),
          charge: rand(cents).displayName,
          displayDate: day(time),
          value: quantity(bearer, amount).displayName,
        }));
    return c.json({data: rowsOf('Data'), sms: rowsOf('SMS'), voice: rowsOf('Voice')});
  })
  .get('/accounts/v1/document/:id', c => c.json({content: btoa(pdfOf(ownLine(c), c.req.param('id')))}))
  .post('/accounts/v1/sendEmail', async c => {
    const {state} = c.var;
    const line = ownLine(c);
    type Mail = Record<'name' | 'email' | 'customerBillId' | 'billMonth' | 'documentType', string>;
    const mail = await body<Mail>(c, 'name', 'email', 'customerBillId', 'billMonth', 'documentType');
    const {id, type} = documentOf(line, mail.customerBillId);
    if (mail.documentType !== type) complain('The documentType is not that of the document');
    if (!/^\S+@\S+$/.test(mail.email)) refuse(400, 'That is no e-mail address');
    const ticket = signToken(state, 'document', {sub: `${line.msisdn} ${id}`}, 86_400);
    const link = `${originOf(c)}/accounts/v1/attachment?ticket=${ticket}`;
    state.outbox.push({to: mail.email, subject: `${titles[type]} for ${mail.billMonth}`, link});
    return c.json({message: `Your ${type} has been sent to ${mail.email}.`});
  })
  .get('/accounts/v1/attachment', c => {
    const [msisdn, id = ''] = readToken(c.var.state, 'document', c.req.query('ticket'))?.sub.split(' ') ?? [];
    const line = findLine(c.var.state, msisdn) ?? refuse(401, 'The link is wrong or has expired');
    return c.body(pdfOf(line, id), 200, {'Content-Type': 'application/pdf'});
  });
