/*
 * Times a start by the page's own clock. The probe goes in ahead of the app, looks at each frame
 * until the start's condition holds, and keeps that moment with the paths called so far.
 */
import type {Browser} from 'playwright-core';
import {newDevice} from '../../e2e/device';
import {createSandbox} from '../../sandbox';
import type {DemoName} from '../../sandbox/state/users';
import {PROBE} from './probe';

type Start = {name: string; as?: DemoName; isDrawn: string};

export const STARTS: Start[] = [
  {name: 'start to first text', isDrawn: `document.getElementById('root')?.textContent.trim()`},
  {name: 'signed-in start to first balance', as: 'prepaid', isDrawn: `probe.shows('R124,50')`},
];

/** One start on a new device, with nothing cached: how long it took, and which calls had left by then. */
export async function timeStart(browser: Browser, appUrl: string, {as, isDrawn}: Start) {
  const {page, open, close} = await newDevice(browser, appUrl, createSandbox());
  try {
    // The braces keep the probe's constants out of the page's global scope. The list of paths is
    // truthy even when empty, so it cannot hold up the condition.
    await page.addInitScript(`{
      ${PROBE}
      window.started = probe.drawn(() => ${isDrawn} && (probe.early = probe.calls.map(({path}) => path)));
    }`);
    await open({as});
    return await page.evaluate<{time: number; calls: string[]}>('started.then(time => ({time, calls: probe.early}))');
  } finally {
    await close();
  }
}
