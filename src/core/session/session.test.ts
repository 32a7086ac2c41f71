import {demo, DEMO_PIN, sandbox} from '@test/sandbox';
import {pass, runOnFakeClock} from '@test/clock';
import {phone} from '@test/phone';
import {applyConfig, keepSessionOf, signInAs} from '@test/session';
import {linkNumber} from '@/core/account/changes';
import {restartWithLinkedNumber} from '@/core/account/useLinkedNumber';
import {getUser} from '@/core/api/user';
import {CREDENTIALS} from '@/core/config/holders';
import {queryClient} from '@/core/query/queryClient';
import {storage} from '@/core/storage/storage';
import {useAppStore} from '@/core/stores/useAppStore';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {useSession} from '@/core/stores/useSession';
import {biometryUserEnabled, nativeBiometrics} from './biometrics';
import {stampIdleDeadline} from './idleDeadline';
import {authNativeLogin} from './login';
import {getUserByEmailOrCell, resendActivation} from './lookups';
import {authNativeValidateToken, forceTokenRefresh, refreshToken} from './refresh';
import {isAdmitted, ROADS_INTO_SESSION, type Road} from './roads';
import {
  authNativeLoginSuccess,
  authNativeRemoveSessionToken,
  authNativeValidateSession,
  isSignedInAfterStart,
  startSession,
  triggerLoginRedirect,
} from './session';
import {
  authNativeGetAuthUserDetails,
  authNativeGetTokenFromStorage,
  authNativeSetTokenToStorage,
  isTokenFresh,
  readHeldTokens,
} from './tokens';
import {readUserSummary} from './userSummary';

const signedInUser = () => useAppStore.getState().appStoreZust.userData;
const refreshes = () => sandbox.calls('oauth/token').filter(({body}) => JSON.stringify(body).includes('refresh_token'));
const activities = () => sandbox.calls('events').map(({body}) => (body as {activity: string}).activity);
const logIn = (username: string, password = DEMO_PIN) => authNativeLogin({username, password});
const deadlineIn = (minutes: number) => JSON.stringify(new Date(Date.now() + minutes * 60_000));
const REVOKED = {status: 403, body: {error: 'invalid_grant'}};
/** Nothing of what the service said about the token is left to be shown. */
const TOKEN_REFUSED = {message: 'The service refused the token', response: undefined};
/** What may stand in a token's place. */
const NO_TOKENS = [null, '', 7, {}, 'busy'];
const PAST_DEADLINE = '"2020-01-01T10:00:00+02:00"';

function keepExpiringSession(seconds: number) {
  const usualSeconds = sandbox.state.tokenSeconds;
  sandbox.state.tokenSeconds = seconds;
  const tokens = keepSessionOf('prepaid');
  sandbox.state.tokenSeconds = usualSeconds;
  return tokens;
}

runOnFakeClock();
beforeEach(applyConfig);
afterEach(() => jest.restoreAllMocks());

