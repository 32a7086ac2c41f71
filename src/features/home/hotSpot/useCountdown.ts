import {useCallback, useSyncExternalStore} from 'react';

/** The end of a hot-spot period comes as local time, "20260131T18:30:00". NaN for anything else. */
const timeOf = (expiry: string) => Date.parse(expiry.replace(/^(\d{4})(\d\d)(\d\d)T/, '$1-$2-$3T'));

const secondsUntil = (time: number) => Math.max(0, Math.ceil((time - Date.now()) / 1000)) || 0;

export const formatCountdown = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');

/** The seconds left of a hot-spot period, ticking; 0 when it has ended or there is none. */
export function useCountdown(expiry: string | undefined, isEnabled: boolean) {
  const end = isEnabled && typeof expiry === 'string' ? timeOf(expiry) : 0;
  const subscribe = useCallback(
    (onTick: () => void) => {
      const ticking = setInterval(() => {
        onTick();
        if (secondsUntil(end) === 0) clearInterval(ticking);
      }, 1000);
      return () => clearInterval(ticking);
    },
    [end],
  );
  return useSyncExternalStore(subscribe, () => secondsUntil(end));
}
