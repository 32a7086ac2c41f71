import {validatePhone} from '@/core/format/phone';
import {withoutBlanks} from '@/core/format/values';
import {refusalOf, replyOfFailure} from '@/core/gateway/replies';
import {plainRequest, RequestError} from '@/core/gateway/request';
import type {AuthTokenSet} from '@/core/config/holders';
import {settings} from '@/core/settings';
import {forgetBiometricChoice} from './biometrics';
import {
  grantRequest,
  IDENTITY_CONNECTION,
  isDirectRoad,
  profileServiceRequest,
  requestPinReset,
  sendReported,
  tokensOf,
} from './identityProvider';
import {replaceTokens} from './refresh';
import {admitBy} from './roads';
import {authNativeGetAuthUserDetails, decodeJWTToken, readHeldTokens, subjectOf} from './tokens';
import type {IdTokenClaims} from './userData';
import {readUserSummary} from './userSummary';

type Credentials = {username: string; password: string};
type LoginRefusal = {error?: string; error_description?: unknown};

export type LoginResult =
  | {error: false; success: true; data: IdTokenClaims; token: AuthTokenSet}
  /** `data` is the message for the user. */
  | {error: true; success: false; data: string; token: null; errorResp: LoginRefusal};

/** The name under which the identity provider knows a user: an e-mail address, or a number in its "+27" form. */
export function loginNameOf(username: string) {
  const name = withoutBlanks(username);
  const [, international] = validatePhone(name);
  return international ?? name;
}

function requestTokens({username, password}: Credentials) {
  if (!isDirectRoad()) return plainRequest(profileServiceRequest('userLogin', {username, password}));
  return sendReported(
    'UserLogin',
    grantRequest({
      grant_type: 'password',
      username,
      password,
      realm: IDENTITY_CONNECTION,
      openid: IDENTITY_CONNECTION,
      audience: settings.AUTH0_AUDIENCE,
      scope: 'openid profile email phone offline_access',
      client_id: settings.AUTH0_CLIENTID,
    }),
  );
}

/** A browser keeps no tokens after a sign-out, only the summary. */
const readLastSubject = () => subjectOf(readHeldTokens()) ?? readUserSummary()?.id;

function isLockOut(failure: unknown) {
  const {error, error_description} = refusalOf<LoginRefusal>(failure);
  return (
    isDirectRoad() &&
    replyOfFailure(failure)?.status === 429 &&
    error === 'too_many_attempts' &&
    String(error_description).includes('via your preferred contact method')
  );
}

function messageOf(failure: unknown, username: string) {
  if (isLockOut(failure)) {
    const channel = username.includes('@') ? 'eMail' : 'SMS';
    return `Too many incorrect attempts. Check ${channel} for steps to reset your PIN. If you haven't received it, tap "Forgot PIN".`;
  }
  const {error_description} = refusalOf<LoginRefusal>(failure);
  if (typeof error_description === 'string' && error_description) return error_description;
  return isDirectRoad() ? 'Unexpected error occurred.' : 'Unkown error';
}

/** Checks the PIN and keeps the tokens; `authNativeLoginSuccess` then signs the user in. Never fails. */
export async function authNativeLogin(credentials: Credentials): Promise<LoginResult> {
  const username = loginNameOf(credentials.username);
  try {
    const token = await tokensOf(requestTokens({username, password: withoutBlanks(credentials.password)}));
    if (!token.id_token) throw new RequestError('The answer does not say who the user is');
    // The last user's finger must not open this user's account.
    if (decodeJWTToken(token.id_token).sub !== readLastSubject()) forgetBiometricChoice();
    replaceTokens(token);
    admitBy('pin');
    return {error: false, success: true, data: authNativeGetAuthUserDetails(), token};
  } catch (failure) {
    if (isLockOut(failure)) requestPinReset(username).catch(() => {});
    return {
      error: true,
      success: false,
      data: messageOf(failure, username),
      token: null,
      errorResp: refusalOf<LoginRefusal>(failure),
    };
  }
}
