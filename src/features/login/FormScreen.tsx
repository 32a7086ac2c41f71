import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, type ReactNode} from 'react';
import {privacyPolicyUrl} from '@/core/config/legalPages';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {onSignOut} from '@/core/session/signOuts';
import {useBackKey} from '@/platform/backKey';
import {openLink} from '@/platform/links';
import {openSecuritySettings} from '@/platform/securitySettings';
import {BiometricOffer} from './components/BiometricOffer';
import {ForgotPassword} from './components/ForgotPassword';
import {FormFrame} from './components/FormFrame';
import {NoticeStep, UserFound, UserNotFound} from './components/notices';
import {CreatePinStep, LoginPinStep} from './components/pinSteps';
import {Register} from './components/Register';
import {ResendActivation} from './components/ResendActivation';
import {TermsAndConditionContent} from './components/TermsAndConditionContent';
import {UsernameStep} from './components/UsernameStep';
import {getFriendlyUsername} from './credentials';
import {exitOnBack, isBiometryStep, type Screen} from './formFlow';
import {useAuthForm, type LoginParams} from './useAuthForm';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    LoginScreen: LoginParams;
    RegistrationFormScreen: LoginParams;
  }
}

type FormScreenProps = LoginParams & {
  register: boolean;
  /** For a host that shows the form in place; without it, closing leaves the route. */
  onClose?: () => void;
};

/** Login and registration, one step at a time. The root navigator takes over once the user is signed in. */
export function FormScreen({register, onClose, ...params}: FormScreenProps) {
  const navigation = useNavigation<ScreenProps<'LoginScreen'>['navigation']>();
  const isFocused = useIsFocused();
  const {state, dispatch, ...form} = useAuthForm(register, params);

  const {user, ...flags} = params;
  const {screen, isRegister, busyLoading} = state;
  const friendlyUsername = getFriendlyUsername(state.username);
  const isOffer = isBiometryStep(screen);
  const hasBackArrow = !isOffer && screen !== 'resendActivation';

  const leaveRoute = () => (navigation.canGoBack() ? navigation.goBack() : navigation.navigate('LoginScreen', flags));
  const close = onClose ?? leaveRoute;
  const showLanding = () => navigation.popTo('RegistrationScreen');

  function handleFormNavBack() {
    const exit = exitOnBack(state);
    if (exit === 'landing') showLanding();
    else if (exit === 'previous') close();
    else dispatch({type: 'back'});
  }

  const tapBack = useGuardedAction(handleFormNavBack);
  const tapClose = useGuardedAction(close);

  // The idle time can run out behind the loader or at the offer. Neither then has a login left to finish, nor a way out.
  const giveUpLogin = useEffectEvent(() => (busyLoading || isOffer) && (onClose ?? showLanding)());
  useEffect(() => onSignOut(() => giveUpLogin()), []);

  // A login that is under way, or accepted, has to end in the app and not on the landing.
  useBackKey(() => {
    if (!busyLoading && !isOffer) (hasBackArrow ? handleFormNavBack : close)();
    return true;
  }, isFocused);

  const steps: Record<Screen, () => ReactNode> = {
    register: () => (
      <Register
        onRegisterType={way => dispatch({type: 'wayChosen', way})}
        onShowTandC={() => dispatch({type: 'termsOpened'})}
        openPrivacyPolicy={() => void openLink(privacyPolicyUrl())}
      />
    ),
    termsAndCondition: () => <TermsAndConditionContent />,
    username: () => (
      <UsernameStep
        state={state}
        onChangeUsername={text => dispatch({type: 'usernameTyped', text})}
        onChangeRepeat={text => dispatch({type: 'repeatTyped', text})}
        onContinue={form.submitUsername}
        onOtherWay={isRegister ? () => navigation.replace('LoginScreen', params) : showLanding}
      />
    ),
    userNotFound: () => (
      <UserNotFound friendlyUsername={friendlyUsername} redirectEvent={() => dispatch({type: 'registerInstead'})} />
    ),
    UserFound: () => (
      <UserFound friendlyUsername={friendlyUsername} redirectEvent={() => dispatch({type: 'logInInstead'})} />
    ),
    password: () =>
      isRegister ? (
        <CreatePinStep state={state} onChangePin={form.changePin} onContinue={form.handleSignup} />
      ) : (
        <LoginPinStep
          state={state}
          user={user}
          onChangePin={form.changePin}
          onForgotPin={() => dispatch({type: 'forgotPin'})}
          onDifferentUser={() => navigation.replace('LoginScreen', flags)}
        />
      ),
    forgotPassword: () => (
      <ForgotPassword friendlyUsername={friendlyUsername} showLogin={() => dispatch({type: 'newPinChosen'})} />
    ),
    resendActivation: () => (
      <ResendActivation
        friendlyUsername={friendlyUsername}
        userId={state.userId}
        registerSuccess={state.registerSuccess}
        emailVerified={() => dispatch({type: 'verified'})}
        onLeftIdle={() => dispatch({type: 'leftIdle'})}
        autoLoginAfterVerification={form.continueAfterActivation}
      />
    ),
    biometryEnroll: () => (
      <BiometricOffer
        text="You can enable biometrics anytime under your profile section."
        action="Enable"
        onAction={() => form.answerBiometricOffer('enable')}
        onSkip={() => form.answerBiometricOffer('skip')}
      />
    ),
    biometryNotEnrolled: () => (
      <BiometricOffer
        text="Enable biometrics on your device."
        action="Settings"
        onAction={openSecuritySettings}
        onSkip={() => form.answerBiometricOffer('skip')}
      />
    ),
    error: () => <NoticeStep {...state.errorMessage} isError />,
  };

  return (
    <FormFrame
      isBusy={busyLoading}
      onBack={hasBackArrow ? tapBack : undefined}
      onClose={isOffer ? undefined : tapClose}>
      {steps[screen]()}
    </FormFrame>
  );
}
