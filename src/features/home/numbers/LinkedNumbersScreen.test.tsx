import {currentScreen, goTo, openAs, pass, press} from '@test/app';
import {sandbox} from '@test/sandbox';
import {onlineManager} from '@tanstack/react-query';
import {act, screen} from '@testing-library/react-native';
import {readPayer} from '@/core/homeData/selectedNumber';
import {goBack, goHome, navigate} from '@/core/navigation/navigationRef';

const DONE = 'Your default number has been updated.';
const REFUSED = 'There seems to be a technical error.';
const UNCONFIRMED = "We couldn't confirm your new default number.";

const QUESTION = 'Do you want to make this your default number?';

async function chooseNumber() {
  await openAs('prepaid', 'SettingsStack', 'LinkedNumbersScreen');
  await press('083 000 0011');
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

test.each([
  ['is done', {}, DONE, '083 000 0011'],
  ['is refused inside a 200', {body: {statusMessage: 'Failed'}}, REFUSED, '083 000 0001'],
  ['loses its answer', {isCarriedOut: true, status: 504}, UNCONFIRMED, '083 000 0011'],
] as const)('a change that %s is sent once and told, and the app goes on with the true number', async (...given) => {
  const [, fault, told, number] = given;
  await chooseNumber();
  sandbox.fail('UpdateDefaultNumber', {...fault, delay: 100});
  await press('Set default', 2);
  expect(screen.getByText(told)).toBeVisible();
  expect(screen.queryByText(QUESTION)).toBeNull();
  expect(sandbox.calls('UpdateDefaultNumber')).toHaveLength(1);

  await press('Done');
  await pass(1000);
  expect(screen.queryByText(told)).toBeNull();
  expect(screen.getByRole('button', {name: `Default number, ${number}`})).toBeOnTheScreen();
  act(goBack);
  await pass();
  expect(screen.getByRole('button', {name: `${number}, linked numbers`})).toBeVisible();
});

test('a list that cannot be read after the change names no old default number, nor does it cover the outcome', async () => {
  await chooseNumber();
  sandbox.fail('oauth/token', {reply: 'offline', times: 1});
  sandbox.fail('userLinkedNumbers', {reply: 'offline', times: 3});
  await press('Set default');
  await press('Done');
  expect(screen.getByRole('button', {name: 'Default number, 083 000 0011'})).toBeVisible();

  sandbox.fail('userLinkedNumbers', {status: 503, delay: 1000});
  await press('083 000 0001');
  await press('Set default');
  for (let second = 0; second < 3; second++) {
    expect(screen.getByText(DONE)).toBeVisible();
    await pass(1000);
  }
  await press('Done');
  await pass(3000);
  expect(screen.getByText('Your Link numbers couldn’t load.')).toBeVisible();
  expect(screen.queryByText('083 000 0011')).toBeNull();
});

test.each([
  ['while it runs, who is told then', 2000],
  ['from under its outcome', 0],
])('whoever leaves %s, finds the new number on Home', async (_when, delay) => {
  await chooseNumber();
  sandbox.fail('UpdateDefaultNumber', {delay});
  await press('Set default');
  act(goBack);
  await pass(2500);
  if (delay > 0) {
    expect(screen.getByText(DONE)).toBeVisible();
    await press('Done');
  }
  await pass(1000);
  expect(screen.getByRole('button', {name: '083 000 0011, linked numbers'})).toBeVisible();
});

const renewals = () => sandbox.calls('oauth/token').length;
const payer = () => readPayer().msisdn;

async function returnHome() {
  act(goHome);
  await pass();
}

test('a new default number whose renewal is lost twice comes to Home with the third, and no fourth follows', async () => {
  await chooseNumber();
  sandbox.fail('oauth/token', {reply: 'offline', times: 2});
  await press('Set default');
  await press('Done');
  const seen = [];
  for (let visit = 0; visit < 4; visit++) {
    await returnHome();
    seen.push([renewals(), payer()]);
    await goTo('SettingsStack', 'SettingsScreen');
  }
  expect(seen).toEqual([
    [2, '27830000001'],
    [3, '27830000011'],
    [3, '27830000011'],
    [3, '27830000011'],
  ]);
});

test('nor does it come while the user pays, since it would pay then', async () => {
  await chooseNumber();
  sandbox.fail('oauth/token', {reply: 'offline', times: 1});
  await press('Set default');
  await press('Done');
  sandbox.fail('oauth/token', {delay: 2000});
  await returnHome();
  act(() => navigate('WebviewScreen', {url: 'https://pay.example', screen: 'payment'}));
  await pass(5000);
  expect([renewals(), payer()]).toEqual([2, '27830000001']);
  await returnHome();
  expect([renewals(), payer()]).toEqual([2, '27830000011']);
});

test('a network that breaks away ends no session, be it after a change or at "Refresh now"', async () => {
  await chooseNumber();
  sandbox.fail('UpdateDefaultNumber', {isCarriedOut: true, reply: 'offline'});
  await press('Set default');
  onlineManager.setOnline(false);
  sandbox.fail('*', {reply: 'offline'});
  await press('Done');
  await press('Refresh now');
  onlineManager.setOnline(true);
  expect(screen.getByText('Your Link numbers couldn’t load.')).toBeOnTheScreen();
  expect(currentScreen()).toBe('LinkedNumbersScreen');
});
