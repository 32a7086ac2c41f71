/*
 * Tests what one area of the app owes another: a purchase, a claimed gift or a new name has to
 * show on the screens beneath, and after a sign-out the next user must find nothing of the former.
 * The tests open the app as a demo user, go through the screens by their labels, and check what is
 * drawn, what the sandbox was asked for and what the phone has stored.
 */
import {currentScreen, goTo, openAs, pass, press, typeInto} from '@test/app';
import {phone} from '@test/phone';
import {demo, DEMO_PIN, sandbox} from '@test/sandbox';
import {act, fireEvent, screen, within} from '@testing-library/react-native';
import {Image} from 'react-native';
import {goBack, goHome} from '@/core/navigation/navigationRef';
import {setHappyJourney} from '@/shell/rating/appRating';

const [OWN, LINKED] = ['27830000001', '27830000011'];

/**
 * Time passes after the step, so that what the screen underneath asks for has arrived before it is
 * checked.
 */
async function leave(way: () => void) {
  act(way);
  await pass();
}

async function openTab(name: string) {
  fireEvent.press(screen.getByRole('tab', {name}));
  await pass();
}

/** Every text that is drawn, also on a covered screen. */
const allTexts = () =>
  screen.root
    .findAll(node => String(node.type) === 'Text')
    .flatMap(node => node.props.children)
    .filter(child => typeof child === 'string')
    .join('\n');

test('a purchase shows in the usage and history underneath, and in the balances of Home', async () => {
  sandbox.state.config.FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN = undefined;
  sandbox.state.config.TOGGLE_APP_RATING = 'false';
  await openAs('prepaid', 'BalancesStack', 'BalancesScreen', {currentIndex: 0});
  await pass();
  // Absent at first, so its presence later comes from the purchase alone.
  expect(screen.queryByText('Daily 500 MB')).toBeNull();
  await goTo('BuyStack', 'BuyDataScreen');
  await press(/^500.00 MB, /);
  await press('Done');
  await leave(goBack);
  expect(screen.getByText('2.79 GB')).toBeVisible();
  // Under the ring and in the list.
  expect(screen.getAllByText('Daily 500 MB')).toHaveLength(2);
  await leave(goHome);
  expect(screen.getByText('R109,50')).toBeVisible();
});

test('the recharge page marks its tab wherever it was opened from, and a tap on that stays', async () => {
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  expect(screen.getByRole('tab', {name: 'Recharge'})).toBeSelected();
  // A tap on the marked tab must not lead away; the tap on Discover then shows that the tabs do
  // respond.
  await openTab('Recharge');
  expect(currentScreen()).toBe('RechargeDashboardScreen');
  await openTab('Discover');
  expect(currentScreen()).toBe('LandingDiscoverScreen');
});

test('a claimed gift leaves the badge of Discover and the notice of Home', async () => {
  await openAs('prepaid');
  expect(screen.getByText(/You have a gift waiting/)).toBeVisible();
  await openTab('Discover');
  await press('Gifts, 2');
  await press(/A thank-you/);
  await press('Claim');
  await press('Done');
  await leave(goBack);
  // One of two gifts is left for the badge, while the notice of Home is gone.
  expect(screen.getByRole('button', {name: 'Gifts, 1'})).toBeVisible();
  await openTab('Home');
  expect(screen.queryByText(/You have a gift waiting/)).toBeNull();
});

test('a new name and picture show at the top of Home', async () => {
  const avatar = 'https://pictures.example/new.jpg';
  sandbox.state.config.TOGGLE_APP_RATING = 'false';
  await openAs('prepaid', 'SettingsStack', 'ChangeDisplayNameScreen');
  typeInto('Display name', 'Ann');
  await press('Update');
  await press('Done');

  phone.picture = {path: 'file:///new.jpg', mime: 'image/jpeg'};
  await goTo('SettingsStack', 'UpdateProfileImageScreen');
  await press('Add a picture');
  await press('Take a photo');
  // The test's phone has no file to send.
  sandbox.fail('upload', {body: {avatar}});
  // The upload's answer is replaced above, so the profile gets the address by hand, for later
  // readings of it to agree.
  sandbox.user('prepaid').profile.avatar = avatar;
  await press('Save');

  await leave(goHome);
  expect(screen.getByText('Helvo Ann')).toBeVisible();
  const picture = within(screen.getByRole('button', {name: 'Settings'})).UNSAFE_getByType(Image);
  expect(picture.props.source).toEqual({uri: avatar});
});