describe('PIN login', () => {
  test.each(['0830000001', ' 083 000 0001', '27830000001', '+27 83 000 0001', '830000001'])(
    'knows the subscriber as "%s"',
    async spelling => {
      expect(await logIn(spelling)).toMatchObject({success: true, data: {default_number: '27830000001'}});
      expect(await getUserByEmailOrCell(spelling)).toMatchObject({error: false, data: {metaData: {registered: true}}});
      await resendActivation('', spelling);
      expect(sandbox.calls('resendEmail')[0]?.body).toEqual({username: '27830000001'});
    },
  );

  test.each([
    [demo.prepaid.username, 'SMS'],
    [demo.postpaid.username, 'eMail'],
  ])('locks %s out and has the reset sent by %s', async (username, channel) => {
    for (let attempt = 1; attempt < 5; attempt++) {
      expect(await logIn(username, '11111')).toMatchObject({error: true, data: 'Wrong username or PIN.'});
    }
    expect((await logIn(username, '11111')).data).toBe(
      `Too many incorrect attempts. Check ${channel} for steps to reset your PIN. If you haven't received it, tap "Forgot PIN".`,
    );
    await pass(50);
    expect(sandbox.state.outbox).toMatchObject([{subject: 'Reset your PIN'}]);
  });

  test.each(['offline', 'html', 'empty'] as const)('takes no %s reply for a login', async reply => {
    sandbox.fail('oauth/token', {reply});
    expect(await logIn(demo.prepaid.username)).toMatchObject({error: true, data: 'Unexpected error occurred.'});
    expect(authNativeGetTokenFromStorage()).toBeUndefined();
  });

  test.each(['access_token', 'id_token'])('fails without a readable %s, and keeps what it had', async name => {
    biometryUserEnabled('set', true);
    for (const sent of NO_TOKENS) {
      sandbox.fail('oauth/token', {body: {...sandbox.tokensOf('prepaid'), [name]: sent}});
      expect(await logIn(demo.prepaid.username)).toMatchObject({error: true, data: 'Unexpected error occurred.'});
    }
    expect([authNativeGetTokenFromStorage(), biometryUserEnabled('get')]).toEqual([undefined, true]);
  });

  test('tells telemetry neither PIN nor tokens', async () => {
    await logIn(demo.prepaid.username, '97531');
    const first = (await logIn(demo.prepaid.username)).token;
    const second = await forceTokenRefresh();
    await refreshToken({...second, refresh_token: ''});
    await pass(50);

    expect(activities()).toEqual(['UserLogin', 'UserLogin', 'UserRefreshToken', 'InvaildRefreshToken']);
    const events = sandbox.calls('events');
    expect(events[0]).toMatchObject({
      status: 202,
      body: {userId: '+27830000001', dependency: {dependencyStatusCode: '403'}},
    });
    const told = JSON.stringify(events.map(({body}) => ({...(body as object), transactionId: ''})));
    for (const secret of ['97531', DEMO_PIN, 'eyJ', first?.refresh_token]) expect(told).not.toContain(secret);
  });
});

