import {AUTH0_DIRECT, AUTH0_KXL} from '@/core/config/buildFlags';
import {operationAddress} from '@/core/gateway/addresses';
import {deviceAddressHeader, gatewayKeyHeader} from '@/core/gateway/createClient';
import {recordOrNone} from '@/core/gateway/replies';
import {
  FORM_ENCODED,
  plainRequest,
  RequestError,
  type HeaderTable,
  type Reply,
  type Request,
} from '@/core/gateway/request';
import type {AuthTokenSet} from '@/core/config/holders';
import {textOrNone} from '@/core/format/values';
import {settings, urlOnHost} from '@/core/settings';
import {reported} from '@/core/telemetry/events';
import {isReadable} from './tokens';

/** The identity provider's name for the operator's user database. */
export const IDENTITY_CONNECTION = 'orvaneid';

/** Whether sign-in, refresh, registration and PIN reset go to the identity provider rather than through the gateway. */
export const isDirectRoad = () => AUTH0_DIRECT || !AUTH0_KXL;

export const identityAddress = (path: string) => urlOnHost(settings.AUTH0_DOMAIN, path);

export const grantRequest = (fields: Record<string, string | undefined>): Request => ({
  method: 'post',
  url: identityAddress('/oauth/token'),
  headers: {'Content-Type': FORM_ENCODED},
  data: fields,
});

export const profileServiceRequest = (operation: string, data: object, headers?: HeaderTable): Request => ({
  method: 'post',
  url: operationAddress('BASE_URL_PROFILE', operation),
  headers: {...deviceAddressHeader(), ...gatewayKeyHeader(), ...headers},
  data,
});

export const sendReported = (activity: string, request: Request) => reported(activity, request, plainRequest(request));

/**
 * The tokens of a reply, without those that cannot be read. One without an access token is a failure, whatever its
 * status.
 */
export async function tokensOf(call: Promise<Reply>): Promise<AuthTokenSet> {
  const tokens = await recordOrNone<AuthTokenSet>(call);
  if (!tokens || !isReadable(tokens.access_token)) throw new RequestError('The answer holds no token');
  return {
    ...tokens,
    id_token: isReadable(tokens.id_token) ? tokens.id_token : undefined,
    refresh_token: textOrNone(tokens.refresh_token),
    received_at: Date.now(),
  };
}

/** Has the identity provider send the user a message with the steps to reset the PIN. */
export const requestPinReset = (username: string) =>
  sendReported('UserForgotPin', {
    method: 'post',
    url: identityAddress('/dbconnections/change_password'),
    data: {client_id: settings.AUTH0_CLIENTID, email: username, connection: IDENTITY_CONNECTION},
  });
