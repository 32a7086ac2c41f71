/*
 * Drives the plan and subscription screens against a sandbox service, from the first press to the
 * message the user ends up with. Most tests open the app as a sandbox user, set a fault for one
 * operation, press buttons by their visible text, and then check both the screen and the requests
 * the sandbox has logged. A fault has to be set before the press that causes the call. It stays in
 * force until another `fail` for that operation replaces it, unless `times` limits it, and an
 * empty fault restores the normal answer.
 */
import {currentScreen, goTo, openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Dimensions} from 'react-native';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {triggerLoginRedirect} from '@/core/session/session';
import {dismissLoading} from '@/core/stores/overlay';
import {findLine} from '../../../sandbox/state';
import {UpgradeDealsScreen} from './upgrade/UpgradeDealsScreen';

const DEFAULT = '27830000100';
const PLEXANO = '27830000101';
const LOW_AIRTIME = '27830000102';
const GLITCH = 'There was a technical glitch.';
const TECHNICAL_ISSUE = 'There seems to be a technical issue.';

// The app tells the developer's log of each change that failed, which is what these tests are for.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

/**
 * Takes the last match, since the same text can stand both on the page and in a sheet drawn after
 * it.
 */
const see = (text: string | RegExp) => expect(screen.getAllByText(text).at(-1)).toBeOnTheScreen();

/**
 * Two kinds of failure that the app must tell apart: `REFUSED` changed nothing, while `LOST` was
 * carried out and only its answer went missing.
 */
const REFUSED = {status: 400};
const LOST = {isCarriedOut: true, status: 504};

const isOffered = (name: string) => screen.queryAllByRole('button', {name}).length > 0;

/**
 * Opens on the default number and picks the wanted one in the header's switch. 27830000101 is
 * chosen as "083 000 0101", from its last four digits.
 */
async function openPlanOf(msisdn: string) {
  await openAs('switcher', 'ProductsStack', 'ProductsScreen');
  await press('083 000 0100');
  await press(new RegExp(`083 000 ${msisdn.slice(-4)}`));
}

/**
 * Answers the question on show, whose field is found by the start of its label. With `times` at 2
 * the button is pressed again, to prove that nothing is sent twice.
 */
