/*
 * Drives the rewards, referral and campaign screens as a user would and checks what they show,
 * while a sandbox answers in place of the services. The usual course is to open a screen with
 * openAs, set a fault with sandbox.fail, press through the steps, and compare the words on the
 * screen with the calls that the sandbox recorded. The order matters: a fault set before openAs
 * meets the first load, one set afterwards meets only later requests. In a fault, isCarriedOut
 * tells whether the service did the work, whatever answer the app received.
 */
import {currentScreen, goTo, openAs, pass, press, typeInto} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {useDashboardApplets} from '@/core/applets/useDashboardApplets';
import {campaignsDefaultList} from '@/core/defaults/campaigns';
import {noteMovement} from '@/core/interaction/movement';
import {goBack, navigateByName} from '@/core/navigation/navigationRef';
import {triggerLoginRedirect} from '@/core/session/session';
import {appStorage} from '@/core/storage/appStorage';
import {useViewState} from '@/core/stores/useViewState';
import type {Fault} from '../../../sandbox/faults';

/**
 * Appears on the screens as 083 000 0131. The tests start on 083 000 0130 unless they say
 * otherwise.
 */
const LINKED = '27830000131';
const UNCONFIRMED = "We couldn't confirm your purchase.";

/**
 * Looks for the name among the values of an event's fields, so it does not depend on which field
 * holds it.
 */
const viewsOf = (name: string) => phone.analyticsEvents.filter(({fields}) => Object.values(fields).includes(name));

/**
 * Presses the number shown now, which opens the choice, and then the new one.
 */
async function switchNumber(from: string, to: string) {
  await press(from);
  // The same number can stand on the screen more than once, and the last match is the one pressed.
  fireEvent.press(screen.getAllByText(to).at(-1)!);
  await pass();
}

