/*
 * Plays the loyalty points, gift, referral and campaign screens against the sandbox, mostly
 * putting a refusal or failed load before the success on the same screen. Failures limited to one
 * call clear themselves, so a second attempt goes through; those without a limit last until
 * `heal`. Submit buttons are often tapped twice, and the recorded requests then show that one
 * confirmation sent one request. Number switches inside a screen are followed by checks of whose
 * balance or gifts are shown.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {button, pressUntilSeen, switchNumber} from './controls';
import {eventually, holdBack, journey, press, read, see} from './harness';
import {arriveAt, goTo} from './navigation';

const DISCOVER = '/landing-discover-screen';
/**
 * Used for loads that fail once and then succeed on retry, without a call to `heal`; its 400
 * counterpart below is for submissions that are refused once.
 */
const ONCE = {status: 500, times: 1};
const REFUSED_ONCE = {status: 400, times: 1};
const TECHNICAL_ISSUE = 'There seems to be a technical issue.';

/**
 * The visibility filter is part of the locator, so waiting for 'detached' also succeeds when the
 * words are merely hidden.
 */
const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({visible: true}).last();
/**
 * `fill` replaces what the field holds: typing 'A12345' after 'A1234' leaves 'A12345', not both
 * strung together.
 */
const type = (page: Page, words: string) => page.getByRole('textbox').filter({visible: true}).last().fill(words);

/** Both taps reach the one element, even when the first takes it away. */
async function tapTwice(page: Page, name: string) {
  const control = await read(button(page, name));
  // Both clicks run in one turn of the page's script, so no server reply can come between them.
  // Two separate Playwright clicks would each look for the button again, and the second could find
  // it gone.
  await control.evaluate((element: HTMLElement) => [element.click(), element.click()]);
}

async function chooseFriend(page: Page, number: string) {
  // Typing takes the last visible textbox, so the sheet has to be open before it starts.
  await see(page, /^Close$/);
  // The number goes in without spaces, 0821234567, but is picked from the dialog in its spaced
  // form.
  await type(page, number.replaceAll(' ', ''));
  await page.getByRole('dialog').getByText(number).click();
}

journey('a linked number registers for HelvoBucks, and deregisters', async ({page, sandbox, open}) => {
  await open({as: 'rewarded', path: DISCOVER});
  await press(page, 'HelvoBucks');
  await see(page, '2 200');
  // Set after the first balance has loaded and before the switch, so it is the newly chosen number
  // whose balance fails.
  sandbox.fail('loyaltyPointsBalance', {status: 500});
  await switchNumber(page, '083 000 0130', '083 000 0132');
  await see(page, "Your HelvoBucks couldn't load.");
  sandbox.heal();
  await press(page, 'Refresh');

  await see(page, 'What is your name and surname?');
  // The stray blanks are deliberate input: the request below must carry 'Jan' and 'van Wyk', the
  // first word apart from the rest.
  await type(page, ' Jan  van Wyk');
  await press(page, 'Continue');
  await text(page, 'Passport').click();
  // Five characters are refused and six are accepted.
  await type(page, 'A1234');
  await see(page, 'Please enter a valid Passport number');
  await type(page, 'A12345');
  await press(page, 'Continue');
  await see(page, 'What’s your eMail address?');
  await type(page, 'jan@example.com');
  await press(page, 'Continue');
  sandbox.fail('registerLoyalty', REFUSED_ONCE);
  await press(page, 'I agree');
  await see(page, 'You can’t register for HelvoBucks at this time.');
  await press(page, 'Done');

  await see(page, 'What is your name and surname?');
  // Name and, further down, eMail are continued without typing, so the refused attempt must have
  // kept them. Only the identity document is changed.
  await press(page, 'Continue');
  await text(page, 'South African ID').click();
  await type(page, '9001015009087');
  await press(page, 'Continue');
  await see(page, 'What’s your eMail address?');
  await press(page, 'Continue');
  await tapTwice(page, 'I agree');
  await see(page, 'You’ve registered for HelvoBucks.');
  const registrations = sandbox.calls('registerLoyalty');
  // One refused and one accepted request; a second request from the double tap would make three.
  assert.equal(registrations.length, 2);
  assert.deepEqual(registrations[1]?.body, {
    firstName: 'Jan',
    lastName: 'van Wyk',
    email: 'jan@example.com',
    tsAndCsAccepted: true,
    idType: 'RSA ID',
    idValue: '9001015009087',
  });
  await press(page, 'Done');
  // Anchored, so that a longer amount such as '2 500' does not count as the new balance.
  await see(page, /^500$/);

  sandbox.fail('deRegisterLoyalty', REFUSED_ONCE);
  // The first round meets the single refusal and the second succeeds, through the same steps.
  for (const outcome of ['You could not be deregistered', 'You have deregistered your HelvoBucks.']) {
    await pressUntilSeen(page, 'Deregister', 'You will forfeit 200.');
    await tapTwice(page, 'Deregister');
    await see(page, outcome);
    await press(page, 'Done');
    // The old message must be gone before the next round presses Deregister, or it could still lie
    // over the button.
    await text(page, outcome).waitFor({state: 'detached'});
  }
  await arriveAt(page, 'LandingDiscoverScreen');
  const deregistered = sandbox.customersOf('deRegisterLoyalty');
  // Two rounds of two taps leave two requests, both for the number switched to and not for the one
  // signed in with.
  assert.deepEqual(deregistered, ['27830000132', '27830000132']);
});

