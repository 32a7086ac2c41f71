import {useState} from 'react';
import {asOfThisPress} from './movement';

export const PRESS_DELAY = 250;

/**
 * `pressed` is on from each `press` until `delay` ms later, when the handler gets the arguments of that press.
 * Every press has its own timer, and a press still arrives when its component has gone meanwhile.
 */
export function usePressDelay<Args extends unknown[] = []>(onPress?: (...args: Args) => void, delay = PRESS_DELAY) {
  const [pressed, setPressed] = useState(false);

  const press = (...args: Args) => {
    setPressed(true);
    const arrive = asOfThisPress(() => {
      setPressed(false);
      onPress?.(...args);
    });
    setTimeout(arrive, delay);
  };

  return {pressed, press};
}