describe('the points store', () => {
  // The balance starts at 2 200 and the bundle costs 350, so 1 850 shows that the service carried
  // the purchase out. The text and the balance are separate matters: a lost answer reads as
  // unconfirmed although the points are gone.
  test.each([
    ['a success', {}, 'You’ve spent some HelvoBucks.', '1 850'],
    ['a lost answer', {isCarriedOut: true, reply: 'offline'}, UNCONFIRMED, '1 850'],
    ['an empty answer', {reply: 'empty'}, UNCONFIRMED, '2 200'],
    ['a refusal with its reason', {status: 402, body: {message: 'Not enough points'}}, 'Not enough points', '2 200'],
    ['a refusal', {body: {title: 'Failed'}}, 'Please try again later.', '2 200'],
    ['a complaint', {body: {errorDetails: {supportMessage: 'Not today.'}}}, 'Not today.', '2 200'],
    ['a word that promises it', {isCarriedOut: true, body: {title: 'Processing'}}, UNCONFIRMED, '1 850'],
  ] as const)(
    'sends one purchase for a double tap, and has the true balance after %s',
    async (_case, fault, text, points) => {
      await openAs('rewarded', 'RewardsStack', 'HelvoBucksBundleScreen');
      // Set after the screen has opened, so the offers and the first balance load normally.
      sandbox.fail('purchaseLoyaltyOffers', fault);
      await press(/200 MB/);
      await press('Buy', 2);
      expect(screen.getByText(text)).toBeVisible();
      // Two taps on "Buy" must not spend the points twice.
      expect(sandbox.calls('purchaseLoyaltyOffers')).toHaveLength(1);
      // More than one good balance answer proves that the balance was asked for again after the
      // purchase, even before "Done".
      expect(sandbox.calls('loyaltyPointsBalance').filter(({status}) => status === 200).length).toBeGreaterThan(1);
      await press('Done');
      expect(screen.getByText(points)).toBeVisible();
    },
  );

  // The code E503 must not reach the user. The support message is shown when it is text, and an
  // object in its place gives way to the general words.
  test.each([
    [{statusMessage: 'E503', supportMessage: 'The store opens again at six.'}, 'The store opens again at six.'],
    [{statusMessage: 'E503', supportMessage: {}}, 'Please try again later.'],
  ])('tells the error answer %j in words meant for people', async (errorDetails, text) => {
    // Set before opening, because it is the first load of the offers that has to fail.
    sandbox.fail('loyaltyOffers', {body: {errorDetails}});
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksBundleScreen');
    expect(screen.getByText(text)).toBeVisible();
  });

  // The purchase is carried out but its answer is lost, and the balance cannot be loaded either.
  // The 2 200 from before may then be wrong and must go.
  test('shows no old balance while a purchase is in doubt', async () => {
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksBundleScreen');
    // The first balance has already arrived by now, so only the request after the purchase fails.
    sandbox.fail('loyaltyPointsBalance', {reply: 'offline'});
    sandbox.fail('purchaseLoyaltyOffers', {isCarriedOut: true, reply: 'offline'});
    await press(/200 MB/);
    await press('Buy');
    await press('Done');
    expect(screen.getByText("Your HelvoBucks couldn't load.")).toBeVisible();
    expect(screen.queryByText('2 200')).toBeNull();
    // Once the service answers again, "Refresh" brings the balance with the purchase taken off.
    sandbox.heal();
    await press('Refresh');
    expect(screen.getByText('1 850')).toBeVisible();
  });

  test('lets the buyer read the outcome before an answer that he is no member takes him away', async () => {
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksBundleScreen');
    // From here on the service says that the number is not registered, which would normally send
    // the buyer to the landing.
    sandbox.fail('loyaltyPointsBalance', {body: {registered: false}});
    await press(/200 MB/);
    await press('Buy');
    // Two seconds give that answer time to arrive. The outcome must still stand, and only "Done"
    // leads away.
    await pass(2000);
    expect(screen.getByText('You’ve spent some HelvoBucks.')).toBeVisible();
    await press('Done');
    expect(currentScreen()).toBe('HelvoBucksScreen');
  });

  test('keeps the question open for a press that came too soon to buy', async () => {
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksBundleScreen');
    await press(/200 MB/);
    // Notes a movement just before the press, with no time passing between them, so the press
    // counts as not meant.
    act(noteMovement);
    fireEvent.press(screen.getByRole('button', {name: 'Buy'}));
    await pass();
    expect(sandbox.calls('purchaseLoyaltyOffers')).toHaveLength(0);
    // The question is still there, so the buyer can press again.
    expect(screen.getByText('You are purchasing.')).toBeVisible();
  });

  // While the new number's balance is on its way, the store must not take the number for a
  // non-member and leave.
  test('waits for a slow balance', async () => {
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksBundleScreen');
    // Set after opening, so it slows only the balance that the switch asks for.
    sandbox.fail('loyaltyPointsBalance', {delay: 2000});
    await switchNumber('083 000 0130', '083 000 0131');
    await pass(2000);
    expect(currentScreen()).toBe('HelvoBucksBundleScreen');
    // The last request for offers was made for the new number.
    expect(sandbox.customersOf('loyaltyOffers').at(-1)).toBe(LINKED);
  });

  // The landing stays open below the store, so it has to follow a number that was chosen above it.
  test('leaves the landing below with the number that was chosen', async () => {
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksScreen');
    await press('HelvoBucks Store');
    await switchNumber('083 000 0130', '083 000 0131');
    act(goBack);
    await pass();
    expect(screen.getByText('083 000 0131')).toBeVisible();
  });

  // The store was opened directly, with no landing below it. The number 083 000 0132 is not
  // registered, so the landing must open for that number and show its form.
  test('hands an unregistered number to a landing that was not open', async () => {
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksBundleScreen');
    await switchNumber('083 000 0130', '083 000 0132');
    await pass();
    expect(screen.getByText('What is your name and surname?')).toBeVisible();
    expect(sandbox.customersOf('loyaltyPointsBalance').at(-1)).toBe('27830000132');
  });
});

