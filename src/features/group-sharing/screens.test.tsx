/*
 * Drives the Sharwell and VoiceShare screens against a sandbox service: a test opens a screen as
 * some user, presses buttons, lets time pass, and checks what is shown and which requests went
 * out. The `changes` table feeds the suites on refusals, lost answers and covered pages, so a new
 * row is tested in each of them. Where sandbox.fail is called matters: before a screen opens it
 * shapes the first answers, after that only the later ones. Writing to sandbox.state stands for
 * what happens on other phones.
 */
import {currentScreen, goTo, openAs, pass, press, typeKeys} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {onlineManager} from '@tanstack/react-query';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {ZolvaPicker} from '@/design-system/ZolvaPicker';
import {groupOf} from '../../../sandbox/services/sharing';
import {hostsOf} from '../../../sandbox/services/voiceShare';

// A change that fails is told to the developer's log too.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));
// The online state is global to TanStack Query. Without this, a test that fails while offline
// would leave the tests after it offline too.
afterEach(() => onlineManager.setOnline(true));

const TECHNICAL = 'There seems to be a technical issue.';
const OWNER = '27830000031';
const GOGO = {primaryMsisdn: OWNER, secondaryMsisdn: '27830000034', fromMainMember: true, subscriberName: 'Gogo'};

const openGogo = () => openAs('family', 'SharwellStack', 'SharwellSubscriberScreen', GOGO);
/**
 * Passes no parameters, unlike openGogo, so the page has to work out from the user's own balances
 * whose membership it shows.
 */
const openOwnView = (who: 'member' | 'relative') => openAs(who, 'SharwellStack', 'SharwellSubscriberScreen');
const openVoiceShare = (who: Parameters<typeof openAs>[0]) => openAs(who, 'VoiceShareStack', 'VoiceShareScreen');

async function flipSwitch() {
  // Takes the last switch, so that one on a page beneath is not hit: after addContact, the switch
  // of VoiceShareScreen may still be mounted under that of the limit page.
  fireEvent.press(screen.getAllByRole('switch').at(-1)!);
  await pass();
}

/**
 * Stops short of "Update", as the table's other ways in stop short of their button: the tests set
 * the fault between reaching the button and pressing it.
 */
async function rename() {
  await openGogo();
  await press('Edit');
  fireEvent.changeText(screen.getByLabelText('Member name'), 'Granny');
}

async function invite() {
  const selectedContact = {name: 'Neo', number: '27830000092'};
  await openAs('family', 'SharwellStack', 'AddGroupMemberScreen', {selectedContact, primaryMsisdn: OWNER});
  await press('Next');
  await press('Exit');
}

/**
 * Staff begins with sharing off, so the flip switches it on before a contact can be added. That
 * already sends a request of its own, "activate".
 */
async function addContact() {
  await openVoiceShare('staff');
  await flipSwitch();
  await goTo('VoiceShareStack', 'VoiceShareLimitScreen', {selectedContact: {phoneNumber: '083 000 0092'}});
}

/**
 * Gives back a function and presses nothing yet, because the table is built before a test runs.
 * The presses are awaited in turn, since a button may appear only through the one before it.
 */
const then =
  (open: () => Promise<void>, ...buttons: (string | RegExp)[]) =>
  async () => {
    await open();
    for (const button of buttons) await press(button);
  };

const host = () => openVoiceShare('family');
/**
 * Expected when a change may have been carried out but its answer was lost. A plain refusal shows
 * the row's own text instead.
 */
const UNCONFIRMED = "We couldn't confirm your change.";

// What each screen offers, and what it says when the service refuses.
const changes = [
  ['an invitation', invite, 'Done', 'addMember', TECHNICAL],
  ['an opt-in', () => openOwnView('member'), 'Opt-in', 'memberStatus', 'Oops, something went wrong'],
  ['a decline', () => openOwnView('member'), 'Decline', 'removeMember', 'Oops, something went wrong'],
  ['a rename', rename, 'Update', 'editMember', 'The member name couldn’t be updated.'],
  ['a limit', then(openGogo, /^VOICE/), 'Set limit', 'editMember', 'The member voice limit couldn’t be updated.'],
  ['a removal', then(openGogo, 'Remove member'), 'Yes', 'removeMember', TECHNICAL],
  ['leaving', then(() => openOwnView('relative'), 'Leave group'), 'Yes, leave', 'removeMember', TECHNICAL],
  [
    'switching minutes off',
    () => host().then(flipSwitch),
    'Stop sharing',
    'deactivate',
    'Error deactivating voice share',
  ],
  ['adding a contact', addContact, 'Done', 'beneficiary/add', /^An unknown error occurred/],
  ['a contact’s limit', then(host, 'More options'), 'Update', 'beneficiary/update', 'Error Updating Voice Share'],
  [
    'removing a contact',
    then(host, 'More options', 'Remove number'),
    'Stop sharing',
    'beneficiary/remove',
    'Error stopping voice share',
  ],
  [
    'no longer receiving',
    then(() => openVoiceShare('member'), 'Stop receiving voice'),
    'Yes',
    'beneficiary/remove',
    'Error stopping voice share',
  ],
] as const;

