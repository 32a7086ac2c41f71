import {useEffect, useEffectEvent, useRef, useState} from 'react';

const RESUME_MS = 3000;
const OWN_GLIDE_MS = 1000;

/**
 * Calls `advance` every `interval` milliseconds (0 is off), and holds back until three seconds after the user last
 * moved the list. Call `noteScroll` at each scroll event, and `noteGrab` when the user takes hold of the list.
 */
export function useAutoPlay(interval: number, advance: () => void) {
  const [isPaused, setPaused] = useState(false);
  const ownGlideEnds = useRef(0);
  const resume = useRef<ReturnType<typeof setTimeout>>(undefined);

  const tick = useEffectEvent(() => {
    ownGlideEnds.current = Date.now() + OWN_GLIDE_MS;
    advance();
  });

  useEffect(() => {
    if (interval <= 0 || isPaused) return;
    const timer = setInterval(tick, interval);
    return () => clearInterval(timer);
  }, [interval, isPaused]);

  useEffect(() => () => clearTimeout(resume.current), []);

  function noteGrab() {
    if (interval <= 0) return;
    ownGlideEnds.current = 0;
    setPaused(true);
    clearTimeout(resume.current);
    resume.current = setTimeout(() => setPaused(false), RESUME_MS);
  }

  return {noteGrab, noteScroll: () => void (Date.now() >= ownGlideEnds.current && noteGrab())};
}
