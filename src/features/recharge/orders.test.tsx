/*
 * Orders bundles, advances, airtime and vouchers through the whole app and checks that each order
 * is sent once and its outcome told once. The sandbox answers as the server, with faults planted
 * by operation. The helpers at the top open a screen, `orders` and `controls` describe the ways to
 * buy, and the tables run them against different answers. Later tests cover what surrounds an
 * order: late taps, covered screens, stale balances, broken catalogues and the voucher pages.
 */
import {currentScreen, goTo, openAs, pass, press, typeInto, typeKeys} from '@test/app';
import {onlineManager} from '@tanstack/react-query';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {Modal} from 'react-native';
import {renewAfterSpending} from '@/core/changes/renewal';
import {goBack} from '@/core/navigation/navigationRef';
import {ZolvaRecharge} from '@/design-system/ZolvaRecharge';
import {formatBundle} from '@/features/buy';
import {asyncStore} from '@/platform/asyncStore';
import {sandbox} from '@test/sandbox';
import {catalogueBundle, findProduct} from '../../../sandbox/catalogue';
import type {Fault} from '../../../sandbox/faults';
import {PaymentOptionList} from './checkout/PaymentOptionList';
import type {RechargeParams} from './rechargeRoute';

/**
 * The prepaid subscriber who pays. Requests carry this number in the `x-customer-id` header even
 * when the bundle goes to `OTHER`, so mixing up payer and recipient shows.
 */
const OWN = '27830000001';
const OTHER = '27830000011';
const GLITCH = 'There was a technical glitch.';
const UNCONFIRMED = "We couldn't confirm your purchase.";
const UNCONFIRMED_VOUCHER = "We couldn't confirm that your voucher was redeemed.";
const TECHNICAL_ISSUE = 'There seems to be a technical issue.';

const openRecharge = (params: RechargeParams) => openAs('prepaid', 'RechargeStack', 'RechargeScreen', params);

/**
 * Buys for another number, which makes payer and recipient differ. The button is pressed twice,
 * and the tests go on from a single checkout.
 */
async function openCheckout() {
  await openRecharge({bundleType: 'Data', msisdn: OTHER});
  await press('Buy now', 2);
}

async function openFrequencies() {
  // Changed before the app opens, so that the first load of the configuration already has it. A
  // tapped frequency then pays straight away in the tests below.
  sandbox.state.config.FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN = undefined;
  const bundle = formatBundle(catalogueBundle(findProduct('S1')!));
  await openAs('prepaid', 'BuyStack', 'ProvisionsSelectorScreen', {bundle});
}

/**
 * Both taps fall before any answer. The order expected below is for "Recurring", so the first tap
 * counts and the second is dropped.
 */
async function tapFrequency() {
  await openFrequencies();
  fireEvent.press(screen.getByText('Recurring'));
  fireEvent.press(screen.getByText('Once-off'));
  await pass(1000);
}

/** Each way to order, with its last button pressed twice, and the one request that must come of it. */
const orders = {
  'airtime at the checkout': {
    operation: 'payment',
    body: {beneficiaryId: OTHER, bundlePrice: {value: 5}, paymentMethod: 'airtime', rechargeType: 'Once-off'},
    // Choosing airtime opens the question first, and "Buy" is what sends the order.
    async place() {
      await openCheckout();
      await press(/^Airtime, /);
      await press('Buy', 2);
    },
  },
  'the wallet': {
    operation: 'payment',
    body: {beneficiaryId: OTHER, bundlePrice: {value: 5}, paymentMethod: 'kuvo'},
    // The wallet has no question in between: tapping the method orders, so the method itself is
    // pressed twice.
    place: () => openCheckout().then(() => press(/^Kuvo/, 2)),
  },
  'a frequency': {
    operation: 'payment',
    body: {beneficiaryId: OWN, bundlePrice: {value: 25}, paymentMethod: '', rechargeType: 'Recurring'},
    place: tapFrequency,
  },
  'an advance': {
    operation: 'loan',
    body: {beneficiaryId: OWN, bundlePrice: {value: 35}, bundleOrigin: 'ADVANCE'},
    // "Voice" is a tab among the airtime advances. No recipient is given, and the loan goes to the
    // own number.
    async place() {
      await openRecharge({bundleType: 'Airtime', isKreda: true});
      await press('Voice');
      await press('Buy now');
      await press('Buy', 2);
    },
  },
  'airtime typed with its cents': {
    operation: 'makePayment',
    body: {beneficiaryId: OTHER, bundlePrice: {value: 99}},
    // The cents are dropped, neither rounded up nor read as further digits: 99,99 is ordered as
    // 99, not as 100 or 9999.
    async place() {
      await openRecharge({bundleType: 'Airtime', msisdn: OTHER});
      typeKeys('Airtime amount', '99,99');
      await press('Buy now', 2);
    },
  },
};