describe('pressed twice, each change is sent once', () => {
  test.each(changes)('%s that is refused', async (_change, reach, button, operation, text) => {
    await reach();
    // Set only after `reach`, so the way to the button is undisturbed. A 409 is a definite answer,
    // which is why the row's own text is expected and not UNCONFIRMED.
    sandbox.fail(operation, {status: 409});
    await press(button, 2);
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(sandbox.calls(operation)).toHaveLength(1);
  });

  test.each(changes)('%s that is carried out, but loses its answer', async (_change, reach, button, operation) => {
    await reach();
    // The sandbox makes the change and then answers 504, so the app cannot know the outcome. With
    // `times: 1` only this answer is lost.
    sandbox.fail(operation, {isCarriedOut: true, status: 504, times: 1});
    await press(button, 2);
    expect(screen.getByText(UNCONFIRMED)).toBeOnTheScreen();
    await press('Done');
    // Whatever the screen shows now, it is no question that would send the same again.
    expect(screen.queryAllByRole('button', {name: button})).toEqual([]);
    // Counted again after "Done": neither the second press nor a retry may repeat a change that
    // has perhaps gone through.
    expect(sandbox.calls(operation)).toHaveLength(1);
  });
});

describe.each([
  ['carried out', {}],
  ['perhaps carried out', {isCarriedOut: true, status: 504}],
])('%s while another page covered it', (_outcome, fault) => {
  test.each(changes)('%s is not offered again', async (_change, reach, button, operation) => {
    await reach();
    // The delay is what lets the other page get in between: the request leaves with the press,
    // FeedBackScreen opens, and the answer arrives during pass(2000). An empty fault leaves the
    // change an ordinary success that is merely slow.
    sandbox.fail(operation, {...fault, delay: 2000});
    await press(button);
    await goTo('SettingsStack', 'FeedBackScreen');
    await pass(2000);
    await press('Done');
    // Uncovers the page that sent the change. It was mounted all along, so a question left open on
    // it would still offer the same button.
    act(goBackOrHome);
    await pass();
    expect(screen.queryAllByRole('button', {name: button})).toHaveLength(0);
    expect(screen.queryByText('Unexpected error occurred.')).toBeNull();
  });
});

test.each([
  ['Sharwell', () => openOwnView('relative'), 'Leave group', 'Yes, leave', 'removeMember'],
  ['VoiceShare', () => openVoiceShare('member'), 'Stop receiving voice', 'Yes', 'beneficiary/remove'],
] as const)('an impatient tap does not leave %s', async (_group, open, ask, yes, operation) => {
  await open();
  // Fired directly and not through `press`, so that the test itself decides how much time goes by
  // between the two taps.
  fireEvent.press(screen.getByRole('button', {name: ask}));
  // The question follows the press, and the next tap follows the question.
  while (!screen.queryByRole('button', {name: yes})) await pass(50);
  // The loop looks every 50 ms, so the question has stood for between 200 and 250 ms when the tap
  // comes. That tap must be ignored, while the later press on the same button must work, which
  // shows that the button was only held back for a moment.
  await pass(200);
  fireEvent.press(screen.getByRole('button', {name: yes}));
  await pass();
  expect(sandbox.calls(operation)).toHaveLength(0);
  await press(yes);
  expect(sandbox.calls(operation)).toHaveLength(1);
});

test('a new name or limit shows once the service has it, and nothing older meanwhile', async () => {
  await rename();
  await press('Update');
  await press('Done');
  expect(screen.getByText('Granny')).toBeOnTheScreen();
  await press(/^VOICE/);
  await flipSwitch();
  // Set after the rename, so only the reads that follow the new limit are slow.
  sandbox.fail('sharwellBalances', {delay: 2000});
  await press('Set limit');
  await press('Done');
  // No tile is better than the old one here: its 200 minutes would pass for the limit just set.
  expect(screen.queryByRole('button', {name: /^VOICE/})).toBeNull();
  await pass(2000);
  // The flip turned the limit off, for which chosenLimit sends -1. A negative amount has no limit
  // in usageTilesOf, so the tile reads "Unlimited".
  expect(screen.getByText('Unlimited used')).toBeOnTheScreen();
});

