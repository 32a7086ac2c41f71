/*
 * Wraps the navigation in the session, the home data and the theme, and looks after what concerns
 * the whole app: touches and keys, session recording and lost connections. The providers mount at
 * once, while the screens inside them wait for the fonts. Touches go to the movement module, which
 * can call the handler set here when a tap came too soon.
 */
import {useEffect, useMemo} from 'react';
import {useColorScheme, View} from 'react-native';
import {ZdsProvider} from '@/component-package/ZdsProvider';
import {useFlag} from '@/core/config/appConfig';
import {APP_CONST} from '@/core/config/holders';
import {DataProvider} from '@/core/homeData/DataProvider';
import {noteKey, noteRelease, noteTouch, setHurryHandler} from '@/core/interaction/movement';
import {log} from '@/core/log';
import {AuthContextProvider} from '@/core/session/AuthContext';
import {useAppStore} from '@/core/stores/useAppStore';
import {ThemeContext} from '@/design-system/theme';
import {showNotice} from '@/design-system/ZolvaToast';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {useBrandFonts} from '@/platform/fonts';
import {network} from '@/platform/network';
import {tellsOfTouches} from '@/platform/pointer';
import {sessionReplay} from '@/platform/sessionReplay';
import {AppNavigation} from './navigation/AppNavigation';

setHurryHandler(() => showNotice({title: 'Nothing was chosen.', description: 'Wait a second, then tap your choice.'}));

export function AppRootScreen() {
  const isDarkMode = useAppStore(state => state.appStoreZust.isDarkMode);
  const isSystemDark = useColorScheme() === 'dark';
  // Kept until the choice changes, so that a new render alone doesn't hand the consumers a new
  // context object.
  const zdsContext = useMemo(() => ({isDark: isDarkMode ?? false}), [isDarkMode]);
  // Only the screens wait for the typeface: the session check and the home data go ahead.
  const areFontsReady = useBrandFonts();

  useSessionReplayGate();
  useEffect(announceLostConnections, []);

  // With no choice stored, the system's scheme decides the background; a stored false gives pearl
  // on a dark system too.
  return (
    <View
      {...tellsOfTouches(noteTouch, noteRelease, noteKey)}
      style={{flex: 1, backgroundColor: (isDarkMode ?? isSystemDark) ? hexRaven : hexPearl}}>
      <AuthContextProvider>
        <DataProvider>
          <ThemeContext value={isDarkMode}>
            <ZdsProvider context={zdsContext}>{areFontsReady && <AppNavigation />}</ZdsProvider>
          </ThemeContext>
        </DataProvider>
      </AuthContextProvider>
    </View>
  );
}

/** The service records from the app's start, so the gate only ever shuts it down. */
function useSessionReplayGate() {
  // APP_CONST is a plain object: a change to it takes effect with the next render only.
  const isAllowed = useFlag('FEATURE_FULL_STORY') && !APP_CONST.isSimulator;
  useEffect(() => {
    if (isAllowed) void sessionReplay.whenReady().then(session => log.info('Session replay is ready:', session));
    else sessionReplay.shutdown();
  }, [isAllowed]);
}

function announceLostConnections() {
  // Starts as null, so a first report of false is announced. The reports true, false, false, true,
  // false give two notices.
  let wasConnected: boolean | null = null;
  return network.watch(isConnected => {
    if (isConnected === false && wasConnected !== false)
      showNotice({title: 'You are offline.', description: 'Please check your internet connection.'}, 10_000);
    wasConnected = isConnected;
  });
}
