import assert from 'node:assert/strict';
import {describe} from 'node:test';
import type {DemoName} from '../sandbox/state/users';
import {coreRoutes, stackTables} from '../src/core/navigation/routeTables';
import {journey, type Visit} from './harness';
import {beginWalk, type Walk} from './walk';

const {LoginRegisterStack: loginRoutes, ...signedInStacks} = stackTables;

const LOOKS = [400, 1000].flatMap(width => [false, true].map(dark => ({width, height: 640, dark})));

/** The walk on four devices at once, one for each theme and width. */
function inEveryLook(name: string, as: DemoName | undefined, walk: (steps: Walk) => Promise<void>) {
  async function steps(visit: Visit, dark: boolean) {
    const {complaints, ...moves} = await beginWalk(visit, as);
    assert.equal(await visit.page.evaluate('walker.theme.isDark'), dark);
    await walk(moves);
    assert.deepEqual(complaints, []);
  }

  void describe(name, {concurrency: true}, () => {
    for (const look of LOOKS) {
      journey(`${name}: ${look.dark ? 'dark' : 'light'}, ${look.width} wide`, visit => steps(visit, look.dark), look);
    }
  });
}

inEveryLook('every signed-in screen opens', 'postpaid', async ({navigate, followLink}) => {
  for (const {name} of coreRoutes) await navigate(name);
  for (const [stack, table] of Object.entries(signedInStacks)) {
    await navigate('HomeScreen');
    for (const {name} of table) await followLink(name, stack);
  }
});

inEveryLook('every signed-out screen opens', undefined, async ({navigate}) => {
  for (const {name} of loginRoutes) await navigate(name, 'LoginRegisterStack');
});
