import {currentScreen, goTo, openAs, pass, press, typeInto} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {goBack, goHome} from '@/core/navigation/navigationRef';
import {biometryUserEnabled} from '@/core/session/biometrics';
import {useAppStore} from '@/core/stores/useAppStore';

const isEnabled = (name: string) => screen.queryByRole('button', {name, disabled: false}) !== null;
const toggle = (name: string) => screen.getByRole('switch', {name});

test('the biometric switch keeps the choice', async () => {
  phone.biometrics = 'passes';
  await openAs('prepaid', 'SettingsStack', 'SettingsScreen');
  fireEvent.press(toggle('Biometric access'));
  await pass();
  expect(biometryUserEnabled('get')).toBe(true);
});

test('only a name of three letters or digits is sent', async () => {
  await openAs('prepaid', 'SettingsStack', 'ChangeDisplayNameScreen');
  expect(isEnabled('Update')).toBe(false);
  for (const [name, canUpdate, isInvalid] of [
    ['a!', false, false],
    ['ab!', false, true],
    ['ab1', true, false],
    [' ab ', true, false],
  ] as const) {
    typeInto('Display name', name);
    expect([name, isEnabled('Update'), !!screen.queryByText('Invalid display name')]).toEqual([
      name,
      canUpdate,
      isInvalid,
    ]);
  }
  await press('Update');
  expect(sandbox.calls('updateUser')).toEqual([]);
});

test('the name that was sent is told and kept, whatever the answer, the profile and the field say', async () => {
  await openAs('prepaid', 'SettingsStack', 'ChangeDisplayNameScreen');
  typeInto('Display name', ' Ann ');
  sandbox.fail('updateUser', {body: {message: 'Accepted'}, delay: 1000});
  sandbox.fail('fetchUser', {status: 503});
  await press('Update');
  typeInto('Display name', 'Annabel');
  await press('Update');
  await pass(1000);
  expect(screen.getByText('Your display name was changed to Ann.')).toBeOnTheScreen();
  expect(useAppStore.getState().appStoreZust.userData?.displayName).toBe('Ann');
});

test('a refused camera is told', async () => {
  phone.picture = 'refused';
  await openAs('prepaid', 'SettingsStack', 'UpdateProfileImageScreen');
  await press('Add a picture');
  await press('Take a photo');
  expect(screen.getByText('Permission required')).toBeOnTheScreen();
  expect(isEnabled('Save')).toBe(false);
});

test('a deleted profile leaves no name in the stored user', async () => {
  const storedName = () => useAppStore.getState().appStoreZust.userData?.displayName;
  sandbox.state.config.TOGGLE_APP_RATING = 'false';
  await openAs('prepaid', 'SettingsStack', 'ChangeDisplayNameScreen');
  typeInto('Display name', 'Ann');
  sandbox.fail('fetchUser', {status: 503});
  await press('Update');
  expect(screen.getAllByText('Display name changed.')).toHaveLength(1);
  await press('Done');
  expect(storedName()).toBe('Ann');
  sandbox.heal();
  await goTo('SettingsStack', 'SettingsScreen');
  await press(/^Delete profile,/);
  await press('Delete profile');
  expect(storedName()).toBeUndefined();
});

test('a refused deletion of the profile says why', async () => {
  sandbox.fail('deleteUser', {status: 400, body: {title: 'Not now.', message: 'You have an open order.'}});
  await openAs('prepaid', 'SettingsStack', 'SettingsScreen');
  await press(/^Delete profile,/);
  await press('Delete profile');
  expect(screen.getByText('You have an open order.')).toBeOnTheScreen();
});

test('a deregistration that is refused after the user has left is still told', async () => {
  sandbox.fail('deregisterDisability', {status: 400, delay: 1000});
  await openAs('prepaid', 'SettingsStack', 'DeregisterScreen');
  typeInto('Reason', 'Moved');
  await press('Deregister');
  act(goBack);
  await pass(1000);
  expect(screen.getByText('You could not be deregistered at this time.')).toBeOnTheScreen();
});

test('a deregistration that ends while another page covers its form closes that', async () => {
  await openAs('prepaid', 'SettingsStack', 'DeregisterScreen');
  typeInto('Reason', 'Moved');
  sandbox.fail('deregisterDisability', {body: {message: 'Success'}, delay: 1000});
  await press('Deregister');
  await goTo('SettingsStack', 'FeedBackScreen');
  await pass(1000);
  await press('Done');
  act(goBack);
  await pass();
  expect(currentScreen()).toBe('HomeScreen');
});

test('the bell counts a message as read when the user goes from it straight to Home', async () => {
  await openAs('prepaid', 'SettingsStack', 'NotificationScreen');
  await press('Read more');
  act(goHome);
  await pass();
  expect(screen.getByRole('button', {name: 'Notifications, 1 unread'})).toBeOnTheScreen();
});

test('of two consents changed together, the one that fails late still goes back', async () => {
  await openAs('prepaid', 'SettingsStack', 'ManageConsentScreen');
  sandbox.fail('manageConsent', {status: 400, delay: 1500, times: 1});
  fireEvent.press(toggle('Competitions'));
  expect(toggle('Competitions')).toBeChecked();
  fireEvent.press(toggle('Data roaming'));
  await pass();
  expect(toggle('Competitions')).toBeChecked();
  await pass(1500);
  expect(toggle('Competitions')).not.toBeChecked();
  expect(toggle('Data roaming')).toBeChecked();
  expect(screen.getByText('“Competitions” could not be changed.')).toBeOnTheScreen();
});

