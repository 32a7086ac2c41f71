import {useZdsContext} from '../ZdsProvider';
import {colour} from './tokens';

export type Mode = 'light' | 'dark';
export type Themed = {themeOverride?: Mode};

/** The colour of text and icons on a plain surface of each mode. */
export const ink = {light: colour.raven, dark: colour.pearl} satisfies Record<Mode, string>;

export const modeOf = (isDark?: boolean): Mode => (isDark ? 'dark' : 'light');

/** A pressed surface is drawn in the other mode. */
export const shownMode = (mode: Mode, pressed = false) => modeOf((mode === 'dark') !== pressed);

/** The mode that a component draws in: its own override, else the provider's, else light. */
export function useMode(themeOverride?: Mode): Mode {
  const isDark = useZdsContext()?.isDark;
  return modeOf(themeOverride ? themeOverride === 'dark' : isDark);
}
