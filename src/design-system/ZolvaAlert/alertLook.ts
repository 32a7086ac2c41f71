/*
 * Settles the colours of the gradient alert and the border widths of the flat one. Each starts
 * from a table and has a fallback for a key that is not found, so a caller gets an object back in
 * either case.
 */
import type {AlertColor, AlertComposition, AlertVariant} from '@/design-tokens/enumerations';
import {getGradients} from '@/design-tokens/gradients';
import {lookUp} from '@/design-tokens/lookUp';
import {inkOf, PEARL, RAVEN, TRANSPARENT} from '../theme/colors';

export type AlertNeumorphicColors = {
  gradient: string[];
  title?: string;
  description?: string;
  /** The colour of the body. */
  subTitle?: string;
  icon?: string;
};

export type AlertBorderWidths = {borderWidth: number; borderLeftWidth: number; borderTopWidth: number};

/**
 * Built anew on each call, because `default` and `orange` depend on the mode. `body` is set only
 * where the body's colour differs from the other texts.
 */
const cardsOf = (isDarkMode: boolean): Record<AlertColor, {gradient: string[]; text: string; body?: string}> => ({
  default: {
    gradient: getGradients({gradient: isDarkMode ? 'darkmodecard100' : 'lightmodecard100'}),
    text: inkOf(isDarkMode),
  },
  orange: {gradient: getGradients({gradient: 'lightModeGradientBurntHornet'}), text: PEARL, body: inkOf(isDarkMode)},
  // The theme's ink cannot be read on these two: white on yellow, black on navy.
  yellow: {gradient: getGradients({gradient: 'lightModeGradientSunrise'}), text: RAVEN},
  blue: {gradient: getGradients({gradient: 'lightModeGradientBlue', reverse: true}), text: PEARL},
});

export function getNeumorphicColors(
  isDarkMode: boolean,
  color: AlertColor,
  composition?: AlertComposition,
): AlertNeumorphicColors {
  const card = lookUp(cardsOf(isDarkMode), color);
  // Without a card there are still two stops to draw, both transparent. The text colours are then
  // undefined on a card, and GradientAlert replaces the icon's with the theme's.
  const gradient = card?.gradient ?? [TRANSPARENT, TRANSPARENT];
  if (composition !== 'noCard') {
    return {gradient, title: card?.text, description: card?.text, subTitle: card?.body ?? card?.text, icon: card?.text};
  }
  const ink = inkOf(isDarkMode);
  // Without a card the texts stand on the screen's own ground and take its ink. Only the icon
  // keeps an accent, the first stop of the gradient, except for `default`.
  return {gradient, title: ink, description: ink, subTitle: ink, icon: color === 'default' ? ink : card?.gradient[0]};
}

const NO_BORDER = {borderWidth: 0, borderLeftWidth: 0, borderTopWidth: 0};
const OUTLINE = {borderWidth: 1, borderLeftWidth: 1, borderTopWidth: 1};

/**
 * `none` has the same outline as `outline` and also serves getBorder as the fallback; `solid` is
 * the variant without a border.
 */
const borders: Record<AlertVariant, AlertBorderWidths> = {
  none: OUTLINE,
  outline: OUTLINE,
  solid: NO_BORDER,
  'left-accent': {...NO_BORDER, borderLeftWidth: 8},
  'top-accent': {...NO_BORDER, borderTopWidth: 8},
};

export const getBorder = (variant?: AlertVariant) => lookUp(borders, variant) ?? borders.none;