/**
 * The order is carried out but the phone hears nothing, so a second attempt could charge twice.
 */
const LOST: Fault = {isCarriedOut: true, reply: 'offline'};

// An empty fault leaves the sandbox's usual answer in place. For the checkout, a frequency and an
// advance, a clear refusal is told as a failure, while an empty, unreadable or lost answer is told
// as unconfirmed.
test.each<[keyof typeof orders, Fault, string]>([
  ['airtime at the checkout', {}, 'Summary'],
  ['airtime at the checkout', {status: 402, body: {message: 'Too little.'}}, 'Too little.'],
  ['airtime at the checkout', LOST, UNCONFIRMED],
  ['the wallet', {}, 'Summary'],
  ['the wallet', {body: {redirect: false, statusMessage: 'Failed'}}, GLITCH],
  ['the wallet', {reply: 'empty'}, UNCONFIRMED],
  ['a frequency', {}, 'Your purchase was successful.'],
  ['a frequency', {status: 400}, GLITCH],
  ['a frequency', LOST, UNCONFIRMED],
  ['an advance', {}, 'Summary'],
  ['an advance', {status: 409}, GLITCH],
  ['an advance', {body: {message: ''}}, UNCONFIRMED],
  ['airtime typed with its cents', {status: 500}, GLITCH],
  ['airtime typed with its cents', {body: {statusMessage: 'Success'}}, GLITCH],
  ['airtime typed with its cents', LOST, GLITCH],
])('%s, answered %j, is ordered once and told once', async (way, fault, told) => {
  const {operation, body, place} = orders[way];
  // Planted before `place`, because that already sends the order.
  sandbox.fail(operation, fault);
  await place();
  await pass();

  expect(screen.getAllByText(told)).toHaveLength(1);
  expect(screen.queryByText('You are about to purchase.')).toBeNull();
  // Matching against an array also compares its length, so one expected entry means exactly one
  // request.
  expect(sandbox.calls(operation)).toMatchObject([{headers: {'x-customer-id': OWN}, body}]);
});

