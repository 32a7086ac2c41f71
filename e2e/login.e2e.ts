/*
 * Walks through login, registration, PIN reset, biometrics, logout and change of PIN, comparing
 * what the screen says with what the sandbox received. Messages that would reach a customer land
 * in the sandbox's outbox, and journeys follow the newest link from there without a mailbox or
 * phone. Several journeys start a leak watch before opening the app and finish by checking where
 * the PIN ended up. Journeys that log out use a wide window, since the logout button is in the
 * side bar.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {pressUntilSeen} from './controls';
import {demo, DEMO_PIN, eventually, journey, press, see} from './harness';
import {enterPin, enterUsername, field, isSignedIn, signIn, waitUntilSignedIn} from './signIn';

const NEW_PIN = '97531';
const WRONG_PIN = '80642';
/** Wide enough for the side bar, which holds "Log out". */
const WIDE = {width: 1000};

/**
 * Token requests of other grant types are left out, so the result counts PIN logins and not
 * renewals.
 */
const logins = (sandbox: Sandbox) =>
  (sandbox.bodiesOf('oauth/token') as Record<string, string>[]).filter(body => body.grant_type === 'password');

const stored = (page: Page, key: string) => page.evaluate(name => localStorage.getItem(name), key);

/**
 * Takes the newest message, so callers first wait for the screen to report the sending.
 */
const lastLink = (sandbox: Sandbox) => sandbox.state.outbox.at(-1)?.link ?? '';

/** Gives the browser a sensor whose prompts pass until told otherwise. */
const addSensor = (page: Page) =>
  page.addInitScript(`window.prompts = []; window.passes = true;
    window.orvaneBiometrics = {prompt: async message => (prompts.push(message), passes)};`);

/**
 * Redefines the property on the document itself and fires the event for each value, so listeners
 * see the page go and come back. It must be configurable, or the second definition, and any later
 * call, would throw.
 */
const leaveAndReturn = (page: Page) =>
  page.evaluate(`for (const value of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', {value, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }`);

async function logOut(page: Page) {
  // Polled because the flag may reach storage a little after the signed-in screen appears.
  await eventually(async () => assert.equal(await stored(page, 'IS_FIRST_TIME_USER'), 'false'));
  // Changing the hash alone does not load the document again, so values that a journey keeps on
  // the window survive this step.
  await page.evaluate(`location.hash = '?stack=SettingsStack&screen=AppThemeScreen'`);
  await see(page, 'System default');
  await press(page, 'Log out');
  await see(page, 'Privacy Policy');
}

/** Gives the check that a PIN went to the services that need it and nowhere else. */
function watchForLeaks(page: Page, sandbox: Sandbox) {
  // Console lines are gathered from this moment, so the watch has to start before the app opens.
  // Storage, address and journal are read when the returned check runs, and show what is there at
  // that time.
  const lines: string[] = [];
  page.on('console', message => lines.push(message.text()));
  return async (pin: string) => {
    const places = {
      console: lines,
      browser: await page.evaluate(
        '[{...localStorage}, {...sessionStorage}, document.cookie, history.state, location.href]',
      ),
      requests: sandbox.journal.filter(({path}) => !/(oauth\/token|signup|changePassword|reset)$/.test(path)),
    };
    // The word boundaries keep a PIN from matching inside a longer run of digits: 97531 is found
    // in "97531" but not in 1975312.
    for (const [name, content] of Object.entries(places)) {
      assert.doesNotMatch(JSON.stringify(content), new RegExp(`\\b${pin}\\b`), `the PIN is in the ${name}`);
    }
  };
}

