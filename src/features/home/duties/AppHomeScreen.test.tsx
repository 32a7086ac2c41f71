import {goTo, openAs, pass, press} from '@test/app';
import {sandbox} from '@test/sandbox';
import {act, screen} from '@testing-library/react-native';
import {forceTokenRefresh} from '@/core/session/refresh';
import {triggerLoginRedirect} from '@/core/session/session';

const LINKED = '27830000021';

const renewals = () => sandbox.calls('oauth/token').length;

/** The renewal that follows the linking gets no answer, nor do the next ones. */
async function linkOnBadNetwork(lost: number) {
  await openAs('unlinked');
  await pass(20_000);
  expect(renewals()).toBe(0);
  Object.assign(sandbox.user('unlinked'), {numbers: [LINKED], defaults: {CBU: LINKED}});
  sandbox.fail('oauth/token', {reply: 'offline', times: lost});
  await act(async () => void (await forceTokenRefresh()));
}

test('a number that was linked on a bad network comes to Home by itself, which then asks no more', async () => {
  await linkOnBadNetwork(2);
  expect(screen.getByRole('button', {name: 'Link a number'})).toBeVisible();
  await pass(21_000);
  expect(screen.getByRole('button', {name: '083 000 0021, linked numbers'})).toBeVisible();
  await pass(20_000);
  expect(renewals()).toBe(3);
});

test('so does one whose linking got no answer', async () => {
  await openAs('unlinked');
  sandbox.fail('linkAccount', {isCarriedOut: true, status: 504});
  for (const name of ['Link a number', 'Done']) await press(name);
  await pass(10_000);
  expect(screen.getByRole('button', {name: '083 000 0021, linked numbers'})).toBeVisible();
  await pass(20_000);
  expect(renewals()).toBe(1);
});

test.each([
  ['covered', () => goTo('SettingsStack', 'SettingsScreen')],
  ['left by a sign-out', () => act(triggerLoginRedirect)],
])('while Home is %s, it asks for no number', async (_how, leave) => {
  await linkOnBadNetwork(Infinity);
  await leave();
  await pass(20_000);
  expect(renewals()).toBe(1);
});
