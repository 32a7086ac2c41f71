import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import {getAppConfigKXL, getCacheAppConfigs} from '@/core/config/appConfig';
import {isLowEndDevice} from '@/core/device/deviceTier';
import {APP_CONST, CLIENT_IP_ADDRESS} from '@/core/config/holders';
import {getInstallationId} from '@/core/device/installationId';
import {watchAppForQueries} from '@/core/query/watchApp';
import {authNativeGetTokenFromStorage} from '@/core/session/tokens';
import {settings} from '@/core/settings';
import {device} from '@/platform/device';
import {sessionReplay} from '@/platform/sessionReplay';
import {preloadScreen} from './registry/screenOf';

async function getClientIPAddress() {
  const [ip, isEmulator] = await Promise.all([
    device.readIpAddress().catch(() => ''),
    device.isEmulator().catch(() => false),
  ]);
  APP_CONST.isSimulator = isEmulator;
  CLIENT_IP_ADDRESS.value = {ip: isEmulator ? settings.EMULATOR_IP_PREFIX + Math.floor(Math.random() * 10) : ip};
  if (isEmulator) sessionReplay.shutdown();
}

async function learnInstallationId() {
  APP_CONST.deviceId = await getInstallationId();
}

/** Everything that a start sets going. Nothing waits for anything else, and no task's failure stops another. */
export function startUp() {
  getCacheAppConfigs();
  void getAppConfigKXL();
  // Not the home: drawn before the dashboard has answered, it is drawn twice, and its balances come later.
  if (!authNativeGetTokenFromStorage()) preloadScreen('RegistrationScreen');
  trackScreenView(ScreenName.SPLASH_SCREEN);
  watchAppForQueries();
  void getClientIPAddress();
  void learnInstallationId();
  void isLowEndDevice();
}
