import {currentScreen, flip, goTo, openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, screen} from '@testing-library/react-native';
import {goBack} from '@/core/navigation/navigationRef';
import {roamingOf} from '../../../../sandbox/services/roaming';
import {findLine} from '../../../../sandbox/state';
import {newBundle} from '../../../../sandbox/state/lines';

const [ROAMS, AT_HOME] = ['27830000151', '27830000152'];
const HOUR = 3_600_000;

const keyOf = (msisdn: string) => `ROAMING_ALERT_STATUS${msisdn}`;
const openSwitches = (msisdn: string) => openAs('traveller', 'RoamingStack', 'RoamingSettingScreen', {msisdn});
const freeSwitches = () =>
  screen.queryAllByRole('switch', {disabled: false}).map(({props}) => props.accessibilityLabel ?? props['aria-label']);
const statusCalls = () => sandbox.calls('subscriberRoamingStatus').length;

test.each([
  ['off, no record', AT_HOME, undefined, ['Full roaming', 'SMS roaming'], false],
  ['off, asked on', AT_HOME, {status: true, age: 7 * HOUR}, [], true],
  ['off, asked on too long ago', AT_HOME, {status: true, age: 9 * HOUR}, ['Full roaming', 'SMS roaming'], false],
  ['on, asked off at no known time', ROAMS, {status: false, age: undefined}, [], true],
  ['on, as asked', ROAMS, {status: true, age: HOUR}, ['Full roaming'], false],
])('%s', async (_case, msisdn, asked, free, isPending) => {
  if (asked) {
    const record = {status: asked.status, msisdn, title: 'Under way', timestamp: asked.age && Date.now() - asked.age};
    phone.asyncStore.set(keyOf(msisdn), JSON.stringify(JSON.stringify(record)));
  }
  await openSwitches(msisdn);
  expect(freeSwitches()).toEqual(free);
  expect(screen.queryByText('Under way') !== null).toBe(isPending);
  expect(phone.asyncStore.has(keyOf(msisdn))).toBe(isPending);

  const before = statusCalls();
  await pass(15_000);
  expect(statusCalls() - before).toBe(Number(isPending));
});

test('a change sends the whole type, is not polled for once the page is left, and ends with the network', async () => {
  const type = {id: 1, value: 'FULL', title: 'Full roaming', active: 'false', tariff: {zone: 3, isFlat: 'true'}};
  sandbox.fail('subscriberRoamingStatus', {body: {roamingTypes: [type]}});
  await openSwitches(AT_HOME);
  await flip('Full roaming');
  expect(sandbox.calls('activateRoaming').map(({body}) => body)).toEqual([type]);
  expect(JSON.parse(JSON.parse(phone.asyncStore.get(keyOf(AT_HOME))!))).toMatchObject({status: true, color: 'blue'});

  act(goBack);
  const before = statusCalls();
  await pass(16_000);
  expect(statusCalls()).toBe(before);

  const underWay = {msisdn: AT_HOME, roaming: {status: {id: 2, description: 'Pending'}}};
  sandbox.fail('userLinkedNumbers', {body: [underWay]});
  await goTo('RoamingStack', 'RoamingScreen');
  expect(screen.getByText('PENDING')).toBeOnTheScreen();
  sandbox.heal();
  await goTo('RoamingStack', 'RoamingSettingScreen', {msisdn: AT_HOME});
  expect(screen.getByText('Activation pending')).toBeOnTheScreen();
  await pass(15_000);
  expect(screen.queryByText('Activation pending')).toBeNull();
  expect(screen.getByRole('switch', {name: 'Full roaming'})).toBeChecked();
  expect(phone.asyncStore.has(keyOf(AT_HOME))).toBe(false);
});

test('a balance that is known stays when the numbers cannot be read anew after a change', async () => {
  await openSwitches(ROAMS);
  sandbox.fail('userLinkedNumbers', {status: 503});
  await flip('Full roaming');
  expect(screen.getByText('Deactivation pending')).toBeOnTheScreen();
  expect(screen.getByText(/^1\.50? GB$/)).toBeOnTheScreen();
});