describe('a second tap that a stalled phone delivers after the answer orders nothing', () => {
  // Reads the handler straight from the props. It can then be called after a sheet or page has
  // covered the button, as a delayed tap would do, where a simulated press might no longer find
  // it.
  const buttonOf = (text: string) => screen.UNSAFE_getByProps({text}).props.onPress;

  /** Each leads to a control, and gives what a tap on it calls. */
  const controls = {
    async 'airtime at the checkout'() {
      await openCheckout();
      await press(/^Airtime, /);
      return buttonOf('Buy');
    },
    // The handler of the whole list is taken, since it receives the value of the chosen method.
    async 'a bank card'() {
      await openCheckout();
      const {onChoose} = screen.UNSAFE_getByType(PaymentOptionList).props;
      return () => onChoose('card');
    },
    async 'a frequency'() {
      await openFrequencies();
      const {onChoose} = screen.UNSAFE_getByProps({id: 'Recurring'}).props;
      return () => onChoose('Recurring');
    },
    // Stops at the open question: the handler that orders is the one of "Buy", not that of "Buy
    // now".
    async 'an advance'() {
      await openRecharge({bundleType: 'Data', isKreda: true});
      await press('Buy now');
      return buttonOf('Buy');
    },
    async airtime() {
      await openRecharge({bundleType: 'Airtime'});
      typeInto('Airtime amount', '20');
      return buttonOf('Buy now');
    },
    // The PIN has its full 16 digits, so that the button is ready to redeem.
    async 'a voucher'() {
      await openRecharge({bundleType: 'Voucher'});
      typeInto('Voucher PIN', '0000000000000001');
      return buttonOf('Redeem voucher');
    },
  };

  test.each<[keyof typeof controls, string, Fault]>([
    ['airtime at the checkout', 'payment', {}],
    ['a bank card', 'payment', {}],
    ['a frequency', 'payment', {}],
    ['a frequency', 'payment', LOST],
    ['an advance', 'loan', {}],
    ['airtime', 'makePayment', {}],
    ['a voucher', 'voucherPinRecharge', {}],
  ])('%s, with %s answering %j', async (control, operation, fault) => {
    sandbox.fail(operation, fault);
    const tap = await controls[control]();
    // The same handler runs twice with the complete answer in between. A guard that merely blocks
    // while a request is running would let the second call through.
    for (let taps = 0; taps < 2; taps++) {
      act(() => void tap());
      await pass();
    }
    expect(sandbox.calls(operation)).toHaveLength(1);
  });
});

// The second column is the screen expected beneath once the ordering screen has closed: the
// recharge screen under the checkout, and home under the frequency chooser.
test.each([
  ['airtime at the checkout', 'RechargeScreen'],
  ['a frequency', 'HomeScreen'],
] as const)('the screen of %s is closed when its answer comes while another covers it', async (way, below) => {
  sandbox.fail('payment', {delay: 5000});
  await orders[way].place();
  // The other screen opens while the answer is still five seconds away, so the ordering screen is
  // covered when it comes.
  await goTo('SettingsStack', 'AppThemeScreen');
  await pass(5000);
  expect(screen.getByText('Your purchase was successful.')).toBeVisible();
  await press('Done');
  // Leaves the covering screen. Landing on `below` shows that the paid screen does not come back,
  // where it could be ordered from again.
  act(goBack);
  await pass();
  expect(currentScreen()).toBe(below);
  expect(sandbox.calls('payment')).toHaveLength(1);
});

// The question belongs to its screen: it must not float over another one, yet its state has to
// survive until the customer returns.
test('a question leaves the sight while another screen covers its own, and can be answered afterwards', async () => {
  await openCheckout();
  await press(/^Airtime, /);
  await goTo('SettingsStack', 'AppThemeScreen');
  expect(screen.queryByText('You are about to purchase.')).toBeNull();
  act(goBack);
  await pass();
  await press('Buy');
  expect(screen.getByText('Your purchase was successful.')).toBeVisible();
});

test('the back key leaves a checkout whose order takes long, and the outcome is told then', async () => {
  await openCheckout();
  sandbox.fail('payment', {delay: 5000});
  await press(/^Airtime, /);
  await press('Buy');
  // React Native reports the Android back key to an open modal as a request to close.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  await pass();
  expect(currentScreen()).toBe('RechargeScreen');
  // The checkout is gone by now, so the outcome has to be shown without it.
  await pass(5000);
  expect(screen.getByText('Your purchase was successful.')).toBeVisible();
});

// "Done" is pressed just as the refusal is due. So early a tap was meant for what stood there
// before, and the message must remain until a later press.
test('an impatient tap takes no outcome away unread', async () => {
  sandbox.fail('makePayment', {delay: 900, status: 402, body: {message: 'Insufficient funds'}});
  await openRecharge({bundleType: 'Airtime'});
  typeInto('Airtime amount', '20');
  await press('Buy now');
  await pass(650);
  fireEvent.press(screen.getByRole('button', {name: 'Done'}));
  await pass();
  expect(screen.getByText('Insufficient funds')).toBeVisible();
  await press('Done');
  expect(screen.queryByText('Insufficient funds')).toBeNull();
});

