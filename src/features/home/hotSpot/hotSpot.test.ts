import {sandbox} from '@test/sandbox';
import {phone} from '@test/phone';
import {signInAs} from '@test/session';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import {navigateToScreen} from '../navigateToScreen';
import {checkPermissions} from './checkPermissions';
import {isSpotloEligible, isValidDevice} from './hotSpotRules';
import {useCountdown} from './useCountdown';

afterEach(() => jest.useRealTimers());

test.each([
  ['CBU', 'prepaid', 'Orvane Connect', true],
  ['CBU', 'PREPAID', 'HOME prepaid LTE 20GB', false],
  ['CBU', 'PREPAID', 'My plexano', false],
  ['CBU', 'POSTPAID', undefined, false],
  ['EBU', 'PREPAID', undefined, false],
])('a %s %s number on %s is eligible: %s', (customerSegment, subscriberType, name, expected) => {
  expect(isSpotloEligible({subscriber: {customerSegment, subscriberType, pricePlan: {name}}})).toBe(expected);
});

test.each([
  ['the phone is named among other words', 'granted', {body: {message: {model: 'Testco TEST PHONE 5G'}}}, true, []],
  [
    'the SIM card is in another phone',
    'granted',
    {body: {message: {model: 'Another phone'}}},
    false,
    ['SIM Validation'],
  ],
  ['the lookup names no phone', 'granted', {body: {}}, false, ['SIM Validation']],
  ['the lookup fails', 'granted', {status: 500}, false, ['SIM Validation']],
  ['the location is refused this time', 'denied', {}, false, []],
  ['the location is refused for good', 'blocked', {}, false, ['Location Permission']],
] as const)('a hot-spot tile when %s', async (_case, location, lookup, opens, alerts) => {
  await signInAs('prepaid');
  phone.permissions.location = location;
  sandbox.fail('spotlo-product/resource', lookup);

  await navigateToScreen({title: 'Spotlo Wi-Fi', open_external_browser: true, pwa_url: 'https://spotlo.example'});

  expect(phone.openedLinks).toHaveLength(opens ? 1 : 0);
  expect(phone.alerts.map(alert => alert.title)).toEqual(alerts);
  expect(sandbox.calls('resource')).toHaveLength(location === 'granted' ? 1 : 0);
});

test('a phone that does not name its model matches no SIM card', () =>
  expect(isValidDevice({message: {model: 'Testco TEST PHONE'}}, '')).toBe(false));

test('the stand-in finds the SIM card in the phone that has reported to it', async () => {
  await signInAs('prepaid');
  await waitFor(() => expect(sandbox.calls('events')[0]?.status).toBe(202));
  expect(await checkPermissions()).toBe(true);
});

test('the countdown reads local time, ticks, and takes a past or unreadable end for none', () => {
  jest.useFakeTimers({now: new Date(2026, 0, 31, 18, 29, 57)});
  const {result, rerender} = renderHook((expiry: string) => useCountdown(expiry, true), {
    initialProps: '20260131T18:30:00',
  });
  expect(result.current).toBe('00:00:03');
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current).toBe('00:00:01');
  act(() => jest.advanceTimersByTime(5000));
  expect(result.current).toBe('00:00:00');
  rerender('20260204T22:31:09');
  expect(result.current).toBe('100:01:05');
  rerender('soon');
  expect(result.current).toBe('00:00:00');
});
