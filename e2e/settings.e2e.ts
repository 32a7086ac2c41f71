/*
 * Works through the settings menu and what hangs off it: profile, consent, disability, roaming and
 * notifications. Many steps are refused or fail to load first, and are then repeated to show that
 * the screen recovers with its input intact. Recorded request bodies confirm what was sent, and
 * double clicks on confirming buttons check that an action or a step back happens once. The
 * roaming journey also writes to the sandbox's state, setting how long a change takes and when it
 * falls due, so that pending changes need no real waiting.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import sharp from 'sharp';
import {roamingDelayOf, roamingOf} from '../sandbox/services/roaming';
import {findLine} from '../sandbox/state';
import {button, pressUntilCalled, pressUntilSeen} from './controls';
import {eventually, journey, press, see} from './harness';
import {arriveAt, goTo} from './navigation';
import {field} from './signIn';

/**
 * Fails the next call of an operation and lets the one after through, so 'the second try' needs no
 * `heal`.
 */
const ONCE = {status: 400, times: 1};

/**
 * Matches accessible names that start with the title and a comma, which tells a menu row from a
 * plain button with the same words, such as the confirming 'Delete profile'. The title goes into
 * the pattern unescaped, so it must hold no characters special to regular expressions.
 */
const row = (page: Page, title: string) =>
  page.getByRole('button', {name: new RegExp(`^${title},`)}).filter({visible: true});
/**
 * The state narrows the search itself, so waiting on the result waits for the switch to reach that
 * state. Whatever is left out is not checked.
 */
const toggle = (page: Page, name: string, state: {checked?: boolean; disabled?: boolean} = {}) =>
  page.getByRole('switch', {name, exact: true, ...state});

journey('the menu fits each kind of subscriber, and logs out to a landing that tells of eSIM', async ({page, open}) => {
  for (const [as, shown, hidden] of [
    ['unlinked', ['Link a number', 'Privacy policy'], ['Notifications', 'Manage consent']],
    ['employee', ['Out-of-bundle', 'Disability'], ['Manage limits', 'Link a number']],
    ['postpaid', ['Manage limits', 'Billing details'], ['Link a number']],
  ] as const) {
    await open({as, path: '/settings'});
    await see(page, 'Orvane ID');
    for (const title of shown) await row(page, title).waitFor();
    // Comes after the rows that should be there; on a menu not yet drawn, these would count as
    // absent at once.
    for (const title of hidden) await row(page, title).waitFor({state: 'detached'});
  }
  // The loop ended with the postpaid customer, so the address, the unread count and the logout
  // below are theirs.
  await see(page, 'pieter@example.com');
  await page.getByRole('status', {name: '2 unread'}).waitFor();

  await press(page, 'Log out');
  await press(page, 'eSIM');
  await row(page, 'Travel eSIM').click();
  await arriveAt(page, 'WebviewScreen');
});