// Folding the summary shifts the list upwards, so a tap 300 ms later may hit a method that the
// customer did not aim at. It is ignored, and the same press works once the list has rested.
test('a method that has just moved under the finger, since the summary was folded, is not paid with', async () => {
  await openCheckout();
  fireEvent.press(screen.getByRole('button', {name: 'Total'}));
  await pass(300);
  fireEvent.press(screen.getByRole('button', {name: /^Kuvo/}));
  await pass();
  expect(sandbox.calls('payment')).toHaveLength(0);
  await press(/^Kuvo/);
  expect(sandbox.calls('payment')).toHaveLength(1);
});

test('an order that never left the phone can be tried again', async () => {
  await openCheckout();
  // Takes the query library offline, so the order fails before any request is made. Nothing can
  // have been charged, which is why the checkout stays open.
  onlineManager.setOnline(false);
  await press(/^Kuvo/);
  await press('Done');
  // The manager is shared by all tests in this file, so it has to be online again before going on.
  onlineManager.setOnline(true);
  expect([currentScreen(), sandbox.calls('payment').length]).toEqual(['PayScreen', 0]);
  await press(/^Kuvo/);
  expect(screen.getByText('Your purchase was successful.')).toBeVisible();
});

test('whoever orders a bundle that came without an id is told to choose another, and the bundles are read anew', async () => {
  await openAs('prepaid', 'BuyStack', 'BuyDataScreen');
  // Removes the id after the catalogue entry is built, leaving a bundle that looks complete but
  // cannot be ordered.
  const selectedBundle = formatBundle({...catalogueBundle(findProduct('D1')!), productId: undefined});
  await goTo('BuyStack', 'PayScreen', {selectedBundle, rechargeType: 'Once-off'});
  // Counted after both screens have opened, so that any further load must come from the refused
  // order.
  const catalogues = sandbox.calls('catalogue').length;
  await press(/^Kuvo/);
  expect(screen.getByText("This offer isn't available.")).toBeVisible();
  expect(screen.getByText('Please choose another one.')).toBeVisible();
  await press('Done');
  expect(sandbox.calls('payment')).toHaveLength(0);
  expect(sandbox.calls('catalogue').length).toBeGreaterThan(catalogues);
});

test('what renews says so at the checkout, before "Buy" and on the receipt', async () => {
  const selectedBundle = formatBundle(catalogueBundle(findProduct('S1')!));
  await openAs('prepaid', 'BuyStack', 'PayScreen', {selectedBundle, rechargeType: 'Recurring'});
  // This press folds the summary, which starts open. The word has to vanish with it and come back
  // when the hint is tapped.
  await press('Total');
  expect(screen.queryByText('Recurring')).toBeNull();
  fireEvent.press(screen.getByText('Tap to see order summary.', {includeHiddenElements: true}));
  expect(screen.getAllByText('Recurring')).toHaveLength(1);
  await press(/^Airtime, /);
  // Once in the summary and once in the question. After the purchase the receipt takes the place
  // of the question, and the count stays at two.
  expect(screen.getAllByText('Recurring')).toHaveLength(2);
  await press('Buy');
  expect(screen.getByText('Your purchase was successful.')).toBeVisible();
  expect(screen.getAllByText('Recurring')).toHaveLength(2);
});

// The size stands in for the description in both places, so neither the summary nor the question
// is left without a name.
test('a bundle that came without its description is named by its size, at the checkout and before "Buy"', async () => {
  const selectedBundle = formatBundle({...catalogueBundle(findProduct('S1')!), description: undefined});
  await openAs('prepaid', 'BuyStack', 'PayScreen', {selectedBundle, rechargeType: 'Once-off'});
  await press(/^Airtime, /);
  expect(screen.getAllByText(selectedBundle.displayName!)).toHaveLength(2);
});

