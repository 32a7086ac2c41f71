import type {Page} from 'playwright-core';
import type {DemoName} from '../sandbox/state/users';
import {demo, DEMO_PIN, eventually, press} from './harness';

export const field = (page: Page, name: string) => page.getByLabel(name, {exact: true}).filter({visible: true});

export async function enterUsername(page: Page, username: string) {
  await field(page, 'Orvane number or eMail').fill(username);
  await press(page, 'Continue');
}

export const enterPin = (page: Page, pin: string) => field(page, 'PIN').pressSequentially(pin);

export const isSignedIn = (page: Page) => page.evaluate(() => localStorage.getItem('IS_USER_LOGGED_IN') === 'true');

export async function waitUntilSignedIn(page: Page) {
  await eventually(async () => {
    if (!(await isSignedIn(page))) throw new Error('Nobody is signed in');
  });
  await page.getByTestId('login-button').waitFor({state: 'detached'});
}

/** Walks from the landing of a device that remembers nobody into the app, and skips the offer of biometric login. */
export async function signIn(page: Page, name: DemoName) {
  await press(page, 'Log in');
  await enterUsername(page, demo[name].username);
  await enterPin(page, DEMO_PIN);
  await press(page, 'Skip');
  await waitUntilSignedIn(page);
}
