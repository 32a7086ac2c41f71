import type {RegistrationStatus} from '@/core/api/records/user';
import {withoutBlanks} from '@/core/format/values';
import {
  getFriendlyUsername,
  isEmail,
  isSameUsername,
  isValidPhone,
  isValidUsername,
  pinProblemOf,
  removeFriendlyUsername,
  type UsernameProblem,
} from './credentials';

export type Screen =
  | 'register'
  | 'termsAndCondition'
  | 'username'
  | 'userNotFound'
  | 'UserFound'
  | 'password'
  | 'forgotPassword'
  | 'resendActivation'
  | 'biometryEnroll'
  | 'biometryNotEnrolled'
  | 'error';

/** By the user's own number, by e-mail, or as a home-internet subscriber, who also registers by e-mail. */
export const registerTypes = {default: 'default', email: 'email', router: 'router'} as const;
export type RegisterType = keyof typeof registerTypes;

type ErrorMessage = {title: string; message?: string};

export type AuthFormState = {
  screen: Screen;
  isRegister: boolean;
  registerType?: RegisterType;
  /** The username of the user whom the phone remembers. It never changes. */
  cachedAuthId?: string;
  /** The PIN step is not for the remembered user, so it greets nobody. */
  signInWithDifferentUser: boolean;
  username: string;
  usernameErrorMessage?: string;
  emailPhoneConfirm: string;
  emailPhoneConfirmErrorMessage?: string;
  /** The PIN being created. It is held for the new account's first login; a login's PIN is never held. */
  password: string;
  passwordErrorMessage?: string;
  clearPinInput: boolean;
  /** This form has just created the account that waits for its activation, under `userId`. */
  registerSuccess: boolean;
  userId: string;
  errorMessage: ErrorMessage;
  busyLoading: boolean;
};

export type FormEvent =
  | {type: 'back' | 'termsOpened' | 'registerInstead' | 'logInInstead' | 'forgotPin' | 'newPinChosen' | 'busy' | 'idle'}
  /** A resend was answered with "already verified". */
  | {type: 'verified'}
  /** The user was away for so long that somebody else may be back. */
  | {type: 'leftIdle'}
  /** The user is back from the activation link. */
  | {type: 'activated'}
  | {type: 'wayChosen'; way: RegisterType}
  | {type: 'usernameTyped' | 'repeatTyped' | 'pinTyped'; text: string}
  | {type: 'usernameRefused'; problem: UsernameProblem}
  /** Without a status the look-up has failed. */
  | {type: 'lookedUp'; status?: RegistrationStatus}
  | {type: 'signedUp'; userId: string}
  | {type: 'signUpFailed'; errorMessage: ErrorMessage}
  | {type: 'loginRefused'; message: string}
  | {type: 'biometricsOffered'; hasSensor: boolean};

export const UNEXPECTED_ERROR = {title: 'Unexpected error occurred.', message: 'Please try again later.'};

/** What belongs to one step and must not be found by the next. */
const CLEAN_STEP = {
  usernameErrorMessage: undefined,
  emailPhoneConfirmErrorMessage: undefined,
  password: '',
  passwordErrorMessage: undefined,
  clearPinInput: false,
  registerSuccess: false,
  errorMessage: UNEXPECTED_ERROR,
  busyLoading: false,
};

export function initialAuthState(isRegister: boolean, cachedAuthId?: string): AuthFormState {
  return guarded({
    ...CLEAN_STEP,
    screen: 'username',
    isRegister,
    cachedAuthId,
    signInWithDifferentUser: false,
    username: isRegister ? '' : (cachedAuthId ?? ''),
    emailPhoneConfirm: '',
    userId: '',
  });
}

export const isBiometryStep = (screen: Screen) => screen === 'biometryEnroll' || screen === 'biometryNotEnrolled';

/** Whoever comes to registration from a failed login has chosen no way: what they typed there tells it. */
export const asksForEmail = ({isRegister, registerType, username}: AuthFormState) =>
  isRegister && registerType ? registerType !== 'default' : isEmail(username);

/** Where the back arrow leads when it leads out of the form. */
export function exitOnBack({isRegister, screen}: AuthFormState): 'landing' | 'previous' | undefined {
  if (screen === (isRegister ? 'register' : 'password')) return 'previous';
  return !isRegister && screen === 'username' ? 'landing' : undefined;
}

