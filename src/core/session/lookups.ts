import {getRegistrationStatus, getResendEmail} from '@/core/api/user';
import type {RegistrationStatus} from '@/core/api/records/user';
import {AUTH0_CLIENT_URL, AUTH0_KXL} from '@/core/config/buildFlags';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {bodyOf, listOf, recordOrNone, refusalOf} from '@/core/gateway/replies';
import {path, plainRequest, type Method} from '@/core/gateway/request';
import {AUTH0_CLIENT_MANAGEMENT_CREDENTIALS} from '@/core/config/holders';
import {settings} from '@/core/settings';
import {IDENTITY_CONNECTION, identityAddress, tokensOf} from './identityProvider';
import {callAsUser} from './refresh';
import {bearer, isTokenFresh} from './tokens';

type Refusal = {errorCode: string; message: string};

type ManagedUser = {
  user_id?: string;
  email?: string;
  phone_number?: string;
  email_verified?: boolean;
  phone_verified?: boolean;
};

/** The gateway answers with a registration status, the management interface with the matching users. */
type UserLookup = {error: boolean; errorCode?: string; data: RegistrationStatus | ManagedUser[]};

export type IdentityServiceResult = {
  error: boolean;
  errorCode?: string;
  title: 'Success' | 'Error';
  body?: string;
  registered?: boolean;
  emailVerified?: boolean;
};

/** Null when it is refused, and in release builds, which leave the management secret out. */
export async function getManagementAPIToken() {
  if (!settings.AUTH0_CLIENT_MANAGEMENT_SECRET) return null;
  const tokens = await tokensOf(
    plainRequest({
      method: 'post',
      url: identityAddress('/oauth/token'),
      data: {
        client_id: settings.AUTH0_CLIENT_MANAGEMENT_ID,
        client_secret: settings.AUTH0_CLIENT_MANAGEMENT_SECRET,
        audience: settings.AUTH0_CLIENT_MANAGEMENT_AUDIENCE,
        grant_type: 'client_credentials',
      },
    }),
  ).catch(() => null);
  if (tokens) AUTH0_CLIENT_MANAGEMENT_CREDENTIALS.value = tokens;
  return tokens;
}

export async function managementAPIToken() {
  const held = AUTH0_CLIENT_MANAGEMENT_CREDENTIALS.value;
  return isTokenFresh(held, 0) ? held : getManagementAPIToken();
}

async function managementRequest(method: Method, operation: string, data?: object) {
  const Authorization = bearer((await managementAPIToken())?.access_token);
  const url = identityAddress(AUTH0_CLIENT_URL + operation);
  return plainRequest({method, url, data, headers: {'Access-Control-Allow-Origin': '*', Authorization}});
}

/** The identity provider keeps phone users under a made-up e-mail address. */
function lookupNameOf(username: string) {
  if (username.includes('@')) return username.trim();
  const msisdn = formatSouthAfricanPhoneNumber(username);
  return AUTH0_KXL ? msisdn : `+${msisdn}@${settings.SMS_DOMAIN.replace('@', '')}`;
}

export async function getUserByEmailOrCell(username: string): Promise<UserLookup> {
  const name = lookupNameOf(username);
  try {
    const data = AUTH0_KXL
      ? await getRegistrationStatus(name)
      : await listOf<ManagedUser>(managementRequest('get', path`users-by-email?email=${name}`));
    return {error: false, errorCode: '', data};
  } catch (error) {
    return {error: true, errorCode: refusalOf<Refusal>(error).errorCode, data: []};
  }
}

export async function resendActivation(userId: string, username: string): Promise<IdentityServiceResult> {
  const name = lookupNameOf(username);
  try {
    if (AUTH0_KXL) {
      const reply = await getResendEmail(name);
      const {registered, emailVerified} = reply?.metaData ?? {};
      return {error: false, title: 'Success', body: reply?.message, registered, emailVerified};
    }
    const user = await recordOrNone<ManagedUser>(
      managementRequest('patch', path`users/${userId.includes('auth0') ? userId : `auth0|${userId}`}`, {
        connection: IDENTITY_CONNECTION,
        client_id: settings.AUTH0_CLIENTID,
        email: name,
        verify_email: true,
      }),
    );
    return {error: false, title: 'Success', body: '', emailVerified: user?.email_verified};
  } catch (error) {
    const {errorCode, message} = refusalOf<Refusal>(error);
    return {error: true, errorCode, title: 'Error', body: message};
  }
}

export async function linkAccount(msisdn: string): Promise<IdentityServiceResult> {
  try {
    await bodyOf(
      callAsUser(Authorization =>
        plainRequest({
          method: 'get',
          baseURL: settings.ORVANEID_DOMAIN,
          url: path`/api/orvaneid/v1/link-account/validate?sourceIdentifier=orvaneid&msisdn=${msisdn}`,
          headers: {
            'Access-Control-Allow-Origin': '*',
            'X-Api-Key': settings.X_API_KEY,
            customerIdentifier: 'LEGACY',
            transactionId: 'novaro',
            Authorization,
          },
        }),
      ),
    );
    return {error: false, title: 'Success', body: 'Your number has been linked successfully.'};
  } catch {
    return {error: true, title: 'Error', body: 'There was an error linking your number.'};
  }
}
