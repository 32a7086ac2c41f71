import {useLayoutEffect} from 'react';
import {isHuaweiDevice} from '@/core/device/isHuaweiDevice';
import {isPressMeant, noteMovement} from '@/core/interaction/movement';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {log} from '@/core/log';
import {triggerLoginRedirect} from '@/core/session/session';
import {settings} from '@/core/settings';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {openLink} from '@/platform/links';
import {OTAModalScreen} from './OTAModalScreen';
import {useAppForecUpdates, useAppUpdate, useNeedsUpdate, useNewVersionNotification} from './updateChecks';

/** How seldom the server should remind the user after each answer. */
const REMINDER = {update: 7, skip: 1};
const LOGIN_DELAY = 50;

/** What "Update now" leads to. */
const actions = {
  async forceUpdates() {
    const storePage = (await isHuaweiDevice()) ? settings.APP_GALLERY_URL : settings.PLAY_STORE_URL;
    if (storePage) await openLink(storePage);
  },
  sessionExpired() {
    storage.set(STORAGE_KEY.USER_SESSION_TIMEOUT, false);
    setTimeout(triggerLoginRedirect, LOGIN_DELAY);
  },
};

/** The prompt for a forced update, or for a new version that may be skipped. */
export function ForceActionScreen({action}: {action: keyof typeof actions}) {
  const {isForceUpdates, setForceUpdates} = useAppForecUpdates();
  const {setNewVersionAvailable} = useNewVersionNotification();
  const {updateUserAppNotificationFrequency} = useAppUpdate();

  // It comes up under the finger that leads home, and again under the one that has opened the store.
  useLayoutEffect(noteMovement, []);

  const handleChoice = useGuardedAction(async (wantsUpdate: boolean) => {
    updateUserAppNotificationFrequency(wantsUpdate ? REMINDER.update : REMINDER.skip).catch(error =>
      log.warn('The update reminder was not stored:', error),
    );
    if (wantsUpdate) await actions[action]();
    setForceUpdates(false);
    setNewVersionAvailable(false);
  });

  return (
    useNeedsUpdate() && (
      <OTAModalScreen
        forcedUpdate={isForceUpdates}
        closeOTAModalScreenEvent={wantsUpdate => void (isPressMeant() && handleChoice(wantsUpdate))}
      />
    )
  );
}
