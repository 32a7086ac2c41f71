import {createContext, useContext, useState} from 'react';
import {asOfThisPress, ignorePress} from './movement';

export const PRESS_DELAY = 250;

/** What a press closes has gone so long after its handler has run. */
const CLOSING_TIME = 100;

/** Among the controls that share a turn the first press wins: "Buy" does nothing once "Cancel" is to close the sheet. */
export const TurnContext = createContext<(time: number) => boolean>(() => true);

export function newTurn() {
  let takenUntil = 0;
  return (time: number) => {
    const now = performance.now();
    if (now < takenUntil) return false;
    takenUntil = now + time;
    return true;
  };
}

/**
 * `pressed` is on from each `press` until `delay` ms later, when the handler gets the arguments of that press.
 * Every press has its own timer, and a press still arrives when its component has gone meanwhile.
 */
export function usePressDelay<Args extends unknown[] = []>(onPress?: (...args: Args) => void, delay = PRESS_DELAY) {
  const [pressed, setPressed] = useState(false);
  const takeTurn = useContext(TurnContext);

  const press = (...args: Args) => {
    if (!takeTurn(delay + CLOSING_TIME)) return ignorePress();
    setPressed(true);
    const arrive = asOfThisPress(() => {
      setPressed(false);
      onPress?.(...args);
    });
    setTimeout(arrive, delay);
  };

  return {pressed, press};
}