test('a refused change is told, and nothing is pending', async () => {
  sandbox.fail('deactivateRoaming', {body: {statusCode: '1'}});
  await openSwitches(ROAMS);
  await flip('Full roaming');
  expect(screen.getByText('Roaming could not be deactivated.')).toBeOnTheScreen();
  expect(screen.getByRole('switch', {name: 'Full roaming', disabled: false})).toBeChecked();
  expect(phone.asyncStore.has(keyOf(ROAMS))).toBe(false);
});

test('a change whose answer is lost is asked after until the network tells, and locks nothing', async () => {
  sandbox.fail('activateRoaming', {isCarriedOut: true, status: 504});
  await openSwitches(AT_HOME);
  await flip('Full roaming');
  expect(screen.getByText('Activation not confirmed yet')).toBeOnTheScreen();
  expect(freeSwitches()).toEqual(['Full roaming', 'SMS roaming']);
  expect(phone.asyncStore.has(keyOf(AT_HOME))).toBe(false);
  await pass(30_000);
  expect(screen.queryByText('Activation not confirmed yet')).toBeNull();
  expect(screen.getByRole('switch', {name: 'Full roaming'})).toBeChecked();
});

test('with two types on, one that has gone off leaves the other free', async () => {
  const typesWith = (isSmsOn: boolean) => ({
    body: {
      roamingTypes: [
        {id: 1, title: 'Full', active: 'true'},
        {id: 2, title: 'SMS', active: isSmsOn},
      ],
    },
  });
  sandbox.fail('subscriberRoamingStatus', typesWith(true));
  sandbox.fail('deactivateRoaming', {body: {statusCode: '0'}});
  await openSwitches(ROAMS);
  await flip('SMS');
  expect(screen.getByText('Deactivation pending')).toBeOnTheScreen();
  expect(freeSwitches()).toEqual([]);
  sandbox.fail('subscriberRoamingStatus', typesWith(false));
  await pass(15_000);
  expect(screen.queryByText('Deactivation pending')).toBeNull();
  expect(freeSwitches()).toEqual(['Full']);
});

test('what has come true while the page was away does not lock the switches when roaming is switched back', async () => {
  await openSwitches(ROAMS);
  await flip('Full roaming');
  act(goBack);
  await pass(21_000);
  await goTo('RoamingStack', 'RoamingScreen');
  roamingOf(findLine(sandbox.state, ROAMS)!).change = {to: 1, dueAt: 0};
  await goTo('RoamingStack', 'RoamingSettingScreen', {msisdn: ROAMS});
  expect(freeSwitches()).toEqual(['Full roaming']);
});

test('a list of numbers that came at the second try opens their switches', async () => {
  sandbox.fail('userLinkedNumbers', {status: 500});
  await openAs('traveller', 'RoamingStack', 'RoamingScreen');
  sandbox.heal();
  await press('Refresh');
  await press(/^083 000 0152/);
  await press('I agree', 2);
  expect(screen.getByText('Roaming type')).toBeOnTheScreen();
  act(goBack);
  await pass();
  expect(currentScreen()).toBe('RoamingScreen');
});

test('a bundle bought meanwhile is in the balance and the details on return', async () => {
  await openSwitches(ROAMS);
  await press('Buy');
  roamingOf(findLine(sandbox.state, ROAMS)!).bundles.push(newBundle('Weekend away', 'Data', 512, 2, 512));
  act(goBack);
  await pass();
  expect(screen.getByText(/^2(\.00)? GB$/)).toBeOnTheScreen();
  await press('Show detail');
  expect(screen.getByText('Weekend away')).toBeOnTheScreen();
});

test('an account without numbers finds the landing, not an empty page', async () => {
  await openAs('unlinked', 'RoamingStack', 'RoamingSettingScreen');
  expect(currentScreen()).toBe('RoamingScreen');
});

test('a link without a number leads to the landing', async () => {
  await openAs('traveller', 'RoamingStack', 'RoamingSettingScreen');
  await pass();
  await press(/^083 000 0151/);
  expect(screen.getByText('Roaming type')).toBeOnTheScreen();
});
