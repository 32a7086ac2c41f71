/*
 * Watches service calls and posts what became of them as envelopes of one fixed shape. `reported`
 * awaits a call, hands its reply or failure to `sendEvents`, and passes the same outcome on to its
 * caller. `sendEvents` has `eventOf` fill in the default envelope and posts it through `Events`.
 * The user comes from the request or else from the app store's snapshot.
 */
import {createClient} from '@/core/gateway/createClient';
import {replyOfFailure} from '@/core/gateway/replies';
import type {Reply} from '@/core/gateway/request';
import {CLIENT_IP_ADDRESS} from '@/core/config/holders';
import {isRecord} from '@/core/helpers/json';
import {bearer, isTokenFresh, readHeldTokens} from '@/core/session/tokens';
import {settings} from '@/core/settings';
import {useAppStore} from '@/core/stores/useAppStore';
import {device} from '@/platform/device';
import {withoutSecrets} from './withoutSecrets';

type EventDetails = {
  activity: string;
  /** Describes the request. A `username` in its `data` names the event's user. */
  requestBody?: unknown;
  /** Absent when the call got no answer. */
  responseBody?: {data?: unknown; status?: number; config?: {url?: string; method?: string}};
  osVersion?: string;
};

// Refreshes are reported here, so this client must never start one: a failing refresh would report itself for ever.
export const Events = createClient({
  baseURL: () => (settings.ENV === 'staging' ? settings.TELEMETRY_STAGING_URL : settings.TELEMETRY_URL),
  headers: () => ({'x-api-key': settings.TELEMETRY_API_KEY}),
  authorize: send => send(readLiveAuthorization()),
});

/**
 * Gives undefined both for a token that is no longer fresh and for one that makes the check throw,
 * so `authorize` goes on to `send` either way and never turns to a refresh.
 */
function readLiveAuthorization() {
  const tokens = readHeldTokens();
  try {
    return isTokenFresh(tokens) ? bearer(tokens.access_token) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * A fact that is not listed here is not sent, except `appVersion`, which goes out as `version`.
 */
const REPORTED_FACTS = [
  'bundleId',
  'manufacturer',
  'systemName',
  'model',
  'brand',
  'device',
  'deviceID',
  'deviceType',
  'buildNumber',
  'product',
  'systemVersion',
] as const;

/**
 * Filled by the first envelope and not at import, then reused. If reading the facts throws, it
 * stays unset and the next event tries again.
 */
let deviceMembers: ReturnType<typeof readDeviceMembers> | undefined;

function readDeviceMembers() {
  const facts = device.readFacts();
  const description = Object.fromEntries(REPORTED_FACTS.map(name => [name, facts[name]]));
  return {'X-Real-IP': CLIENT_IP_ADDRESS.value?.ip, clientDeviceInfo: {...description, version: facts.appVersion}};
}

function userOf(requestBody: unknown) {
  // Anything but a record with a `data` record gives false, and an empty username counts as none,
  // so the next line falls back to the stored user's email, then the phone number.
  const username = isRecord(requestBody) && isRecord(requestBody.data) && requestBody.data.username;
  const user = useAppStore.getState().appStoreZust.userData;
  return username || user?.email || user?.phoneNumber || '';
}

/** The envelope of an event that says nothing yet but which device it comes from. */
export const getDefaultEventsData = () => ({
  instrumentation: null,
  transactionId: '',
  dependency: {
    dependencyResponseBody: {},
    dependencyTargetUrl: '',
    dependencyStatusCode: '',
    clientRequestBody: null,
    dependencyStatus: '',
    dependencyMethod: '',
  },
  activity: '',
  client: {
    clientId: '',
    osVersion: '',
    userId: '',
    msisdn: '',
    platform: '',
    userAgent: '',
    clientMethod: '',
    clientTargetUrl: '',
    clientRequestBody: {password: '', username: ''},
    clientStatusCode: '',
    clientIPAddress: '',
    clientResponseBody: null,
    dependencyRequestBody: {},
    ...(deviceMembers ??= readDeviceMembers()),
  },
  userId: '',
  from: 'NovaroMobileApp',
  name: '',
});

function eventOf({activity, requestBody, responseBody: reply, osVersion}: EventDetails) {
  const empty = getDefaultEventsData();
  const userId = userOf(requestBody);
  // A status of 404 becomes `'404'`. Without a reply it is undefined, and that replaces the
  // envelope's empty text.
  const status = reply?.status?.toString();

  // `dependency` and `client` need their own spread: a nested object replaces the default one
  // whole, and the device facts in `client` would be lost.
  return {
    ...empty,
    transactionId: String(Date.now()),
    dependency: {
      ...empty.dependency,
      dependencyResponseBody: withoutSecrets(reply?.data),
      dependencyTargetUrl: reply?.config?.url,
      dependencyStatusCode: status,
      dependencyStatus: status,
      dependencyMethod: reply?.config?.method,
    },
    activity,
    client: {
      ...empty.client,
      osVersion,
      userId,
      platform: 'android',
      clientTargetUrl: reply?.config?.url,
      clientStatusCode: status,
      dependencyRequestBody: withoutSecrets(requestBody ?? {}),
    },
    userId,
    name: activity,
  };
}

export type TelemetryEvent = ReturnType<typeof eventOf>;

/** Reports to the telemetry service, with all credentials taken out. Nobody waits for it; a failed post is lost. */
export function sendEvents(details: EventDetails) {
  // Building the event inside `then` sends an error from `eventOf` to the `catch` as well, so the
  // caller never sees it. The details are therefore read only after the caller's current
  // synchronous code: do not change them after passing them in.
  Promise.resolve()
    .then(() => Events.post('events', eventOf(details)))
    .catch(() => {});
}

export const useEvents = () => ({sendEvents});

/** Lets a call's outcome through and reports it, success or failure. */
export async function reported<Body>(activity: string, requestBody: unknown, call: Promise<Reply<Body>>) {
  try {
    const reply = await call;
    // Not awaited, so reporting does not delay the caller.
    sendEvents({activity, requestBody, responseBody: reply});
    return reply;
  } catch (error) {
    sendEvents({activity, requestBody, responseBody: replyOfFailure(error)});
    // The same error goes on, so the caller handles a failure as if the call were not wrapped.
    throw error;
  }
}
