/*
 * Tests the sandbox from outside, with the HTTP calls an app would make: login and lockout, the
 * checks on headers, buying, and faults made on request. `gateway` sends a proper call by default,
 * and a test overrides just the part it is about. State is read or set directly where no call
 * would reach it, as with the outbox, the token's lifetime and the journal.
 */
import axios, {type AxiosRequestConfig} from 'axios';
import {DEMO_PIN, sandbox} from '@test/sandbox';
import {keys, SANDBOX_URL} from './keys';
import {findPlan, targetsOf} from './plans';

const MSISDN = '27830000001';

/**
 * Without a status check axios resolves for 4xx and 5xx too, so tests can compare the status and
 * need not catch errors.
 */
const send = (request: AxiosRequestConfig) => axios({baseURL: SANDBOX_URL, validateStatus: null, ...request});

const gateway = (url: string, {headers, ...request}: AxiosRequestConfig = {}) =>
  send({
    url,
    headers: {
      Authorization: `Bearer ${sandbox.tokensOf('prepaid').access_token}`,
      'X-API-KEY': keys.gateway,
      'X-Device-IpAddress': '',
      'X-Customer-Id': MSISDN,
      'X-API-VERSION': 2,
      ...headers,
    },
    ...request,
  });

/**
 * Sent as a form, with a plus before the number, whereas the gateway's headers carry the number
 * without one.
 */
const logIn = (password: string) =>
  send({
    method: 'POST',
    url: '/identity/oauth/token',
    headers: {'Content-Type': 'application/x-www-form-urlencoded'},
    data: String(
      new URLSearchParams({
        grant_type: 'password',
        username: `+${MSISDN}`,
        password,
        realm: 'orvaneid',
        audience: keys.audience,
        scope: 'openid offline_access',
        client_id: keys.clientId,
      }),
    ),
  });

test('five wrong PINs lock the right one out until the link of a reset is used', async () => {
  // Attempts one to four get 403; the fifth, on the next line, gets 429.
  for (let attempt = 1; attempt < 5; attempt++) expect((await logIn('11223')).status).toBe(403);
  expect((await logIn('11223')).status).toBe(429);
  expect((await logIn(DEMO_PIN)).data.error).toBe('too_many_attempts');

  const data = {client_id: keys.clientId, connection: 'orvaneid', email: `+${MSISDN}`};
  await send({method: 'POST', url: '/identity/dbconnections/change_password', data});
  // The PIN is set through the link from the outbox, and the login after it proves that the lock
  // is gone as well.
  await send({method: 'POST', url: sandbox.state.outbox[0]?.link, data: 'pin=13579'});
  expect((await logIn('13579')).status).toBe(200);
});

// Each row changes one header of a good call. The value `false` makes axios leave that header out
// altogether.
test.each([
  ['a proper call', {}, 200],
  ['no API key', {'X-API-KEY': false}, 400],
  ['a forged token', {Authorization: 'Bearer a.b.c'}, 401],
  ['a number in national form', {'X-Customer-Id': '0830000001'}, 400],
  ["somebody else's number", {'X-Customer-Id': '27830000002'}, 403],
  ['no version', {'X-API-VERSION': false}, 400],
])('the dashboard answers %s', async (_case, headers, status) => {
  expect((await gateway('/profile/v1/dashboard', {headers})).status).toBe(status);
});

test('a token that has run out is refused', async () => {
  // Set before the call, because `gateway` asks for its token anew each time.
  sandbox.state.tokenSeconds = 0;
  expect((await gateway('/profile/v1/dashboard')).status).toBe(401);
});

test('buying turns airtime into data, for as long as the airtime lasts', async () => {
  const data = {beneficiaryId: MSISDN, bundleId: 'D2', bundlePrice: {value: 49}, paymentMethod: 'airtime'};
  const buy = () => gateway('/payment/v1/payment', {method: 'POST', headers: {'X-Auth-Id': 'prepaid'}, data});
  // Two purchases at R49 leave R26,50, too little for a third, hence 402.
  expect([await buy(), await buy(), await buy()].map(reply => reply.status)).toEqual([200, 200, 402]);

  const [airtime, megabytes] = (await gateway('/profile/v1/dashboard')).data.unifiedBalances.mainBalances;
  expect(airtime.totalRemaining.displayName).toBe('R26,50');
  expect(megabytes.totalRemaining.displayName).toBe('4.30 GB');
});

test('a fault hits its operation as often as asked, and the journal shows it', async () => {
  // The balance call is another operation and passes. The first dashboard call uses up the single
  // fault, so the second succeeds.
  sandbox.fail('dashboard', {status: 503, times: 1});
  await gateway('/accounts/v1/kuvoBalance');
  await gateway('/profile/v1/dashboard');
  await gateway('/profile/v1/dashboard');
  expect(sandbox.journal.map(entry => entry.status)).toEqual([200, 503, 200]);

  // No answer ever comes, so it is the client's own limit of 20 ms that ends the call.
  sandbox.fail('*', {reply: 'silence'});
  await expect(gateway('/profile/v1/dashboard', {timeout: 20})).rejects.toThrow(/timeout/);
});

test('every number has a plan that can be looked up, and nobody is offered a closed one', () => {
  const owned = sandbox.state.lines.map(({plan}) => findPlan(plan.id));
  // Must come before the next check, which takes each plan as found.
  expect(owned).not.toContain(undefined);
  expect(owned.flatMap(plan => targetsOf(plan!)).filter(({isClosed}) => isClosed)).toEqual([]);
});
