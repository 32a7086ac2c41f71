import assert from 'node:assert/strict';
import {describe} from 'node:test';
import type {Page} from 'playwright-core';
import {isOperation, type Fault} from '../sandbox/faults';
import type {DemoName} from '../sandbox/state/users';
import {coreRoutes, stackTables} from '../src/core/navigation/routeTables';
import {eventually, journey, read, see} from './harness';
import {beginWalk, SCREEN_FAILED} from './walk';

const {LoginRegisterStack: _signedOut, LandingScreenStack: _inCore, ...stacks} = stackTables;
// The page behind an unknown address is empty, and asks for nothing.
const tables = {core: coreRoutes.filter(({name}) => name !== 'NotFoundScreen'), ...stacks};

/** Who opens which screens: somebody who has what they show. */
const WALKS: [DemoName, (keyof typeof tables)[]][] = [
  ['prepaid', ['BuyStack']],
  ['holder', ['AccountManagementStack', 'BalancesStack', 'ProductsStack']],
  ['sharer', ['SettingsStack']],
  ['shopper', ['core', 'CampaignStack', 'InsuranceStack']],
  ['family', ['SharwellStack', 'VoiceShareStack', 'RechargeStack']],
  ['rewarded', ['RewardsStack', 'ReferAFriendStack', 'OrvaneCampaignsStack', 'SpotloStack', 'ArcadeGameStack']],
  ['traveller', ['RoamingStack', 'DataShareStack', 'EnterpriseStack']],
];

/** Parameters for screens that show nothing without them, or whose tabs each ask for something else. */
const PARAMS: Record<string, object[]> = {
  AccountManagementScreen: [0, 1, 2, 3, 4, 5, 6].map(index => ({index})),
  AddGroupMemberScreen: [{primaryMsisdn: '0830000031', selectedContact: {number: '0830000021'}}],
  PayScreen: [{selectedBundle: {productId: 'M3', text: 'Monthly 3 GB', value1: 149, displayName1: 'R149,00'}}],
  RoamingSettingScreen: [{msisdn: '27830000150'}],
  VoiceShareLimitScreen: [{selectedContact: {phoneNumber: '0830000021'}}],
};

type Screen = {name: string; stack?: string; params?: object};

/** Only of garbled members may some be readable, so that the page shows them. */
const ANSWERS: [string, Fault][] = [
  ['a 500', {status: 500}],
  ['a refusal inside a 200', {body: {statusCode: 1, statusMessage: 'Error'}}],
  ['a web page', {reply: 'html'}],
  ['a record of nothing', {body: {}}],
  ['an empty body', {reply: 'empty'}],
  ['members of the wrong kind', {garble: 1}],
  ['other members of the wrong kind', {garble: 2}],
];

/** These go on answering, or most screens would never get as far as their own calls. */
const WHO_THE_USER_IS = ['oauth/token', 'configs', 'dashboard', 'users', 'userLinkedNumbers'];

/** Without a body, these say that there is none. */
const EMPTY_IS_NONE = ['cardDetails', 'recurringBundles'];

/** What a page is complete without: suggestions, the count on a tile, what the next page will need. */
const EXTRAS = ['logs', 'telemetry/events', 'site/help', 'recentTransactions', 'validate-price-plan'];
const COMPLETE_ALONE = [
  'AddGroupMemberScreen',
  'AppletOrderScreen',
  'BuyAirtimeScreen',
  'DataShareScreen',
  'LandingDiscoverScreen',
  'RoamingScreen',
  'VoiceShareLimitScreen',
];

/** What one screen may have to tell after it was left. */
const MOST_SHEETS = 5;

