import {createContext, useContext, useState} from 'react';
import {asOfThisPress, ignorePress} from './movement';

export const PRESS_DELAY = 250;

/** What a press closes has gone so long after its handler has run. */
const CLOSING_TIME = 100;

/** Holds controls together of which the first press wins: "Buy" does nothing while "Cancel" is about to close the sheet. */
export const RivalPresses = createContext<{heldUntil: number} | undefined>(undefined);

/**
 * `pressed` is on from each `press` until `delay` ms later, when the handler gets the arguments of that press.
 * Every press has its own timer, and a press still arrives when its component has gone meanwhile.
 */
export function usePressDelay<Args extends unknown[] = []>(onPress?: (...args: Args) => void, delay = PRESS_DELAY) {
  const [pressed, setPressed] = useState(false);
  const rivals = useContext(RivalPresses);

  const press = (...args: Args) => {
    if (rivals) {
      const now = performance.now();
      if (now < rivals.heldUntil) return ignorePress();
      rivals.heldUntil = now + delay + CLOSING_TIME;
    }
    setPressed(true);
    const arrive = asOfThisPress(() => {
      setPressed(false);
      onPress?.(...args);
    });
    setTimeout(arrive, delay);
  };

  return {pressed, press};
}
