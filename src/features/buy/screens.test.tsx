import {currentRoute, goTo, openAs, pass, press, read, typeKeys} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {StackActions} from '@react-navigation/native';
import {renewAfterSpending} from '@/core/changes/renewal';
import {goBack, navigationRef} from '@/core/navigation/navigationRef';
import {useViewState} from '@/core/stores/useViewState';

const UNCONFIRMED = "We couldn't confirm your purchase.";
const GLITCH = 'There was a technical glitch.';
const NOT_LOADED = "Bundles couldn't load";
const DAILY = /^500.00 MB, /;
const LOST = {isCarriedOut: true, reply: 'offline'} as const;

const payAtOnce = () => (sandbox.state.config.FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN = undefined);

async function chooseTab(name: string) {
  fireEvent.press(screen.getByRole('menuitem', {name}));
  await pass();
}

describe('paying at once', () => {
  beforeEach(payAtOnce);

  test.each([
    ['goes through', {}, 'Your purchase was successful.'],
    ['goes through without a word', {body: {redirect: false}}, /Product: .*500 MB[^]*Amount: R15,00/],
    ['goes through without labels', {body: {paymentInfo: {value: 'R14,00'}}}, /Amount: R14,00/],
    [
      'names the recipient as he is dialled abroad',
      {body: {beneficiaryInfo: {value: '+27 83 000 0011'}}},
      /: 083 000 0011/,
    ],
    ['is refused', {status: 402, body: {title: 'No', dsResponse: {statusMessage: 'Too low.'}}}, 'Too low.'],
    ['is refused inside a good status', {body: {statusMessage: 'Failed', message: 'Too low.'}}, 'Too low.'],
    ['is refused with odd texts', {status: 400, body: {title: {}, dsResponse: null}}, GLITCH],
    [
      'is charged before the server fails',
      {isCarriedOut: true, status: 500, body: {message: 'Insufficient funds'}},
      'Insufficient funds\nCheck your balance before you try again.',
    ],
    ['loses its answer', LOST, UNCONFIRMED],
    ['is answered with a web page', {reply: 'html'} as const, UNCONFIRMED],
  ])('a double tap sends one order for the number that the view serves, which %s', async (_case, fault, text) => {
    await openAs('prepaid', 'BuyStack', 'BuyDataScreen', {msisdn: '27830000011'});
    const dashboards = sandbox.calls('dashboard').length;
    sandbox.fail('payment', fault);
    expect(screen.getByText('Purchasing for 083 000 0011')).toBeVisible();
    await press(DAILY, 2);

    expect(screen.getByText(text)).toBeVisible();
    expect(sandbox.calls('payment')).toMatchObject([
      {
        headers: {'x-customer-id': '27830000001'},
        body: {beneficiaryId: '27830000011', bundlePrice: {value: 15}, paymentMethod: '', rechargeType: 'Once-off'},
      },
    ]);
    expect(sandbox.calls('dashboard').length - dashboards).toBe(1);
  });

  test.each([
    ['All', DAILY, /Number: 083 000 0001/, 1],
    ['Big data', /^50.00 GB, /, "Your purchase wasn't completed.", 0],
  ])('an order from "%s" blocks others and is told after its screen was left', async (tab, card, text, reloads) => {
    await openAs('prepaid', 'BuyStack', 'BuyDataScreen');
    sandbox.fail('payment', {delay: 6000});
    await chooseTab(tab);
    await press(card);
    act(() => void phone.pressBack());
    act(goBack);
    await goTo('BuyStack', 'BuyVoiceScreen');
    await press(/^60 Min, /);
    const dashboards = sandbox.calls('dashboard').length;
    await pass(5000);

    expect(sandbox.calls('payment')).toHaveLength(1);
    expect(screen.getByText(text)).toBeVisible();
    expect(currentRoute()?.name).toBe('BuyVoiceScreen');
    expect(sandbox.calls('dashboard').length - dashboards).toBe(reloads);
  });

  test.each([
    ['a section was opened', 'button', 'Weekly', /^1.00 GB, /],
    ['the card above was folded', 'button', 'Collapse details', /^500.00 MB, /],
    ['another tab was chosen', 'menuitem', 'Big data', /^50.00 GB, /],
  ])('buys nothing that has only just come to lie under the finger, since %s', async (_case, role, name, card) => {
    await openAs('prepaid', 'BuyStack', 'BuyDataScreen');
    await read();
    fireEvent.press(screen.getAllByRole(role, {name})[0]!);
    await pass(300);
    fireEvent.press(screen.getByRole('button', {name: card}));
    await pass();
    expect(sandbox.calls('payment')).toHaveLength(0);
    await press(card);
    expect(sandbox.calls('payment')).toHaveLength(1);
  });

  test('renews the usage screen that it was begun from', async () => {
    await openAs('prepaid', 'BalancesStack', 'BalancesScreen');
    await goTo('BuyStack', 'BuyDataScreen');
    const before = sandbox.journal.length;
    await press(DAILY);
    const paths = sandbox.journal.slice(before).map(({path}) => path);
    expect(paths.join()).toMatch(/unifiedBalances/);
    expect(paths.join()).toMatch(/history/i);
  });
});