async function type(answer: string, times = 1) {
  fireEvent.changeText(screen.getByLabelText(/^What's your/), answer);
  await press('Continue', times);
}

describe('a plan change', () => {
  // The `%v` in the service's text is replaced by the plan's name. A refusal without a text gives
  // the general glitch, and the third failure in a row is final, as `FINAL_REFUSAL` says. The log
  // holds three requests although the first button was pressed twice.
  test('tells the service’s reason, then a glitch, and gives up at the third failure', async () => {
    await openPlanOf(DEFAULT);
    await press('Change plan');
    await press(/Orvane Basic/);
    sandbox.fail('changePricePlan', {status: 409, body: {title: 'Not today.', description: 'No %v for you.'}});
    await press('Switch plan', 2);
    see('No Orvane Basic for you.');
    sandbox.fail('changePricePlan', REFUSED);
    await press('Try again');
    see(GLITCH);
    await press('Try again');
    see('You cannot change your plan at this time.');
    expect(sandbox.customersOf('changePricePlan')).toEqual([DEFAULT, DEFAULT, DEFAULT]);
  });

  // The change has taken place, so the app must neither call it failed nor send it again. It reads
  // the numbers anew and shows the result: the default number has moved at once, while the Plexano
  // plan only has a change scheduled.
  test.each([
    [DEFAULT, 'Orvane Vrylo', /^Cheaper data for social apps/],
    [PLEXANO, 'Plexano 20GB', /^Your plan change to 20GB for R249,00 is scheduled/],
  ])('of %s to %s whose answer is lost leads to the plan as it is now', async (msisdn, name, plan) => {
    await openPlanOf(msisdn);
    await press('Change plan');
    await press(new RegExp(name));
    sandbox.fail('changePricePlan', LOST);
    // Counted just before the switch, so that the reads made while opening the page don't pass for
    // the renewal.
    const before = sandbox.calls('userLinkedNumbers').length;
    await press('Switch plan', 2);
    see(`We couldn't confirm your switch to the ${name}.`);
    await press('Done');
    see(plan);
    expect(sandbox.calls('userLinkedNumbers').length).toBeGreaterThan(before);
    expect(sandbox.customersOf('changePricePlan')).toEqual([msisdn]);
  });

  // Each request names the plan that the user believed to be leaving. When that is outdated the
  // service refuses, and "Try again" asks the question anew with the plan as it is now.
  test('made on another device meanwhile is refused once, and then asked about anew', async () => {
    const line = findLine(sandbox.state, DEFAULT)!;
    const moveTo = (id: string, name: string) => (line.plan = {...line.plan, id, name});
    await openPlanOf(DEFAULT);
    await press('Change plan');
    await press(/Orvane Basic/);
    moveTo('PP110', 'Orvane Per Second');
    for (const name of ['Switch plan', 'Try again']) await press(name);
    see(/you will lose the benefits of Orvane Per Second/);
    // The line is now on the very plan that was asked for. The second "Try again" therefore ends
    // in success without a third request, which is why the log holds PP100 and PP110 only.
    moveTo('PP150', 'Orvane Basic');
    for (const name of ['Switch plan', 'Try again']) await press(name);
    see("You've switched to the Orvane Basic.");
    const bodies = sandbox.bodiesOf('changePricePlan') as {existingPricePlanId: string}[];
    expect(bodies.map(({existingPricePlanId}) => existingPricePlanId)).toEqual(['PP100', 'PP110']);
  });

  test('is told to an impatient user too, who sends nothing again unread', async () => {
    await openPlanOf(DEFAULT);
    await press('Change plan');
    await press(/Orvane Basic/);
    // Taps at once and waits no longer than one `pass()`, as a finger does that was already on its
    // way.
    const tapOn = async (name: string) => {
      fireEvent.press(screen.getByRole('button', {name}));
      await pass();
    };
    // The refusal comes after 300 ms, just as the next tap lands. That tap must not count, so
    // there is still one request. The same holds for "Done", which must leave the outcome on show.
    sandbox.fail('changePricePlan', {status: 409, delay: 300, times: 1});
    await press('Switch plan');
    await tapOn('Try again');
    expect(sandbox.calls('changePricePlan')).toHaveLength(1);
    sandbox.fail('changePricePlan', {delay: 300});
    await press('Try again');
    await tapOn('Done');
    see("You've switched to the Orvane Basic.");
  });

  // The answer takes 2000 ms and the user has left by then, so the 3000 ms that pass are enough
  // for it to arrive. Going back finds the list without the sheet, and without the plan that is
  // now the current one.
  test('that ends on another screen is told there, and leaves no question behind', async () => {
    await openPlanOf(DEFAULT);
    await press('Change plan');
    await press(/Vrylo/);
    sandbox.fail('changePricePlan', {delay: 2000});
    await press('Switch plan');
    await goTo('SettingsStack', 'SubscriptionScreen');
    await pass(3000);
    see("You've switched to the Orvane Vrylo.");
    await press('Done');
    act(goBackOrHome);
    await pass();
    see('Which plan do you want to switch to?');
    expect(isOffered('Switch plan')).toBe(false);
    expect(screen.queryByRole('button', {name: /Orvane Vrylo/})).toBeNull();
  });

  // The app knows the balance and stops the change itself, so no request is logged. The recharge
  // must go to the linked number, not to the default one that the user is signed in with.
  test('of a linked number that lacks the airtime leads to airtime for that number', async () => {
    await openPlanOf(LOW_AIRTIME);
    await press('Change plan');
    await press(/Vrylo/);
    await press('Switch plan');
    see('Your airtime balance is lower than R5.7.');
    for (const name of ['Recharge airtime', 'R10', 'Buy now']) await press(name);
    expect(sandbox.calls('changePricePlan')).toEqual([]);
    expect(sandbox.calls('makePayment')[0]?.body).toMatchObject({beneficiaryId: LOW_AIRTIME});
  });

  // 2000 cents is well above the R5.7 that the change needs. The delay is set only after the sheet
  // has opened, so it holds up the later read of the balance, and the outcome must not wait for
  // that.
  test('of a linked number is over while its new airtime is still on its way', async () => {
    findLine(sandbox.state, LOW_AIRTIME)!.airtimeCents = 2_000;
    await openPlanOf(LOW_AIRTIME);
    await press('Change plan');
    await press(/Vrylo/);
    sandbox.fail('unifiedBalances', {delay: 20_000});
    await press('Switch plan');
    see("You've switched to the Orvane Vrylo.");
    await press('Done');
    expect(currentScreen()).toBe('ProductsScreen');
  });

  // With no balance to compare, the app sends the change and shows the service's own reason for
  // refusing.
  test('is left to the service when a linked number’s airtime cannot be loaded', async () => {
    await openPlanOf(LOW_AIRTIME);
    sandbox.fail('unifiedBalances', {status: 500});
    await press('Change plan');
    await press(/Vrylo/);
    await press('Switch plan', 2);
    see('You need more airtime to move to Orvane Vrylo.');
    expect(sandbox.customersOf('changePricePlan')).toEqual([LOW_AIRTIME]);
  });

  // Signing out happens 2000 ms before the balance can arrive. The rest of the work must stop
  // there, or a change would go out for a user who has left.
  test('is not sent for a user who is signed out while the airtime is read', async () => {
    await openPlanOf(LOW_AIRTIME);
    sandbox.fail('unifiedBalances', {delay: 2000});
    await press('Change plan');
    await press(/Vrylo/);
    await press('Switch plan');
    await act(triggerLoginRedirect);
    await pass(3000);
    expect(sandbox.calls('changePricePlan')).toEqual([]);
  });

  // An empty list counts as a failure just like a 500, as there is always something to choose
  // from. The fault applies once, so the refresh succeeds.
  test.each([{status: 500}, {body: []}])('offers a refresh when the list of plans gives %j', async fault => {
    await openPlanOf(DEFAULT);
    sandbox.fail('pricePlans', {...fault, times: 1});
    await press('Change plan');
    await press('Refresh');
    see('Which plan do you want to switch to?');
  });

  test('names a plan that has no picture', async () => {
    await openPlanOf(DEFAULT);
    sandbox.fail('pricePlans', {body: [{name: 'Orvane Plain'}]});
    await press('Change plan');
    see('Orvane Plain');
  });

  // Hidden elements are searched too, because a sheet that is merely out of sight would still lie
  // under the registration page.
  test('closes its sheet on the way from Plexano to the youth plan', async () => {
    await openPlanOf(PLEXANO);
    sandbox.fail('pricePlans', {body: [{name: 'Orvane Tribeo'}]});
    await press('Change plan');
    await press(/Tribeo/);
    await press('Switch plan');
    see('Do you want to switch to the Tribeo plan?');
    expect(screen.queryByText('Switch plan', {includeHiddenElements: true})).toBeNull();
  });
});

describe('ending Plexano', () => {
  // The presses follow the page: "Cancel plan change" is the link in the notice and "Cancel
  // change" the button in the sheet. Later "Cancel plan" is both, first on the page and then in
  // the sheet.
  test('and changing it are told with the day on which they take effect, and withdrawing a change as done', async () => {
    await openPlanOf(PLEXANO);
    for (const name of ['Change plan', /Plexano 20GB/, 'Switch plan']) await press(name);
    see(/^Your switch to the Plexano 20GB is scheduled for 1 \w{3} \d{4}\.$/);
    for (const name of ['Done', 'Cancel plan change', 'Cancel change']) await press(name);
    see('Your plan change has been cancelled.');
    for (const name of ['Done', 'Cancel plan', 'Cancel plan']) await press(name);
    see(/^Your Plexano plan ends on 1 \w{3} \d{4}\.$/);
  });

  // The second press on the sheet's button must not send a second cancellation.
  test('tells a refusal, and was sent once', async () => {
    await openPlanOf(PLEXANO);
    sandbox.fail('cancelPricePlan', REFUSED);
    await press('Cancel plan');
    await press('Cancel plan', 2);
    see(GLITCH);
    expect(sandbox.customersOf('cancelPricePlan')).toEqual([PLEXANO]);
  });

  // The cancellation did go through, so the renewed page shows the move to Orvane Connect as
  // scheduled and no longer offers to cancel.
  test('is not offered again when its answer is lost', async () => {
    await openPlanOf(PLEXANO);
    sandbox.fail('cancelPricePlan', LOST);
    await press('Cancel plan');
    await press('Cancel plan');
    see("We couldn't confirm your cancellation.");
    await press('Done');
    see(/^Your plan change to Orvane Connect is scheduled/);
    expect(isOffered('Cancel plan')).toBe(false);
  });

  // The cancellation succeeds but the details can't be read again. The outcome stays until "Done",
  // and only then does the page show its error in place of the old plan.
  test('keeps its outcome on show when the plan cannot be loaded again', async () => {
    await openPlanOf(PLEXANO);
    sandbox.fail('subscriber', {status: 500});
    await press('Cancel plan');
    await press('Cancel plan');
    see(/^Your Plexano plan ends on/);
    await press('Done');
    see('Your plan could not be loaded. Please wait a moment and try again.');
  });

  // The question keeps the number and the details it was asked about, so the link to another
  // number changes the page under it but not what is cancelled.
  test('ends the plan that was asked about, although a link has shown another number meanwhile', async () => {
    await openPlanOf(PLEXANO);
    await press('Cancel plan');
    await goTo('ProductsStack', 'ProductsScreen', {msisdn: DEFAULT});
    await press('Cancel plan');
    expect(sandbox.customersOf('cancelPricePlan')).toEqual([PLEXANO]);
  });
});

describe('a missed payment', () => {
  // An answer without a page to open is as useless as a 500, and both end in the same message.
  test.each([{status: 500}, {body: {}}])('whose page gives %j is told, and was asked for once', async fault => {
    await openPlanOf(PLEXANO);
    sandbox.fail('plexanoPayment', fault);
    await press('Pay now', 2);
    see(TECHNICAL_ISSUE);
    expect(sandbox.customersOf('plexanoPayment')).toEqual([PLEXANO]);
  });

  // Coming back to the page starts a new check of the notifications, since the payment may have
  // been made on the web page. Until that check has succeeded the link can't pay.
  test('cannot be paid again before it has been checked', async () => {
    await openPlanOf(PLEXANO);
    await press('Pay now');
    expect(currentScreen()).toBe('WebviewScreen');
    sandbox.fail('userNotifications', {status: 500, delay: 2000});
    act(goBackOrHome);
    await pass();
    // Takes the loading overlay out of the way, so that it is the notice itself that has to hold
    // back the press.
    act(dismissLoading);
    await press('Pay now');
    await pass(2000);
    see('Your missed payment couldn’t be checked.');
    expect(sandbox.calls('plexanoPayment')).toHaveLength(1);
    sandbox.fail('userNotifications', {});
    await press('Try again');
    await press('Pay now');
    expect(sandbox.calls('plexanoPayment')).toHaveLength(2);
  });
});

// A number from a link must first be confirmed as the user's, which takes 5000 ms here. Until then
// the screens may show neither an error nor the offer to link a number. Each text in the last
// pattern belongs to one of the three screens.
test.each(['ProductsScreen', 'ProductsDetailsScreen', 'TribeoMigration'] as const)(
  'a link that opens %s for a linked number at the start finds nothing missing before the list of numbers has come',
  async name => {
    sandbox.fail('userLinkedNumbers', {delay: 5000});
    await openAs('switcher', 'ProductsStack', name, {msisdn: PLEXANO});
    expect(screen.queryByText(/couldnt load|error occurred|^Link number$/)).toBeNull();
    await pass(5000);
    see(/^(083 000 0101|Choose your data allocation\.|Register for Tribeo)$/);
  },
);

// The number's details and its plan are separate reads, so SIM details stay on show when only
// PP100 fails. "Try again" reads the failed plan as well, which brings back the button.
test('a plan that cannot be loaded says so above what is known of the number', async () => {
  sandbox.fail('PP100', {status: 500, times: 1});
  await openAs('switcher', 'ProductsStack', 'ProductsScreen');
  see('Your plan could not be loaded.');
  see('SIM details.');
  await press('Try again');
  expect(isOffered('Change plan')).toBe(true);
});

// A 409 carries words meant for the user, while the text of a 400 is never shown, not even its
// description. An empty reply says nothing of the result, so it is told as unconfirmed, like a
// lost answer.
test.each([
  [REFUSED, 'You can’t change your plan at this time.'],
  [{status: 400, body: {title: 'Bad Request'}}, 'You can’t change your plan at this time.'],
  [{status: 400, body: {title: 'Bad Request', description: 'Too old'}}, 'You can’t change your plan at this time.'],
  [{status: 409, body: {message: 'Not with this number.'}}, 'Not with this number.'],
  [{status: 409, body: {title: 'Not today.', description: 'Move to %v tomorrow.'}}, 'Move to Tribeo tomorrow.'],
  [{reply: 'empty'}, "We couldn't confirm your registration for Tribeo."],
  [LOST, "We couldn't confirm your registration for Tribeo."],
] as const)('a youth registration that gives %j is told and was sent once', async (fault, text) => {
  await openAs('switcher', 'ProductsStack', 'ProductsScreen');
  await goTo('ProductsStack', 'TribeoMigration');
  sandbox.fail('tribeoMigrationRegistration', fault);
  await press('Register for Tribeo');
  // The birth date is 1 January twenty years ago, which gives the age of 20 on whatever day the
  // test runs. In 2025 the number would be 0501015009087.
  for (const answer of ['Jo', 'Li', `${String(new Date().getFullYear() - 20).slice(2)}01015009087`]) await type(answer);
  await type('jo@example.com', 2);
  see(text);
  await press('Done');
  expect(isOffered('Change plan')).toBe(true);
  expect(sandbox.customersOf('tribeoMigrationRegistration')).toEqual([DEFAULT]);
});

// The lead takes two calls. If the first fails, the second is never made, hence 0 leads. The
// second can fail inside a successful reply, by its `statusCode`.
test.each([
  ['NVOrvaneApp', {reply: 'empty'}, 0],
  ['lead-management', {body: {statusCode: 1}}, 1],
] as const)('a lead whose %s gives %j is told as failed', async (operation, fault, leads) => {
  sandbox.state.config.TOGGLE_PWA = 'false';
  await openAs('household', 'ProductsStack', 'ProductsScreen');
  sandbox.fail(operation, fault);
  for (const name of ['Change plan', 'Continue']) await press(name);
  // Two presses move the form on by one question only: the steps here are the same as in the next
  // test, which presses each button once.
  for (const name of ['Continue', 'Continue', 'South African ID', 'Continue', 'Continue']) await press(name, 2);
  await type('ruan@example.com', 2);
  see(TECHNICAL_ISSUE);
  expect(sandbox.calls('lead-management')).toHaveLength(leads);
});

test('whoever steps back in a form finds what was typed, and that is sent', async () => {
  // A function and not a value, because each question draws its own field.
  const field = () => screen.getByLabelText(/^What's your/);
  sandbox.state.config.TOGGLE_PWA = 'false';
  await openAs('household', 'ProductsStack', 'ProductsScreen');
  for (const name of ['Change plan', 'Continue', 'Continue', 'Continue', 'South African ID', 'Continue'])
    await press(name);
  // Typed with spaces and a leading 0, and expected in the request as 27830000099.
  await type('083 000 0099');
  fireEvent.changeText(field(), 'ruan@');
  for (const name of ['Back', 'Continue']) await press(name);
  expect(field()).toHaveDisplayValue('ruan@');
  await type('ruan@example.com');
  expect(sandbox.bodiesOf('lead-management')).toMatchObject([{customerContactNumber: '27830000099'}]);
  await press('Done');

  await goTo('ProductsStack', 'TribeoMigration');
  await press('Register for Tribeo');
  await type('Jo');
  await press('Back');
  expect(field()).toHaveDisplayValue('Jo');
  // An emptied answer counts as typed, too. Leaving the form and opening it again must show the
  // empty field and not bring back "Jo".
  fireEvent.changeText(field(), '');
  for (const name of ['Back', 'Register for Tribeo']) await press(name);
  expect(field()).toHaveDisplayValue('');
});

// The service answers 404 because there is nothing left to cancel. After "Done" the page shows the
// state as read anew, with the date of the end.
test('a subscription that was ended on another device shows so once it is refused', async () => {
  await openAs('switcher', 'SettingsStack', 'SubscriptionScreen');
  await press(/Orvane Kids/);
  sandbox.fail('cancelSubscription', {isCarriedOut: true, status: 404});
  for (const name of ['Unsubscribe', 'Unsubscribe', 'Done']) await press(name);
  see(/^Cancelled \d/);
  expect(isOffered('Unsubscribe')).toBe(false);
});

// Both rows have the id 'kids', so the id alone can't tell them apart. After the refusal their
// states are swapped, and a page that looked up only the id could show the default number's active
// subscription.
test('a subscription is known by its number where another one has ended the same service', async () => {
  const rowOf = (msisdn: string, isActive: boolean) => ({
    linkedNumber: {msisdn},
    subscriptions: [{id: 'kids', name: 'Orvane Kids', status: isActive ? 'ACTIVE' : 'CANCELLED', canCancel: isActive}],
  });
  sandbox.fail('digitalSubscriptions', {body: [rowOf(DEFAULT, false), rowOf(LOW_AIRTIME, true)]});
  await openAs('switcher', 'SettingsStack', 'SubscriptionScreen');
  await press(/Orvane Kids/);
  sandbox.fail('cancelSubscription', {status: 404});
  sandbox.fail('digitalSubscriptions', {body: [rowOf(DEFAULT, true), rowOf(LOW_AIRTIME, false)]});
  for (const name of ['Unsubscribe', 'Unsubscribe', 'Done']) await press(name);
  see(/^Cancelled/);
  expect(isOffered('Unsubscribe')).toBe(false);
});

test('unsubscribing gives up at the third refusal, and a later success leads to the list', async () => {
  await openAs('switcher', 'SettingsStack', 'SubscriptionScreen');
  await press(/Orvane Kids/);
  // The second attempt fails inside a successful reply. The third failure brings the final text,
  // yet the user may try once more, and the empty fault then lets it succeed. That makes four
  // requests, although each confirmation is pressed twice.
  const attempts = [
    [REFUSED, GLITCH],
    [{body: {statusMessage: 'Failed'}}, GLITCH],
    [REFUSED, 'You cannot unsubscribe at this time'],
    [{}, 'You have unsubscribed from Orvane Kids.'],
  ] as const;
  for (const [fault, outcome] of attempts) {
    sandbox.fail('cancelSubscription', fault);
    await press('Unsubscribe');
    await press('Unsubscribe', 2);
    see(outcome);
    await press('Done');
  }
  see('CANCELLED');
  await press(/Orvane Kids/);
  expect(screen.queryByText(/^Renews/)).toBeNull();
  expect(sandbox.customersOf('cancelSubscription')).toEqual(attempts.map(() => DEFAULT));
});

// The answer is lost and arrives on another screen. The page of the ended subscription is gone
// from the history by then, so going back leads to the list.
test('unsubscribing whose answer comes on another screen leaves no old page behind', async () => {
  await openAs('switcher', 'SettingsStack', 'SubscriptionScreen');
  await press(/Orvane Kids/);
  sandbox.fail('cancelSubscription', {...LOST, delay: 2000});
  await press('Unsubscribe');
  await press('Unsubscribe');
  await goTo('ProductsStack', 'ProductsScreen');
  await pass(2000);
  see("We couldn't confirm that you have unsubscribed from Orvane Kids.");
  await press('Done');
  act(goBackOrHome);
  await pass();
  expect(currentScreen()).toBe('SubscriptionScreen');
  see('CANCELLED');
});

// The list alone decides what is said. Failed offers don't turn an empty list into an error, and
// working offers don't hide a list that failed.
test.each([
  [{status: 500}, {status: 500}, 'Your subscriptions couldn’t load.', true],
  [{status: 500}, {}, 'Your subscriptions couldn’t load.', true],
  [{body: []}, {status: 500}, 'You currently have no subscriptions.', false],
])('subscriptions that give %j, with offers that give %j, say "%s"', async (list, offers, text, canRefresh) => {
  sandbox.fail('digitalSubscriptions', list);
  sandbox.fail('digitalSubscriptionsPromo', offers);
  await openAs('switcher', 'SettingsStack', 'SubscriptionScreen');
  see(text);
  expect(Boolean(screen.queryByRole('button', {name: /Refresh|Try again/}))).toBe(canRefresh);
});

test('late offers keep no subscription back, and come for the profile that is switched to', async () => {
  const subscriptions = [{id: 'films', name: 'Orvane Films', status: 'ACTIVE'}];
  sandbox.fail('digitalSubscriptions', {body: [{subscriptions}]});
  // Replaced as soon as the promise below is made, since its executor runs at once. Calling it
  // later lets the offers through.
  let release = () => {};
  sandbox.fail('digitalSubscriptionsPromo', {until: new Promise<void>(resolve => (release = resolve))});
  const window = {width: 1000, height: 850, scale: 2, fontScale: 1};
  Dimensions.set({window, screen: window});
  await openAs('business', 'SettingsStack', 'SubscriptionScreen');
  see('Orvane Films');
  expect(screen.queryByText('Orvane Play')).toBeNull();
  // The offers arrive only now and push the list down. The press that follows lands on an offer
  // that wasn't there when the user aimed, so it must open nothing.
  release();
  await pass(100);
  // The finger was aimed at the subscription that the offers have pushed down.
  fireEvent.press(screen.getByRole('button', {name: /Orvane Play/}));
  await pass();
  expect(phone.openedLinks).toEqual([]);

  // Switching the profile asks for the offers of the other number. The log shows one request for
  // each, in the order in which the profiles were used.
  for (const name of ['Personal', /^Business/]) await press(name);
  await pass(6000);
  see('Orvane Play');
  const {CBU, EBU} = sandbox.user('business').defaults;
  expect(sandbox.customersOf('digitalSubscriptionsPromo')).toEqual([CBU, EBU]);
});

// The cancellation worked but the list couldn't be read again. The list from before would still
// show the subscription as running, so the error takes its place.
test('subscriptions that could not be read anew are not shown as they were', async () => {
  await openAs('switcher', 'SettingsStack', 'SubscriptionScreen');
  await press(/Orvane Kids/);
  sandbox.fail('digitalSubscriptions', {status: 500});
  for (const name of ['Unsubscribe', 'Unsubscribe', 'Done']) await press(name);
  see('Your subscriptions couldn’t load.');
  expect(screen.queryByText(/Orvane Kids/)).toBeNull();
  sandbox.fail('digitalSubscriptions', {});
  await press('Try again');
  see('CANCELLED');
});

// Puts objects, numbers, nulls and words where texts, lists or dates belong. The screens must
// still open, and what is readable has to appear.
test('records of the wrong shape are drawn as far as they can be read', async () => {
  const odd = {an: 'object'};
  const subscriber = {pricePlan: {planId: 'PP100', activationDate: 'soon'}, simDetails: {pukNumber: odd}};
  const migration = {canMigrate: true, inclusionPlanList: 'all', rule: {migrationOut: 'x', migrationIn: [odd]}};
  const plan = {
    name: odd,
    bannerUrl: odd,
    packages: 3,
    rates: [null, {bearerType: odd, value: 'R0,99'}, {bearerType: 'Voice', uom: 'MIN'}],
    migration,
  };
  sandbox.fail('subscriber', {body: {subscriber, kyc: {subscriptionType: 'PREPAID'}}});
  sandbox.fail('PP100', {body: plan});
  sandbox.fail('pricePlans', {body: [null, {...plan, description: 'Odd plan'}]});
  const subscriptions = [null, {status: 'active', name: 'Odd one', icon: odd, billingRate: 'R5', description: odd}];
  sandbox.fail('digitalSubscriptions', {body: [{linkedNumber: 7, subscriptions, filter: 'x'}]});
  await openAs('switcher', 'ProductsStack', 'ProductsScreen');
  see('R0,99');
  // A rate without a value is left out altogether, and stray numbers such as the 3 given for
  // `packages` must not reach the screen.
  expect(screen.queryAllByText(/^(\d|Voice|.*MIN)$/)).toEqual([]);
  await press('Change plan');
  await press('Odd plan');
  see('Switch plan');
  await press('Close');
  await goTo('SettingsStack', 'SubscriptionScreen');
  await press(/Odd one/);
  see(/^Renews/);
});

// Needs neither a user nor a faulty service, as the screen is rendered by itself. Two of its deals
// have the same name.
test('the sample deals open their sheet', async () => {
  render(<UpgradeDealsScreen />);
  await pass();
  expect(screen.getAllByText('Orvane One 5G')).toHaveLength(2);
  await press(/Orvane One 5G/);
  see('Upgrade now');
});