describe('membership', () => {
  const NOT_SURE = "We couldn't confirm your registration.";

  // Fills in the whole registration form for a number that is not a member, and sends it with the
  // given fault in force.
  async function register(fault: Fault) {
    const newcomer = {msisdn: '27830000132'};
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksScreen', newcomer);
    sandbox.fail('registerLoyalty', fault);
    typeInto('What is your name and surname?', 'Jan Smit');
    await press('Continue');
    await press('Passport');
    typeInto('What’s your passport number?', 'A12345');
    await press('Continue');
    typeInto('What’s your eMail address?', 'jan@example.com');
    await press('Continue');
    // The double tap, with the single call expected below, makes each test that registers also
    // check that the form is sent once.
    await press('I agree', 2);
    expect(sandbox.calls('registerLoyalty')).toHaveLength(1);
  }

  // The first two rows get the same status, 504, and the same words. They differ only in whether
  // the service registered the number, and that decides the page after "Done".
  test.each([
    ['with a lost answer', {isCarriedOut: true, status: 504}, NOT_SURE, 'HelvoBucks Store'],
    ['that never arrived', {status: 504}, NOT_SURE, 'What is your name and surname?'],
    ['refused', {status: 400}, 'You can’t register for HelvoBucks at this time.', 'What is your name and surname?'],
  ])('a registration %s is told, and the page then shows what is true', async (_case, fault, told, page) => {
    await register(fault);
    expect(screen.getByText(told)).toBeVisible();
    await press('Done');
    expect(screen.getByText(page)).toBeVisible();
    // When the form comes back, it still holds the name, so the user need not type it again.
    if (page.endsWith('?')) expect(screen.getByLabelText(page)).toHaveDisplayValue('Jan Smit');
  });

  test('an impatient tap takes no outcome away unread', async () => {
    await register({});
    // Makes the next press count as too early, so "Done" must leave the outcome standing.
    act(noteMovement);
    fireEvent.press(screen.getByRole('button', {name: 'Done'}));
    await pass();
    expect(screen.getByText('You’ve registered for HelvoBucks.')).toBeVisible();
  });

  // A balance that cannot be read still belongs to a member, so the page opens and deregistering
  // remains possible.
  test.each([
    ['2200,00', 'HB 2200'],
    ['n/a', 'Unknown'],
  ])('a balance that came as "%s" reads "%s"', async (value, text) => {
    sandbox.fail('loyaltyPointsBalance', {body: {registered: true, value}});
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksScreen');
    expect(screen.getByText(text)).toBeVisible();
    await press('Deregister');
    expect(screen.getByText('You can register again at a later stage.')).toBeVisible();
  });

  // A balance of zero without a word on registration is taken for a number that is no member. An
  // empty or faulty answer proves nothing, so it must not lead to the form.
  test.each([
    [{body: {value: 0, displayName: '0'}}, 'What is your name and surname?'],
    [{body: {}}, "Your HelvoBucks couldn't load."],
    [{body: {errorDetails: {statusMessage: 'E17'}}}, "Your HelvoBucks couldn't load."],
  ])('a number whose balance comes as %j reads "%s"', async (fault, text) => {
    sandbox.fail('loyaltyPointsBalance', fault);
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksScreen');
    expect(screen.getByText(text)).toBeVisible();
  });

  test('whom the service does not know yet as a member is not asked again', async () => {
    // The service goes on saying that the number is not registered, even after the registration
    // has succeeded.
    sandbox.fail('loyaltyPointsBalance', {body: {registered: false}});
    await register({});
    expect(screen.getByText('You’ve registered for HelvoBucks.')).toBeVisible();
    await press('Done');
    // The user goes home, because showing the form again would ask for what was just given.
    expect(currentScreen()).toBe('HomeScreen');
  });

  // Both rows lose the answer with a 504. A carried-out deregistration leads to the form, the
  // other back to the member's page.
  test.each([
    ['carried out', {isCarriedOut: true, status: 504}, 'What is your name and surname?'],
    ['not carried out', {status: 504}, 'HelvoBucks Store'],
  ])('a deregistration with a lost answer, %s, shows what is true', async (_case, fault, page) => {
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksScreen');
    sandbox.fail('deRegisterLoyalty', fault);
    await press('Deregister');
    // The first press opened the question. This one confirms it with a double tap.
    await press('Deregister', 2);
    expect(screen.getByText("We couldn't confirm your deregistration.")).toBeVisible();
    await press('Done');
    expect(screen.getByText(page)).toBeVisible();
  });

  // A question asked about one number must not be answered for another.
  test('the question whether to deregister goes when a link shows another number', async () => {
    await openAs('rewarded', 'RewardsStack', 'HelvoBucksScreen');
    await press('Deregister');
    await goTo('RewardsStack', 'HelvoBucksScreen', {msisdn: LINKED});
    expect(screen.getByText('083 000 0131')).toBeVisible();
    expect(screen.queryByText('Are you sure you want to deregister?')).toBeNull();
  });
});

