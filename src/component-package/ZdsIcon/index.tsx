/*
 * Turns an icon name into a square drawing, coloured by the caller or else by the mode in force,
 * and yields nothing when the name is absent or unknown.
 */
import {createElement} from 'react';
import {findZdsIcon, zdsIcons} from '@/design-tokens/icons/zdsIcons';
import {ink, modeOf, shownMode, type Themed} from '../foundation/useMode';
import {useTheme} from '../ThemeContext';
import {useZdsContext} from '../ZdsProvider';

export const ICON_MAP = zdsIcons;

/** Every name that draws something, in lower case. */
export const iconNames: readonly string[] = Object.keys(zdsIcons);

export type ZdsIconProps = Themed & {
  /** In any capitalisation, from code or from a server. An unknown name draws nothing. */
  name?: string;
  size?: number;
  colour?: string;
  accentColour?: string;
};

export function ZdsIcon({name, size = 16, colour, accentColour, themeOverride}: ZdsIconProps) {
  const isDark = useZdsContext()?.isDark;
  const {darkMode, pressed} = useTheme();
  // An explicit colour wins outright. Otherwise the mode comes from themeOverride, then the
  // provider's isDark, then the theme's darkMode; a provider value of false still counts as an
  // answer, because ?? skips just null and undefined.
  const color = colour ?? ink[shownMode(themeOverride ?? modeOf(isDark ?? darkMode), pressed)];
  return GetIcon(name, size, color, accentColour);
}

function GetIcon(name: string | undefined, size: number, color: string, accentColor?: string) {
  const drawing = name ? findZdsIcon(name) : undefined;
  return drawing ? createElement(drawing, {width: size, height: size, color, accentColor}) : null;
}
