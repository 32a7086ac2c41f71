import assert from 'node:assert/strict';
import {describe} from 'node:test';
import type {Page} from 'playwright-core';
import type {Fault} from '../sandbox/faults';
import type {DemoName} from '../sandbox/state/users';
import {coreRoutes, stackTables} from '../src/core/navigation/routeTables';
import {eventually, journey, see} from './harness';
import {beginWalk, SCREEN_FAILED} from './walk';

const {LoginRegisterStack: _signedOut, ...stacks} = stackTables;
const SCREENS = [
  // The page behind an unknown address is empty, and asks for nothing.
  ...coreRoutes.filter(({name}) => name !== 'NotFoundScreen').map(({name}) => ({name, stack: undefined})),
  ...Object.entries(stacks).flatMap(([stack, table]) => table.map(({name}) => ({name, stack}))),
];

/** These go on answering, or most screens would never get as far as their own calls. */
const WHO_THE_USER_IS = ['oauth/token', 'configs', 'dashboard', 'users', 'userLinkedNumbers'];

const CASES: [string, DemoName, Fault][] = [
  ['a 500', 'postpaid', {status: 500}],
  ['a web page', 'prepaid', {reply: 'html'}],
  ['an empty body', 'converged', {reply: 'empty'}],
  ['members of the wrong kind', 'prepaid', {garble: 1}],
  ['members of the wrong kind', 'postpaid', {garble: 2}],
];

const shown = (page: Page, role: 'progressbar' | 'button' | 'dialog', name?: RegExp) =>
  page.getByRole(role, {name}).filter({visible: true});

function walk([answer, as, fault]: (typeof CASES)[number]) {
  journey(`every screen of the ${as} subscriber gets over ${answer}`, async visit => {
    const {page, sandbox} = visit;
    const {navigate, complaints} = await beginWalk(visit, as);
    await see(page, 'Balances');
    sandbox.fail('*', fault);
    for (const operation of WHO_THE_USER_IS) sandbox.fail(operation, {});

    for (const {name, stack} of SCREENS) {
      await navigate(name, stack);
      await eventually(async () => {
        assert.equal(await shown(page, 'progressbar', /^Loading/).count(), 0, `${name} loads for ever`);
        const ways = shown(page, 'button', /^(Back|Close|Done|Go back)|linked numbers$/);
        assert.notEqual(await ways.or(shown(page, 'dialog').getByRole('button')).count(), 0, `${name} has no way out`);
      });
      await navigate('HomeScreen');
      // Only a result sheet outlasts its screen.
      while (await shown(page, 'dialog').count()) {
        await shown(page, 'dialog')
          .getByRole('button')
          .last()
          .click({timeout: 500})
          .catch(() => {});
      }
    }
    // A failed call may be logged as an error; a screen that threw may not.
    assert.deepEqual(
      complaints.filter(text => text.includes(SCREEN_FAILED)),
      [],
    );
    // A call that builds on a spoilt answer may well be refused.
    sandbox.journal.length = 0;
  });
}

void describe('failing services', {concurrency: 3}, () => CASES.forEach(walk));