journey(
  'a name and a picture are set and the profile is deleted, each at the second try',
  async ({page, sandbox, open}) => {
    sandbox.state.config.TOGGLE_APP_RATING = 'false';
    for (const operation of ['updateUser', 'upload', 'deleteUser']) sandbox.fail(operation, ONCE);
    await open({as: 'prepaid', path: '/settings'});

    await press(page, 'Edit');
    await press(page, /^PERSONAL DETAILS/);
    // The surrounding blanks must be dropped: the confirmation and the heading further down both
    // read 'Thandi 2'.
    await field(page, 'Display name').fill(' Thandi 2 ');
    await press(page, 'Update');
    await see(page, 'Your display name could not be changed.');
    await press(page, 'Done');
    await pressUntilCalled(button(page, 'Update'), sandbox, 'updateUser');
    await see(page, 'Your display name was changed to Thandi 2.');
    // The second click must not carry through to the screen beneath and leave it, hence the check
    // of where this ends.
    await page.getByRole('button', {name: 'Done'}).dblclick();
    await arriveAt(page, 'PersonalDetailsScreen');

    await press(page, /^PROFILE PICTURE/);
    await press(page, 'Add a picture');
    // Listening starts before the press and is awaited later; the chooser could otherwise open
    // before anything waits for it.
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Choose photo from gallery');
    const buffer = await sharp({create: {width: 900, height: 500, channels: 3, background: 'teal'}})
      .png()
      .toBuffer();
    await (await chooser).setFiles({name: 'me.png', mimeType: 'image/png', buffer});
    await press(page, 'Save');
    // Makes sure that the refusal has been recorded before Save is pressed again. While there is
    // no upload yet, the status is undefined and the check repeats.
    await eventually(() => assert.equal(sandbox.calls('upload')[0]?.status, 400));
    await pressUntilCalled(button(page, 'Save'), sandbox, 'upload');
    await arriveAt(page, 'PersonalDetailsScreen');
    // The stored picture is read back through the sandbox from the address kept in the profile, so
    // the check covers what was saved and not just what was sent.
    const stored = await sandbox.fetch(new Request(sandbox.user('prepaid').profile.avatar!));
    const {format, width, height} = await sharp(await stored.arrayBuffer()).metadata();
    // A 900 by 500 PNG was chosen, yet a 300 by 400 JPEG is stored: both format and proportions
    // change on the way.
    assert.deepEqual([format, width, height], ['jpeg', 300, 400]);

    await press(page, 'Back');
    await page.getByRole('heading', {name: 'Thandi 2'}).waitFor();
    // The first deletion uses up the refusal armed at the top; the second goes through.
    for (const outcome of ['There seems to be a technical issue.', 'Your profile has been deleted.']) {
      await row(page, 'Delete profile').click();
      await press(page, 'Delete profile');
      await see(page, outcome);
      await press(page, 'Done');
    }
    await row(page, 'Display name').waitFor();
    await row(page, 'Profile picture').waitFor();
  },
);

journey('consent is given, and the information pages open', async ({page, sandbox, open}) => {
  sandbox.fail('userConsentSettings', ONCE);
  sandbox.fail('manageConsent', ONCE);
  await open({as: 'traveller', path: '/settings'});
  await row(page, 'Manage consent').click();
  await see(page, "Your manage consent couldn't load.");
  await press(page, 'Refresh');
  await toggle(page, 'Promotions').click();
  await see(page, '“Promotions” could not be changed.');
  await press(page, 'Done');
  // A refused change must leave the switch where it was.
  await toggle(page, 'Promotions', {checked: false}).waitFor();
  await toggle(page, 'Data roaming').click();
  await toggle(page, 'Data roaming', {checked: true, disabled: false}).waitFor();
  const title = 'Data Roaming';
  // Index 0 is the refused Promotions change. The title sent is spelt 'Data Roaming', unlike the
  // switch's label, and repeated under three keys.
  assert.deepEqual(sandbox.bodiesOf('manageConsent')[1], {description: title, title, ApiTitle: title, status: true});
  await press(page, 'Close');

  await row(page, 'Terms and conditions').click();
  await see(page, 'Version Date');
  await press(page, 'Close');
  await row(page, 'Contact us').click();
  await see(page, 'Your Azura Premium Plan 083 000 0150 has Premium Customer Services.');
  await row(page, 'Learn more about fraud').click();
  await arriveAt(page, 'WebviewScreen');

  // The app is opened again after the flag changes, and the contact page must then do without the
  // premium message.
  sandbox.state.config.TOGGLE_AZURA_PREMIUM_CONTACT_MSG = 'false';
  await open({path: '/settings'});
  await see(page, 'Orvane ID');
  await row(page, 'Manage limits').waitFor();
  await row(page, 'Contact us').click();
  // Waiting for these words first means that the absence below is judged on a loaded page.
  await see(page, 'Customer care.');
  await page.getByText('Premium Customer Services.').waitFor({state: 'detached'});
  await goTo(page, 'SettingsStack', 'FeedBackScreen');
  await row(page, 'eMail us').waitFor();

  await open({as: 'employee'});
  await goTo(page, 'EnterpriseStack', 'EnterpriseScreen');
  await see(page, '3.5 GB of 10 GB');
});