/** The whole flow: what the form holds and shows after an event. */
export const authreducer = (state: AuthFormState, event: FormEvent) => guarded({...state, ...changeOf(state, event)});

const step = (screen: Screen, change?: Partial<AuthFormState>) => ({...CLEAN_STEP, screen, ...change});

function changeOf(state: AuthFormState, event: FormEvent): Partial<AuthFormState> {
  switch (event.type) {
    case 'busy':
    case 'idle':
      return {busyLoading: event.type === 'busy'};
    case 'back':
      return stepBack(state);
    case 'termsOpened':
      return step('termsAndCondition');
    case 'wayChosen':
      return step('username', {registerType: event.way, username: '', emailPhoneConfirm: ''});
    case 'usernameTyped':
      return step('username', typedUsername(state, event.text));
    case 'repeatTyped':
      return step('username', {
        emailPhoneConfirm: isNationalNumber(event.text) ? getFriendlyUsername(event.text) : event.text,
      });
    case 'usernameRefused':
      return step('username', event.problem);
    case 'lookedUp':
      return step(screenAfterLookup(state.isRegister, event.status));
    case 'registerInstead':
    case 'logInInstead':
      return step('username', {isRegister: event.type === 'registerInstead'});
    case 'pinTyped':
      return state.isRegister
        ? {password: event.text, passwordErrorMessage: pinProblemOf(event.text)}
        : {passwordErrorMessage: undefined, clearPinInput: false};
    case 'loginRefused':
      return step('password', {passwordErrorMessage: event.message, clearPinInput: true});
    case 'forgotPin':
      return step('forgotPassword');
    case 'newPinChosen':
      return step('password');
    case 'signedUp':
      return step('resendActivation', {registerSuccess: true, userId: event.userId, password: state.password});
    case 'signUpFailed':
      return step('error', {errorMessage: event.errorMessage});
    case 'verified':
      // A slow answer can arrive when the return to the app has already moved the form on.
      if (state.screen !== 'resendActivation') return {};
      return state.registerSuccess
        ? step('username', {
            isRegister: false,
            signInWithDifferentUser: true,
            username: getFriendlyUsername(state.username),
          })
        : step('password', {isRegister: false});
    case 'leftIdle':
      return {password: ''};
    case 'activated':
      return step('password', {isRegister: false, busyLoading: !!state.password});
    case 'biometricsOffered':
      return step(event.hasSensor ? 'biometryEnroll' : 'biometryNotEnrolled');
  }
}

function stepBack({isRegister, screen}: AuthFormState) {
  if (!isRegister) return step('username', {signInWithDifferentUser: false});
  if (screen === 'password' || screen === 'UserFound') return step('username');
  return step('register');
}

/** Only this spelling is grouped while it is typed: any other would lose or gain digits, and may become an address. */
const isNationalNumber = (text: string) => isValidPhone(text) && text.trimStart().startsWith('0');

function typedUsername({isRegister, registerType}: AuthFormState, text: string) {
  if (isValidUsername(text))
    return {username: isNationalNumber(text) ? getFriendlyUsername(text) : withoutBlanks(text)};
  // The number field groups the digits as they come.
  const isGrouped = isRegister && registerType === 'default';
  return {username: isGrouped ? text : removeFriendlyUsername(text), emailPhoneConfirm: ''};
}

function screenAfterLookup(isRegister: boolean, status?: RegistrationStatus): Screen {
  if (!status) return 'error';
  if (!status.metaData?.registered) return isRegister ? 'password' : 'userNotFound';
  if (!status.metaData.emailVerified) return 'resendActivation';
  return isRegister ? 'UserFound' : 'password';
}

/** Registration begins with the choice of a way, and a phone that remembers its user asks only for the PIN. */
function guarded(state: AuthFormState): AuthFormState {
  const {screen, isRegister, registerType, username, cachedAuthId} = state;
  if (screen === 'termsAndCondition' || screen === 'forgotPassword' || isBiometryStep(screen)) return state;
  if (isRegister) return registerType || username ? state : {...state, screen: 'register'};
  if (!cachedAuthId) return state;
  return {...state, screen: 'password', signInWithDifferentUser: !isSameUsername(username, cachedAuthId)};
}
