import {formatISO} from 'date-fns/formatISO';
import {DEFAULT_SESSION_TIMEOUT} from '@/core/config/buildFlags';
import {APP_CONST} from '@/core/config/holders';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';

const EMULATOR_IDLE_MINUTES = 1440;

const storeDeadline = (value: string) => appStorage({key: STORAGE_KEY.SESSION_TIMEOUT, type: 'setItem', value});

export const clearIdleDeadline = () => storeDeadline('');

/** Starts the idle time anew. */
export function stampIdleDeadline() {
  const minutes = APP_CONST.isSimulator ? EMULATOR_IDLE_MINUTES : DEFAULT_SESSION_TIMEOUT;
  return storeDeadline(formatISO(Date.now() + minutes * 60_000));
}

/** True when the idle deadline has passed. It says so once: the deadline is used up. */
export async function validateSessionTimeout() {
  const deadline = await appStorage({key: STORAGE_KEY.SESSION_TIMEOUT, type: 'getItem', value: ''});
  const hasPassed = Date.now() > Date.parse(deadline);
  if (hasPassed) {
    await clearIdleDeadline();
    storage.set(STORAGE_KEY.USER_SESSION_TIMEOUT, true);
  }
  return hasPassed;
}