describe('refresh', () => {
  test.each([
    [31, 0],
    [30, 1],
  ])('with %i seconds left, parallel calls cost %i', async (seconds, count) => {
    jest.spyOn(Date, 'now').mockReturnValue(1_900_000_000_000);
    const {refresh_token} = keepExpiringSession(seconds);
    await Promise.all([getUser(), getUser(), getUser()]);

    expect(refreshes()).toHaveLength(count);
    const stored = authNativeGetTokenFromStorage();
    expect(stored?.refresh_token).toBe(refresh_token);
    expect(sandbox.calls('fetchUser').map(call => call.headers.authorization)).toEqual(
      Array(3).fill(`Bearer ${stored?.access_token}`),
    );
  });

  test.each([
    ['is missing', undefined, 'InvaildRefreshToken'],
    ['is refused', 'revoked', 'UserRefreshToken'],
  ])('an expired set whose refresh token %s sends the call and settles', async (_case, refresh_token, activity) => {
    authNativeSetTokenToStorage({...keepExpiringSession(-60), refresh_token});
    await expect(getUser()).rejects.toMatchObject(TOKEN_REFUSED);
    await pass(100);
    expect(activities()).toEqual([activity]);
    expect(sandbox.calls('events')[0]?.headers.authorization).toBeUndefined();
  });

  test.each([
    ['right', 0],
    ['three hours slow', -3],
    ['three hours fast', 3],
  ])("a token's life counts from its arrival, on a clock that is %s", (_case, hoursOff) => {
    const received_at = Date.now() + hoursOff * 3_600_000;
    const tokens = {...sandbox.tokensOf('prepaid'), received_at};
    const isFreshAfter = (seconds: number) => {
      jest.spyOn(Date, 'now').mockReturnValue(received_at + seconds * 1000);
      return isTokenFresh(tokens);
    };
    const life = sandbox.state.tokenSeconds;
    // The last one: the clock was set back since.
    expect([0, life - 31, life - 30, -60].map(isFreshAfter)).toEqual([true, true, false, false]);
  });

  test('calls that are refused with 401 are made once more, all with one new token', async () => {
    await signInAs('prepaid');
    sandbox.fail('fetchUser', {status: 401, times: 3});
    const users = await Promise.all([getUser(), getUser(), getUser()]);
    expect([users.every(Boolean), sandbox.calls('fetchUser').length, refreshes().length]).toEqual([true, 6, 1]);

    sandbox.fail('fetchUser', {status: 401});
    await expect(getUser()).rejects.toMatchObject(TOKEN_REFUSED);
    expect([sandbox.calls('fetchUser').length, refreshes().length]).toEqual([8, 2]);
  });

  test('an identity token that has run out before the access token is renewed before it is sent', async () => {
    sandbox.state.tokenSeconds = 48 * 3600;
    await signInAs('prepaid');
    jest.setSystemTime(Date.now() + 24 * 3_600_000);
    expect(await linkNumber.send('true')).toMatchObject({redirect: true});
    expect([sandbox.calls('linkAccount').length, refreshes().length]).toEqual([1, 1]);
  });

  test('a call that waits for a new token is not sent once the user has signed out', async () => {
    sandbox.state.tokenSeconds = 1;
    await signInAs('prepaid');
    sandbox.fail('oauth/token', {delay: 100});
    void getUser();
    await pass(20);
    await triggerLoginRedirect();
    await pass(150);
    expect([refreshes().length, sandbox.calls('fetchUser')]).toEqual([1, []]);
  });

  test.each<[string, boolean, () => void]>([
    ['revokes the tokens, as after a new PIN', false, () => sandbox.state.refreshTokens.clear()],
    ['is down', true, () => sandbox.fail('oauth/token', {status: 503})],
    [
      'has never given a refresh token',
      false,
      () => {
        authNativeSetTokenToStorage({...readHeldTokens(), refresh_token: undefined});
        jest.setSystemTime(Date.now() + 1000);
      },
    ],
    [
      'revokes tokens that another window has just replaced',
      true,
      () => {
        sandbox.fail('oauth/token', {...REVOKED, delay: 50, times: 1});
        setTimeout(() => keepSessionOf('prepaid'));
      },
    ],
  ])('while the identity provider %s, the user stays signed in: %s', async (_case, stays, happen) => {
    sandbox.state.tokenSeconds = 1;
    await signInAs('prepaid');
    happen();
    void getUser().catch(() => 'no user');
    await pass(150);
    expect([isAdmitted(), signedInUser() !== null]).toEqual([stays, stays]);
  });

  test.each(['access_token', 'id_token'])('an answer without a readable %s leaves the numbers', async name => {
    await signInAs('business');
    const {id_token, refresh_token} = readHeldTokens();
    for (const sent of NO_TOKENS) {
      sandbox.fail('oauth/token', {body: {...sandbox.tokensOf('business'), refresh_token: {}, [name]: sent}});
      await authNativeValidateSession();
      expect(readHeldTokens()).toMatchObject({id_token, refresh_token, isRenewalOwed: name === 'access_token'});
    }
    expect(signedInUser()?.linkedCustomers).toHaveLength(2);
  });

  const renewals: Record<string, () => Promise<unknown>> = {
    'a start': startSession,
    'a change to the business profile': () => authNativeValidateSession('EBU'),
    'a linked number': restartWithLinkedNumber,
  };

  test.each(
    Object.keys(renewals).flatMap(name => [
      [name, 'has no network', {reply: 'offline'}, true] as const,
      [name, 'meets a service that is down', {status: 503}, true] as const,
      [name, 'is turned away by mistake', {status: 403}, true] as const,
      [name, 'finds the tokens revoked', REVOKED, false] as const,
    ]),
  )('%s that %s: the user stays signed in: %4$s', async (name, _case, fault, stays) => {
    sandbox.state.tokenSeconds = 1;
    await signInAs('business');
    sandbox.fail('oauth/token', fault);
    await renewals[name]?.();
    expect([isAdmitted(), signedInUser() !== null, refreshes().length]).toEqual([stays, stays, 1]);
    expect(phone.restarts).toBe(stays && name === 'a linked number' ? 1 : 0);
    if (name.includes('business') && stays) expect(signedInUser()?.defaultLinkedNumber?.user_type).toBe('EBU');
  });

  test('a user without a number, and so in the business profile, goes on in the one of a number linked since', async () => {
    await signInAs('unlinked');
    Object.assign(sandbox.user('unlinked'), {numbers: ['27830000021'], defaults: {CBU: '27830000021'}});
    await authNativeValidateSession();
    expect(signedInUser()?.defaultLinkedNumber?.msisdn).toBe('27830000021');
  });

  test('a start that renews its tokens while another window signs somebody else in opens for that user', async () => {
    keepExpiringSession(-60);
    sandbox.fail('oauth/token', {delay: 100});
    const starting = startSession();
    await pass(50);
    const {refresh_token} = keepSessionOf('postpaid');
    await pass(100);
    await starting;
    expect(signedInUser()?.email).toBe(demo.postpaid.username);
    expect(authNativeGetTokenFromStorage()?.refresh_token).toBe(refresh_token);
  });

  test("a late one never replaces the next user's tokens, nor signs that user out", async () => {
    await signInAs('prepaid');
    sandbox.fail('oauth/token', {delay: 150, times: 1});
    const late = Promise.all([authNativeValidateSession(), authNativeValidateToken(true), restartWithLinkedNumber()]);
    await pass(20);
    await triggerLoginRedirect();
    await signInAs('postpaid');
    await pass(150);

    expect((await late)[1].isValidSession).toBe(true);
    expect(authNativeGetAuthUserDetails().email).toBe(demo.postpaid.username);
    expect(authNativeGetTokenFromStorage()).toEqual(CREDENTIALS.value);
    expect(signedInUser()?.email).toBe(demo.postpaid.username);
  });

  test('a late one does not bring a removed session back', async () => {
    await signInAs('prepaid');
    const late = forceTokenRefresh();
    authNativeRemoveSessionToken();
    expect(await late).toBeNull();
    expect([authNativeGetTokenFromStorage(), readUserSummary(), CREDENTIALS.value]).toEqual([undefined, undefined, {}]);
  });
});