journey('a disability is registered and deregistered, each at the second try', async ({page, sandbox, open}) => {
  for (const operation of ['disabilityStatus', 'registerDisability', 'deregisterDisability'])
    sandbox.fail(operation, ONCE);
  await open({as: 'prepaid', path: '/settings'});
  await row(page, 'Disability').click();
  await see(page, "Disability couldn't load.");
  await press(page, 'Refresh');
  await press(page, 'Register');
  await press(page, 'Yes, I have a disability');
  // Typed key by key, so the field handles each digit as it would from a keyboard, where `fill`
  // would set the value in one go.
  await field(page, 'Cellphone number').pressSequentially('0831234567');
  await press(page, 'Continue');
  await field(page, 'eMail address').fill('thandi@example.com');
  await press(page, 'Continue');
  await press(page, 'Both');
  await press(page, 'I agree');
  await see(page, 'You could not be registered at this time.');
  await press(page, 'Try Again');

  // The retry starts again from the first question, but the number and eMail address are continued
  // without being typed, so both must have survived the refusal.
  await press(page, 'Yes, I have a disability');
  await press(page, 'Continue');
  await field(page, 'eMail address').waitFor();
  await press(page, 'Continue');
  await press(page, 'SMS');
  await page.getByRole('button', {name: 'I agree'}).dblclick();
  await press(page, 'Done');
  await see(page, '083 123 4567');
  const contactMethod = '27831234567|details|thandi@example.com';
  // Dropping the refused request must leave exactly one, which shows that the double click
  // registered once. The number 0831234567 is sent as 27831234567.
  assert.deepEqual(sandbox.bodiesOf('registerDisability').slice(1), [{contactMethod}]);

  await press(page, 'Deregister');
  await field(page, 'Reason').fill('No longer needed');
  await press(page, 'Deregister');
  await see(page, 'You could not be deregistered at this time.');
  await press(page, 'Done');
  // The reason is not typed again, yet the second request must still carry it.
  await pressUntilCalled(button(page, 'Deregister'), sandbox, 'deregisterDisability');
  await see(page, 'You have deregistered your disability.');
  await press(page, 'Done');
  assert.deepEqual(sandbox.bodiesOf('deregisterDisability')[1], {contactMethod, reason: 'No longer needed'});
  // Being offered Register again shows that the menu leads to the unregistered state.
  await row(page, 'Disability').click();
  await page.getByRole('button', {name: 'Register', exact: true}).waitFor();
});

journey('roaming is switched on after its terms, and off again', async ({page, sandbox, open}) => {
  // With no delay, switching on takes effect without a pending stage.
  roamingDelayOf(sandbox.state).milliseconds = 0;
  sandbox.fail('userLinkedNumbers', {status: 500});
  await open({as: 'traveller', path: '/roamingStack'});
  await see(page, 'Click the refresh button to try again.');
  sandbox.heal();
  await pressUntilSeen(page, 'Refresh', '083 000 0152');

  sandbox.fail('subscriberRoamingStatus', {status: 500});
  sandbox.fail('activateRoaming', ONCE);
  await row(page, '083 000 0152').click();
  await page.getByRole('button', {name: 'I agree'}).dblclick();
  await see(page, "Roaming couldn't load.");
  // Healed by name, because a general `heal` would also lift the refusal still waiting for the
  // first activation.
  sandbox.heal('subscriberRoamingStatus');
  await press(page, 'Refresh');
  await toggle(page, 'SMS roaming').click();
  await see(page, 'Roaming could not be activated.');
  await press(page, 'Done');
  await pressUntilCalled(toggle(page, 'Full roaming'), sandbox, 'activateRoaming');
  await see(page, 'YOUR BALANCE IS');
  // Full roaming being on locks the SMS switch.
  await toggle(page, 'SMS roaming', {disabled: true}).waitFor();

  // Ten minutes, far beyond what these steps take, so the deactivation is still pending when the
  // page is left and opened again.
  roamingDelayOf(sandbox.state).milliseconds = 600_000;
  await pressUntilCalled(toggle(page, 'Full roaming'), sandbox, 'deactivateRoaming');
  await see(page, 'Deactivation pending');
  await press(page, 'Close');
  await arriveAt(page, 'RoamingScreen');
  await row(page, '083 000 0152').filter({hasText: '0 MB'}).click();
  await see(page, 'Deactivation pending');
  await toggle(page, 'Full roaming', {disabled: true}).waitFor();

  // Moves the pending change's due time into the past, so it is complete when the list is next
  // shown. The assertions on the type hold because the steps above have just left a change
  // pending.
  roamingOf(findLine(sandbox.state, '27830000152')!).change!.dueAt = 0;
  await press(page, 'Close');
  await row(page, '083 000 0152').filter({hasText: 'ROAMING IS OFF'}).waitFor();
});

