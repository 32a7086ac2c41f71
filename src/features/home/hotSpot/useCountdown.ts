import {useCallback, useSyncExternalStore} from 'react';

/** The end of a hot-spot period comes as local time, "20260131T18:30:00". NaN for anything else. */
const timeOf = (expiry: string) => Date.parse(expiry.replace(/^(\d{4})(\d\d)(\d\d)T/, '$1-$2-$3T'));

const secondsUntil = (time: number) => Math.max(0, Math.ceil((time - Date.now()) / 1000)) || 0;

const formatCountdown = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');

export const NO_TIME_LEFT = '00:00:00';

/** The time left of a hot-spot period as a ticking text, all zeros when it has ended or there is none. */
export function useCountdown(expiry: string | undefined, isEnabled: boolean) {
  const end = isEnabled && typeof expiry === 'string' ? timeOf(expiry) : 0;
  const subscribe = useCallback(
    (onTick: () => void) => {
      if (secondsUntil(end) === 0) return () => {};
      const ticking = setInterval(() => {
        onTick();
        if (secondsUntil(end) === 0) clearInterval(ticking);
      }, 1000);
      return () => clearInterval(ticking);
    },
    [end],
  );
  return useSyncExternalStore(subscribe, () => (isEnabled ? formatCountdown(secondsUntil(end)) : undefined));
}
