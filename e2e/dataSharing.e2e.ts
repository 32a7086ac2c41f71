/*
 * Tests data sharing between numbers in both sets of screens, older and newer, with the same steps
 * and the same expected requests. The first journey of each set makes the changes an owner can
 * make and compares the recorded requests in full. The second covers refusals, the monthly edit
 * limit and a receiver who leaves. A last journey covers the terms and the rating question. The
 * demo numbers differ in role and edits left, so the number chosen decides what a step can show.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {sharerOf} from '../sandbox/services/dataShare';
import {button, noSheet, switchNumber} from './controls';
import {holdBack, journey, press, read, see} from './harness';
import {arriveAt} from './navigation';

const WHICH_NUMBER = 'Which number would you like to share data from?';

/**
 * The flag decides which set the account tile opens, while a path leads straight to its own set.
 * Config values are strings, hence 'true' and 'false'.
 */
const SETS = [
  {name: 'older', flag: 'false', path: '/settings/data-share', landing: 'DataShareScreen'},
  {name: 'newer', flag: 'true', path: '/datashare/share-my-data-new', landing: 'NewDataShareScreen'},
];

/**
 * Matches only an unlocked switch in the given state, so waiting for it also waits until the
 * change has been answered.
 */
const optInSwitch = (page: Page, checked: boolean) =>
  page.getByRole('switch', {name: 'Share my data', checked, disabled: false});

const pressTwice = async (page: Page, name: string) => (await read(button(page, name))).dblclick();

/** The changes that the service was sent, without what every one of them begins with. */
const changesOf = (sandbox: Sandbox) =>
  sandbox.journal
    .filter(({path, body}) => path.startsWith('/datashare/') && body)
    .map(({path, body}) => {
      // Leaves [last part of the path, remaining fields], for example ['opt-out', {msisdn}].
      // Requests without a body are filtered out above, so reads don't appear.
      const {transactionId: _id, sourceIdentifier: _source, ...fields} = body as Record<string, unknown>;
      return [path.split('/').at(-1), fields];
    });

/**
 * Ends on the limit step, which the callers rely on.
 */
async function typeContact(page: Page, number: string) {
  await page.getByRole('textbox').fill(number);
  await press(page, new RegExp(number));
  await see(page, 'Set a data limit for this number.');
}

