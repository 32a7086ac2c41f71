import {goTo, openAs, pass, press, typeKeys} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {goHome} from '@/core/navigation/navigationRef';
import {ZolvaPicker} from '@/design-system/ZolvaPicker';

const TECHNICAL = 'There seems to be a technical issue.';
const OWNER = '27830000031';
const GOGO = {primaryMsisdn: OWNER, secondaryMsisdn: '27830000034', fromMainMember: true, subscriberName: 'Gogo'};

const openGogo = () => openAs('family', 'SharwellStack', 'SharwellSubscriberScreen', GOGO);
const openOwnView = (who: 'member' | 'relative') => openAs(who, 'SharwellStack', 'SharwellSubscriberScreen');
const openVoiceShare = (who: Parameters<typeof openAs>[0]) => openAs(who, 'VoiceShareStack', 'VoiceShareScreen');

async function flipSwitch() {
  fireEvent.press(screen.getAllByRole('switch').at(-1)!);
  await pass();
}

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

async function addContact() {
  await openVoiceShare('staff');
  await flipSwitch();
  await goTo('VoiceShareStack', 'VoiceShareLimitScreen', {selectedContact: {phoneNumber: '083 000 0092'}});
}

const then =
  (open: () => Promise<void>, ...buttons: (string | RegExp)[]) =>
  async () => {
    await open();
    for (const button of buttons) await press(button);
  };

const host = () => openVoiceShare('family');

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

describe.each([
  ['refused', {status: 409}],
  ['unanswered', {reply: 'offline'}],
] as const)('pressed twice and %s,', (_fate, fault) => {
  test.each(changes)('%s is sent once and told as failed', async (_change, reach, button, operation, text) => {
    await reach();
    sandbox.fail(operation, fault);
    await press(button, 2);
    await pass();
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(sandbox.calls(operation)).toHaveLength(1);
  });
});

const ONE_OF_EACH_SCREEN = ['an invitation', 'a removal', 'adding a contact', 'removing a contact'];

test.each(changes.filter(([change]) => ONE_OF_EACH_SCREEN.includes(change)))(
  '%s that fails after the user has left is told all the same',
  async (_change, reach, button, operation, text) => {
    await reach();
    sandbox.fail(operation, {status: 409, delay: 1000});
    await press(button);
    act(goHome);
    await pass(1200);
    expect(screen.getByText(text)).toBeOnTheScreen();
  },
);

test.each([{status: 202}, {reply: 'html'}] as const)('a rename answered by %j has failed', async fault => {
  await rename();
  sandbox.fail('editMember', fault);
  await press('Update');
  await pass();
  expect(screen.getByText('The member name couldn’t be updated.')).toBeOnTheScreen();
  expect(screen.queryByText('Granny')).toBeNull();
});

test('an activation whose answer is lost is told, and the switch shows what the service did', async () => {
  await openVoiceShare('staff');
  sandbox.fail('activate', {isCarriedOut: true, reply: 'offline'});
  await flipSwitch();
  expect(screen.getByText('Error activating voice share')).toBeOnTheScreen();
  await press('Close drawer');
  expect(screen.getByRole('switch')).toBeChecked();
});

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
  await turnWheel(true);
  await press('Done');
  expect(sandbox.calls('addMember')).toEqual([]);
  await turnWheel(false);
  await press('Done');
  expect(sandbox.calls('addMember')).toMatchObject([{body: {name: 'Neo', secondaryMsisdn: '27830000092'}}]);
});

test('an owner calls a member, and sets no limit while a wheel glides', async () => {
  await openGogo();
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
  expect(phone.openedLinks).toEqual(['tel:+27830000091']);
  for (const button of ['Leave group', 'Yes, leave', 'Done']) await press(button);
  expect(sandbox.calls('applets').map(({headers}) => headers['x-sharwell-member'])).toEqual(['true', undefined]);
});
