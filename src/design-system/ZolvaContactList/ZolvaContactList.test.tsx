import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {phone} from '@test/phone';
import {contacts} from '@/platform/contacts';
import {ZolvaContactList, type ContactPageFrame} from '.';

const entry = (givenName: string, ...numbers: string[]) => ({
  recordID: givenName,
  displayName: givenName,
  givenName,
  familyName: '',
  company: '',
  phoneNumbers: numbers.map((number, index) => ({label: index ? 'work' : 'mobile', number})),
});
const Frame: ContactPageFrame = ({children}) => children;
const settle = () => act(() => jest.advanceTimersByTimeAsync(300));
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search or type in number'), text);
const press = async (name: string | RegExp, role = 'button') => {
  fireEvent.press(screen.getByRole(role, {name}));
  await settle();
};

const onContactSelected = jest.fn();
const onDismiss = jest.fn();
const sheet = (showList = true) => (
  <ZolvaContactList showList={showList} onContactSelected={onContactSelected} onDismiss={onDismiss} />
);

beforeEach(() => {
  jest.useFakeTimers();
  onContactSelected.mockClear();
  onDismiss.mockClear();
  phone.contacts = [entry('Anna', '082 123 4567', '+27 73 000 1111'), entry('Ben', '0841112222')];
});

test('one of several numbers comes back as stored, and the next opening starts clean', async () => {
  render(sheet());
  await settle();
  type('ann');
  await press('Anna, Multiple numbers');
  await press(/^work/);
  expect(onContactSelected.mock.calls).toEqual([[{name: 'Anna', phoneNumber: '+27 73 000 1111'}]]);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Close')).toBeNull();

  screen.rerender(sheet(false));
  screen.rerender(sheet());
  await settle();
  expect(screen.getByText('Ben')).toBeOnTheScreen();
});

test('without the permission a number can be typed, but only a real one', async () => {
  phone.permissions.contacts = 'denied';
  render(sheet());
  await settle();
  expect(screen.getByText('Open Settings')).toBeOnTheScreen();
  type('447700900123');
  expect(screen.getByText('This is not a valid cellphone number.')).toBeOnTheScreen();
  type('+27 (0)73 555 0000');
  expect(screen.getByText('073 555 0000')).toBeOnTheScreen();
  type('+27 82 555 0000');
  await press('082 555 0000');
  expect(onContactSelected).toHaveBeenCalledWith({name: '', phoneNumber: '+27825550000'});
});

test('a page whose phone book cannot be read says so and still offers the linked numbers', async () => {
  jest.spyOn(contacts, 'read').mockRejectedValueOnce(new Error('no provider'));
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const linked = [{}, {phoneNumbers: [{number: '27830000001'}]}];
  render(
    <ZolvaContactList
      someoneelse
      frame={Frame}
      showList
      linkedContacts={linked}
      onContactSelected={onContactSelected}
    />,
  );
  await settle();
  expect(screen.getByText('Your contacts couldn’t load.')).toBeOnTheScreen();
  await press('083 000 0001');
  expect(onContactSelected).toHaveBeenCalledWith({phoneNumber: '27830000001'});
});

test('a long phone book starts with one screenful and is searched whole', async () => {
  phone.contacts = Array.from({length: 5000}, (_, index) => entry(`Name ${index}`, `082${1000000 + index}`));
  render(sheet());
  await settle();
  expect(screen.getAllByText(/^Name/)).toHaveLength(10);
  type('0821004999');
  expect(screen.getByText('Name 4999')).toBeOnTheScreen();
});

test('multiple selection reports what is still selected', async () => {
  render(<ZolvaContactList showList multipleSelect onContactSelected={onContactSelected} />);
  await settle();
  await press(/^Ben/, 'checkbox');
  await press(/^Anna/, 'checkbox');
  await press(/^mobile/, 'checkbox');
  await press('Back');
  await press('Remove Ben');
  await press('Apply');
  expect(onContactSelected.mock.calls).toEqual([[[{name: 'Anna', phoneNumber: '082 123 4567'}]]]);
});