for (const {name, flag, path, landing} of SETS) {
  journey(
    `${name} data sharing: from the tile, opt in, add, change, remove and opt out`,
    async ({page, sandbox, open}) => {
      // The rating question can follow a change, as the last journey shows, and would cover the
      // next step here.
      Object.assign(sandbox.state.config, {FEATURE_NEW_DATASHARE: flag, TOGGLE_APP_RATING: 'false'});
      await open({as: 'sharer'});
      await page.getByRole('tab', {name: 'Account'}).click();
      await press(page, 'Share my data');
      await arriveAt(page, landing);
      await press(page, /083 000 0062/);
      await optInSwitch(page, false).click();
      await optInSwitch(page, true).waitFor();

      await press(page, 'Add a contact');
      await typeContact(page, '083 000 0064');
      await page.getByRole('switch', {name: 'Set a limit'}).click();
      await see(page, /not sharing any data/);
      await page.getByRole('slider', {name: 'GB'}).hover();
      // The wheel brings the GB slider to 2, and one step of MB makes it 2.1, the value sent as
      // limitValue.
      await page.mouse.wheel(0, 110);
      await press(page, 'Next MB');
      await see(page, '2.1 GB');
      await pressTwice(page, 'Done');

      await press(page, '083 000 0064, 0 MB of 2.1 GB used');
      // Nothing has been changed yet, so there is nothing to send.
      await page.getByRole('button', {name: 'Update', disabled: true}).waitFor();
      // Turning the limit off makes the share unlimited, which is sent as a limitValue of '-1'.
      await page.getByRole('switch', {name: 'Set a limit', checked: true}).click();
      await pressTwice(page, 'Update');
      await noSheet(page);

      await press(page, '083 000 0064, 0 MB of Unlimited data used');
      await press(page, 'Remove number');
      await press(page, 'Yes');
      await page.getByText('083 000 0064').first().waitFor({state: 'detached'});

      await optInSwitch(page, true).click();
      await see(page, "you'll need to re-add them.");
      await press(page, 'Stop sharing');
      await optInSwitch(page, false).waitFor();

      const numbers = {ownerMsisdn: '27830000062', beneficiaryMsisdn: '27830000064'};
      // Order and number count: Done and Update were pressed twice, yet each may appear once.
      assert.deepEqual(changesOf(sandbox), [
        ['opt-in', {msisdn: '27830000062'}],
        [
          'beneficiary',
          {...numbers, action: 'Add', beneficiaryLimitValues: [{limitValue: '2.1', limitValueUom: 'GB'}]},
        ],
        [
          'beneficiary',
          {...numbers, action: 'Update', beneficiaryLimitValues: [{limitValue: '-1', limitValueUom: 'GB'}]},
        ],
        ['delink-beneficiary', numbers],
        ['opt-out', {msisdn: '27830000062'}],
      ]);
    },
  );

  journey(
    `${name} data sharing: a refused contact, no edits left, and the end of receiving`,
    async ({page, sandbox, open}) => {
      // A link opens its own set whatever the flag says.
      Object.assign(sandbox.state.config, {FEATURE_NEW_DATASHARE: String(flag !== 'true'), TOGGLE_APP_RATING: 'false'});
      await open({as: 'sharer', path});
      await press(page, /Default number, 083 000 0060/);
      await see(page, '4/6 edits (add or remove) remaining until');
      await press(page, 'Add a contact');
      await typeContact(page, '083 000 0072');
      await press(page, 'Done');
      await see(page, 'This number is a dual-call subscriber');
      await press(page, 'Add contact');
      // Here the older set returns to an open contact form, which must be closed before the number
      // can be switched.
      if (name === 'older') {
        await page.getByRole('textbox').waitFor();
        await press(page, 'Close');
      }

      await switchNumber(page, '083 000 0060', '083 000 0061');
      await see(page, 'You can add or remove contacts again from');
      // This number has used up its edits, so adding isn't offered.
      assert.equal(await page.getByRole('button', {name: 'Add a contact'}).count(), 0);

      await switchNumber(page, '083 000 0061', '083 000 0063');
      await see(page, 'Used 150 MB of 300 MB');
      // Held back first, to see the button locked, and then lost, so the app can't know whether
      // the change was made.
      const release = holdBack(sandbox, 'delink-beneficiary', {reply: 'offline', times: 1});
      await press(page, 'Stop receiving data');
      await pressTwice(page, 'Yes');
      await page.getByRole('button', {name: 'Yes', disabled: true}).waitFor();
      release();
      await see(page, "We couldn't confirm your change.");
      await press(page, 'Close');
      await press(page, 'Stop receiving data');
      await press(page, 'Yes');
      await arriveAt(page, landing);
      // One from the double press and one from the second attempt.
      assert.equal(sandbox.calls('delink-beneficiary').length, 2);
      // Leaving from the receiver's side also empties the owner's list.
      assert.deepEqual(sharerOf(sandbox.state, '27830000061').beneficiaries, []);

      await press(page, /083 000 0061/);
      // The owner has no edits left, so the warning names the first day of a month as the date for
      // adding again. The stop is then refused and its sheet closes.
      await optInSwitch(page, true).click();
      await see(page, /reached your 6-edit limit this month.* from 1 \w+ \d{4}\./);
      await press(page, 'Stop sharing');
      await see(page, "You've reached your limit of 6 edits for this month.");
      await noSheet(page);

      await press(page, 'Close');
      await arriveAt(page, landing);
      await see(page, WHICH_NUMBER);
      await press(page, 'Close');
      await page.getByRole('button', {name: '083 000 0060, linked numbers'}).waitFor();
    },
  );
}

journey('a change may be followed by the question for a rating, and the terms can be read', async ({page, open}) => {
  await open({as: 'prepaid', path: '/datashare/manage-datashare'});
  await press(page, 'Terms and Conditions');
  // Compares only the end of the address, so the test doesn't depend on the host.
  await page.locator('iframe[src$="content/orvane-data-share"]').waitFor();
  await page.goBack();
  // The rating toggle is left alone in this journey, so the opt-in can bring up the question.
  await optInSwitch(page, false).click();
  await page.getByRole('dialog').getByText(/rate/i).first().waitFor();
});
