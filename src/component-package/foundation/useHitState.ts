import {useState} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {usePressDelay} from '@/core/interaction/usePressDelay';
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
  const flash = usePressDelay(undefined, useZdsContext()?.globalTimeout ?? 0);
  const [isHeld, setHeld] = useState(false);

  const handlers: PressHandlers = {
    onLongPress,
    onPress(event: GestureResponderEvent) {
      if (isTimed) flash.press();
      onPress?.(event);
    },
    onPressIn(event: GestureResponderEvent) {
      if (!isTimed) setHeld(true);
      onPressIn?.(event);
    },
    onPressOut(event: GestureResponderEvent) {
      if (!isTimed) setHeld(false);
      onPressOut?.(event);
    },
  };
  return {pressed: isTimed ? flash.pressed : isHeld, handlers};
}
