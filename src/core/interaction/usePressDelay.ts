import {useState} from 'react';

export const PRESS_DELAY = 250;

/**
 * `pressed` is on from each `press` until `delay` ms later, when the handler gets the arguments of that press.
 * Every press has its own timer, and a press still arrives when its component has gone meanwhile.
 */
export function usePressDelay<Args extends unknown[] = []>(onPress?: (...args: Args) => void, delay = PRESS_DELAY) {
  const [pressed, setPressed] = useState(false);

  const press = (...args: Args) => {
    setPressed(true);
    setTimeout(() => {
      setPressed(false);
      onPress?.(...args);
    }, delay);
  };

  return {pressed, press};
}