test.each(['HelvoBucksScreen', 'HelvoBucksBundleScreen', 'GiftScreen'] as const)(
  'a link that opens %s for a linked number at the start waits for the list of numbers',
  async name => {
    // The list of linked numbers comes five seconds late, so at first the app cannot tell whether
    // the number in the link belongs to the user.
    sandbox.fail('userLinkedNumbers', {delay: 5000});
    await openAs('rewarded', 'RewardsStack', name, {msisdn: LINKED});
    // Neither the form nor an empty list may show before the number is settled, since both would
    // speak of the wrong number or of none.
    expect(screen.queryByText(/What is your name|You have no gifts/)).toBeNull();
    await pass(5000);
    expect(currentScreen()).toBe(name);
    expect(screen.getByText('083 000 0131')).toBeVisible();
  },
);

describe('referrals', () => {
  // Both ways of referring go through the same steps. The Tribeo call has the friend's number in
  // its path, while the app's call has a fixed one.
  test.each([
    ['ReferAFriendStack', 'ReferAFriend', 'Refer A Friend', 'tribeo/refer/27821234567'],
    ['SettingsStack', 'ShareTheApp', 'Refer a friend', 'appReferral'],
  ] as const)(
    '%s leaves a lost answer open until it has been read, and shows the new referral',
    async (stack, name, button, call) => {
      await openAs('rewarded', stack, name);
      // The service records the referral but answers 504, so the outcome is in doubt although the
      // list will hold the new entry.
      sandbox.fail(call, {isCarriedOut: true, status: 504});
      await press(button);
      // The number is typed in its local form, offered as 082 123 4567, and sent as 27821234567.
      fireEvent.changeText(screen.getByPlaceholderText('Search or type in number'), '0821234567');
      await pass();
      await press(/082 123 4567/);
      await pass(1000);
      const outcome = "We couldn't confirm your referral.";
      expect(screen.getByText(outcome)).toBeVisible();
      // The first press on "Done" comes right after a movement and must change nothing. The second
      // one below closes the outcome.
      act(noteMovement);
      fireEvent.press(screen.getByRole('button', {name: 'Done'}));
      await pass();
      expect(screen.getByText(outcome)).toBeVisible();
      await press('Done');
      // The list was loaded again after the referral, so the new entry is there without the user
      // asking for it.
      expect(screen.getByText('082 123 4567')).toBeOnTheScreen();
      expect(sandbox.calls(call)).toHaveLength(1);
    },
  );
});

