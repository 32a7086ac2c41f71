import {useEffect, useRef} from 'react';

/** Not every scroll ends in an event: one made by code may not. Longer than a browser needs to tell of a rest. */
const STILL_MS = 400;

/** Turns a list's scroll events and rests into one report when it starts to move, and one when it has stopped. */
export function useMotion(onMovingChange?: (isMoving: boolean) => void) {
  const report = useRef(onMovingChange);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function rested() {
    if (timer.current === undefined) return;
    clearTimeout(timer.current);
    timer.current = undefined;
    report.current?.(false);
  }

  function moved() {
    if (!report.current) return;
    if (timer.current === undefined) report.current(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(rested, STILL_MS);
  }

  useEffect(() => {
    report.current = onMovingChange;
  });
  useEffect(() => rested, []);

  return {moved, rested};
}