test('Home does not follow the number of a screen above it, and then buys for its own', async () => {
  await openAs('prepaid');
  await pass();
  await goTo('RechargeStack', 'RechargeScreen', {bundleType: 'Data', msisdn: LINKED});
  // One request for the own number: the linked number on the screen above did not make Home ask
  // again.
  expect(sandbox.customersOf('promos')).toEqual([OWN]);
  expect(sandbox.calls('userNotifications')).toHaveLength(1);

  await leave(goHome);
  // The carousel hides the cards that are out of view.
  fireEvent.press(screen.getByText('Weekly 2 GB', {includeHiddenElements: true}));
  await pass();
  await press(/^Airtime, /);
  await press('Buy');
  expect(sandbox.bodiesOf('payment')).toMatchObject([{beneficiaryId: OWN}]);
});

describe('after "Log out"', () => {
  async function handOverTo(next: keyof typeof demo) {
    await goTo('SettingsStack', 'SettingsScreen');
    await press('Log out');
    await press('Log in');
    await press('Sign in with different details');
    typeInto('Orvane number or eMail', demo[next].username);
    await press('Continue');
    typeInto('PIN', DEMO_PIN);
    await pass();
    await press('Skip');
    await pass();
    // Without this a failed sign-in would go unseen, and a later check for absent texts could pass
    // on the login page.
    expect(currentScreen()).toBe('HomeScreen');
  }

  const AREAS: Parameters<typeof goTo>[] = [
    ['BalancesStack', 'BalancesScreen'],
    ['RechargeStack', 'RechargeScreen', {bundleType: 'Data'}],
    ['ProductsStack', 'ProductsScreen'],
    ['RewardsStack', 'GiftScreen'],
    ['RewardsStack', 'HelvoBucksScreen'],
    ['RoamingStack', 'RoamingScreen'],
    ['SettingsStack', 'NotificationScreen'],
    ['SettingsStack', 'SettingsScreen'],
  ];

  // Gathers the texts of Home and then of the areas in turn, going home in between so that their
  // screens don't pile up.
  async function readEveryArea() {
    let texts = allTexts();
    for (const area of AREAS) {
      await goTo(...area);
      texts += allTexts();
      await leave(goHome);
    }
    return texts;
  }

  test('the next user sees nothing of the former, even while their own answers are out', async () => {
    // Matches the former user's name, balance, gift notice and both numbers, spaced or not: 83 000
    // 0001 as well as 830000011.
    const FORMER = /Thandi|83 ?000 ?00[01]1|R124,50|gift waiting/;
    await openAs('prepaid');
    // The pattern has to find the former user first, or its later absence would prove nothing.
    expect(await readEveryArea()).toMatch(FORMER);
    // Unanswered requests leave the next user's screens without data of their own, which is when
    // old data would show.
    sandbox.fail('dashboard', {reply: 'silence'});
    sandbox.fail('userLinkedNumbers', {reply: 'silence'});
    sandbox.fail('fetchUser', {reply: 'silence'});
    await handOverTo('postpaid');
    // Requests from before this point belong to the former user or to the sign-in.
    const before = sandbox.journal.length;

    expect(await readEveryArea()).not.toMatch(FORMER);
    expect(JSON.stringify(sandbox.journal.slice(before))).not.toMatch(FORMER);
    expect([...phone.asyncStore].filter(([, value]) => FORMER.test(value))).toEqual([]);
  }, 60_000);

  test('the next user is asked for a rating for their own good moment only', async () => {
    await openAs('prepaid');
    act(() => setHappyJourney(true));
    await pass(3000);
    // The answer to this request stays out, so the hand-over happens while the former user's
    // update is still open.
    sandbox.fail('updateUser', {reply: 'silence', times: 1});
    await press('No thanks');
    await handOverTo('converged');
    await pass(3000);
    expect(screen.queryByText('No thanks')).toBeNull();

    act(() => setHappyJourney(true));
    await pass(3000);
    expect(screen.getByText('No thanks')).toBeVisible();
  });
});