// The last column is the balance at home afterwards: 350 less after a purchase, 0 after
// deregistering, and unchanged after a free gift.
test.each([
  ['HelvoBucksBundleScreen', /200 MB/, 'Buy', 'purchaseLoyaltyOffers', 'You’ve spent some HelvoBucks.', 'HB 1 850'],
  ['HelvoBucksScreen', 'Deregister', 'Deregister', 'deRegisterLoyalty', /You have deregistered/, 'HB 0'],
  ['GiftScreen', /A thank-you/, 'Claim', 'redeemGift', 'Your gift has been claimed.', 'HB 2 200'],
] as const)('whoever leaves %s before the answer is told at home', async (name, ask, confirm, call, told, points) => {
  await openAs('rewarded', 'RewardsStack', name);
  // Two seconds leave time to go back before the answer arrives, so that it finds its screen gone.
  sandbox.fail(call, {delay: 2000});
  await press(ask);
  await press(confirm);
  act(goBack);
  await pass(2000);
  expect(screen.getByText(told)).toBeVisible();
  await press('Done');
  expect(screen.getByText(points, {includeHiddenElements: true})).toBeOnTheScreen();
});

describe('gifts', () => {
  const CANNOT = "You can't claim this gift at this time.";

  // The last two columns name an analytics view and how often it is expected. The second row
  // expects no Failure view, and its message must give way to the general words. A lost answer
  // does count as a Failure view, though its words leave the matter open.
  test.each([
    [{body: {status: 'Success'}}, 'Your gift has been claimed.', 'Success', 1],
    [{body: {status: 'Failed', message: 'Unread'}}, CANNOT, 'Failure', 0],
    [{status: 409, body: {message: 'It has expired.'}}, 'It has expired.', 'Failure', 1],
    [{reply: 'offline'}, "We couldn't confirm your gift.", 'Failure', 1],
  ] as const)('a claim answered %j is told, whatever becomes of the next list', async (fault, title, event, count) => {
    await openAs('rewarded', 'RewardsStack', 'GiftScreen');
    await press(/A thank-you/, 2);
    sandbox.fail('redeemGift', fault);
    // The list loaded after the claim fails too, which must not replace the outcome on the screen.
    sandbox.fail('myGifts', {status: 500});
    await press('Claim', 2);
    expect(screen.getByText(title)).toBeVisible();
    expect(sandbox.calls('redeemGift')).toHaveLength(1);
    // The gift was tapped twice, but its confirmation counts as one view.
    expect(viewsOf('Claim-A-Gift-Confirmation-Screen')).toHaveLength(1);
    expect(viewsOf(`Claim-A-Gift-${event}-Screen`)).toHaveLength(count);
  });

  // A gift with a price is told in the words of a purchase, since money may have been spent.
  test.each(['offline', 'empty'] as const)('a gift with a price whose answer is %s is left in doubt', async reply => {
    await openAs('rewarded', 'RewardsStack', 'GiftScreen');
    // The gift is claimed although the app cannot know it, so the list after "Done" no longer
    // offers it.
    sandbox.fail('redeemGift', {isCarriedOut: true, reply});
    await press(/friendly price/);
    await press('Claim');
    expect(screen.getByText(UNCONFIRMED)).toBeVisible();
    await press('Done');
    expect(screen.queryByRole('button', {name: /friendly price/})).toBeNull();
  });

  // The milestone page stays open below the gifts. It must learn of the claim, or it would offer
  // the same prize again on return.
  test('a claimed prize is no longer offered by the milestone page', async () => {
    await openAs('rewarded', 'OrvaneCampaignsStack', 'KilomarkCampaignScreen');
    await press('Claim my prize');
    await press(/Kilomark prize/);
    await press('Claim');
    await press('Done');
    act(goBack);
    await pass();
    expect(screen.getByText('Recharge to WIN')).toBeVisible();
    expect(screen.queryByText('Claim my prize')).toBeNull();
  });

  test('a claim on the default number lowers the count that home shows, with one look at the list', async () => {
    await openAs('rewarded', 'RewardsStack', 'GiftScreen');
    await press(/A thank-you/);
    // Counted before the claim, so that the difference below holds only what the claim caused.
    const before = sandbox.calls('myGifts').length;
    await press('Claim');
    expect(useDashboardApplets.getState().Giftdetails.count).toBe(3);
    // One request has to serve both the gift page and the count at home.
    expect(sandbox.calls('myGifts').length - before).toBe(1);
  });

  // The new number's list is unknown, so neither the first number's gifts nor the words for an
  // empty list may show.
  test('a list that fails after a number switch leaves nothing of the other number', async () => {
    await openAs('rewarded', 'RewardsStack', 'GiftScreen');
    // Set after opening, so the first number's gifts have been loaded and could linger.
    sandbox.fail('myGifts', {status: 500});
    await switchNumber('083 000 0130', '083 000 0131');
    expect(screen.getByRole('button', {name: 'Try again'})).toBeVisible();
    expect(screen.queryByText(/A thank-you|You have no gifts/)).toBeNull();
  });

  // A linked number's gift opens for that number. A stranger's number is not taken over, and the
  // gifts are asked for under the user's own number instead.
  test.each([
    ['of a linked number is claimed for that', LINKED, 'You are claiming', LINKED],
    ['of a stranger is refused', '27830000021', CANNOT, '27830000130'],
  ])('a notified gift %s', async (_case, msisdn, told, shown) => {
    const giftDetails = {msisdn, content: {redeemId: 'gift-1'}};
    await openAs('rewarded', 'RewardsStack', 'GiftScreen', {giftDetails});
    await pass();
    expect(screen.getByText(told)).toBeVisible();
    // The set ignores repeats but not a second number, so a single request for another customer
    // would fail the test.
    expect(new Set(sandbox.customersOf('myGifts'))).toEqual(new Set([shown]));
  });

  // Going back after 300 milliseconds must also call off the confirmation that the notification
  // would have opened.
  test('leaving straight after a notification asks nothing', async () => {
    await openAs('rewarded');
    const giftDetails = {msisdn: LINKED, content: {redeemId: 'gift-1'}};
    act(() => navigateByName('RewardsStack', {screen: 'GiftScreen', params: {giftDetails}}));
    await pass(300);
    act(goBack);
    await pass();
    expect(viewsOf('Claim-A-Gift-Confirmation-Screen')).toEqual([]);
  });
});

