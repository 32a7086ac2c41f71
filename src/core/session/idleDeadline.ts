import {formatISO} from 'date-fns/formatISO';
import {DEFAULT_SESSION_TIMEOUT} from '@/core/config/buildFlags';
import {APP_CONST} from '@/core/config/holders';
import {parseJson} from '@/core/helpers/json';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {asyncStore} from '@/platform/asyncStore';

const EMULATOR_IDLE_MINUTES = 1440;

const storeDeadline = (value: string) => appStorage({key: STORAGE_KEY.SESSION_TIMEOUT, type: 'setItem', value});

/** Starts the idle time anew. */
export function stampIdleDeadline() {
  const minutes = APP_CONST.isSimulator ? EMULATOR_IDLE_MINUTES : DEFAULT_SESSION_TIMEOUT;
  return storeDeadline(formatISO(Date.now() + minutes * 60_000));
}

/** True when the idle deadline has passed. It says so once: the deadline is used up. */
export async function validateSessionTimeout() {
  const stored = await asyncStore.getItem(STORAGE_KEY.SESSION_TIMEOUT).catch(() => null);
  const deadline = stored ? parseJson(stored) : '';
  // A damaged deadline must not keep a session open for ever.
  const hasPassed = deadline !== '' && !(typeof deadline === 'string' && Date.now() <= Date.parse(deadline));
  if (hasPassed) {
    await storeDeadline('');
    storage.set(STORAGE_KEY.USER_SESSION_TIMEOUT, true);
  }
  return hasPassed;
}
