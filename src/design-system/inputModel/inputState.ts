/*
 * Reduces a field's flags and value to one state, and a state to a colour for the light or dark
 * theme. `getInputState` decides by the order of its checks; it never gives `Hit` or
 * `CustomError`, which callers have to set themselves.
 */
import {hexToRGB} from '@/design-tokens/colorMath';
import {colorBodyDark, hexCrimson, hexCrimsonDark, hexPearl} from '@/design-tokens/palette';
import {zolvaTokens} from '@/design-tokens/tokens';

export const InputState = {
  Default: 0,
  Hit: 1,
  Active: 2,
  CompletedActive: 3,
  Completed: 4,
  Error: 5,
  Disabled: 6,
  CustomError: 7,
} as const;
export type InputState = (typeof InputState)[keyof typeof InputState];

/** An error outranks `disabled`, and a focused field never looks wrong. */
export function getInputState(error: boolean, focused = false, disabled = false, value?: string | Date): InputState {
  if (error) return focused ? InputState.Active : InputState.Error;
  if (disabled) return InputState.Disabled;
  // An empty string counts as no value, so a focused empty field is `Active` and not
  // `CompletedActive`.
  if (focused) return value ? InputState.CompletedActive : InputState.Active;
  return value ? InputState.Completed : InputState.Default;
}

const neutral = {light: zolvaTokens.zolvaBaseOptionsColourRaven, dark: zolvaTokens.zolvaBaseOptionsColourPearl};
const sunshine = {light: zolvaTokens.zolvaBaseOptionsColourSunshine, dark: zolvaTokens.zolvaBaseOptionsColourSunshine};
const dimmed = {light: hexToRGB(colorBodyDark, 0.64), dark: hexToRGB(hexPearl, 0.64)};
const crimson = {light: hexCrimson, dark: hexCrimsonDark};

/**
 * States left out, `Default`, `Active` and `Completed`, take the neutral pair. A focused field in
 * error is `Active`, so it loses the crimson while it is edited.
 */
const stateColors: Partial<Record<InputState, {light: string; dark: string}>> = {
  [InputState.Hit]: dimmed,
  [InputState.Disabled]: dimmed,
  [InputState.CompletedActive]: sunshine,
  [InputState.Error]: crimson,
  [InputState.CustomError]: crimson,
};

export const getInputStateColor = (state: InputState, isDarkMode: boolean) =>
  (stateColors[state] ?? neutral)[isDarkMode ? 'dark' : 'light'];