describe('who is let in', () => {
  // Only the first row opens the page: the applet is found under "more", although "discover" is
  // not a list and the first entry is null. An answer that fails or lacks the applet leads home.
  test.each([
    [
      'the applet among "more"',
      'rewarded',
      'applets',
      {body: {discover: 'none', more: [null, {id: 'kilomark'}]}},
      true,
    ],
    ['no such applet', 'rewarded', 'applets', {body: {discover: []}}, false],
    ['failed applets', 'rewarded', 'applets', {status: 500}, false],
    ['a failed dashboard', 'rewarded', 'dashboard', {status: 500}, false],
    ['a dashboard without a subscriber', 'rewarded', 'dashboard', {body: {}}, false],
    ['no usable number', 'disabled', 'applets', {}, false],
  ] as const)('the milestone page with %s', async (_case, who, operation, fault, opens) => {
    sandbox.fail(operation, fault);
    await openAs(who, 'OrvaneCampaignsStack', 'KilomarkCampaignScreen');
    expect(currentScreen()).toBe(opens ? 'KilomarkCampaignScreen' : 'HomeScreen');
  });

  // Until the dashboard arrives the page stays open for both users. After three seconds the
  // prepaid one is sent home.
  test.each([
    ['rewarded', 'ReferAFriend'],
    ['prepaid', 'HomeScreen'],
  ] as const)('refer-a-friend waits for the dashboard of %s', async (who, expected) => {
    sandbox.fail('dashboard', {delay: 3000});
    await openAs(who, 'ReferAFriendStack', 'ReferAFriend');
    expect(currentScreen()).toBe('ReferAFriend');
    await pass(3000);
    expect(currentScreen()).toBe(expected);
  });
});

