/*
 * Checks that a change made by one call shows up in the answers of later ones: balances, cards,
 * arrears, plans and bills. Calls go over HTTP with a demo user's token, and payments finish on
 * the checkout page. The expected sums start from the same balance in each test, so they hold only
 * when no state is carried over from one test to the next.
 */
import {sandbox} from '@test/sandbox';
import {keys, SANDBOX_URL} from './keys';
import type {DemoName} from './state/users';

/** Calls the gateway as a subscriber, for the default number: a POST when there is a body. */
const as =
  (name: DemoName) =>
  async (path: string, body?: object, headers: Record<string, string> = {}) => {
    // Only the first slash is replaced: `accounts/document/7` becomes `accounts/v1/document/7`.
    const response = await fetch(`${SANDBOX_URL}/${path.replace('/', '/v1/')}`, {
      method: body ? 'POST' : 'GET',
      body: body && JSON.stringify(body),
      headers: {
        Authorization: `Bearer ${sandbox.tokensOf(name).access_token}`,
        'X-API-KEY': keys.gateway,
        'X-Device-IpAddress': '',
        'X-Customer-Id': sandbox.user(name).defaults.CBU ?? '',
        'X-Customer-Segment': 'CBU',
        'X-Auth-Id': name,
        ...headers,
      },
    });
    // The body is read as JSON for refusals too, so an answer in any other form fails the test
    // here.
    return {code: response.status, data: await response.json()};
  };

const prepaid = as('prepaid');
const balances = async () => (await prepaid('accounts/unifiedBalances')).data;
const redeem = async (voucherPin: string) =>
  (await prepaid('subscription/voucherPinRecharge', {voucherPin})).data.status;
/**
 * The body goes out as plain text, which is enough because the checkout parses the text whatever
 * its type.
 */
const payByCard = (address: string, card = '4111111111111111') =>
  fetch(address, {method: 'POST', body: `card=${card}`});

// The second request meets the first debt, hence 409. After the voucher the line is eligible
// again, which shows that the R21 was settled out of it.
test('an advance is owed with its fee, allows no second one, and is repaid before a recharge adds airtime', async () => {
  const borrow = () => prepaid('subscription/loan', {bundleId: 'advance-2000', beneficiaryId: '27830000001'});
  expect([(await borrow()).code, (await borrow()).code]).toEqual([200, 409]);
  expect((await balances()).loanBalance.amountDue.value).toBe(21);

  await redeem('5555666677778888');
  const {loanBalance, mainBalances} = await balances();
  expect(loanBalance.creditScore.status).toBe('ELIGIBLE');
  expect(mainBalances[0].totalRemaining.displayName).toBe('R173,50');
});

test('a voucher works once, and three wrong PINs bar even a good one', async () => {
  const [good, other, wrong] = ['1111222233334444', '5555666677778888', '0000000000000000'];
  const outcomes = [];
  // One after another, because each outcome depends on those before. The used voucher does not
  // count as a wrong PIN: it takes the third wrong one to bar, and then the unused `other` is
  // barred as well.
  for (const pin of [good, good, wrong, wrong, wrong, other]) outcomes.push(await redeem(pin));
  expect(outcomes).toEqual(
    ['Success', 'Redeemed', 'Invalid', 'Invalid', 'Barred', 'Barred'].map(word => `voucherPin${word}`),
  );
});

// The second claim gets 409, and the data balance read afterwards contains the gift a single time.
test('a gift becomes a bundle, once', async () => {
  const claim = () => prepaid('products/redeemGift', {msisdn: '27830000001', redeemId: 'gift-1'});
  expect([(await claim()).code, (await claim()).code]).toEqual([200, 409]);
  expect((await balances()).mainBalances[1].totalRemaining.displayName).toBe('2.54 GB');
});

// Both payments use one address, since a declined order stays open. The last card is still 4444
// after the refusal and becomes 1111 only after the good card.
test('a card is saved only after it has passed the checkout', async () => {
  const lastCard = async () => (await prepaid('accounts/cardDetails')).data.at(-1).cardNumber.slice(-4);
  const {orderRedirectUrl} = (await prepaid('accounts/addCard', {data: {}})).data;
  await payByCard(orderRedirectUrl, '4000000000000002');
  expect(await lastCard()).toBe('4444');
  await payByCard(orderRedirectUrl);
  expect(await lastCard()).toBe('1111');
});

test('paying the overdue amount ends the arrears', async () => {
  const converged = as('converged');
  // The origin marks this as payment of a bill, not of a bundle, and the amount clears the whole
  // debt.
  const payment = {beneficiaryId: '27830000003', bundleOrigin: 'BILLING', bundlePrice: {value: 299}};
  await payByCard((await converged('payment/makePayment', payment)).data.orderRedirectUrl);
  const {data} = await converged('accounts/overdueBills', undefined, {'X-Customer-System': 'NOVABILL'});
  expect(data).toMatchObject({inArrears: false, overdueAmount: {value: 0}});
});

test('a plan can be changed twice a day, and joining may cost airtime', async () => {
  const change = async (existingPricePlanId: string, planId: string) => {
    const request = {existingPricePlanId, planId, beneficiaryMsisdn: '27830000001', scheduledDate: ''};
    return (await prepaid('subscription/changePricePlan', {...request, isScheduledMigration: false})).code;
  };
  // The array awaits its calls in order, so the third change is the one over the limit. PP110
  // costs R5 to join and PP100 nothing; the refused change must not charge the R5 again.
  expect([await change('PP100', 'PP110'), await change('PP110', 'PP100'), await change('PP100', 'PP110')]).toEqual([
    200, 200, 409,
  ]);
  expect((await balances()).mainBalances[0].totalRemaining.displayName).toBe('R119,50');
});

test("a bill goes to its owner and to the link in the owner's e-mail, to nobody else", async () => {
  const postpaid = as('postpaid');
  const {itemizedBills} = (await postpaid('accounts/itemisedBills', undefined, {accountNumber: 'BA0000002'})).data;
  const customerBillId = itemizedBills[0].documentId;
  const {content} = (await postpaid(`accounts/document/${customerBillId}`)).data;
  // Another subscriber gets 404, as if the bill did not exist.
  expect((await as('converged')(`accounts/document/${customerBillId}`)).code).toBe(404);

  const mail = {name: 'Pieter', email: 'pieter@example.com', billMonth: 'May', documentType: 'itemised bill'};
  await postpaid('accounts/sendEmail', {...mail, customerBillId});
  // The link is fetched without a token or key. The gateway sends the document in base64, so it is
  // decoded before the two are compared.
  expect(await (await fetch(sandbox.state.outbox[0]?.link ?? '')).text()).toBe(atob(content));
});