/**
 * Opens a number other than 083 000 0150, the one the contact page names for this customer, so the
 * purchases that follow can show that they are for the page's number.
 */
async function openOtherNumber(page: Page) {
  await row(page, '083 000 0151').click();
  await see(page, 'Roaming type');
}

journey(
  'with the new buy pages, roaming bundles are for the number whose page it is',
  async ({page, sandbox, open}) => {
    // Meets the first opening of the bundle detail, which is then retried.
    sandbox.fail('roamingBundle', ONCE);
    await open({as: 'traveller', path: '/roamingStack'});
    await openOtherNumber(page);
    await press(page, 'Show detail');
    await press(page, 'Try again');
    await see(page, /Roaming 2 ?GB/);
    await press(page, 'Close');

    await press(page, 'Buy');
    await arriveAt(page, 'BuyRoamingScreen');
    await page.getByText('France').filter({visible: true}).click();
    await press(page, /500.00 MB/);
    await see(page, 'Purchasing for');
    // The number must survive the move from the roaming page into the separate buying screens.
    await see(page, '083 000 0151');
  },
);

journey('with the older pages, a country is chosen first', async ({page, sandbox, open}) => {
  sandbox.state.config.FEATURE_NEW_DESIGN_BUY_ROAMING = 'false';
  sandbox.fail('countries', {status: 500});
  await open({as: 'traveller', path: '/roamingStack'});
  await openOtherNumber(page);
  await press(page, 'Recharge');
  await see(page, 'The countries couldn’t load.');
  sandbox.heal();
  await press(page, 'Try again');
  // A lone bracket is not a valid regular expression; the search must treat it as plain text and
  // find nothing.
  await field(page, 'Search country').fill('(');
  await see(page, 'No available countries');
  // Capitals must still find 'France'.
  await field(page, 'Search country').fill('FRA');
  await press(page, 'France');

  await arriveAt(page, 'RechargeScreen');
  await press(page, 'Buy now');
  await see(page, '083 000 0151');
  // The last request counts, and it must carry the chosen country as its two-letter code.
  assert.equal(sandbox.calls('roamingCatalogue').at(-1)?.headers['x-country-code'], 'FR');
});

journey('a message is read once and leads on; a failed inbox says so', async ({page, sandbox, open}) => {
  sandbox.fail('userInbox', {status: 500});
  await open({as: 'prepaid'});
  await press(page, 'Notifications');
  await see(page, 'Your notifications couldn’t load.');
  sandbox.heal();
  await pressUntilSeen(page, 'Refresh', 'Read more');

  // Marking the message as read fails, but the message must open all the same.
  sandbox.fail('readMessage', ONCE);
  // A locator is looked up when it is used, so this one can be defined now and clicked after the
  // list has been reloaded.
  const welcome = page.getByRole('link', {name: /Welcome to the Orvane app/});
  await page.getByRole('button', {name: 'Read more'}).dblclick();
  await see(page, 'Link up to twenty of them');
  // Set while the message is open, so that the list fails on the way back to it.
  sandbox.fail('userInbox', {status: 500});
  await press(page, 'Close');
  await see(page, 'Your notifications couldn’t load.');
  // One request despite the double click, and the failed one has not been repeated by closing.
  assert.equal(sandbox.calls('readMessage').length, 1);
  sandbox.heal();

  await welcome.getByText('Welcome to the Orvane app').click();
  await press(page, 'Link a number');
  await arriveAt(page, 'LinkedNumbersScreen');
  // From here each Close goes back a single screen: linked numbers, message, list, home.
  await press(page, 'Close');
  await arriveAt(page, 'NotificationDetailsScreen');
  await press(page, 'Close');
  await arriveAt(page, 'NotificationScreen');
  await press(page, 'Close');
  // The unread count is part of the button's accessible name, so this waits for the count to be
  // brought up to date.
  await page.getByRole('button', {name: 'Notifications, 1 unread'}).waitFor();
});