journey(
  'points buy a bundle for the number chosen in the store, which the landing keeps',
  async ({page, sandbox, open}) => {
    await open({as: 'rewarded', path: DISCOVER});
    await press(page, 'HelvoBucks');
    // This failure is described by an error body and no status, unlike the others here. The offers
    // appear after Done without a retry being pressed.
    sandbox.fail('loyaltyOffers', {times: 1, body: {errorDetails: {statusMessage: 'Down'}}});
    await press(page, 'HelvoBucks Store');
    await see(page, 'There was a technical glitch.');
    await press(page, 'Done');
    await see(page, 'Socivo bundle');

    await switchNumber(page, '083 000 0130', '083 000 0131');
    await see(page, /^640$/);
    await page.getByRole('tab', {name: 'Data', exact: true}).click();
    // Seen first so that the absence of the 900 offer is judged on a list already drawn.
    await see(page, 'HB 2 500');
    assert.equal(await button(page, /HB 900/).count(), 0);
    await press(page, '1 Day');
    await page.getByRole('dialog').getByText('1 Day').click();

    sandbox.fail('purchaseLoyaltyOffers', REFUSED_ONCE);
    // The refused purchase must cost nothing: 640 less one purchase of 400 gives the 240 expected
    // afterwards.
    for (const outcome of ['There was a technical glitch.', 'You’ve spent some HelvoBucks.']) {
      await pressUntilSeen(page, /HB 400/, 'You are purchasing.');
      await tapTwice(page, 'Buy');
      await see(page, outcome);
      await page.keyboard.press('Escape');
      await text(page, outcome).waitFor({state: 'detached'});
    }
    await see(page, /^240$/);
    assert.equal(await button(page, /HB 400/).count(), 0);
    assert.equal(sandbox.calls('purchaseLoyaltyOffers').length, 2);

    await press(page, 'Close');
    await arriveAt(page, 'HelvoBucksScreen');
    // The number chosen in the store carries back to the HelvoBucks screen, but leaving for the
    // landing drops it: opening HelvoBucks again shows the 2 200 of the original number.
    await see(page, /^240$/);
    await press(page, 'Close');
    await arriveAt(page, 'LandingDiscoverScreen');
    await press(page, 'HelvoBucks');
    await see(page, '2 200');
  },
);

journey('gifts are claimed from a notification and from the list', async ({page, sandbox, open}) => {
  await open({as: 'rewarded'});
  await text(page, 'Claim now').click();
  await see(page, 'You are claiming');
  await page.getByRole('dialog').getByText('083 000 0131').waitFor();
  await tapTwice(page, 'Claim');
  await see(page, 'Your gift has been claimed.');
  await press(page, 'Done');
  // No failure is set up for this gift; the refusal comes from the sandbox's own answer, and the
  // claim is still recorded below.
  await pressUntilSeen(page, /friendly price/, 'You are claiming');
  await press(page, 'Claim');
  await see(page, 'You don’t have enough airtime.');
  await press(page, 'Done');

  // Armed before the switch, so the gift list of the number switched to is the one that has to be
  // retried.
  sandbox.fail('myGifts', ONCE);
  await switchNumber(page, '083 000 0131', '083 000 0130');
  await press(page, 'Try again');
  await pressUntilSeen(page, /Kilomark prize/, 'You are claiming');
  await press(page, 'Claim');
  await see(page, '300 Min has been added.');
  await press(page, 'Done');
  await see(page, 'Showing 3 of 8');
  await press(page, /Show more/i);
  await see(page, 'Showing 8 of 8');
  // The exact list proves that the double tap claimed gift-1 once, and that each claim names the
  // number selected at that moment.
  assert.deepEqual(sandbox.bodiesOf('redeemGift'), [
    {msisdn: '27830000131', redeemId: 'gift-1'},
    {msisdn: '27830000131', redeemId: 'gift-2'},
    {msisdn: '27830000130', redeemId: 'gift-3'},
  ]);

  await press(page, 'Close');
  await arriveAt(page, 'HomeScreen');
  await text(page, 'You have a gift waiting for you.').waitFor({state: 'detached'});
});