describe('a buy view', () => {
  test.each([
    ['BuyDynamicScreen', {bundleType: 'Plentidata'}, 'Weekly 1.50 GB'],
    ['BuyDynamicScreen', {bundleType: 'No such brand'}, 'Daily 500 MB'],
    ['BuyDynamicScreen', {bundleType: 'Home Internet'}, NOT_LOADED],
    ['BuyDynamicScreen', {bundleType: 'No such promotion', promo: 'weekend'}, NOT_LOADED],
    ['BuyOfferScreen', undefined, 'ONLY IN THE APP'],
    ['BuyOfferScreen', {bundleType: ''}, NOT_LOADED],
  ] as const)('%s with %j shows "%s"', async (name, params, text) => {
    await openAs('prepaid', 'BuyStack', name, params);
    // The lower half of a card is silent, since the upper one says it all.
    expect(screen.getByText(text, {includeHiddenElements: true})).toBeOnTheScreen();
  });

  test('draws what it can of an odd catalogue, and one tab for a repeated name', async () => {
    const odd = {
      size: {displayName: {}},
      cost: 5,
      deal: {description: []},
      socialIcons: [{}],
      provisonSize: [null, {}, {}],
    };
    const subbearers = [
      {name: 'Twice', bundlesData: [{validity: {}, bundles: [null, odd, {bundleLabel: 'First'}]}, null]},
      {name: 'Twice', bundlesData: [{bundles: [{bundleLabel: 'Second'}]}]},
      null,
    ];
    sandbox.fail('catalogue', {body: {airtimeAndBundles: [null, {bearerType: 7}, {bearerType: 'DATA', subbearers}]}});
    await openAs('prepaid', 'BuyStack', 'BuyDataScreen');
    expect(screen.getAllByRole('menuitem', {name: 'Twice'})).toHaveLength(1);
    expect(screen.getByText('First')).toBeVisible();
  });

  test('draws only the first few of 5,000 bundles', async () => {
    await openAs('wholesale', 'BuyStack', 'BuyDataScreen');
    expect(screen.getAllByTestId('collapsable-recharge-card').length).toBeLessThan(30);
  });

  test('keeps a folded card folded where its list has dropped it meanwhile', async () => {
    await openAs('prepaid', 'BuyStack', 'BuyDataScreen');
    fireEvent.press(screen.getAllByRole('button', {name: 'Collapse details'})[0]!);
    await press('Daily', 1);
    await press('Daily', 1);
    expect(screen.getByRole('button', {name: 'Expand details'})).toBeVisible();
  });

  test('asks how often a social bundle renews under the title "Social"', async () => {
    await openAs('prepaid', 'BuyStack', 'BuySocialScreen');
    await press('Monthly');
    await press(/^1.00 GB, /);
    expect(currentRoute()).toMatchObject({
      name: 'ProvisionsSelectorScreen',
      params: {bundle: {catalogueType: 'Social'}},
    });
  });
});

describe('an advance', () => {
  // Before the sign-out that ends every test empties the store under the screen.
  afterEach(() => screen.unmount());

  test.each([
    ['is refused', {status: 409}, GLITCH],
    ['is carried out while a proxy gives up', {isCarriedOut: true, status: 504}, UNCONFIRMED],
    ['loses its answer', LOST, UNCONFIRMED],
    ['is answered without a message', {body: {message: ''}}, UNCONFIRMED],
  ])('that %s is told, and not offered again', async (_case, fault, text) => {
    await openAs('prepaid', 'BuyStack', 'BuyKredaScreen', {msisdn: '27830000011'});
    sandbox.fail('loan', fault);
    await press(/^R20,00, /);
    await press('Buy', 2);

    expect(screen.getByText(text)).toBeVisible();
    expect(screen.queryByText('You are about to purchase.')).toBeNull();
    expect(sandbox.calls('loan')).toMatchObject([{body: {beneficiaryId: '27830000001', bundlePrice: {value: 20}}}]);
  });

  test('is told with its fee before it is taken, and not offered to another number, also where a tap pays at once', async () => {
    payAtOnce();
    await openAs('prepaid', 'BuyStack', 'BuyDataScreen', {msisdn: '27830000011'});
    expect(screen.getByRole('menuitem', {name: 'Big data'})).toBeVisible();
    expect(screen.queryByRole('menuitem', {name: 'Pay later'})).toBeNull();

    act(goBack);
    await goTo('BuyStack', 'BuyDataScreen');
    await chooseTab('Pay later');
    await press(DAILY, 2);
    expect(screen.getByText('Service fee')).toBeVisible();
    expect(screen.getByText('083 000 0001')).toBeVisible();
    expect([...sandbox.calls('payment'), ...sandbox.calls('loan')]).toEqual([]);
  });

  test('keeps its summary through a double tap, and forgets it at "Close"', async () => {
    await openAs('prepaid', 'BuyStack', 'BuyKredaScreen');
    const dashboards = sandbox.calls('dashboard').length;
    await press(/^R20,00, /);
    await read();
    for (let tap = 0; tap < 2; tap++) {
      fireEvent.press(screen.getByRole('button', {name: 'Buy'}));
      await pass(200);
    }
    await pass();
    expect(screen.getByText('Your advance was successful.')).toBeVisible();
    expect(sandbox.calls('dashboard')).toHaveLength(dashboards + 1);
    await press('Close');
    expect(screen.queryByText('Your advance was successful.')).toBeNull();
  });
});