test('the overview, opened again, shows no older group, and comes back after a changed limit', async () => {
  await openAs('family', 'SharwellStack', 'SharwellScreen');
  act(goBackOrHome);
  // Slows only the read of the second opening. In those 2000 ms the page must not fill the gap
  // with the group it showed before.
  sandbox.fail('sharwellBalances', {delay: 2000, times: 1});
  await goTo('SharwellStack', 'SharwellScreen');
  expect(screen.queryByText('Gogo')).toBeNull();
  await pass(2000);
  for (const button of [/Gogo/, /^VOICE/, 'Set limit', 'Done']) await press(button);
  act(goBackOrHome);
  await pass();
  expect(currentScreen()).toBe('SharwellScreen');
  expect(screen.getByRole('button', {name: /Gogo/})).toBeOnTheScreen();
});

test.each([{isPrimary: false}, {}])(
  'a member who opens the overview is led to the own view, and once linked in any spelling is not asked again: %j',
  async owner => {
    // The second case leaves isPrimary out. By isOwner the answer is still a member's, because the
    // number ending in 32 differs from the owner's, which ends in 31.
    const group = {...owner, msisdn: '27830000032', secondaryInfo: {primaryMsisdn: OWNER, status: 'linked'}};
    sandbox.fail('sharwellBalances', {body: group});
    await openAs('member', 'SharwellStack', 'SharwellScreen');
    await pass();
    expect(currentScreen()).toBe('SharwellSubscriberScreen');
    expect(screen.getByRole('button', {name: 'Leave group'})).toBeOnTheScreen();
    expect(screen.queryByText('Would you like to use Sharwell?')).toBeNull();
  },
);

test('an owner whose flag did not come is told by the owner’s number, and is never asked to leave the own group', async () => {
  const total = [{bundleType: 'DATA', value: 10, uom: 'GB'}];
  // With isPrimary absent, isOwner compares primaryMsisdn with msisdn. Both are OWNER here, so the
  // answer counts as the owner's.
  sandbox.fail('sharwellBalances', {body: {msisdn: OWNER, total, secondaryInfo: {primaryMsisdn: OWNER}}});
  await openAs('family', 'SharwellStack', 'SharwellScreen');
  await pass();
  expect(currentScreen()).toBe('SharwellScreen');
  await goTo('SharwellStack', 'SharwellSubscriberScreen');
  expect(screen.getByText('Active')).toBeVisible();
  expect(screen.queryByRole('button', {name: 'Leave group'})).toBeNull();
});

test('a card tells what a person has used, and nothing where no usage came', async () => {
  const usages = [{usage: {value: 64, uom: 'Minutes'}}, {usage: {displayName: '512 MB'}}];
  const memberDetails = [
    {name: 'Kabelo', status: 'pending'},
    {name: 'Gogo', package: usages},
  ];
  sandbox.fail('sharwellBalances', {body: {msisdn: OWNER, isPrimary: true, memberDetails}});
  await openAs('family', 'SharwellStack', 'SharwellScreen');
  const used = screen.getAllByText(/ used$/).map(({props}) => props.children);
  // Kabelo has no package and so adds no text. Gogo's minutes have a value and a unit, written as
  // "64 MIN"; the other usage has only its displayName. The order is the card's, not that of the
  // body, where the minutes come first.
  expect(used).toEqual(['512 MB used', '64 MIN used']);
});

test('one lost answer takes no page away that has been read', async () => {
  await openAs('family', 'SharwellStack', 'SharwellScreen');
  // Each fault in this test hits a single answer, so it falls on the read that the next step
  // starts. What was read earlier has to stay on the page.
  sandbox.fail('sharwellBalances', {status: 400, body: {message: 'Please try again later.'}, times: 1});
  await press(/Zanele/);
  expect(screen.getByText('Active')).toBeVisible();
  sandbox.fail('sharwellBalances', {status: 503, times: 1});
  act(goBackOrHome);
  await pass();
  expect(screen.getByRole('button', {name: /Gogo/})).toBeVisible();

  await goTo('VoiceShareStack', 'VoiceShareScreen');
  sandbox.fail('status', {status: 503, times: 1});
  await goTo('VoiceShareStack', 'VoiceShareLimitScreen', {selectedContact: {phoneNumber: '083 000 0092'}});
  act(goBackOrHome);
  await pass();
  expect(screen.getByText('Shareable voice balance')).toBeVisible();
});

