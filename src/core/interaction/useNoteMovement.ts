import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext} from 'react';
import {useIsOnTop} from '@/core/layout/Layer';
import {noteMovement} from './movement';

/**
 * `noteMovement` for what a screen or sheet holds. What moves while something covers it does not count, or answers that
 * arrive there would swallow the presses above it: the uncovering is a movement of its own.
 */
export function useNoteMovement() {
  const navigation = useContext(NavigationContext);
  const isOnTop = useIsOnTop();
  return useCallback(() => {
    if (isOnTop() && (navigation?.isFocused() ?? true)) noteMovement();
  }, [isOnTop, navigation]);
}
