import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import {remoteValue, useFlag, usePreLoginMenu} from '@/core/config/appConfig';
import type {PreLoginMenuItem} from '@/core/config/keys';
import {privacyPolicyUrl, termsUrl} from '@/core/config/legalPages';
import {log} from '@/core/log';
import {navigateByName} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {nativeBiometrics} from '@/core/session/biometrics';
import {authNativeValidateToken} from '@/core/session/refresh';
import {authNativeLoginSuccess, triggerLoginRedirect} from '@/core/session/session';
import {showLoading} from '@/core/stores/overlay';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {usePageTitle} from '@/shell/usePageTitle';
import {FirstTimeLanding, MenuLanding, ReturningLanding} from './components/landings';
import {handleBiometricPublicKey, useReturningUser} from './useReturningUser';

const SCREEN_VIEW_DELAY = 500;

/** Signs in with the kept tokens. Those that can no longer be renewed would fail on every page: only the PIN helps. */
async function resumeSession() {
  const release = showLoading();
  try {
    const {isValidSession} = await authNativeValidateToken();
    await (isValidSession ? authNativeLoginSuccess() : triggerLoginRedirect());
    return isValidSession;
  } catch (error) {
    log.warn('Biometry login error:', error);
    return true;
  } finally {
    release();
  }
}

/** The first screen of everybody who is not signed in. */
export function RegistrationScreen({navigation}: ScreenProps<'RegistrationScreen'>) {
  const {loginParams, canQuickLogin, refresh} = useReturningUser();
  const {isFirstTimeUser} = loginParams;
  const hasMenu = useFlag('PRE_LOGIN_ESIM');
  const menu = usePreLoginMenu();
  usePageTitle('Login | Register');

  useFocusEffect(
    useCallback(() => {
      // Nothing waits for the key, and the next visit tries again.
      handleBiometricPublicKey().catch(() => {});
      refresh();
      const name = isFirstTimeUser ? ScreenName.LANDING_SCREEN : ScreenName.USER_RETURN_SCREEN;
      setTimeout(() => trackScreenView(name), SCREEN_VIEW_DELAY);
    }, [isFirstTimeUser, refresh]),
  );

  const logIn = useGuardedAction(async () => {
    const hasPassed = !isFirstTimeUser && canQuickLogin && (await nativeBiometrics('authenticate')) === 'success';
    if (!hasPassed || !(await resumeSession())) navigation.navigate('LoginScreen', loginParams);
  });

  const openPage = (url?: string) => navigation.navigate('WebviewScreen', {url});

  function openMenuItem({navigation_screen, content, web_url}: PreLoginMenuItem) {
    if (navigation_screen && typeof navigation_screen === 'string') navigateByName(navigation_screen, content);
    else if (web_url) openPage(web_url);
  }

  const buttons = {onLogin: logIn, onRegister: () => navigation.navigate('RegistrationFormScreen', loginParams)};
  const onSelfRica = () => openPage(remoteValue('SELF_RICA_URL'));

  if (isFirstTimeUser) return <FirstTimeLanding {...buttons} onSelfRica={onSelfRica} />;
  if (!hasMenu) return <ReturningLanding {...buttons} onSelfRica={onSelfRica} />;
  return (
    <MenuLanding
      {...buttons}
      menu={menu}
      onMenuItem={openMenuItem}
      onTerms={() => openPage(termsUrl())}
      onPrivacyPolicy={() => openPage(privacyPolicyUrl())}
    />
  );
}
