import {formatISO} from 'date-fns/formatISO';
import {DEFAULT_SESSION_TIMEOUT} from '@/core/config/buildFlags';
import {APP_CONST} from '@/core/config/holders';
import {parseJson} from '@/core/helpers/json';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {asyncStore} from '@/platform/asyncStore';
import {device} from '@/platform/device';

const EMULATOR_IDLE_MINUTES = 1440;
/** Phones set their clocks right by some seconds now and then. */
const CLOCK_CORRECTION = 30_000;

const storeDeadline = (value: string) => appStorage({key: STORAGE_KEY.SESSION_TIMEOUT, type: 'setItem', value});

const idleTimeOf = (isEmulator: boolean) => (isEmulator ? EMULATOR_IDLE_MINUTES : DEFAULT_SESSION_TIMEOUT) * 60_000;

/** Starts the idle time anew. */
export const stampIdleDeadline = () => storeDeadline(formatISO(Date.now() + idleTimeOf(APP_CONST.isSimulator)));

/** One that is further ahead than a fresh one could be was written before the clock was set back. */
async function isAhead(deadline: unknown) {
  // A damaged deadline must not keep a session open for ever.
  const timeLeft = typeof deadline === 'string' ? Date.parse(deadline) - Date.now() : -1;
  if (!(timeLeft >= 0)) return false;
  const isWithin = (idleTime: number) => timeLeft <= idleTime + CLOCK_CORRECTION;
  // `APP_CONST` may not know yet that this is an emulator.
  return isWithin(idleTimeOf(false)) || isWithin(idleTimeOf(await device.isEmulator().catch(() => false)));
}

/** True when the idle deadline has passed. It says so once: the deadline is used up. */
export async function validateSessionTimeout() {
  const stored = await asyncStore.getItem(STORAGE_KEY.SESSION_TIMEOUT).catch(() => null);
  const deadline = stored ? parseJson(stored) : '';
  const hasPassed = deadline !== '' && !(await isAhead(deadline));
  if (hasPassed) {
    await storeDeadline('');
    storage.set(STORAGE_KEY.USER_SESSION_TIMEOUT, true);
  }
  return hasPassed;
}
