import assert from 'node:assert/strict';
import {after, test} from 'node:test';
import {setTimeout as sleep} from 'node:timers/promises';
import type {Browser, Locator, Page} from 'playwright-core';
import {createSandbox, type Sandbox} from '../sandbox';
import type {Fault} from '../sandbox/faults';
import {launchChromium} from './chromium';
import {newDevice, stillFor, type Device, type Open} from './device';

export {demo, DEMO_PIN} from '../sandbox/state/users';

/** `npm test` names its release export here; a single journey runs against the development server. */
const APP_URL = process.env.APP_URL ?? 'http://127.0.0.1:8081';

export type Visit = {page: Page; sandbox: Sandbox; open: Open};

let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

/** A new device and new services. */
async function visit(steps: (visit: Visit) => Promise<void>, name: string, device: Device) {
  const sandbox = createSandbox();
  const {page, open, close} = await newDevice(await (browser ??= launchChromium()), APP_URL, sandbox, device);
  const exceptions: string[] = [];
  page.on('pageerror', error => exceptions.push(error.stack ?? error.message));

  try {
    await steps({page, sandbox, open});
    assert.deepEqual(exceptions, [], 'the page threw');
    const sloppy = sandbox.journal.filter(entry => entry.complaint).map(entry => `${entry.path}: ${entry.complaint}`);
    assert.deepEqual(sloppy, [], 'the app broke the contract of a service');
  } catch (error) {
    await page.screenshot({path: `.scratch/failed/${name.replace(/\W+/g, '-').slice(0, 80)}.png`}).catch(() => {});
    exceptions.forEach(exception => console.error(exception));
    throw error;
  } finally {
    await close();
  }
}

/** One person's walk through the real app. It also fails on an exception in the page and on a sloppy request. */
export function journey(name: string, steps: (visit: Visit) => Promise<void>, device: Device = {}) {
  void test(name, {timeout: 300_000}, () => visit(steps, name, device));
}

/** Waits until the text is on the screen. */
export const see = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({visible: true}).first().waitFor();

/** The app sells nothing within half a second after something has moved, or on one spot within a second after a press. */
const READING_TIME = 550;
/** Some pages never stand still. */
const LONGEST_READING_TIME = 1400;

/** Waits until people can have read what they press: it is there, and the page has stood still for a moment. */
export async function read(control: Locator, timeout?: number) {
  await control.waitFor({timeout});
  const latest = Date.now() + LONGEST_READING_TIME;
  for (;;) {
    const left = Math.min(READING_TIME - (await stillFor(control.page())), latest - Date.now());
    if (left <= 0) return control;
    await sleep(left);
  }
}

/** Reads and presses the visible button of that name. */
export const press = async (page: Page, name: string | RegExp) =>
  (await read(page.getByRole('button', {name, exact: true}).filter({visible: true}).last())).click();

/** Like `sandbox.fail`, but keeps the answers back until the function that it gives is called. */
export function holdBack(sandbox: Sandbox, operation: string, fault: Fault = {}) {
  let release = () => {};
  sandbox.fail(operation, {...fault, until: new Promise<void>(resolve => (release = resolve))});
  return release;
}

/** Repeats a check until it stops throwing, and gives what it gave. */
export async function eventually<Result>(check: () => Result | Promise<Result>) {
  const deadline = Date.now() + 30_000;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > deadline) throw error;
      await sleep(50);
    }
  }
}
