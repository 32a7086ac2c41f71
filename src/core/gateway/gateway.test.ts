import {sandbox} from '@test/sandbox';
import {pass, runOnFakeClock} from '@test/clock';
import {signInAs} from '@test/session';
import {getUserApplets} from '@/core/api/applets';
import {getDashboard} from '@/core/api/balance';
import {deleteCardDetails, getCardDetails, getPdfBase64} from '@/core/api/billing';
import {getInboxNotifications, sendFCMToken} from '@/core/api/notification';
import type {DeviceRegistration} from '@/core/api/records/notification';
import type {HomeInternetLead} from '@/core/api/records/plans';
import {createLead, getSubscriptionPromoQuery, getTokenforLeadCreation} from '@/core/api/subscription';
import {getRegistrationStatus, userLinkedNumbers} from '@/core/api/user';
import {NotSentError} from '@/core/gateway/request';
import {log} from '@/core/log';
import {authNativeSetTokenToStorage, readHeldTokens} from '@/core/session/tokens';
import {settings} from '@/core/settings';
import {useErrors} from '@/core/stores/useErrors';
import {useViewState} from '@/core/stores/useViewState';
import {sendEvents} from '@/core/telemetry/events';

const MSISDN = '27830000001';

runOnFakeClock();
beforeEach(() => signInAs('prepaid'));

test("a call's key replaces the gateway's, and false or absent values send no header", async () => {
  sandbox.fail('applets', {body: {applets: []}});
  await getUserApplets('083 000 0001', {
    subscriber: {customerSegment: 'CBU', subscriberType: 'PREPAID', isSharwellMaster: true, isSharwellMember: false},
  });
  const {headers} = sandbox.calls('applets')[0] ?? {};
  expect(headers).toMatchObject({
    'x-api-key': settings.KXL_API_KEY,
    'x-customer-id': MSISDN,
    'x-sharwell-master': 'true',
    'content-type': 'application/json',
  });
  expect(headers).not.toHaveProperty('x-sharwell-member');
  expect(headers).not.toHaveProperty('x-priceplan-id');
});

test("the user's token goes neither to the lead service nor with calls made before sign-in", async () => {
  const {token = ''} = (await getTokenforLeadCreation({}, '1700000000000')) ?? {};
  const lead = {customerContactNumber: MSISDN, leadType: 'Home'} as HomeInternetLead;
  expect(await createLead(lead, token)).toEqual({statusCode: 0});

  await getRegistrationStatus(MSISDN);
  expect(sandbox.calls('registrationStatus')[0]?.headers).not.toHaveProperty('authorization');
});

test('a flag that came as a text is read as one, and a text that holds such a word stays', async () => {
  const subscriber = {isSharwellMaster: 'false', isSharwellMember: 'true', pricePlan: {name: 'Say "true": "false"'}};
  sandbox.fail('dashboard', {body: {subscriber}});
  expect(await getDashboard(MSISDN)).toEqual({
    subscriber: {...subscriber, isSharwellMaster: false, isSharwellMember: true},
  });

  // A message goes back to the service as it came.
  const message = {status: {name: 'NEW'}, isSilent: 'true'};
  sandbox.fail('userInbox', {body: [message]});
  expect(await getInboxNotifications([{msisdn: MSISDN}])).toEqual([message]);
});

test.each(['', '0830000001', '2783000000'])('nothing is sent about the number "%s"', async msisdn => {
  await expect(getDashboard(msisdn)).rejects.toBeInstanceOf(NotSentError);
  expect(sandbox.calls('dashboard')).toEqual([]);
});

test('values are encoded, the subject loses its prefix, and a deletion has a body', async () => {
  sandbox.fail('*', {reply: 'empty'});
  await getPdfBase64(MSISDN, '../7?x').catch(() => 'no document');
  await getCardDetails(MSISDN, 'a&b=c', 'auth0|42');
  await deleteCardDetails(MSISDN, {cardNumber: '1234'});

  expect(sandbox.journal.filter(entry => entry.path.startsWith('/accounts'))).toMatchObject([
    {path: '/accounts/v1/document/..%2F7%3Fx'},
    {query: {ppid: 'a&b=c'}, headers: {'x-auth-id': '42'}},
    {method: 'DELETE', body: {cardNumber: '1234'}},
  ]);
});

test.each([
  ['an error status', {status: 500}],
  ['a web page', {reply: 'html'}],
  ['a body of the wrong kind', {body: 'busy'}],
  ['no connection', {reply: 'offline'}],
] as const)('%s is a failure that carries no token', async (_case, fault) => {
  jest.spyOn(log, 'warn').mockImplementation();
  sandbox.fail('*', fault);
  await expect(userLinkedNumbers('CBU', 'true')).rejects.toThrow();
  const error = await getDashboard(MSISDN).catch(failure => failure);
  expect(error).toBeInstanceOf(Error);
  expect(JSON.stringify(error)).not.toContain('Bearer');
  await expect(getInboxNotifications([{msisdn: MSISDN}])).rejects.toThrow();
});

test.each([
  ['a read', getDashboard],
  ['a read by POST', getSubscriptionPromoQuery],
])('%s that is never answered is given up after half a minute', async (_case, read) => {
  sandbox.fail('*', {reply: 'silence'});
  const outcome = expect(read(MSISDN)).rejects.toThrow(/timeout/);
  await jest.advanceTimersByTimeAsync(30_000);
  await outcome;
});

test('a notification call renews an expired token first, and a refusal is no success', async () => {
  jest.spyOn(log, 'warn').mockImplementation();
  const {tokenSeconds} = sandbox.state;
  sandbox.state.tokenSeconds = -1;
  authNativeSetTokenToStorage({...readHeldTokens(), access_token: sandbox.tokensOf('prepaid').access_token});
  sandbox.state.tokenSeconds = tokenSeconds;
  await getInboxNotifications([{msisdn: MSISDN}]);
  expect(sandbox.calls('userInbox')[0]?.status).toBe(200);

  sandbox.fail('devices', {status: 403, body: {data: 'refused'}});
  expect(await sendFCMToken({} as DeviceRegistration)).toBeNull();
});

test('maintenance turns calls away and raises the sheet', async () => {
  useErrors.getState().setisInMaintenanceMode(true);
  await expect(getRegistrationStatus(MSISDN)).rejects.toThrow('App is in maintenance mode');
  expect(useViewState.getState().viewState).toBe('error');
  expect(sandbox.calls('registrationStatus')).toEqual([]);
});

test.each([
  ['staging', true],
  ['production', false],
] as const)('a %s build reports to the staging telemetry: %s', async (ENV, isStaging) => {
  await pass(20);
  const built = {...settings};
  Object.assign(settings, {ENV, TELEMETRY_STAGING_URL: `${settings.TELEMETRY_URL}staging/`});
  sendEvents({activity: 'UserDeviceInfo'});
  await pass(20);
  Object.assign(settings, built);
  expect(sandbox.journal.at(-1)?.path.endsWith('staging/events')).toBe(isStaging);
});