test('a contract reads before "Buy" the name of the method that it has chosen', async () => {
  const selectedBundle = formatBundle(catalogueBundle(findProduct('D1')!));
  // The server writes the method in capitals, and a contract is offered airtime here. The question
  // must show this title, not the usual wording for an account.
  sandbox.fail('paymentMethods', {body: [{value: 'AIRTIME', title: 'Airtime'}]});
  await openAs('postpaid', 'BuyStack', 'PayScreen', {selectedBundle, rechargeType: 'Once-off'});
  await press('Airtime');
  expect(screen.getByText('Payment method')).toBeVisible();
  expect(screen.getAllByText('Airtime')).toHaveLength(2);
});

// The route names another recipient, but an advance is taken for the subscriber, so
// `beneficiaryId` must be the own number. It goes to `loan` and never to `payment`.
test('an advance that leads to the checkout is taken for the own number, with its fee told first', async () => {
  const advance = {...catalogueBundle(findProduct('D1')!), productId: 'advance-D1', bundleOrigin: 'ADVANCE'};
  const selectedBundle = formatBundle({...advance, serviceFee: {displayName: 'R1,00'}});
  await openAs('prepaid', 'RechargeStack', 'PayScreen', {selectedBundle, rechargeType: 'Once-off', msisdn: OTHER});
  expect(screen.getByText('R1,00')).toBeVisible();
  await press('Buy', 2);
  expect(screen.getByText('Your advance was successful.')).toBeVisible();
  expect(sandbox.calls('loan')).toMatchObject([{body: {beneficiaryId: OWN}}]);
  expect(sandbox.calls('payment')).toHaveLength(0);
  await press('Done');
  expect(currentScreen()).toBe('HomeScreen');
});

// The bundle has no advance origin although it comes from the advance catalogue. Its renewal is
// known from the filter alone, and the null entry before that filter must be skipped.
test('an ordinary bundle among the advances says before "Buy" that it renews', async () => {
  const filtersV2 = [null, {name: 'Renewal.', filter: [{title: 'Recurring'}]}];
  const bundles = [catalogueBundle(findProduct('S1')!)];
  sandbox.fail('advanceCatalogue', {body: [{bundleType: 'Data', bundles, filtersV2}]});
  await openRecharge({bundleType: 'Data', isKreda: true});
  await press('Buy now');
  expect(screen.getByText('You are about to purchase.')).toBeVisible();
  expect(screen.getByText('Recurring')).toBeVisible();
});

test('a failed payment leads back past the chooser', async () => {
  sandbox.fail('payment', {status: 500});
  // Starts on a screen of its own, so that returning past both the checkout and the chooser can be
  // told from simply going home.
  await openAs('prepaid', 'SettingsStack', 'AppThemeScreen');
  await goTo('RechargeStack', 'RechargeScreen', {bundleType: 'Data', msisdn: OTHER});
  await press('Buy now');
  await press(/^Kuvo/);
  // The second press must not leave yet another screen.
  await press('Done', 2);
  expect(currentScreen()).toBe('AppThemeScreen');
});

// The fault lasts for one request, so the retry succeeds.
test('each opening of the checkout loads the balances anew, and a failed list of methods can be retried', async () => {
  sandbox.fail('paymentMethods', {status: 500, times: 1});
  await openCheckout();
  await press('Try again');
  expect(screen.getByRole('button', {name: /^HelvoBucks, HB 1280/})).toBeEnabled();

  act(goBack);
  // Changes the balances on the server while the checkout is closed. The bundle costs R5, and 499
  // cents < 500 cents, so both methods must be disabled. A cached balance of 1280 points would
  // still allow them.
  Object.assign(sandbox.state.lines[0]!, {walletCents: 499, points: 499});
  await pass();
  await press('Buy now');
  expect(screen.getByRole('button', {name: /^Kuvo, R4,99/})).toBeDisabled();
  expect(screen.getByRole('button', {name: /^HelvoBucks, HB 499/})).toBeDisabled();
});