/** No words for people, whatever a service sends. */
const GIBBERISH = /undefined|\bNaN\b|\[object|\bnull\b|Invalid Date|Network Error|status code/;

/** What only a good answer can tell. */
const CLAIMS = new RegExp(
  [
    '^(R ?0([.,]00)?|0([.,]00)? [MG]B|off|none)$',
    '^register for .*',
    '.*\\b(is|are|was|have) no .*',
    '.*\\bno (current bill|available|bundles|special offers).*',
    ".*\\b(don|haven)['’]t (have|saved|chosen) .*",
  ].join('|'),
  'gim',
);

const shown = (page: Page, role: 'progressbar' | 'button' | 'dialog', name?: RegExp) =>
  page.getByRole(role, {name}).filter({visible: true});

const textOf = (page: Page) => page.evaluate(() => document.body.innerText);

async function checkWaysOn(page: Page) {
  assert.equal(await shown(page, 'progressbar', /^Loading/).count(), 0, 'loads for ever');
  const ways = shown(page, 'button', /^(Back|Close|Done|Go back)|linked numbers$/);
  assert.notEqual(await ways.or(shown(page, 'dialog').getByRole('button')).count(), 0, 'has no way out');
}

async function checkIsTold(page: Page, trueClaims: string[]) {
  const claims = (await textOf(page)).match(CLAIMS) ?? [];
  const untrue = claims.filter(claim => !trueClaims.includes(claim));
  assert.deepEqual(untrue, [], 'claims what it cannot know');
  const retry = shown(page, 'button', /^(Try again|Refresh|Retry)$/);
  assert.notEqual(await retry.count(), 0, 'offers no other try');
}

function walk([as, opened]: (typeof WALKS)[number]) {
  journey(`every screen of the ${as} subscriber tells what could not be read`, async visit => {
    const {page, sandbox} = visit;
    const {navigate, complaints} = await beginWalk(visit, as);
    await see(page, 'Balances');

    /** Leaves the screen, and closes what outlasts it: result sheets, one after the other. */
    async function leave() {
      for (let sheets = 0; sheets < MOST_SHEETS; sheets++) {
        await page.evaluate('walker.forget()');
        const sheet = shown(page, 'dialog');
        if ((await sheet.count()) === 0) return;
        // This very button: the next sheet, or the page beneath, may have one in the same place.
        const close = (await (await read(sheet.getByRole('button').last())).elementHandle())!;
        await close.click();
        await close.waitForElementState('hidden');
      }
      assert.fail(`more than ${MOST_SHEETS} result sheets, one after the other`);
    }

    /** Opens a screen whose every call ends that way, and tells whether it asked for what it needs. */
    async function open({name, stack, params}: Screen, fault: Fault = {}) {
      await leave();
      sandbox.fail('*', fault);
      for (const operation of WHO_THE_USER_IS) sandbox.fail(operation, {});
      sandbox.journal.length = 0;
      await navigate(name, stack, params);
      const others = [...WHO_THE_USER_IS, ...EXTRAS, ...(fault.reply === 'empty' ? EMPTY_IS_NONE : [])];
      return sandbox.journal.some(({path}) => !others.some(operation => isOperation(operation, path)));
    }

    async function visitScreen(screen: Screen) {
      if (!(await open(screen))) return;
      const trueClaims = (await textOf(page)).match(CLAIMS) ?? [];

      for (const [answer, fault] of ANSWERS) {
        const mustTell = (await open(screen, fault)) && !fault.garble && !COMPLETE_ALONE.includes(screen.name);
        await eventually(async () => {
          await checkWaysOn(page);
          assert.doesNotMatch(await textOf(page), GIBBERISH);
          if (mustTell) await checkIsTold(page, trueClaims);
        }).catch(error => {
          throw new Error(`${screen.name} ${JSON.stringify(screen.params) ?? ''}, given ${answer}`, {cause: error});
        });
      }
    }

    for (const table of opened) {
      const stack = table === 'core' ? undefined : table;
      for (const {name} of tables[table])
        for (const params of PARAMS[name] ?? [undefined]) await visitScreen({name, stack, params});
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

void describe('failing services', {concurrency: 3}, () => WALKS.forEach(walk));