/** Takes the number out of its group, as its owner or itself may do on another phone. */
function removeElsewhere(msisdn: string) {
  // Changes the sandbox directly, without a request from the app, so the app can learn of it only
  // by reading again. A number that is in no group makes the test fail at once.
  const group = groupOf(sandbox.state, msisdn)!;
  group.members = group.members.filter(member => member.msisdn !== msisdn);
}

// The two starts differ in what the app remembers: the first has already read the group when the
// member is removed, the second has not opened its page.
test.each([
  ['has', () => openOwnView('relative').then(() => act(goBackOrHome))],
  ['has not', () => openAs('relative')],
])('a removed member who %s seen the group learns by "Refresh" that it is gone, and is led back', async (_, start) => {
  await start();
  removeElsewhere('27830000085');
  await goTo('SharwellStack', 'SharwellSubscriberScreen');
  for (const button of ['Refresh', 'Back']) await press(button);
  expect(currentScreen()).toBe('HomeScreen');
  // The applets are asked for twice: first as a member, then without the header once the refresh
  // has shown that the membership is gone.
  expect(sandbox.calls('applets').map(({headers}) => headers['x-sharwell-member'])).toEqual(['true', undefined]);
});

test('an owner who comes back to the overview sees who has joined or left meanwhile', async () => {
  await openAs('family', 'SharwellStack', 'SharwellScreen');
  await press(/Kabelo/);
  groupOf(sandbox.state, OWNER)!.members[0]!.status = 'LINKED';
  // Here the overview was only covered, not closed, so the old list stays in sight until the slow
  // answer replaces it. An overview that is opened anew shows nothing old.
  sandbox.fail('sharwellBalances', {delay: 2000, times: 1});
  act(goBackOrHome);
  await pass();
  expect(screen.getByText('Pending Invite')).toBeVisible();
  await pass(2000);
  expect(screen.queryByText('Pending Invite')).toBeNull();

  await press(/Gogo/);
  removeElsewhere('27830000032');
  act(goBackOrHome);
  await pass();
  expect(screen.queryByRole('button', {name: /Kabelo/})).toBeNull();

  // Removed while the overview still lists Gogo, so the press opens the page of somebody who is no
  // longer in the group, and "Back" must lead out of it.
  removeElsewhere('27830000034');
  await press(/Gogo/);
  await press('Back');
  expect(currentScreen()).toBe('SharwellScreen');
});

test('a member’s page tells the status that he has now', async () => {
  await openAs('family', 'SharwellStack', 'SharwellScreen');
  // Changed after the overview was read, so "Active" can come only from a read that the member's
  // page causes itself.
  groupOf(sandbox.state, OWNER)!.members[0]!.status = 'LINKED';
  await press(/Kabelo/);
  expect(screen.getByText('Active')).toBeVisible();
});

test('a member’s page, opened again, shows and sends no limit of an earlier visit', async () => {
  await openGogo();
  act(goBackOrHome);
  await pass();
  // Raises Gogo's voice limit from 200 to 300 behind the app's back. A rename sends the limits
  // along, so a remembered 200 would undo this change without anyone seeing it.
  groupOf(sandbox.state, OWNER)!.members[1]!.limit.VOICE = 300;
  sandbox.fail('sharwellBalances', {delay: 2000});
  await goTo('SharwellStack', 'SharwellSubscriberScreen', GOGO);
  expect(screen.queryByText('200 Minutes used')).toBeNull();
  await pass(2000);
  await press('Edit');
  fireEvent.changeText(screen.getByLabelText('Member name'), 'Granny');
  await press('Update');
  expect(sandbox.bodiesOf('editMember')).toMatchObject([{limits: [{type: 'DATA'}, {type: 'VOICE', value: 300}]}]);
});

test('the balance that a host can share is read again after each change, and stays in sight meanwhile', async () => {
  await host();
  await press('More options');
  // The fixed 77 shows that the balance is read from the service and not worked out from 410 by
  // the app.
  sandbox.fail('productShare/status', {body: {isMasterUser: true, voiceShareBalance: 77}, delay: 2000});
  await press('Update');
  expect(screen.getByText('410 MIN')).toBeVisible();
  await pass(2000);
  expect(screen.getByText('77 MIN')).toBeVisible();
});

test('a contact refused by a code alone is told by the sentence for it, whatever the status', async () => {
  await addContact();
  // The status alone would tell of a general failure; the code in the body has to decide the
  // sentence.
  sandbox.fail('beneficiary/add', {status: 500, body: {dsResponse: {statusCode: 209}}});
  await press('Done');
  expect(screen.getByText(/^The number you selected is not active on the network\./)).toBeVisible();
});