describe('start', () => {
  test.each([
    ['prepaid', 'CBU', '27830000001'],
    ['unlinked', 'EBU', undefined],
  ] as const)('the kept session of %s goes on as %s without a request', async (name, profile, msisdn) => {
    keepSessionOf(name);
    await startSession();
    expect(signedInUser()?.sub).toBe(`auth0|${name}`);
    expect(signedInUser()?.defaultLinkedNumber?.msisdn).toBe(msisdn);
    expect(useCustomerProfileType.getState().customerProfileType).toBe(profile);
    expect(sandbox.calls('oauth/token')).toEqual([]);
  });

  test.each<[string, () => unknown]>([
    ['a log-out', () => storage.set('USER_LOGGED_OUT', true)],
    ['too long a pause', () => phone.asyncStore.set('SESSION_TIMEOUT', PAST_DEADLINE)],
    ['a clock that was set back', () => phone.asyncStore.set('SESSION_TIMEOUT', deadlineIn(6))],
    ...['5', '{', 'null', '"soon"'].map((text): [string, () => unknown] => [
      `the deadline ${text}`,
      () => phone.asyncStore.set('SESSION_TIMEOUT', text),
    ]),
    ['damage to the stored text', () => storage.set('AUTH_TOKEN', '{')],
    ['damage to the token', () => authNativeSetTokenToStorage({access_token: 'x', refresh_token: 'y'})],
  ])('after %s it ends at the login flow', async (_case, happen) => {
    keepSessionOf('prepaid');
    happen();
    const answerForLinks = isSignedInAfterStart();
    await startSession();
    expect([useSession.getState().isSessionValid, signedInUser(), await answerForLinks]).toEqual([true, null, false]);
  });

  test.each<[string, () => unknown]>([
    ['a log-out', () => storage.set('USER_LOGGED_OUT', true)],
    ['too long a pause', () => phone.asyncStore.set('SESSION_TIMEOUT', PAST_DEADLINE)],
  ])('after %s the login comes without a call, and with the tokens for a finger', async (_case, happen) => {
    phone.biometrics = 'passes';
    const {access_token} = keepExpiringSession(-60);
    happen();
    await startSession();
    expect([refreshes(), CREDENTIALS.value?.access_token]).toEqual([[], access_token]);
  });

  test.each([
    ['the longer idle time of an emulator', true, 1439],
    ['a clock that was set right by some seconds', false, 5.4],
  ])('%s does not end the session', async (_case, isEmulator, minutes) => {
    phone.device.isEmulator = isEmulator;
    phone.asyncStore.set('SESSION_TIMEOUT', deadlineIn(minutes));
    keepSessionOf('prepaid');
    await startSession();
    expect(signedInUser()?.sub).toBe('auth0|prepaid');
  });

  test('a passed deadline is used up even when there are no tokens', async () => {
    phone.asyncStore.set('SESSION_TIMEOUT', PAST_DEADLINE);
    await startSession();
    expect(phone.asyncStore.get('SESSION_TIMEOUT')).toBe('""');
  });
});

