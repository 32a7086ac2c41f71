import {useEffect, useState} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import {remoteValue, useFlag} from '@/core/config/appConfig';
import {getActiveCampaignScreen, ICampaignScreens} from '@/core/defaults/campaigns';
import {pause} from '@/core/helpers/pause';
import {log} from '@/core/log';
import {navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {nativeBiometrics} from '@/core/session/biometrics';
import {authNativeValidateSession} from '@/core/session/session';
import {authNativeGetAuthUserDetails} from '@/core/session/tokens';
import {profileTypeOf} from '@/core/session/userData';
import {readUserSummary} from '@/core/session/userSummary';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {useViewState} from '@/core/stores/useViewState';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ZolvaBlurView} from '@/design-system/ZolvaBlurView';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {ClassicLanding} from './components/ClassicLanding';
import {FormScreen} from './FormScreen';
import {handleBiometricPublicKey, useReturningUser} from './useReturningUser';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** "register" opens the registration form. */
    LoginRegisterScreen: {screen?: string};
  }
}

const SETTLE_DELAY = 500;

function afterSettling(action: () => void) {
  const timer = setTimeout(action, SETTLE_DELAY);
  return () => clearTimeout(timer);
}

/** The older landing, which shows the form in place. No route table lists it at present. */
export function LoginRegisterScreen({navigation, route}: ScreenProps<'LoginRegisterScreen'>) {
  const {loginParams, canQuickLogin, refresh} = useReturningUser();
  const isSuperseded = useFlag('FEATURE_NEW_LOGIN_REGISTER');
  const [form, setForm] = useState<'login' | 'register'>();
  const [biometryShowPrompt, setBiometryShowPrompt] = useState(false);
  const {isFirstTimeUser} = loginParams;
  const opensRegistration = route.params?.screen === 'register';

  useEffect(() => void handleBiometricPublicKey().catch(error => log.warn('biometric register error', error)), []);

  useEffect(() => {
    if (!isSuperseded) {
      refresh();
      return afterSettling(() => trackScreenView(ScreenName.LANDING_SCREEN));
    }
    const user = readUserSummary();
    if (user) navigation.navigate('LoginScreen', {user});
    else if (storage.getString(STORAGE_KEY.USER_DATA)) navigation.navigate('RegistrationScreen');
  }, [isSuperseded, navigation, refresh]);

  useEffect(() => (opensRegistration ? afterSettling(() => setForm('register')) : undefined), [opensRegistration]);

  const logIn = useGuardedAction(async () => {
    if (!canQuickLogin) return navigation.navigate('LoginScreen');
    setBiometryShowPrompt(true);
    const outcome = await nativeBiometrics('authenticate');
    if (outcome !== 'success') setForm('login');
    // Lets the phone's prompt slide away. One that failed was never shown.
    if (outcome !== 'error') await pause(SETTLE_DELAY);
    if (outcome === 'success') await authNativeValidateSession(profileTypeOf(authNativeGetAuthUserDetails()));
    // Also after a passed prompt: when the tokens cannot be renewed, this screen stays.
    setBiometryShowPrompt(false);
  });

  function register() {
    const screen = ICampaignScreens.CreateOrvaneIDCampaignScreen;
    if (getActiveCampaignScreen(screen)?.viewedCount !== 0) return navigation.navigate('RegistrationScreen');
    useViewState.getState().setViewState('campaign');
    // The campaign has a navigator of its own, which exists only after the next drawing.
    setTimeout(() => navigate('CampaignsScreen', {screen}));
  }

  if (form) {
    return (
      <>
        <FormScreen key={form} {...loginParams} register={form === 'register'} onClose={() => setForm(undefined)} />
        {biometryShowPrompt && <ZolvaBlurView />}
      </>
    );
  }
  return (
    <ZolvaSafeAreaView
      showNav={false}
      showNavBar={false}
      showSideBar={false}
      scrollEnabled={false}
      bodyGutter={false}
      gradientBg={false}
      safeAreaInset={!isFirstTimeUser}
      lightDarkBg={isFirstTimeUser}
      customBgColor={isFirstTimeUser ? undefined : '#DEA000'}
      barStyle={isFirstTimeUser ? 'light-content' : 'dark-content'}
      showBlurView={biometryShowPrompt}>
      <ClassicLanding
        isFirstTimeUser={isFirstTimeUser}
        onLogin={logIn}
        onRegister={register}
        onSelfRica={() => navigation.navigate('WebviewScreen', {url: remoteValue('SELF_RICA_URL')})}
      />
    </ZolvaSafeAreaView>
  );
}
