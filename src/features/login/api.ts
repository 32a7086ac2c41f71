import type {RegistrationStatus} from '@/core/api/records/user';
import {getCustomUsername, getCustomUsernameFromCellphone} from '@/core/format/identity';
import {operationAddress} from '@/core/gateway/addresses';
import {bodyOf, filledRecordOf, refusalOf, replyOfFailure} from '@/core/gateway/replies';
import {plainRequest, type Request} from '@/core/gateway/request';
import {IDENTITY_CONNECTION, identityAddress} from '@/core/session/identityProvider';
import {loginNameOf} from '@/core/session/login';
import {getUserByEmailOrCell} from '@/core/session/lookups';
import {callAsUser} from '@/core/session/refresh';
import {settings} from '@/core/settings';
import {sendEvents} from '@/core/telemetry/events';
import {isEmail, removeFriendlyUsername} from './credentials';

/** Nothing when the service did not tell. */
export async function fetchRegistrationStatus(username: string): Promise<RegistrationStatus | undefined> {
  const {error, data} = await getUserByEmailOrCell(removeFriendlyUsername(username));
  if (error) return undefined;
  if (!Array.isArray(data)) return data;
  return {metaData: {registered: data.length > 0, emailVerified: data[0]?.email_verified}};
}

/** The identity provider wants both an e-mail address and a username, so the missing one is made up from the other. */
function accountNamesOf(username: string) {
  const name = loginNameOf(removeFriendlyUsername(username));
  if (isEmail(name)) return {email: name, username: getCustomUsername(name)};
  const domain = settings.AUTH0_DOMAIN.replace(/^https?:\/\//i, '').replace(/[:/].*/, '');
  return {email: getCustomUsernameFromCellphone(name, domain).toLowerCase(), username: name};
}

/** Creates the account and gives its id. */
export async function signUp(username: string, pin: string) {
  const account = {client_id: settings.AUTH0_CLIENTID, connection: IDENTITY_CONNECTION, ...accountNamesOf(username)};
  const request: Request = {method: 'post', url: identityAddress('/dbconnections/signup'), data: account};
  const call = plainRequest({...request, data: {...account, password: pin}});
  try {
    const {app_metadata: _private, ...user} = await filledRecordOf<{_id?: string; app_metadata?: unknown}>(call);
    sendEvents({activity: 'UserSignUp', requestBody: request, responseBody: {...(await call), data: user}});
    return user._id ?? '';
  } catch (failure) {
    sendEvents({activity: 'UserSignUp', requestBody: request, responseBody: replyOfFailure(failure)});
    throw failure;
  }
}

export function changePassword(pin: string) {
  const url = operationAddress('BASE_URL_PROFILE', 'changePassword');
  return bodyOf(callAsUser(token => plainRequest({method: 'post', url, data: {password: pin, token}})));
}

/** The words with which a service refused a call, if it gave any. The identity provider also sends records here. */
export function refusalTextOf(failure: unknown) {
  const {description, error_description, message} = refusalOf<Record<string, unknown>>(failure);
  return [description, error_description, message].find((text): text is string => typeof text === 'string' && !!text);
}

/** For a failure that came without words. */
export const TRY_AGAIN = 'Unexpected error occurred. Please try again.';