describe('airtime', () => {
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Airtime amount'), text);
  const button = () => screen.getByRole('button', {name: 'Buy now'});

  test('is bought in whole rands from 5 to 1000, which the field shows once it is left', async () => {
    await openAs('prepaid', 'BuyStack', 'BuyAirtimeScreen');
    for (const [typed, shown, left, isEnabled] of [
      ['4.99', '4.99', '4', false],
      ['5', '5', '5', true],
      ['1001', '1001', '1001', false],
      ['10000', '10000', '10000', false],
      ['1000', '1000', '1000', true],
      ['1,000', '1,00', '1', false],
      ['1500<', '150', '150', true],
      ['10,00', '10,00', '10', true],
      ['12.50', '12.50', '12', true],
    ] as const) {
      type('');
      typeKeys('Airtime amount', typed);
      const field = screen.getByLabelText('Airtime amount');
      expect(field).toHaveDisplayValue(shown);
      expect(button().props.accessibilityState.disabled).toBe(!isEnabled);
      expect(screen.queryByText("You can't buy more than R1 000") !== null).toBe(Number(left) > 1000);
      fireEvent(field, 'blur');
      expect(field).toHaveDisplayValue(left);
    }
    await press('Buy now', 2);
    expect(sandbox.calls('makePayment')).toMatchObject([{body: {bundlePrice: {value: 12, displayName: 'R12'}}}]);
    expect(currentRoute()?.name).toBe('WebviewScreen');
  });

  test.each([
    ['R1,000', 1000],
    ['R1 000', 1000],
    ['R5,00', 5],
  ])('the chip %s buys for R%d', async (label, value) => {
    sandbox.fail('catalogue', {body: {airtimeAndBundles: [{bearerType: 'Airtime', pillLists: [label]}]}});
    await openAs('prepaid', 'BuyStack', 'BuyAirtimeScreen');
    await press(label);
    await press('Buy now');
    expect(sandbox.calls('makePayment')).toMatchObject([{body: {bundlePrice: {value}}}]);
  });

  test('says so when the field was emptied, and when the payment fails', async () => {
    await openAs('prepaid', 'BuyStack', 'BuyAirtimeScreen');
    type('20');
    type('');
    await press('Buy now');
    sandbox.fail('makePayment', {reply: 'offline'});
    type('20');
    await press('Buy now');
    expect(phone.alerts.map(({title}) => title)).toEqual(['Invalid Amount', 'Payment Error']);
    expect(sandbox.calls('makePayment')).toHaveLength(1);
  });
});

test('no page below the shop covers the receipt with its loader', async () => {
  await openAs('holder', 'AccountManagementStack', 'AccountManagementScreen', {index: 0});
  act(() => navigationRef.dispatch(StackActions.push('BuyStack', {screen: 'BuyDataScreen'})));
  await pass();
  sandbox.fail('*', {delay: 5000});
  act(() => void renewAfterSpending());
  await pass(1000);
  expect(useViewState.getState().viewState).toBe('root');
  act(goBack);
  expect(useViewState.getState().viewState).toBe('loading');
});

test.each([
  [{status: 500}, NOT_LOADED],
  [{reply: 'empty'} as const, NOT_LOADED],
  [{body: {roamingBundles: [[{subbearers: [{bundlesData: []}]}]]}}, 'Roaming is currently unavailable in Kenya.'],
  [{body: {roamingBundles: [[null]]}}, 'Failed to fetch roaming catalogue.'],
])('a roaming catalogue that answers %j reads "%s"', async (fault, text) => {
  sandbox.fail('roamingCatalogue', fault);
  await openAs('prepaid', 'BuyStack', 'BuyRoamingScreen');
  await press('Kenya');
  expect(screen.getByText(text)).toBeVisible();
});
