import {useEffect, useReducer, useRef} from 'react';
import {Keyboard} from 'react-native';
import {startAppletsAfresh} from '@/core/applets/useAppletsReset';
import {refusalOf} from '@/core/gateway/replies';
import {pause} from '@/core/helpers/pause';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {isAdmitted} from '@/core/session/roads';
import {authNativeLoginSuccess, triggerLoginRedirect, type LoginOptions} from '@/core/session/session';
import type {StoredUserSummary} from '@/core/session/userData';
import {readUserSummary} from '@/core/session/userSummary';
import {fetchRegistrationStatus, refusalTextOf, signUp} from './api';
import {isAcceptablePin, isSameUsername, PIN_LENGTH, usernameProblemOf} from './credentials';
import {asksForEmail, authreducer, initialAuthState, UNEXPECTED_ERROR} from './formFlow';
import {hasChosenBiometrics, logInWithPin, storeBiometricChoice} from './loginSteps';

/** What a landing knows of the phone and its last user. */
export type LoginParams = {
  user?: StoredUserSummary;
  isFirstTimeUser?: boolean;
  biometryAvailable?: boolean;
  biometryIsUserEnabled?: boolean;
};

/** Lets the fifth digit appear before the loader covers it. */
const LAST_DIGIT_DELAY = 100;
const AUTOMATIC_LOGIN_DELAY = 200;
/** Lets the keyboard close before the home screen is laid out. */
const FINISH_DELAY = 500;

const NOT_OUR_NUMBER = {
  title: 'Use your eMail address to register.',
  message: 'This number provided is not an Orvane number. ',
};

/** The form's state, and those of its actions that talk to a service. */
export function useAuthForm(register: boolean, params: LoginParams) {
  const {user, isFirstTimeUser = true, biometryAvailable = false, biometryIsUserEnabled = false} = params;
  const [state, dispatch] = useReducer(authreducer, initialAuthState(register, user?.authId));
  // Not state: a fifth digit typed again, or a second tap, arrives before the next drawing.
  const isWorking = useRef(false);
  const loginOptions = useRef<LoginOptions>({});

  // The browser's own back button cannot be refused. An accepted PIN that it leaves behind would let in whoever next
  // reloads the landing, so that login is called off.
  const visit = useRef({hasEnded: false, isLoginPending: false});
  useEffect(() => {
    const {current} = visit;
    current.hasEnded = false;
    return () => {
      current.hasEnded = true;
      // Another window may have taken over, whose user must stay.
      if (current.isLoginPending && isAdmitted()) void triggerLoginRedirect();
    };
  }, []);

  async function alone(work: () => Promise<void>) {
    if (isWorking.current) return;
    isWorking.current = true;
    try {
      await work();
    } finally {
      isWorking.current = false;
    }
  }

  function showLoader() {
    Keyboard.dismiss();
    dispatch({type: 'busy'});
  }

  async function handleLoginEventSuccess() {
    visit.current.isLoginPending = false;
    await pause(FINISH_DELAY);
    await authNativeLoginSuccess(loginOptions.current);
    dispatch({type: 'idle'});
  }

  async function biometricsRedirect() {
    if (hasChosenBiometrics(biometryAvailable && biometryIsUserEnabled)) await handleLoginEventSuccess();
    else dispatch({type: 'biometricsOffered', hasSensor: biometryAvailable});
  }

  async function handleLoginEvent(pin: string, isAutomatic: boolean) {
    await pause(isAutomatic ? AUTOMATIC_LOGIN_DELAY : LAST_DIGIT_DELAY);
    if (visit.current.hasEnded) return;
    showLoader();
    const {username} = state;
    const lastUsername = readUserSummary()?.authId ?? username;
    loginOptions.current = {
      firstTimeUser: isAutomatic || isFirstTimeUser,
      signInWithDifferentUser: isAutomatic || state.signInWithDifferentUser || !isSameUsername(username, lastUsername),
    };

    const outcome = await logInWithPin({...loginOptions.current, username, pin});
    if (outcome.refusal !== undefined) return dispatch({type: 'loginRefused', message: outcome.refusal});
    if (visit.current.hasEnded) return triggerLoginRedirect();

    visit.current.isLoginPending = true;
    // Typing the PIN tries the link once more.
    if (outcome.hasLinkFailed && isAutomatic) dispatch({type: 'idle'});
    else await biometricsRedirect();
  }

  const submitUsername = () =>
    alone(async () => {
      Keyboard.dismiss();
      const repeat = state.isRegister ? state.emailPhoneConfirm : undefined;
      const problem = usernameProblemOf(state.username, repeat, asksForEmail(state));
      if (problem) return dispatch({type: 'usernameRefused', problem});
      showLoader();
      dispatch({type: 'lookedUp', status: await fetchRegistrationStatus(state.username)});
    });

  function changePin(pin: string) {
    dispatch({type: 'pinTyped', text: pin});
    if (!state.isRegister && pin.length === PIN_LENGTH) void alone(() => handleLoginEvent(pin, false));
  }

  // A quick service has answered before the second tap of a double tap arrives.
  const handleSignup = useGuardedAction(() =>
    alone(async () => {
      if (!isAcceptablePin(state.password)) return;
      showLoader();
      try {
        dispatch({type: 'signedUp', userId: await signUp(state.username, state.password)});
        void startAppletsAfresh();
      } catch (failure) {
        const isForeignNumber = refusalOf<{code: string}>(failure).code === 'extensibility_error';
        const unexpected = {title: UNEXPECTED_ERROR.title, message: refusalTextOf(failure)};
        dispatch({type: 'signUpFailed', errorMessage: isForeignNumber ? NOT_OUR_NUMBER : unexpected});
      }
    }),
  );

  /** Only a form that has just created the account knows its PIN. */
  function continueAfterActivation() {
    dispatch({type: 'activated'});
    if (state.password) void alone(() => handleLoginEvent(state.password, true));
  }

  const answerBiometricOffer = (choice: 'enable' | 'skip') =>
    alone(() => {
      storeBiometricChoice(choice);
      showLoader();
      return handleLoginEventSuccess();
    });

  return {state, dispatch, submitUsername, changePin, handleSignup, continueAfterActivation, answerBiometricOffer};
}