journey('a first login by number', async ({page, sandbox, open}) => {
  const assertNowhere = watchForLeaks(page, sandbox);
  await open();
  await see(page, 'Register and get exclusive deals, like:');
  await press(page, 'Log in');
  await enterUsername(page, '053 000 0001');
  await see(page, 'Enter a valid Orvane number.');
  await enterUsername(page, '+27 83 000 0001');
  await see(page, /What's your PIN for\s083 000 0001\./);
  // A single entry proves that the number refused above was turned down before any look-up.
  assert.deepEqual(sandbox.customersOf('registrationStatus'), ['27830000001']);

  await enterPin(page, DEMO_PIN);
  await see(page, 'Enable biometrics on your device.');
  // The PIN has been accepted, but the session does not count as signed in until the biometrics
  // question is answered.
  assert.equal(await isSignedIn(page), false);
  await press(page, 'Skip');
  await waitUntilSignedIn(page);

  // Compares the whole body, so an added or missing field fails too. The user name carries a plus
  // sign that the look-up above does without.
  assert.deepEqual(logins(sandbox), [
    {
      grant_type: 'password',
      username: '+27830000001',
      password: DEMO_PIN,
      realm: 'orvaneid',
      openid: 'orvaneid',
      audience: 'orvane-gateway',
      scope: 'openid profile email phone offline_access',
      client_id: 'sandbox-app',
    },
  ]);
  assert.equal(sandbox.calls('linkAccount').length, 0);
  // Events may be sent after the screen has changed, hence the polling.
  await eventually(() => assert.match(JSON.stringify(sandbox.bodiesOf('events')), /UserLogin/));
  await assertNowhere(DEMO_PIN);
});

journey('a login by e-mail address, past a failed look-up and a typing error', async ({page, sandbox, open}) => {
  await open();
  await press(page, 'Log in');
  // Without a times limit this failure lasts until the heal below, so a repeated look-up would
  // fail as well.
  sandbox.fail('registrationStatus', {reply: 'offline'});
  await enterUsername(page, 'pieter@example.org');
  await see(page, 'Please try again later.');
  sandbox.heal();

  // Going back and continuing sends the same name again; this time the look-up answers, and finds
  // no profile.
  await press(page, 'Back');
  await press(page, 'Continue');
  await see(page, 'The profile linked to pieter@example.org was not found');
  await pressUntilSeen(page, 'Back', 'Log in with your Orvane number or eMail.');
  // The spaces and capitals are deliberate: the login request must carry the trimmed, lower-case
  // form.
  await enterUsername(page, ' Pieter@Example.com ');
  await enterPin(page, DEMO_PIN);
  await press(page, 'Skip');
  await waitUntilSignedIn(page);
  assert.equal(logins(sandbox)[0]?.username, 'pieter@example.com');
});

journey('five wrong PINs lock the account and send the steps to reset it', async ({page, sandbox, open}) => {
  const assertNowhere = watchForLeaks(page, sandbox);
  await open();
  await press(page, 'Log in');
  await enterUsername(page, demo.prepaid.username);
  // Attempts one to four give the ordinary message and empty the field; the fifth, after the loop,
  // gives the lock message.
  for (let attempt = 1; attempt < 5; attempt += 1) {
    await enterPin(page, WRONG_PIN);
    await see(page, 'Wrong username or PIN.');
    assert.equal(await field(page, 'PIN').inputValue(), '');
  }
  await enterPin(page, WRONG_PIN);
  await see(
    page,
    `Too many incorrect attempts. Check SMS for steps to reset your PIN. If you haven't received it, tap "Forgot PIN".`,
  );
  await eventually(() => assert.equal(sandbox.state.outbox.at(-1)?.to, '+27830000001'));
  // Exactly five requests: each entry was submitted once, and none was repeated behind the scenes.
  assert.deepEqual([logins(sandbox).length, await isSignedIn(page)], [5, false]);
  await assertNowhere(WRONG_PIN);
});

journey('registration by e-mail signs in on the return from the activation link', async ({page, sandbox, open}) => {
  const assertNowhere = watchForLeaks(page, sandbox);
  await open();
  await press(page, 'Register');
  await press(page, /^Can’t receive an SMS right now\?/);
  await field(page, 'eMail address').fill('Zola@Example.com');
  await field(page, 'Confirm eMail address').fill('zola@example.org');
  await press(page, 'Continue');
  await see(page, "Those eMails don't match. Try entering them again.");
  // Differs from the first field in capitals alone, which counts as a match.
  await field(page, 'Confirm eMail address').fill('zola@example.com');
  await press(page, 'Continue');

  // An ascending run is refused even though it is not one of the two examples in the message.
  await enterPin(page, '34567');
  await see(page, 'No basic sequences e.g. 12345 or 54321');
  assert.equal(await page.getByRole('button', {name: 'Continue'}).isDisabled(), true);
  await field(page, 'PIN').fill(NEW_PIN);
  await press(page, 'Continue');
  await see(page, 'An activation link has been sent to zola@example.com and is valid for 48 hours.');
  // The user name is derived from the lower-case address, with the connection name between
  // underscores in place of the at sign.
  assert.deepEqual(sandbox.bodiesOf('signup'), [
    {
      client_id: 'sandbox-app',
      connection: 'orvaneid',
      email: 'zola@example.com',
      username: 'zola_orvaneid_example.com',
      password: NEW_PIN,
    },
  ]);
  assert.equal(sandbox.state.outbox.length, 1);

  // The account is not active yet, so this return must not cause a login; the empty list of logins
  // below confirms it.
  await leaveAndReturn(page);
  await press(page, 'Resend');
  // Accepts 50 to 69 seconds, since the countdown may have moved on before it is read.
  await see(page, /Resend available in: [56]\ds/);
  assert.deepEqual([sandbox.bodiesOf('resendEmail'), logins(sandbox)], [[{username: 'zola@example.com'}], []]);

  // Follows the link outside the browser, so the page learns of the activation through the return
  // that comes next.
  await sandbox.fetch(new Request(lastLink(sandbox)));
  await leaveAndReturn(page);
  await press(page, 'Skip');
  await waitUntilSignedIn(page);
  assert.match(JSON.stringify(sandbox.bodiesOf('events')), /UserSignUp/);
  await assertNowhere(NEW_PIN);
});

journey(
  'registration by number links it, and the next login greets that number',
  async ({page, sandbox, open}) => {
    await open();
    await press(page, 'Register');
    await press(page, /^Have an Orvane number\?/);
    await field(page, 'Orvane number').fill('+27 83 000 0021');
    await field(page, 'Confirm Orvane number').fill('27830000021');
    await press(page, 'Continue');
    await enterPin(page, NEW_PIN);
    await press(page, 'Continue');
    await see(page, 'An activation link has been sent to 083 000 0021');

    await sandbox.fetch(new Request(lastLink(sandbox)));
    await leaveAndReturn(page);
    await press(page, 'Skip');
    await waitUntilSignedIn(page);
    // Unlike the plain login of an existing customer, a registration by number makes one call to
    // link it.
    assert.deepEqual([logins(sandbox)[0]?.username, sandbox.calls('linkAccount').length], ['+27830000021', 1]);

    await logOut(page);
    // No user name is entered here: the number from before the logout is remembered.
    await press(page, 'Log in');
    await see(page, /What's your PIN for\s083 000 0021\./);
  },
  WIDE,
);

journey('a forgotten PIN is reset, and a reset that failed is not called sent', async ({page, sandbox, open}) => {
  // The fake clock has to be in place before the app starts its timers, or the jump below would
  // not move them.
  await page.clock.install();
  await open();
  await press(page, 'Log in');
  await enterUsername(page, demo.prepaid.username);
  // Fails once, so the resend goes through without a heal.
  sandbox.fail('change_password', {status: 429, body: {description: 'Too many requests.'}, times: 1});
  await press(page, 'Forgot PIN');
  await see(page, 'Too many requests.');
  assert.equal(await page.getByText(/were sent to|Log in with new PIN/).count(), 0);

  // Moves the page's timers on by 61 seconds at once, which gets past the wait before "Resend" can
  // be used.
  await page.clock.runFor(61_000);
  await press(page, 'Resend');
  await see(page, 'Check your SMS.');
  const request = {client_id: 'sandbox-app', email: '+27830000001', connection: 'orvaneid'};
  // The failed try and the resend send identical requests.
  assert.deepEqual(sandbox.bodiesOf('change_password'), [request, request]);

  // Posts the new PIN as a form to the link from the message, standing in for the reset page.
  await sandbox.fetch(new Request(lastLink(sandbox), {method: 'POST', body: `pin=${NEW_PIN}`}));
  await press(page, 'Log in with new PIN');
  await enterPin(page, NEW_PIN);
  await press(page, 'Skip');
  await waitUntilSignedIn(page);
});

journey(
  'a finger brings its owner back, but not into the account of the next user',
  async ({page, sandbox, open}) => {
    // Init scripts apply to documents loaded afterwards, so the sensor is added before the app
    // opens.
    await addSensor(page);
    await open();
    await press(page, 'Log in');
    await enterUsername(page, demo.prepaid.username);
    await enterPin(page, DEMO_PIN);
    await see(page, 'You can enable biometrics anytime under your profile section.');
    await press(page, 'Enable');
    await logOut(page);

    await press(page, 'Log in');
    await waitUntilSignedIn(page);
    // One prompt and still one PIN login: the second sign-in came from the sensor, without sending
    // the PIN again.
    assert.deepEqual([await page.evaluate('prompts'), logins(sandbox).length], [['Authenticate to sign in.'], 1]);
    await logOut(page);

    // A prompt that does not pass falls back to the PIN page of the remembered user.
    await page.evaluate('passes = false');
    await press(page, 'Log in');
    await see(page, /What's your PIN for\s083 000 0001\./);
    await press(page, 'Sign in with different details');
    await enterUsername(page, demo.postpaid.username);
    await enterPin(page, DEMO_PIN);
    await see(page, 'Log in faster with biometrics.');
    await press(page, 'Skip');
    await waitUntilSignedIn(page);
    await logOut(page);

    // The sensor would pass again and its record is emptied, so the empty list below means that it
    // was not even asked. The last user skipped biometrics, and the first user's consent must not
    // carry over.
    await page.evaluate('passes = true; prompts = []');
    await press(page, 'Log in');
    await see(page, /What's your PIN for\spieter@example\.com\./);
    assert.deepEqual([await page.evaluate('prompts'), await isSignedIn(page)], [[], false]);
  },
  WIDE,
);

journey(
  'after logging out no link signs anybody in',
  async ({page, sandbox, open}) => {
    await open();
    await signIn(page, 'prepaid');
    await logOut(page);

    // These links look like the return from linking a number, with each of its outcomes; none may
    // bring the session back.
    for (const status of ['cancel', 'error', 'success']) {
      await open({path: `/?activeState=linking&status=${status}`});
      await see(page, 'Privacy Policy');
    }
    // The same kind of link now reaches an app that is already running, by way of the hash.
    await page.evaluate(`location.hash = '?activeState=linking&status=cancel'`);
    await press(page, 'Log in');
    await see(page, /What's your PIN for\s083 000 0001\./);
    // The single token request is that of the first sign-in.
    assert.deepEqual([sandbox.calls('oauth/token').length, await isSignedIn(page)], [1, false]);

    await enterPin(page, DEMO_PIN);
    await waitUntilSignedIn(page);
  },
  WIDE,
);

journey(
  'logging out ends the session of every window, and leaves the next user to the window of the login',
  async ({page, sandbox, open}) => {
    await open();
    await signIn(page, 'prepaid');
    // Pages of one context share localStorage, so the second window is signed in without a login
    // of its own.
    const other = await page.context().newPage();
    await other.goto(page.url());
    await see(other, '083 000 0001');

    await logOut(page);
    await see(other, 'Privacy Policy');
    assert.equal(await stored(page, 'orvane.secure\\AUTH_TOKEN'), null);

    // Marks the place in the journal, so that requests made before the logout are not held against
    // the windows.
    const before = sandbox.journal.length;
    await press(page, 'Log in');
    await press(page, 'Sign in with different details');
    await enterUsername(page, demo.postpaid.username);
    await enterPin(page, DEMO_PIN);
    await press(page, 'Skip');
    await waitUntilSignedIn(page);
    await see(page, '083 000 0002');
    // Coming to the front must neither sign this window in as the new user nor end that user's
    // session in the other.
    await leaveAndReturn(other);
    await see(other, 'Privacy Policy');
    assert.equal(await isSignedIn(page), true);
    // Covers both windows: after the logout no request may still carry the first customer's
    // number.
    const customers = sandbox.journal.slice(before).map(({headers}) => headers['x-customer-id']);
    assert.equal(customers.includes('27830000001'), false);
  },
  WIDE,
);

journey('a change of PIN is refused, then accepted', async ({page, sandbox, open}) => {
  const assertNowhere = watchForLeaks(page, sandbox);
  await open({as: 'prepaid', path: '/?stack=SettingsStack&screen=ChangePinScreen'});
  await enterPin(page, '27770');
  await see(page, "Can't have the same number 3 times in a row.");
  assert.equal(await field(page, 'PIN').inputValue(), '');

  // Meets the page's own rules, so the refusal comes after "Update" is pressed and not while
  // typing.
  await enterPin(page, DEMO_PIN);
  await press(page, 'Update');
  await see(page, 'You have used this PIN before.');
  assert.equal(await page.getByText('PIN changed.').count(), 0);

  await field(page, 'PIN').clear();
  await field(page, 'PIN').pressSequentially(NEW_PIN);
  await pressUntilSeen(page, 'Update', 'PIN changed.');
  const {access_token} = JSON.parse((await stored(page, 'orvane.secure\\AUTH_TOKEN')) ?? '{}');
  const change = sandbox.calls('changePassword').at(-1);
  // The token travels in the body, and the check below makes sure that it is not sent as a header
  // as well.
  assert.deepEqual(change?.body, {password: NEW_PIN, token: `Bearer ${access_token}`});
  assert.deepEqual([change.headers.authorization, change.headers['x-api-key']], [undefined, undefined]);
  assert.equal(sandbox.user('prepaid').pin, NEW_PIN);

  await press(page, 'Done');
  // Lets the form close first, so the leak check looks at what remains after the PIN page has
  // gone.
  await page.getByRole('button', {name: 'Update'}).waitFor({state: 'detached'});
  await assertNowhere(NEW_PIN);
});
