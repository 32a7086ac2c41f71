import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

/**
 * Gives the way to tell that a screen has done what it was opened for. It then leaves, or does so when the user comes
 * back to it, since what it shows is no longer true.
 */
export function useLeaveWhenOver(leave: () => void) {
  const [isOver, setOver] = useState(false);
  const isShown = useIsFocused();
  const go = useEffectEvent(leave);

  useEffect(() => {
    if (isOver && isShown) go();
  }, [isOver, isShown]);

  return () => setOver(true);
}
