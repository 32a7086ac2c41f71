// What the journeys of several areas look for and do on a page.
import assert from 'node:assert/strict';
import type {Locator, Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {eventually, press, read} from './harness';

/** Waits until the text is in the web page that the app shows. */
export const seeInPage = (page: Page, text: string) => page.frameLocator('iframe').getByText(text).first().waitFor();

export const countOf = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true}).count();

/** Waits until the text is nowhere on the screen. */
export const isGone = (page: Page, text: string | RegExp) =>
  eventually(async () => assert.equal(await countOf(page, text), 0));

/** Waits until every sheet has closed. */
export const noSheet = (page: Page) => eventually(async () => assert.equal(await page.getByRole('dialog').count(), 0));

export const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true}).filter({visible: true});

/** The uppermost visible button of that name. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last();

/** Presses until the call is made: a guarded control ignores a press that closely follows its last. */
export async function pressUntilCalled(control: Locator, sandbox: Sandbox, operation: string, clickCount = 1) {
  const before = sandbox.calls(operation).length;
  await eventually(async () => {
    if (sandbox.calls(operation).length === before)
      await (await read(control, 2000)).click({clickCount, timeout: 2000});
    assert.notEqual(sandbox.calls(operation).length, before, `${operation} was not called`);
  });
}

/**
 * Presses until the text is on the screen. A guarded control ignores a press that closely follows its last, and a retry
 * button goes by itself when a request that was still out succeeds.
 */
export async function pressUntilSeen(page: Page, name: string | RegExp, text: string | RegExp) {
  const outcome = page.getByText(text).filter({visible: true}).first();
  await eventually(async () => {
    if (!(await outcome.isVisible())) await (await read(button(page, name), 2000)).click({timeout: 2000});
    await outcome.waitFor({timeout: 2000});
  });
}

/** Chooses another number in a screen's number switch. */
export async function switchNumber(page: Page, from: string | RegExp, to: string) {
  await press(page, from);
  await press(page, new RegExp(`number, ${to}`));
  await noSheet(page);
}

/** Types a number into the contact picker, chooses it, and waits until the picker has gone. */
export async function pickNumber(page: Page, number: string) {
  const search = page.getByPlaceholder('Search or type in number');
  await search.fill(number);
  await page.getByRole('dialog').getByText(number).last().click();
  await search.waitFor({state: 'detached'});
}