test('an activation whose answer is lost is told, and the switch shows what the service did', async () => {
  await openVoiceShare('staff');
  // The service switches sharing on, but the app hears nothing back. The switch can end up checked
  // only if the state is read again after the failure.
  sandbox.fail('activate', {isCarriedOut: true, reply: 'offline'});
  await flipSwitch();
  expect(screen.getByText(UNCONFIRMED)).toBeOnTheScreen();
  await press('Done');
  expect(screen.getByRole('switch')).toBeChecked();
});

test('VoiceShare that was switched off on another device is so here once the service has refused a contact', async () => {
  await addContact();
  // Switches sharing off for the staff user behind the app's back, so the page still offers to add
  // a contact that the service will refuse.
  hostsOf(sandbox.state)['27830000090']!.isOn = false;
  await press('Done');
  await press('Add someone else');
  expect(currentScreen()).toBe('VoiceShareScreen');
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('a contact that could not be added for want of a network can be added once there is one', async () => {
  await addContact();
  // By default TanStack Query holds a mutation back while offline and sends it later. The user is
  // to be told at once instead, and the single call counted below shows that the first attempt was
  // not sent afterwards as well.
  onlineManager.setOnline(false);
  await press('Done');
  expect(screen.getByText('You are offline.')).toBeOnTheScreen();
  onlineManager.setOnline(true);
  sandbox.fail('beneficiaries', {status: 503});
  // The first "Done" closes the offline message, the second sends the contact.
  for (const button of ['Done', 'Done']) await press(button);
  expect(sandbox.calls('beneficiary/add')).toHaveLength(1);
  expect(currentScreen()).toBe('VoiceShareScreen');
  // The page cannot show the contact, so the user is told.
  expect(screen.getByText(/^You now share minutes with/)).toBeOnTheScreen();
});

// Part minutes are cut off, not rounded: 10.5 becomes 10, and only when the field is left. In the
// second case the comma is dropped and "<" takes back the last key, so 1500 becomes 150.
test.each([
  ['10.5', '10', '10.5'],
  ['1,500<', '150', '150'],
])('the keys %s limit a contact to %s minutes, as the field says once it is left', async (keys, limitValue, shown) => {
  await addContact();
  await flipSwitch();
  typeKeys(/^From 1 to/, keys);
  const field = screen.getByLabelText(/^From 1 to/);
  expect(field).toHaveDisplayValue(shown);
  fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue(limitValue);
  await press('Done');
  expect(sandbox.calls('beneficiary/add')).toMatchObject([{body: {limitValue}}]);
});

/**
 * Calls the picker's own callback, as no real wheel turns in a test. The last picker is taken, and
 * the short pass lets the new state reach the button.
 */
async function turnWheel(isMoving: boolean) {
  act(() => screen.UNSAFE_getAllByType(ZolvaPicker).at(-1)?.props.onMovingChange(isMoving));
  await pass(50);
}

test('a phone-book contact is invited by name, and not while a wheel glides', async () => {
  phone.contacts = [{recordID: '1', displayName: 'Neo', phoneNumbers: [{label: 'mobile', number: '+27 83 000 0092'}]}];
  await then(() => openAs('family', 'SharwellStack', 'SharwellScreen'), 'Add a member', /Neo/)();
  await pass();
  expect(screen.queryByLabelText('Member name')).toBeNull();
  await press('Next');
  await press('Exit');
  await flipSwitch();
  // While a wheel glides its entry is not settled, so "Done" must send nothing; once it rests, the
  // same button sends the invitation.
  await turnWheel(true);
  await press('Done');
  expect(sandbox.calls('addMember')).toEqual([]);
  await turnWheel(false);
  await press('Done');
  expect(sandbox.calls('addMember')).toMatchObject([{body: {name: 'Neo', secondaryMsisdn: '27830000092'}}]);
});

test('an owner calls a member, and sets no limit while a wheel glides', async () => {
  await openGogo();
  // Two presses, yet one call is opened.
  await press('Call', 2);
  expect(phone.openedLinks).toEqual(['tel:+27830000034']);
  await press(/^DATA/);
  await turnWheel(true);
  await press('Set limit');
  expect(sandbox.calls('editMember')).toEqual([]);
});

test('a member calls the owner, and after leaving is offered the group no more', async () => {
  await openOwnView('relative');
  await press(/^Main member/);
  // This member belongs to another group, so the number dialled is not OWNER.
  expect(phone.openedLinks).toEqual(['tel:+27830000091']);
  for (const button of ['Leave group', 'Yes, leave', 'Done']) await press(button);
  expect(sandbox.calls('applets').map(({headers}) => headers['x-sharwell-member'])).toEqual(['true', undefined]);
});