// A failed dashboard does not say that the plan is the wrong one, so the page stays and offers
// "Refresh".
test('refer-a-friend sends nobody home whose plan could not be read', async () => {
  sandbox.fail('dashboard', {status: 500});
  await openAs('rewarded', 'ReferAFriendStack', 'ReferAFriend');
  // With the service well again, one press is enough to show the referrals.
  sandbox.heal();
  await press('Refresh');
  expect(screen.getByText('Referral status.')).toBeVisible();
});

describe('the campaign', () => {
  // The default rows are shared by the tests of this file and are changed in place, so a view
  // counted in one test would carry over to the next.
  afterEach(() => campaignsDefaultList.forEach(row => (row.viewedCount = 0)));

  test('counts one view for a double tap, and returns a visitor to the landing', async () => {
    await openAs('rewarded');
    act(() => void triggerLoginRedirect());
    await pass();
    act(() => useViewState.getState().setViewState('campaign'));
    await pass(1200);
    // The double tap must open the registration once and add a single view to the stored row.
    await press('Create Orvane ID', 2);
    await pass();
    expect([useViewState.getState().viewState, currentScreen()]).toEqual(['loginRegister', 'RegistrationScreen']);
    expect(await appStorage({key: 'CAMPAIGNS', type: 'getItem'})).toMatchObject([{viewedCount: 1}]);
  });

  // A link can name a campaign that is in no row, and then there is nothing to show but home.
  test('that no row holds is left at once', async () => {
    await openAs('rewarded');
    await goTo('CampaignStack', 'CampaignsScreen', {screen: 'BetaBannerCampaignScreen'});
    expect(currentScreen()).toBe('HomeScreen');
  });
});

/**
 * An object where text or a number is expected. React throws when it is asked to draw a plain
 * object, so a value passed on unread would break the screen.
 */
const odd = {odd: true};
const oddGift = {name: odd, size: 5, tag: odd, description: odd, validity: {displayName: odd}, redeemCost: 'R5'};
/**
 * The null entry checks that a list may also hold something that is no record.
 */
const oddReferrals = [null, {referredMsisdn: odd, transactionDate: 5, status: odd}];
const oddOffers = [null, {size: {displayName: odd, value: odd}, cost: odd, description: 5}];

// Each row gives one operation an answer with wrong types, nulls or missing fields. The expected
// text belongs to the normal page, or to its words for an empty list, so the screen has to get
// past the odd values and still draw the rest.
test.each([
  [
    'RewardsStack',
    'GiftScreen',
    'myGifts',
    {unclaimedGifts: [null, oddGift], claimedGifts: [oddGift], expiredGifts: 3},
    'Gift history.',
  ],
  [
    'RewardsStack',
    'HelvoBucksScreen',
    'loyaltyPointsBalance',
    {registered: true, displayName: odd, next_expiry_points: {expiry: odd}},
    'HelvoBucks Store',
  ],
  [
    'RewardsStack',
    'HelvoBucksBundleScreen',
    'loyaltyOffers',
    [{bundleType: odd}, {bundleType: 'data', filters: 4, bundles: oddOffers}],
    'You Have',
  ],
  ['RewardsStack', 'HelvoBucksBundleScreen', 'loyaltyOffers', [{bundleType: 'Data'}], 'There are no bundles to show.'],
  ['OrvaneCampaignsStack', 'KilomarkCampaignScreen', 'summerCampaign', {winner: true}, 'Claim my prize'],
  ['ReferAFriendStack', 'ReferAFriend', 'tribeo/referrals', {data: oddReferrals}, 'Referral status.'],
  ['SettingsStack', 'ShareTheApp', 'referrallist', {referrals: oddReferrals, total: 2}, 'Referral status.'],
] as const)(
  '%s/%s draws an answer of the wrong shape, or with little in it: %s',
  async (stack, name, operation, body, text) => {
    // Set before opening, so that the odd answer is the first one the screen gets.
    sandbox.fail(operation, {body});
    await openAs('rewarded', stack, name);
    expect(screen.getByText(text)).toBeOnTheScreen();
  },
);
