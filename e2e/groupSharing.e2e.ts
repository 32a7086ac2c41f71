/*
 * Walks subscribers through sharing data and voice in a group, as owner, invited member, host and
 * beneficiary. A journey has its own device and sandbox, so what one changes does not reach
 * another. Faults are set before `open`, which starts a demo subscriber on the account page; from
 * there the steps press buttons by name. `see` checks what the screen tells, while `bodiesOf` and
 * `calls` check what the app sent. Within a journey the order matters, as later steps use the
 * member or contact that earlier ones left behind.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {countOf, isGone, pickNumber, pressUntilSeen} from './controls';
import {eventually, holdBack, journey, press, see} from './harness';
import {arriveAt, goTo} from './navigation';

const ACCOUNT = '/account-discover-screen';
const OWNER = '27830000031';

/**
 * A click on a locator with several matches fails, and a page left beneath can still hold switches
 * of its own, so the last visible one is taken.
 */
const lastSwitch = (page: Page) => page.getByRole('switch').filter({visible: true}).last();
/**
 * Data limits count in MB, other types in minutes. A value of -1 means no limit: that is what goes
 * out when one is lifted.
 */
const limit = (type: string, value: number) => ({type, uom: type === 'DATA' ? 'MB' : 'Minutes', value});

/** Waits for the sheet that says so, and closes it. */
async function confirm(page: Page, result: string) {
  await see(page, result);
  await press(page, 'Done');
  // Without this wait, the next press could come while the sheet is still up.
  await isGone(page, result);
}

journey('an owner invites a number under limits', async ({page, sandbox, open}) => {
  // Only the first request fails, so the Refresh below gets a real answer.
  sandbox.fail('sharwellBalances', {status: 500, times: 1});
  await open({as: 'family', path: ACCOUNT});
  await press(page, 'Sharwell');
  await see(page, 'Your Sharwell couldn’t load.');
  await press(page, 'Refresh');
  await see(page, 'USED OF 30 GB');
  await press(page, 'Add a member');
  await pickNumber(page, '083 000 0092');
  await page.getByLabel('Member name').fill('Neo');
  await press(page, 'Update');
  await press(page, 'Next');
  await press(page, 'Set a limit');
  await see(page, 'You’re not sharing any data.');
  // The two presses add up: 100 MB, then 1 GB of 1024 MB, makes 1124 MB. The screen rounds that to
  // 1.1 GB, the request carries 1124. Voice is left untouched and goes out as -1.
  await press(page, 'Next MB');
  await see(page, 'You’re sharing 100 MB');
  await press(page, 'Next GB');
  await see(page, 'You’re sharing 1.1 GB');
  await press(page, 'Next');
  await press(page, 'Done');
  await see(page, 'You have 4 members, including yourself. You can add 1 more on your plan.');
  assert.deepEqual(sandbox.bodiesOf('addMember'), [
    {
      primaryMsisdn: OWNER,
      secondaryMsisdn: '27830000092',
      secondaryMsisdnLinked: 'pending',
      name: 'Neo',
      limits: [limit('VOICE', -1), limit('DATA', 1124)],
    },
  ]);
});

journey('an owner renames a member, lifts a limit and removes the member', async ({page, sandbox, open}) => {
  await open({as: 'family', path: ACCOUNT});
  await press(page, 'Sharwell');
  // A pattern may match part of a button's name, whereas `press` wants a string to match the whole
  // of it.
  await press(page, /Gogo/);
  await press(page, 'Edit');
  await page.getByLabel('Member name').fill('Granny');
  await press(page, 'Update');
  await confirm(page, 'The new member name is Granny.');

  await press(page, /^DATA/);
  await see(page, 'You’re sharing 2.500 GB');
  await lastSwitch(page).click();
  await see(page, 'If no limits are set');
  await press(page, 'Set limit');
  await confirm(page, 'The member limits has been updated.');
  await press(page, /Unlimited used/);
  await see(page, 'If no limits are set, the member can access all your shareable data.');
  await press(page, 'Close');
  // The rename repeats both standing limits, with 2.500 GB as 2560 MB. Lifting the data limit
  // sends that one alone.
  const member = {primaryMsisdn: OWNER, secondaryMsisdn: '27830000034', name: 'Granny'};
  assert.deepEqual(sandbox.bodiesOf('editMember'), [
    {...member, limits: [limit('DATA', 2560), limit('VOICE', 200)]},
    {...member, limits: [limit('DATA', -1)]},
  ]);

  await press(page, 'Remove member');
  await press(page, 'Yes');
  await confirm(page, 'You have removed 083 000 0034 from your Sharwell group.');
  await arriveAt(page, 'HomeScreen');
  // The comparison is strict about spelling: this request has a capital in `PrimaryMsisdn`, unlike
  // those for adding and editing. `IsPrimary` is true because the owner removes somebody else.
  assert.deepEqual(sandbox.bodiesOf('removeMember'), [
    {secondaryMsisdn: '27830000034', PrimaryMsisdn: OWNER, IsPrimary: true},
  ]);
});

journey('an invited number reads the terms, accepts, and later leaves', async ({page, sandbox, open}) => {
  // Has to come before `open`, or the balances might be answered before they can be held back.
  const answer = holdBack(sandbox, 'sharwellBalances');
  await open({as: 'member', path: ACCOUNT});
  await press(page, 'Sharwell');
  // Once the request is known to be waiting, the missing Opt-in means something. Checked earlier,
  // it would also be missing from a screen that had not opened yet.
  await eventually(() => assert.equal(sandbox.calls('sharwellBalances').length, 1));
  assert.equal(await countOf(page, 'Opt-in'), 0);
  answer();
  await press(page, 'Terms and Conditions.');
  await arriveAt(page, 'TermsAndConditionsScreen');
  await page.goBack();
  await press(page, 'Opt-in');
  await see(page, /^Active$/);
  await see(page, 'This plan has 3 members, including yourself.');
  await press(page, 'Leave group');
  await press(page, 'Yes, leave');
  await confirm(page, 'You have left the sharwell group');
  await arriveAt(page, 'HomeScreen');
});