describe('sign-out', () => {
  test('keeps what biometric login needs and drops what was loaded for the user', async () => {
    await signInAs('prepaid');
    queryClient.setQueryData(['dashboard', '27830000001'], {});
    phone.asyncStore.set('AppletWidget_Kuvo', '{"value":12}');
    await triggerLoginRedirect();

    expect(authNativeGetTokenFromStorage()).toBeDefined();
    expect(readUserSummary()?.authId).toBe('+27830000001');
    expect(signedInUser()).toBeNull();
    expect(queryClient.getQueryCache().getAll()).toEqual([]);
    expect(phone.asyncStore.has('AppletWidget_Kuvo')).toBe(false);
  });

  test.each([
    ['in the middle of', false],
    ['right after', true],
  ])('%s a sign-in it has the last word', async (_case, isComplete) => {
    await logIn(demo.prepaid.username);
    const signingIn = authNativeLoginSuccess();
    if (isComplete) await signingIn;
    await Promise.all([signingIn, triggerLoginRedirect(), pass(550)]);
    expect([signedInUser(), storage.getBoolean('USER_LOGGED_OUT')]).toEqual([null, true]);
  });

  test('the next sign-in lifts it, and leaves a deadline written since', async () => {
    await triggerLoginRedirect();
    await signInAs('prepaid');
    const deadline = await stampIdleDeadline();
    await pass(550);
    expect(storage.getBoolean('USER_LOGGED_OUT')).toBe(false);
    expect(phone.asyncStore.get('SESSION_TIMEOUT')).toBe(JSON.stringify(deadline));
  });
});

describe('roads into a session, after a sign-out', () => {
  function meetPrompt(answer: typeof phone.biometrics, isEnabled: boolean) {
    phone.biometrics = answer;
    biometryUserEnabled('set', isEnabled);
    return nativeBiometrics('authenticate');
  }

  const walks: Record<Road, () => Promise<unknown>> = {
    pin: () => logIn(demo.prepaid.username),
    biometrics: () => meetPrompt('passes', true),
    alreadySignedIn() {
      storage.set('USER_LOGGED_OUT', false);
      return startSession();
    },
  };

  beforeEach(async () => {
    await signInAs('prepaid');
    await triggerLoginRedirect();
  });

  test.each(Object.keys(ROADS_INTO_SESSION) as Road[])('%s leads in', async road => {
    await walks[road]();
    await authNativeValidateSession();
    expect(await isSignedInAfterStart()).toBe(true);
  });

  test.each<[string, () => unknown]>([
    ['a link or a page by itself', () => {}],
    ['a restart', startSession],
    ['a wrong PIN', () => logIn(demo.prepaid.username, '11111')],
    ['a cancelled prompt', () => meetPrompt('cancels', true)],
    ['a prompt that cannot run', () => meetPrompt('fails', true)],
    ['a finger, when biometric login is off', () => meetPrompt('passes', false)],
  ])('%s does not', async (_case, attempt) => {
    await attempt();
    await authNativeValidateSession();
    await authNativeLoginSuccess();
    expect(signedInUser()).toBeNull();
    expect(refreshes()).toEqual([]);
  });

  test("biometric login outlasts its owner's PIN login, but not another person's", async () => {
    biometryUserEnabled('set', true);
    await logIn(demo.prepaid.username);
    expect(biometryUserEnabled('get')).toBe(true);
    await logIn(demo.postpaid.username);
    expect(biometryUserEnabled('get')).toBe(false);
  });
});