// The second opening finds balances in the cache, and the renewal then discards or reloads them.
// The wallet must become known again instead of staying disabled.
test('a checkout that is opened again, then renewed after a payment page, can still be paid by wallet', async () => {
  await openCheckout();
  act(goBack);
  await pass();
  await press('Buy now');
  act(() => void renewAfterSpending());
  await pass();
  expect(screen.getByRole('button', {name: /^Kuvo, R/})).toBeEnabled();
});

test('a balance that could not be loaded is not called R0, and can be retried', async () => {
  sandbox.fail('kuvoBalance', {status: 500});
  await openCheckout();
  await pass(10_000);
  // The exact name matters: an unknown balance leaves the subtitle empty, so the button reads just
  // the method, with no amount that could be taken for R0.
  expect(screen.getByRole('button', {name: 'Kuvo'})).toBeDisabled();
  sandbox.heal();
  await press('Try again');
  expect(screen.getByRole('button', {name: /^Kuvo, R/})).toBeEnabled();
  expect(screen.queryByText("Balances couldn't load")).toBeNull();
});

test('no bundle is taken while the strip glides, and a new list starts at its first', async () => {
  await openRecharge({bundleType: 'Data'});
  // Looked up anew for each use, because a render can replace the handlers.
  const slider = () => screen.UNSAFE_getByType(ZolvaRecharge).props;
  act(() => slider().onMovingChange(true));
  // The slider reports another bundle while still moving. "Buy now" is disabled until it stops, so
  // a bundle gliding past cannot be ordered.
  act(() => slider().onSliderChange(2));
  expect(screen.getByRole('button', {name: 'Buy now'})).toBeDisabled();
  act(() => slider().onMovingChange(false));
  await press('Special offers');
  await press('All');
  // Switching the filter there and back replaces the list, and the position must not carry over
  // from the old one.
  expect(screen.getByText('1 OF 4')).toBeVisible();
});

test.each(['Data', 'Airtime'])('a favourite (%s) that could not be saved stays on its screen', async bundleType => {
  await openRecharge({bundleType, instantRechargeAdd: true, instantRechargeAddIsNew: true});
  if (bundleType === 'Airtime') typeInto('Airtime amount', '20');
  const write = jest.spyOn(asyncStore, 'setItem').mockRejectedValue(new Error('The disk is full'));
  await press('Favourite this bundle');
  // Restored before the expectations, so that a failing one cannot leave the broken storage to
  // later tests.
  write.mockRestore();
  expect(screen.getByText("Your favourite couldn't be saved.")).toBeVisible();
  expect(currentScreen()).toBe('RechargeScreen');
});

// Covers three concerns: which failures block the page, what an empty or unknown offer says, and
// how much malformed data it survives. For roaming, a failing `roamingCatalogue` stops the page
// but a failing `catalogue` does not. The number 08300000112 has eleven digits, one more than
// 0830000011, and is turned away. Nulls, numbers and objects in the place of texts still leave the
// price, R7, on show.
test.each<[RechargeParams, string, Fault, string]>([
  [{bundleType: 'Data'}, 'catalogue', {status: 500}, "These bundles couldn't load."],
  [{bundleType: 'Data', isKreda: true}, 'advanceCatalogue', {reply: 'html'}, "Page couldn't load"],
  [{bundleType: 'Data', isRoaming: true, code: 'KE'}, 'roamingCatalogue', {status: 500}, "Page couldn't load"],
  [{bundleType: 'Data', isRoaming: true, code: 'KE'}, 'catalogue', {status: 500}, 'Buy now'],
  [{bundleType: 'Data', isRoaming: true, code: 'AQ'}, '', {}, 'There are no bundles available for now.'],
  [{bundleType: 'Data', msisdn: '08300000112'}, '', {}, "This number can't be recharged."],
  [{bundleType: 'Airtime', msisdn: OTHER}, '', {}, 'Purchasing for 083 000 0011'],
  [
    {bundleType: 'Weekend Deals'},
    'catalogue',
    {body: {offersForYou: [{bundleType: 'Weekend Deals', bundles: [{cost: {displayName: 'R7'}}]}]}},
    'R7',
  ],
  [
    {bundleType: 'Weekend Deals'},
    'catalogue',
    {body: {offersForYou: [{bundleType: 'Weekend Deals', bundles: []}]}},
    'There are no bundles available for now.',
  ],
  [
    {bundleType: 'Airtime', isKreda: true},
    'advanceCatalogue',
    {
      body: [
        {bundleType: 'Airtime', filtersV2: [{name: 'Validity.'}], bundles: []},
        {bundleType: 'Voice', bundles: [{}]},
      ],
    },
    'Voice',
  ],
  [{}, '', {}, 'Daily 100 MB'],
  [
    {bundleType: 'Data'},
    'catalogue',
    {
      body: {
        offersForYou: 'none',
        airtimeAndBundles: [
          null,
          {
            bundleType: 'Data',
            filtersV2: [null, {filter: [null, {title: {}}]}],
            bundles: [
              null,
              {
                bundleType: 7,
                description: {},
                size: {value: {}},
                comboSize: 7,
                socialIcons: 7,
                cost: {displayName: 'R7'},
              },
            ],
          },
        ],
      },
    },
    'R7',
  ],
])('the recharge screen for %j, with %s answering %j', async (params, operation, fault, shown) => {
  // The rows with an empty operation plant no real fault and run against the usual answers.
  sandbox.fail(operation, fault);
  await openRecharge(params);
  expect(screen.getByText(shown)).toBeVisible();
});