journey('an invited number declines, and screens opened without a subject lead back', async ({page, sandbox, open}) => {
  await open({as: 'member', path: ACCOUNT});
  await press(page, 'Sharwell');
  await press(page, 'Decline');
  await arriveAt(page, 'HomeScreen');
  // Declining is sent as the removal of the member's own number, so `IsPrimary` is false here.
  assert.deepEqual(sandbox.bodiesOf('removeMember'), [
    {secondaryMsisdn: '27830000032', PrimaryMsisdn: OWNER, IsPrimary: false},
  ]);

  for (const [screen, button] of [
    ['SharwellSubscriberScreen', 'Back'],
    ['AddGroupMemberScreen', 'Go back'],
  ] as const) {
    // No parameters go along, so the screen has nobody to show and must still offer a way home.
    // The two screens name that button differently.
    await goTo(page, 'SharwellStack', screen);
    await see(page, 'Unexpected error occurred.');
    await press(page, button);
    await arriveAt(page, 'HomeScreen');
  }
});

journey(
  'a host switches on, adds a contact, changes the limit, removes it and switches off',
  async ({page, sandbox, open}) => {
    await open({as: 'staff', path: ACCOUNT});
    await press(page, 'VoiceShare');
    await see(page, '1 234 MIN');
    await lastSwitch(page).click();
    for (const [number, refusal] of [
      ['083 000 0090', "can't be the same as the number"],
      ['083 000 0098', 'not active on the network'],
    ] as const) {
      await press(page, 'Add a contact');
      await pickNumber(page, number);
      await press(page, 'Done');
      await see(page, refusal);
      // Closes the refusal, so that the next round finds "Add a contact" again.
      await press(page, 'Add someone else');
    }
    await press(page, 'Add a contact');
    await pickNumber(page, '083 000 0092');
    await see(page, 'Unnamed Contact');
    await lastSwitch(page).click();
    // The leading zero must not reach the service: 0120 is sent as the string '120'.
    await page.getByLabel(/^From 1 to/).fill('0120');
    await press(page, 'Done');
    await see(page, 'Usage 0 MIN of 120 MIN');
    await see(page, '5/6 edits');
    // Three numbers were tried but only two bodies are expected: one from a refused number, which
    // `slice(1)` drops, and this one. The other refusal must therefore come without a request to
    // add.
    assert.deepEqual(sandbox.bodiesOf('beneficiary/add').slice(1), [
      {beneficiaryMsisdn: '27830000092', limitValue: '120'},
    ]);

    await press(page, 'More options');
    // The same switch that set the limit of 120 minutes now takes it off.
    await lastSwitch(page).click();
    await press(page, 'Update');
    await see(page, 'Usage 0 MIN of Unlimited');
    await isGone(page, 'Sharing voice with');
    await press(page, 'More options');
    await press(page, 'Remove number');
    await see(page, 'Do you want to stop sharing voice with 083 000 0092?');
    await press(page, 'Stop sharing');
    await see(page, 'Add a contact');
    await lastSwitch(page).click();
    await see(page, 'You’ll need to wait 5 minutes');
    await press(page, 'Stop sharing');
    await page.getByRole('switch', {checked: false}).waitFor();
  },
);

journey('a host without edits, whose group is full, is told so', async ({page, sandbox, open}) => {
  sandbox.fail('beneficiaries', {status: 500, times: 1});
  await open({as: 'elder', path: ACCOUNT});
  await press(page, 'Sharwell');
  await see(page, 'You can add 0 more on your plan.');
  // `countOf` is compared at once, so the text above must be seen first to prove that the group
  // has loaded.
  assert.equal(await countOf(page, 'Add a member'), 0);
  await page.goBack();
  // The apostrophe is a straight one, while the Sharwell message has a curly one. Text is matched
  // character by character, so they cannot be swapped.
  await pressUntilSeen(page, 'VoiceShare', "Your contact couldn't load.");
  await press(page, 'Refresh');
  await see(page, 'You’ve reached your edit limit for this month.');
  // Having no edits left brings a warning but does not keep the host from switching off.
  await lastSwitch(page).click();
  await see(page, 'You’ve reached your 6-edit limit this month.');
  await press(page, 'Stop sharing');
  await see(page, 'You’ve reached your limit of 6 edits for this month.');
});

journey('a beneficiary stops receiving minutes and becomes a host', async ({page, sandbox, open}) => {
  sandbox.fail('beneficiary/details', {reply: 'empty', times: 1});
  await open({as: 'member', path: ACCOUNT});
  await press(page, 'VoiceShare');
  await see(page, "VoiceShare couldn't load.");
  await press(page, 'Refresh');
  await see(page, '083 000 0031 is sharing minutes with you.');
  await press(page, 'Stop receiving voice');
  await press(page, 'Yes');
  await see(page, 'Shareable voice balance');
  // The removal has to name the host who shares, not the member who is signed in. If no call was
  // made, `?.` gives undefined and the comparison fails.
  assert.equal(sandbox.calls('beneficiary/remove')[0]?.headers['x-customer-id'], OWNER);
  await lastSwitch(page).click();
  await see(page, 'You have no minutes to share.');
});
