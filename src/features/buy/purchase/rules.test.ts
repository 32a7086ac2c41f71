import type {PurchaseResponse} from '@/core/api/records/purchase';
import {formatBundle} from '../formatBundle';
import {afterCardPress} from './cardPress';
import {buyAirtime, payForBundle, takeAdvance} from '../changes';
import {bundleRequestOf, loanRequestOf} from './requests';

test.each([
  ['Static', ['Once-off', 'Recurring'], undefined, true, 'askFrequency'],
  ['Static', ['Once-off', 'Recurring'], 'false', false, 'askFrequency'],
  ['ADVANCE', ['Once-off', 'Recurring'], 'false', true, 'advanceSheet'],
  ['ADVANCE', ['Once-off'], undefined, true, 'advanceSheet'],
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

const page = {statusMessage: 'Success', orderRedirectUrl: 'https://pay.example', redirect: true};

test.each<[string, PurchaseResponse, string, string]>([
  ['a page', page, 'page', 'page'],
  ['a page, in lower case', {...page, statusMessage: 'success'}, 'page', 'page'],
  ['a page, with a full stop', {...page, statusMessage: 'Successful.'}, 'page', 'page'],
  ['"Successful"', {statusMessage: 'Successful'}, 'done', 'refused'],
  ['"Success."', {statusMessage: 'Success.'}, 'done', 'refused'],
  ['more than that word', {statusMessage: 'Successfully queued'}, 'unconfirmed', 'refused'],
  ['a page that is not asked for', {...page, redirect: false}, 'done', 'page'],
  ['a page without an address', {...page, orderRedirectUrl: ''}, 'refused', 'refused'],
  ['a page for an order that was refused', {...page, statusMessage: 'Failed'}, 'refused', 'refused'],
  ['no status', {redirect: false}, 'done', 'refused'],
  ['only what was bought', {productInfo: {value: '1 GB'}}, 'done', 'refused'],
  ['nothing of a purchase', {requestId: 'r1'} as object, 'unconfirmed', 'refused'],
  ['an error code', {errorCode: 'E17', message: 'Barred'} as object, 'refused', 'refused'],
  [
    'an error after the money was taken',
    {errorCode: 'E17', paymentInfo: {value: 'R5'}} as object,
    'unconfirmed',
    'refused',
  ],
  ['insufficient funds', {statusMessage: 'Insufficient funds'}, 'refused', 'refused'],
  ['a refusal', {statusMessage: 'Failed'}, 'refused', 'refused'],
  ['a refusal in the title alone', {title: 'Payment failed'}, 'refused', 'refused'],
  ['a refusal beside an empty status', {title: 'Payment failed', statusMessage: ''}, 'refused', 'refused'],
  ['a title and no status', {title: 'Summary'}, 'done', 'refused'],
  ['a status that the app does not know', {statusMessage: 'Pending'}, 'unconfirmed', 'refused'],
])('%s, as the answer to a payment and to airtime', (_case, answer, ...expected) => {
  const order = {...bundleRequestOf('27830000001', {}), paymentMethod: ''};
  const verdicts = [payForBundle, buyAirtime].map(({judge}) => judge?.(answer, order));
  expect(verdicts.map(verdict => (typeof verdict === 'object' ? 'page' : verdict))).toEqual(expected);
});

test('an advance without a message is not confirmed', () => {
  const order = bundleRequestOf('27830000001', {bundleOrigin: 'ADVANCE'});
  expect(takeAdvance.judge?.({statusMessage: 'Success', message: ''}, order)).toBe('unconfirmed');
  expect(takeAdvance.judge?.({statusMessage: 'Success'}, order)).toBe('done');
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
