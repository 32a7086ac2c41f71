/*
 * Asks for the notification permission, listens for messages in the foreground and registers the
 * device token with the backend. The set-up hook starts it for the signed-in user, and a refusal
 * leads to a delayed prompt instead of a registration. The stored answer, token and user carry
 * over between runs and decide what is asked or sent again.
 */
import {useEffect} from 'react';
import {sendFCMToken} from '@/core/api/notification';
import {APP_CONST} from '@/core/config/holders';
import {log} from '@/core/log';
import {scheduleWhenIdle} from '@/core/helpers/scheduler';
import {authIdOf} from '@/core/session/userData';
import {settings} from '@/core/settings';
import {useAppStore} from '@/core/stores/useAppStore';
import {showAlert} from '@/platform/alert';
import {asyncStore} from '@/platform/asyncStore';
import {permissions} from '@/platform/permissions';
import {push} from '@/platform/push';

const KEY = {
  permission: 'notification_permission_status',
  promptShown: 'notification_denial_prompt_shown',
  token: 'fcm_token',
  tokenUser: 'fcm_token_user',
};

const PROMPT_DELAY = 1000;

/**
 * Logs on staging only; in other environments these lines vanish.
 */
const trace: typeof log.info = (...line) => {
  if (settings.ENV === 'staging') log.info(...line);
};

/**
 * Reads the answer stored by the last request, not the phone's present setting, so the request has
 * to run first.
 */
export const checkPermissionStatus = async () => (await asyncStore.getItem(KEY.permission)) === 'granted';

export async function requestUserPermission() {
  // A request that fails is logged and then handled like a refusal.
  const answer = await permissions.ask('notifications').catch(error => log.warn('Error requesting permission:', error));
  const isGranted = answer === 'granted';
  await asyncStore.setItem(KEY.permission, isGranted ? 'granted' : 'denied');
  trace('Notification permission:', isGranted ? 'Granted' : 'Denied');
  return isGranted;
}

/** Shown once for each installation. */
export async function promptForPermissionAgain() {
  if ((await asyncStore.getItem(KEY.promptShown)) === 'true') return;
  showAlert(
    'Stay in the Loop',
    'Enable notifications to get instant notifications and app updates. You can turn them on in Settings anytime.',
    [
      {text: 'Not Now', style: 'cancel'},
      {text: 'Settings', onPress: () => void permissions.openSettings()},
    ],
  );
  // Stored without waiting for the user's choice, so "Not Now" and "Settings" both use up the one
  // showing.
  await asyncStore.setItem(KEY.promptShown, 'true');
}

/** A failure forgets the token, so that the next set-up tries again. */
export async function sendTokenToBackend(userId: string, deviceToken: string) {
  const reply = await sendFCMToken({
    userId,
    deviceToken,
    isPushEnabled: true,
    msisdn: '',
    platform: 'fcmv1',
    tags: ['premium', 'customer', 'android'],
    deviceId: APP_CONST.deviceId,
  });
  trace(reply ? 'Token sent to backend' : 'Error sending token to backend');
  // The user is stored even after a failure; the empty token alone is enough to differ from a real
  // one and cause another attempt.
  await Promise.all([
    asyncStore.setItem(KEY.token, reply ? deviceToken : ''),
    asyncStore.setItem(KEY.tokenUser, userId),
  ]);
}

/** The device token, registered once for each token and user; null when there is none to be had. */
export async function getFcmToken(userId: string) {
  if (!(await checkPermissionStatus())) {
    trace('Skipping FCM token retrieval due to denied permission');
    return null;
  }
  // A messaging error counts as having no token, so nothing is sent and the caller gets null.
  const deviceToken = await push.readToken().catch(() => null);
  trace(deviceToken ? 'FCM token obtained' : 'Skipping FCM token registration: messaging gave no token');
  const [knownToken, knownUser] = await Promise.all([asyncStore.getItem(KEY.token), asyncStore.getItem(KEY.tokenUser)]);
  // Either difference is enough: the same token under a second user is sent again, because the
  // backend ties it to a user ID.
  if (deviceToken && (deviceToken !== knownToken || userId !== knownUser))
    await sendTokenToBackend(userId, deviceToken);
  return deviceToken;
}

/** Gives back its own end. */
export const setupForegroundListener = () =>
  push.onMessage(message => trace('Foreground message:', JSON.stringify(message)));

/**
 * Shared by all set-ups, since the listener outlives the call that started it.
 */
let stopListening: (() => void) | undefined;

/** Push is on trial: production builds ask for nothing, register nothing and listen to nothing. */
export async function setUpPush(userId: string) {
  if (settings.ENV === 'production') return;
  // The previous listener ends before the next one starts; otherwise each change of user would add
  // one, and every message would be handled several times.
  stopListening?.();
  stopListening = setupForegroundListener();
  // The permission step stores the answer that getFcmToken reads back, so the order matters. After
  // a refusal the prompt follows one second later, and its errors are swallowed because nobody
  // awaits it.
  if (await requestUserPermission()) await getFcmToken(userId);
  else setTimeout(() => promptForPermissionAgain().catch(() => {}), PROMPT_DELAY);
}

/** Sets push up for the signed-in user as soon as the app has nothing better to do. */
export function usePushSetUp() {
  const sub = useAppStore(state => state.appStoreZust.userData?.sub);
  // Runs again when the sub changes, and schedules nothing while there is none.
  useEffect(() => (sub ? scheduleWhenIdle(() => setUpPush(authIdOf(sub))) : undefined), [sub]);
}
