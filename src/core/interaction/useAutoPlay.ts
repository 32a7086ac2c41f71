import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useReducedMotion} from '@/platform/animation/useReducedMotion';
import {isKeyFocus} from '@/platform/pointer';

const RESUME_MS = 3000;
const OWN_GLIDE_MS = 1000;

/**
 * Calls `advance` every `interval` milliseconds (0 is off), but never for a user who asked for less motion. Holds back
 * until three seconds after the user last moved the list, and while a finger or the focus of a key rests in the view
 * that gets `holds`. Call `noteScroll` at each scroll event, and `noteGrab` when the user takes hold of the list.
 */
export function useAutoPlay(interval: number, advance: () => void) {
  const [isPaused, setPaused] = useState(false);
  const [hasFocus, setFocus] = useState(false);
  const [isTouched, setTouched] = useState(false);
  const isHeld = useReducedMotion() || isPaused || hasFocus || isTouched;
  const ownGlideEnds = useRef(0);
  const resume = useRef<ReturnType<typeof setTimeout>>(undefined);

  const tick = useEffectEvent(() => {
    ownGlideEnds.current = Date.now() + OWN_GLIDE_MS;
    advance();
  });

  useEffect(() => {
    if (interval <= 0 || isHeld) return;
    const timer = setInterval(tick, interval);
    return () => clearInterval(timer);
  }, [interval, isHeld]);

  useEffect(() => () => clearTimeout(resume.current), []);

  function noteGrab() {
    if (interval <= 0) return;
    ownGlideEnds.current = 0;
    setPaused(true);
    clearTimeout(resume.current);
    resume.current = setTimeout(() => setPaused(false), RESUME_MS);
  }

  const holds = {
    onFocus: (event: {target: unknown}) => setFocus(isKeyFocus(event)),
    onBlur: () => setFocus(false),
    onTouchStart: () => setTouched(true),
    onTouchEnd: () => setTouched(false),
    onTouchCancel: () => setTouched(false),
  };
  return {holds, noteGrab, noteScroll: () => void (Date.now() >= ownGlideEnds.current && noteGrab())};
}