// Both get the same parameters, but the tab redeems for the number in the route, while the screen
// redeems for the subscriber.
describe.each([
  ['tab', 'RechargeStack', 'RechargeScreen', OTHER],
  ['screen', 'BuyStack', 'VoucherRecharge', OWN],
] as const)('the voucher %s', (kind, stack, name, redeemedFor) => {
  // Title and message differ, so the text on the page shows which of the two was used.
  const answer = (status: string): Fault => ({body: {status, title: 'Its title', message: 'Its message'}});

  test.each<[Fault, string, string]>([
    [answer('voucherPinSuccess'), 'Its title', 'Done'],
    [answer('voucherPinInvalid'), 'Its title', 'Try again'],
    [answer('voucherPinRedeemed'), 'Its message', 'Try again'],
    [answer('voucherPinBarred'), 'Its title', 'Back to dashboard'],
    [{status: 400}, TECHNICAL_ISSUE, 'Try again'],
    [{isCarriedOut: true, status: 504}, UNCONFIRMED_VOUCHER, 'Done'],
  ])('tells the answer %j', async (fault, title, button) => {
    sandbox.fail('voucherPinRecharge', fault);
    await openAs('prepaid', stack, name, {bundleType: 'Voucher', msisdn: OTHER});
    // Fifteen digits are one too few, and the button stays disabled.
    typeInto('Voucher PIN', '1111 2222 3333 444');
    expect(screen.getByRole('button', {name: 'Redeem voucher'})).toBeDisabled();
    // Spaces may stand anywhere. These sixteen digits are sent as 1111222233334444.
    typeInto('Voucher PIN', '1111 22223333 4444');
    await press('Redeem voucher', 2);

    const isTab = kind === 'tab';
    // The tab shows the message whenever the answer has a body. The screen shows the title, except
    // for a voucher already redeemed, where the table expects the message.
    expect(screen.getAllByText(isTab && fault.body ? 'Its message' : title)).not.toHaveLength(0);
    // On the tab the outcomes lead to the dashboard, apart from the unconfirmed one, which keeps
    // "Done" in both places.
    const leads = isTab && title !== UNCONFIRMED_VOUCHER ? 'Back to dashboard' : button;
    expect(screen.getByRole('button', {name: leads})).toBeVisible();
    // One entry for two presses: the voucher is sent a single time, even when its answer is an
    // error.
    expect(sandbox.calls('voucherPinRecharge')).toMatchObject([
      {headers: {'x-customer-id': redeemedFor}, body: {voucherPin: '1111222233334444'}},
    ]);
  });
});