async function fillInRegistration() {
  await openAs('prepaid', 'SettingsStack', 'DisabilityScreen');
  await press('Register');
  await press('Yes, I have a disability');
  typeInto('Cellphone number', '0831234567');
  await press('Continue');
  typeInto('eMail address', 'a@b.example');
}

test.each([
  ['that do not say how they stand', [{title: 'Promotions', status: ''}, {title: 'Kuvo'}], /couldn't load/],
  ['of which the app knows none', [{title: 'promotions', status: true}], /^You have no consents/],
  ['of which there are none', [], /^You have no consents/],
])('consents %s are neither off nor a blank page', async (_case, list, notice) => {
  sandbox.fail('userConsentSettings', {body: [{list}]});
  await openAs('prepaid', 'SettingsStack', 'ManageConsentScreen');
  expect(screen.getByText(notice)).toBeOnTheScreen();
});

test('a registration whose answer is lost leads to the status, which tells that it was made', async () => {
  await fillInRegistration();
  act(() => void phone.pressBack());
  expect(screen.getByLabelText('Cellphone number')).toHaveDisplayValue('083 123 4567');
  await press('Continue');
  expect(screen.getByLabelText('eMail address')).toHaveDisplayValue('a@b.example');
  await press('Continue');
  await press('Both');
  sandbox.fail('registerDisability', {isCarriedOut: true, status: 504});
  await press('I agree');
  expect(screen.getByText("We couldn't confirm your registration.")).toBeOnTheScreen();
  await press('Done');
  expect(screen.getByText('083 123 4567')).toBeOnTheScreen();
  expect(isEnabled('Deregister')).toBe(true);
});

test('a registration that was not made after all begins with what was typed', async () => {
  await fillInRegistration();
  await press('Continue');
  await press('Both');
  sandbox.fail('registerDisability', {status: 504});
  await press('I agree');
  await press('Done');
  await press('Register');
  await press('Yes, I have a disability');
  expect(screen.getByLabelText('Cellphone number')).toHaveDisplayValue('083 123 4567');
  await press('Continue');
  expect(screen.getByLabelText('eMail address')).toHaveDisplayValue('a@b.example');
});

test('a profile that cannot be loaded says so, and asks nobody for a picture that may be there', async () => {
  sandbox.fail('fetchUser', {status: 500});
  await openAs('prepaid', 'SettingsStack', 'SettingsScreen');
  expect(screen.queryByRole('button', {name: /^Profile picture,/})).toBeNull();
  sandbox.heal();
  await press('Try again');
  expect(screen.getByRole('button', {name: /^Profile picture,/})).toBeOnTheScreen();
});

test('the registration takes only a mobile number, also from the phone book, and only a whole address', async () => {
  phone.contacts = [
    {recordID: '1', displayName: 'Ann', givenName: 'Ann', phoneNumbers: [{label: '', number: '+27 83 123 4567'}]},
  ];
  await openAs('prepaid', 'SettingsStack', 'DisabilityScreen');
  await press('Register');
  await press('Yes, I have a disability');
  typeInto('Cellphone number', '1234567890');
  expect(isEnabled('Continue')).toBe(false);
  await press('Choose from contacts');
  await press(/Ann/);
  expect(screen.getByLabelText('Cellphone number')).toHaveDisplayValue('083 123 4567');
  await press('Continue', 2);

  typeInto('eMail address', 'a@b.example');
  expect(isEnabled('Continue')).toBe(true);
  typeInto('eMail address', 'a@b');
  expect(isEnabled('Continue')).toBe(false);
  expect(screen.queryByText('Please enter a valid email address')).toBeNull();
});

test('an inbox of old, read messages says that it is empty', async () => {
  sandbox.fail('userInbox', {body: [{created: '2001-01-01T00:00:00Z', status: {name: 'READ'}}]});
  await openAs('prepaid', 'SettingsStack', 'NotificationScreen');
  expect(screen.getByText('There are no new notifications.')).toBeOnTheScreen();
});

test('an inbox that cannot be asked for, for want of the linked numbers, is a failure', async () => {
  sandbox.fail('userLinkedNumbers', {status: 500});
  await openAs('prepaid', 'SettingsStack', 'NotificationScreen');
  sandbox.heal();
  await press('Refresh');
  expect(screen.getByText('Welcome to the Orvane app')).toBeOnTheScreen();
});

test.each([
  ['an unknown stack', {navigation_stack: 'NoSuchStack'}],
  ['an unknown screen of a stack', {navigation_stack: 'SettingsStack', navigation_screen: 'NoSuchScreen'}],
  ['no place at all', {}],
])('a message’s button to %s says that there is no such page', async (_case, place) => {
  const selectedData = {detailedMessageView: {actionButton: {title: 'Go on', ...place}}};
  await openAs('prepaid');
  await goTo('SettingsStack', 'NotificationDetailsScreen', {selectItem: {selectedData}});
  await press('Go on');
  expect(screen.getByText('This page is not available.')).toBeOnTheScreen();
  expect(currentScreen()).toBe('NotificationDetailsScreen');
});

test('the assistant’s message gives its link and PIN to the clipboard', async () => {
  const selectedData = {detailedMessageView: {url: 'https://wingmate.example/join', pin: '048213'}};
  await openAs('prepaid');
  await goTo('SettingsStack', 'NotificationWingmateDetailsScreen', {selectItem: {selectedData}});
  await press('Copy URL');
  expect(phone.clipboard).toBe('https://wingmate.example/join');
  await press('Copy PIN');
  expect(phone.clipboard).toBe('048213');
});
