import {createClient} from '@/core/gateway/createClient';
import {replyOfFailure} from '@/core/gateway/replies';
import type {Reply} from '@/core/gateway/request';
import {CLIENT_IP_ADDRESS} from '@/core/holders';
import {isRecord} from '@/core/json';
import {bearer, isTokenFresh, readHeldTokens} from '@/core/session/tokens';
import {settings} from '@/core/settings';
import {useAppStore} from '@/core/stores/useAppStore';
import {device} from '@/platform/device';
import {withoutSecrets} from './withoutSecrets';

export type EventDetails = {
  activity: string;
  /** Describes the request. A `username` in its `data` names the event's user. */
  requestBody?: unknown;
  /** Absent when the call got no answer. */
  responseBody?: {data?: unknown; status?: number; config?: {url?: string; method?: string}};
  osVersion?: string;
};

// Refreshes are reported here, so this client must never start one: a failing refresh would report itself for ever.
const Events = createClient({
  baseURL: () => settings.TELEMETRY_URL,
  headers: () => ({'x-api-key': settings.TELEMETRY_API_KEY}),
  authorization() {
    const {access_token} = readHeldTokens();
    try {
      return isTokenFresh(access_token) ? bearer(access_token) : undefined;
    } catch {
      return undefined;
    }
  },
});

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

let deviceMembers: ReturnType<typeof readDeviceMembers> | undefined;

function readDeviceMembers() {
  const facts = device.readFacts();
  const description = Object.fromEntries(REPORTED_FACTS.map(name => [name, facts[name]]));
  return {'X-Real-IP': CLIENT_IP_ADDRESS.value?.ip, clientDeviceInfo: {...description, version: facts.appVersion}};
}

function userOf(requestBody: unknown) {
  const username = isRecord(requestBody) && isRecord(requestBody.data) && requestBody.data.username;
  const user = useAppStore.getState().appStoreZust.userData;
  return username || user?.email || user?.phoneNumber || '';
}

function eventOf({activity, requestBody, responseBody: reply, osVersion}: EventDetails) {
  const userId = userOf(requestBody);
  const status = reply?.status?.toString();
  deviceMembers ??= readDeviceMembers();

  return {
    instrumentation: null,
    transactionId: String(Date.now()),
    dependency: {
      dependencyResponseBody: withoutSecrets(reply?.data),
      dependencyTargetUrl: reply?.config?.url,
      dependencyStatusCode: status,
      clientRequestBody: null,
      dependencyStatus: status,
      dependencyMethod: reply?.config?.method,
    },
    activity,
    client: {
      clientId: '',
      osVersion,
      userId,
      msisdn: '',
      platform: 'android',
      userAgent: '',
      clientMethod: '',
      clientTargetUrl: reply?.config?.url,
      clientRequestBody: {password: '', username: ''},
      clientStatusCode: status,
      clientIPAddress: '',
      clientResponseBody: null,
      dependencyRequestBody: withoutSecrets(requestBody ?? {}),
      ...deviceMembers,
    },
    userId,
    from: 'NovaroMobileApp',
    name: activity,
  };
}

/** Reports to the telemetry service, with all credentials taken out. Nobody waits for it; a failed post is lost. */
export function sendEvents(details: EventDetails) {
  Promise.resolve()
    .then(() => Events.post('events', eventOf(details)))
    .catch(() => {});
}

/** Lets a call's outcome through and reports it, success or failure. */
export async function reported<Body>(activity: string, requestBody: unknown, call: Promise<Reply<Body>>) {
  try {
    const reply = await call;
    sendEvents({activity, requestBody, responseBody: reply});
    return reply;
  } catch (error) {
    sendEvents({activity, requestBody, responseBody: replyOfFailure(error)});
    throw error;
  }
}
