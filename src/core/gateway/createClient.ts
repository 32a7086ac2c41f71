import {CLIENT_IP_ADDRESS} from '@/core/config/holders';
import {untilSignOut} from '@/core/session/signOuts';
import {settings} from '@/core/settings';
import {showResult} from '@/core/stores/overlay';
import {maintenanceErrorData, useErrors} from '@/core/stores/useErrors';
import {headerOf, mergeHeaders, NotSentError, plainRequest, type HeaderTable, type Method, type Reply} from './request';

type CallOptions = {
  /** Replace the client's headers of the same name. A call that sets `Authorization` keeps it. */
  headers?: HeaderTable;
  /** False for the calls made before sign-in. */
  authorizationRequired?: boolean;
  /** For what a service lets the app read by POST: it is given up as soon as any other read. */
  isRead?: boolean;
  /** The call is about a subscriber's number, and there is none. */
  lacksNumber?: boolean;
  /** As in `Request`. */
  keepsTexts?: boolean;
};

type ApiClient = {
  get<Body = unknown>(path: string, options?: CallOptions): Promise<Reply<Body>>;
  delete<Body = unknown>(path: string, options?: CallOptions & {data?: unknown}): Promise<Reply<Body>>;
  post<Body = unknown>(path: string, body?: unknown, options?: CallOptions): Promise<Reply<Body>>;
  put<Body = unknown>(path: string, body?: unknown, options?: CallOptions): Promise<Reply<Body>>;
};

/** All of it is asked anew for each request, so that a client can be made before anything is known. */
type Service = {
  baseURL: () => string | undefined;
  headers: () => HeaderTable;
  /** Has a call sent with the service's credentials. */
  authorize: <Result>(send: (authorization?: string) => Promise<Result>) => Promise<Result>;
};

// A change gets longer than a read: giving up on a purchase does not undo it.
const CHANGE_TIME_LIMIT = 60_000;

export const deviceAddressHeader = () => ({'X-Device-IpAddress': CLIENT_IP_ADDRESS.value?.ip ?? ''});

export const gatewayKeyHeader = () => ({'X-API-KEY': settings.X_API_KEY});

export function createClient(service: Service): ApiClient {
  async function request<Body>(method: Method, url: string, data: unknown, options: CallOptions) {
    if (useErrors.getState().isInMaintenanceMode) {
      showResult(maintenanceErrorData);
      throw new NotSentError('App is in maintenance mode');
    }
    if (options.lacksNumber) throw new NotSentError('The call names no subscriber');
    const baseURL = service.baseURL();
    if (!baseURL) throw new NotSentError('The service has no address');
    const sendWith = (Authorization: HeaderTable[string]) =>
      plainRequest<Body>({
        method,
        baseURL,
        url,
        data,
        timeout: method === 'get' || options.isRead ? undefined : CHANGE_TIME_LIMIT,
        keepsTexts: options.keepsTexts,
        headers: mergeHeaders(
          {'Access-Control-Allow-Origin': '*', ...deviceAddressHeader()},
          service.headers(),
          options.headers,
          {Authorization},
        ),
      });

    if (options.authorizationRequired === false) return sendWith(false);
    const ownAuthorization = headerOf(options.headers, 'Authorization');
    return ownAuthorization ? sendWith(ownAuthorization) : service.authorize(sendWith);
  }

  /** A call made for a user who then signs out never ends, so its caller shows nothing and opens nothing. */
  function send<Body>(method: Method, url: string, data: unknown, options: CallOptions = {}) {
    const reply = request<Body>(method, url, data, options);
    return options.authorizationRequired === false ? reply : untilSignOut(reply);
  }

  return {
    get: (path, options) => send('get', path, undefined, options),
    delete: (path, options) => send('delete', path, options?.data, options),
    post: (path, body, options) => send('post', path, body, options),
    put: (path, body, options) => send('put', path, body, options),
  };
}
