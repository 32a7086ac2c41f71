import {useEffect, useState} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {useZdsContext} from '../ZdsProvider';
import type {PressHandlers} from './Touchable';

export type HitStateProps = PressHandlers & {
  /** False: the pressed look follows the finger instead of flashing after the tap. */
  useTimeoutHitstate?: boolean;
};

/** Whether a card shows its pressed look, and the handlers for its surface. The owner's handlers run at once. */
export function useHitState({
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  useTimeoutHitstate: isTimed = true,
}: HitStateProps) {
  const timeout = useZdsContext()?.globalTimeout ?? 0;
  const [pressed, setPressed] = useState(false);

  useEffect(() => {
    if (!isTimed || !pressed) return;
    const release = setTimeout(() => setPressed(false), timeout);
    return () => clearTimeout(release);
  }, [isTimed, pressed, timeout]);

  const handlers: PressHandlers = {
    onLongPress,
    onPress(event: GestureResponderEvent) {
      if (isTimed) setPressed(true);
      onPress?.(event);
    },
    onPressIn(event: GestureResponderEvent) {
      if (!isTimed) setPressed(true);
      onPressIn?.(event);
    },
    onPressOut(event: GestureResponderEvent) {
      if (!isTimed) setPressed(false);
      onPressOut?.(event);
    },
  };
  return {pressed, handlers};
}
