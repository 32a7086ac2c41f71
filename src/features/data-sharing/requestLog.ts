import {remoteValue} from '@/core/config/appConfig';
import {replyOfFailure} from '@/core/gateway/replies';
import type {Reply} from '@/core/gateway/request';
import {log} from '@/core/log';
import {settings} from '@/core/settings';
import {statusOf} from './records';

export type LoggedCall = {
  method: 'GET' | 'POST';
  endpoint: string;
  /** Besides those of the client. */
  headers?: Record<string, string>;
  body?: object;
  startedAt: number;
};

/** Numbers and answers are for developers only, so a production build does not even write them out. */
const ENABLE_LOGGING = settings.ENV !== 'production';

/** Stands in the command while the configuration names no address. */
const UNKNOWN_ADDRESS = 'https://datashare.invalid/';

const entryOf = ({method, endpoint}: LoggedCall, facts: object) =>
  JSON.stringify({method, endpoint, ...facts, timestamp: new Date().toISOString()}, null, 2);

const elapsed = ({startedAt}: LoggedCall) => `${Date.now() - startedAt}ms`;

const quoted = (text: string) => `'${text.replaceAll("'", "'\\''")}'`;

/** A command that repeats the request, without its credentials. */
function generateCurl({method, endpoint, headers, body}: LoggedCall) {
  const allHeaders = {
    'Content-Type': 'application/json',
    transactionId: String(Date.now()),
    sourceIdentifier: settings.DATASHARE_SOURCE_IDENTIFIER || 'NVOrvaneApp',
    ...headers,
  };
  return [
    `curl -X ${method} ${quoted(`${remoteValue('BASE_URL_DATASHARE') || UNKNOWN_ADDRESS}${endpoint}`)}`,
    ...Object.entries(allHeaders).map(([name, value]) => `-H ${quoted(`${name}: ${value}`)}`),
    ...(body ? [`-d ${quoted(JSON.stringify(body))}`] : []),
  ].join(' \\\n  ');
}

export function logRequest(call: LoggedCall) {
  if (!ENABLE_LOGGING) return;
  log.info('📤 [DataShare API] REQUEST:', entryOf(call, {requestData: call.body ?? call.headers}));
}

export function logResponse(call: LoggedCall, {status, data}: Reply) {
  if (!ENABLE_LOGGING) return;
  log.info('📥 [DataShare API] RESPONSE:', entryOf(call, {status, responseTime: elapsed(call), responseData: data}));
}

export function logError(call: LoggedCall, failure: unknown) {
  if (!ENABLE_LOGGING) return;
  const {status, data} = replyOfFailure(failure) ?? {};
  const error = {message: failure instanceof Error ? failure.message : '', status, ...statusOf(data), data};
  log.error('❌ [DataShare API] ERROR:', entryOf(call, {responseTime: elapsed(call), error}));
  log.info('🔧 [DataShare API] CURL:', generateCurl(call));
}
