import type {PurchaseResponse} from '@/core/api/records/purchase';
import {NotSentError, RequestError} from '@/core/gateway/request';
import {formatBundle} from '../formatBundle';
import {afterCardPress} from './cardPress';
import {outcomeOfAirtime, outcomeOfLoan, outcomeOfPayment} from './outcomes';
import {bundleRequestOf, loanRequestOf} from './requests';

test.each([
  ['Static', ['Once-off', 'Recurring'], undefined, true, 'askFrequency'],
  ['Static', ['Once-off', 'Recurring'], 'false', false, 'askFrequency'],
  ['ADVANCE', ['Once-off', 'Recurring'], 'false', true, 'advanceSheet'],
  ['ADVANCE', ['Recurring', 'Once-off'], undefined, true, 'payNow'],
  ['ADVANCE', ['Recurring', 'Once-off'], undefined, false, 'advanceSheet'],
  ['Static', ['Once-off'], 'false', true, 'checkout'],
  ['Static', [], undefined, true, 'payNow'],
  ['Static', ['Recurring'], 'False', true, 'payNow'],
  ['Static', ['ONCE-OFF'], 'true', false, 'payNow'],
  ['Static', ['Onceoff'], 'true', false, 'checkout'],
  ['Static', [], 'true', false, 'checkout'],
])('a press on %s %j with the flag %s, prepaid %s: %s', (bundleOrigin, names, disablesCheckout, isPrepaid, step) => {
  const bundle = {bundleOrigin, reProvisionFrequencyV2: names.map(name => ({name}))};
  expect(afterCardPress(bundle, {isPrepaid, disablesCheckout})).toBe(step);
});

const answered = (status: number) => new RequestError('', {status, data: '', config: {url: '', method: 'post'}});
const page = {statusMessage: 'Success', orderRedirectUrl: 'https://pay.example', redirect: true};

test.each<[string, PurchaseResponse | Error | null, string, string, string]>([
  ['a page', page, 'page', 'bought', 'page'],
  ['a page, in lower case', {...page, statusMessage: 'success'}, 'page', 'bought', 'failed'],
  ['a page that is not asked for', {...page, redirect: false}, 'bought', 'bought', 'page'],
  ['a page without an address', {...page, orderRedirectUrl: ''}, 'failed', 'bought', 'failed'],
  ['no status', {redirect: false}, 'bought', 'bought', 'failed'],
  ['another status', {redirect: false, statusMessage: 'Declined'}, 'failed', 'failed', 'failed'],
  ['an empty message', {statusMessage: 'Success', message: ''}, 'bought', 'unconfirmed', 'failed'],
  ['an empty record', {}, 'unconfirmed', 'unconfirmed', 'failed'],
  ['no body', null, 'unconfirmed', 'unconfirmed', 'failed'],
  ['an unreadable 200', answered(200), 'unconfirmed', 'unconfirmed', 'failed'],
  ['a 504', answered(504), 'unconfirmed', 'unconfirmed', 'failed'],
  ['a 500', answered(500), 'failed', 'failed', 'failed'],
  ['a call that was never sent', new NotSentError(''), 'failed', 'failed', 'failed'],
  ['a time-out', new RequestError('', undefined, 'ECONNABORTED'), 'unconfirmed', 'unconfirmed', 'failed'],
])('%s, as the answer to a payment, a loan and airtime', async (_case, answer, ...expected) => {
  const call = answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer);
  const outcomes = await Promise.all([outcomeOfPayment(call), outcomeOfLoan(call), outcomeOfAirtime(call)]);
  expect(outcomes.map(({kind}) => kind)).toEqual(expected);
});

test('a request names the catalogue type and not the deal, and a loan sends its validity as it came', () => {
  const bundle = {
    id: 'position',
    productId: 'product',
    bundleType: 'Data',
    deal: {description: 'Half price'},
    cost: {uom: 'R', value: 15, displayName: 'R15'},
    size: {uom: 'MB', value: 500, displayName: '500 MB'},
    validity: {filter: 'Daily', displayName: '1 Day'},
    serviceOfferId: 'offer',
    authKey: 'key',
  };
  const request = {
    beneficiaryId: '27830000011',
    bundleId: 'product',
    bundleType: 'Data',
    bundlePrice: bundle.cost,
    bundleSize: bundle.size,
    validity: {...bundle.validity, authKey: 'key'},
    quantity: 1,
    serviceOrderId: 'offer',
    authKey: 'key',
  };
  expect(bundleRequestOf('083 000 0011', formatBundle(bundle))).toEqual(request);
  expect(loanRequestOf('27830000011', bundle)).toEqual({...request, validity: bundle.validity, rechargeType: 'Daily'});
});