journey('a Tribeo customer refers friends until five are waiting', async ({page, sandbox, open}) => {
  // Takes one referral away to leave room for the single invite that succeeds below and brings the
  // count to five. If the line were missing, the optional chaining would pass quietly and a later
  // step would fail.
  sandbox.state.lines.find(({msisdn}) => msisdn === '27830000134')?.referrals?.pop();
  await open({as: 'popular', path: DISCOVER});
  sandbox.fail('tribeo/referrals', ONCE);
  await press(page, 'Refer a friend');
  await press(page, 'Try again');
  await see(page, 'Referral status.');

  await press(page, 'Refer A Friend');
  // The failure is tied to one friend's number in international form, so the other friend gets the
  // sandbox's own answer.
  sandbox.fail('refer/27821234567', REFUSED_ONCE);
  for (const [friend, refusal] of [
    ['082 123 4567', TECHNICAL_ISSUE],
    ['084 000 0001', 'You have already referred this number.'],
  ] as const) {
    await chooseFriend(page, friend);
    await see(page, refusal);
    await pressUntilSeen(page, 'Refer someone else', /^Close$/);
  }
  // Holding the reply keeps the progress bar on screen long enough to be seen; it has to be in
  // place before the friend is chosen.
  const release = holdBack(sandbox, 'refer/27821234567');
  await chooseFriend(page, '082 123 4567');
  await page.getByRole('dialog').getByRole('progressbar').first().waitFor();
  release();
  await see(page, 'Your invite is on its way.');
  await pressUntilSeen(page, 'Done', 'You’ve got 5 referrals waiting');
  // The refused attempt and the held one; the friend already referred is counted under a different
  // operation.
  assert.equal(sandbox.calls('refer/27821234567').length, 2);
  assert.ok(await button(page, 'Refer A Friend').isDisabled());

  await press(page, 'Close notice');
  await text(page, 'Heads up!').waitFor({state: 'detached'});
  await press(page, 'Learn more');
  await press(page, 'T&C apply');
  await page.frameLocator('iframe').getByText('Using the service').waitFor();
});

journey(
  'anybody shares the app, also on a small phone',
  async ({page, sandbox, open}) => {
    sandbox.user('postpaid').referrals = ['PENDING', 'REWARDED'];
    await open({as: 'postpaid', path: DISCOVER});
    sandbox.fail('referrallist', ONCE);
    await press(page, 'Share the app');
    await press(page, 'Try again');
    await press(page, 'Refer a friend');
    sandbox.fail('appReferral', REFUSED_ONCE);
    // The same number is tried twice: the first refusal is the injected one, the second is what
    // the sandbox says of a number already using the app.
    for (const refusal of [TECHNICAL_ISSUE, 'This number already uses the Orvane App.']) {
      await chooseFriend(page, '083 000 0001');
      await see(page, refusal);
      await press(page, 'Refer someone else');
    }
    await chooseFriend(page, '082 123 4567');
    await see(page, 'Your friend has been invited.');
    await press(page, 'Done');
    await see(page, 'Referral status.');
    await see(page, '082 123 4567');
    // Two refusals and one invite.
    assert.equal(sandbox.calls('appReferral').length, 3);
    await eventually(async () => {
      // Boxes are measured from the top of the page, so the headline's bottom edge must lie above
      // the list's top: y 100 with height 60 ends at 160 and clears a list at 200. A missing box
      // is null and fails the assertion, which is retried while the drawer may still be moving.
      const headline = await text(page, /^Invite a friend/).boundingBox();
      const list = await text(page, 'Referral status.').boundingBox();
      assert.ok(headline && list && headline.y + headline.height < list.y, 'the drawer covers the headline');
    });
  },
  {width: 360, height: 640},
);

journey(
  'the campaign is seen once, and the milestone page only while its flag is on',
  async ({page, sandbox, open}) => {
    // Lasts past the first screen, so that the milestone page opened later meets it too.
    sandbox.fail('summerCampaign', {status: 500});
    await open({as: 'rewarded', path: '/campaigns?screen=CreateOrvaneIDCampaignScreen'});
    await press(page, 'Create Orvane ID');
    await arriveAt(page, 'HomeScreen');

    await goTo(page, 'OrvaneCampaignsStack', 'KilomarkCampaignScreen');
    await see(page, 'Your entries couldn’t load.');
    sandbox.heal();
    await press(page, 'Refresh');
    await see(page, 'ENTRIES THIS WEEK');
    await press(page, 'Claim my prize');
    await see(page, 'Kilomark prize');

    // The app is opened anew for each link after the flag changes, and both must end on the home
    // screen.
    sandbox.state.config.FEATURE_KILOMARK_CAMPAIGN = 'false';
    for (const path of ['/Orvane-Campaign/Kilomark-Campaigns', '/campaigns']) {
      await open({path});
      await arriveAt(page, 'HomeScreen');
    }
  },
);
