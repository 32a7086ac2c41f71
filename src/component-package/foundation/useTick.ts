import {useFollowed} from '@/core/interaction/useFollowed';
import type {Labelled} from './Touchable';
import type {Themed} from './useMode';

/** What the radio and the check box have in common. */
export type TickControlProps = Themed &
  Labelled & {
    value?: boolean;
    title?: string;
    disabled?: boolean;
    error?: boolean;
    showPressFeedback?: boolean;
    /** "none" leaves the touches to a row that holds the control. */
    pointerEvents?: 'auto' | 'none';
    onValueChange?: (value: boolean) => void;
  };

/** A flag that a completed press flips and a new `value` overrules, with the properties of its touch area. */
export function useTick({value = false, disabled, pointerEvents, testId, onValueChange}: TickControlProps) {
  const [checked, setChecked] = useFollowed(value);

  function onPress() {
    setChecked(!checked);
    onValueChange?.(!checked);
  }
  const tabIndex = pointerEvents === 'none' ? (-1 as const) : undefined;
  return {checked, touch: {'aria-checked': checked, disabled, tabIndex, hitSlop: 12, testId, onPress}};
}
