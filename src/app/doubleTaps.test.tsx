/*
 * Tests that two quick taps have the effect of one, in the sign-up form, on a page with terms and
 * in the prompts for an update or a rating. A test brings up its screen, taps twice and counts
 * what went out: requests, calls or opened links. Where the taps move through the form, it checks
 * the screen that is reached instead.
 */
import {currentScreen, openAs, pass, press, startApp, typeInto} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {navigate} from '@/core/navigation/navigationRef';
import {setAppRating} from '@/shell/rating/appRating';
import {useNewVersionNotification} from '@/shell/updates/updateChecks';

/** The taps lie apart as a finger's do: the stand-in has answered the first before the second is reported. */
async function doubleTap(first: string, second = first) {
  // Both buttons are looked up before the first tap, so the second still goes to the old button if
  // the screen has changed by then. Where several share a name, the last one in the tree is taken.
  const [one, other] = [first, second].map(name => screen.getAllByRole('button', {name}).at(-1)!);
  fireEvent.press(one!);
  await pass(150);
  fireEvent.press(other!);
  await pass(1000);
}

async function atTheNewPin() {
  startApp();
  await pass();
  await press('Log in');
  typeInto('Orvane number or eMail', 'new@example.com');
  await press('Continue');
  await press('Register');
  fireEvent.changeText(screen.getByLabelText(/^Confirm/), 'new@example.com');
  await press('Continue');
  typeInto('PIN', '97531');
}

describe('in the form a double tap', () => {
  beforeEach(atTheNewPin);

  test('signs up once', async () => {
    await doubleTap('Continue');
    expect(sandbox.calls('signup')).toHaveLength(1);
    expect(screen.getByText(/has been sent/)).toBeOnTheScreen();
  });

  test('goes back one step', async () => {
    // A second step back would leave the confirmation as well.
    await doubleTap('Back');
    expect(screen.getByLabelText(/^Confirm/)).toBeOnTheScreen();
  });

  test('closes the form for good', async () => {
    await doubleTap('Close');
    expect(currentScreen()).toBe('RegistrationScreen');
  });
});

test('a double tap on "I agree" agrees once', async () => {
  const onPress = jest.fn();
  await openAs('prepaid');
  act(() => navigate('WebviewScreen', {url: 'https://terms.example', showButtom: true, onPress}));
  await pass();
  await doubleTap('I agree');
  expect(onPress).toHaveBeenCalledTimes(1);
});

const askToUpdate = () => useNewVersionNotification.getState().setNewVersionAvailable(true);
const askToRate = () => setAppRating(true);

test.each([
  ['Update now', 'Update now', askToUpdate, 'userAppUpdateNotification'],
  ['Rate now', 'Rate now', askToRate, 'updateUser'],
  ['Rate now', 'No thanks', askToRate, 'updateUser'],
])('"%s" and "%s" in quick succession give one answer', async (first, second, ask, operation) => {
  await openAs('prepaid');
  act(ask);
  // The rating is asked for after a second and a half, and is read first.
  await pass(2500);
  await doubleTap(first, second);
  // One report to the server and one opened store page: in the third case "No thanks" comes too
  // late to count.
  expect([sandbox.calls(operation).length, phone.openedLinks.length]).toEqual([1, 1]);
});
