/*
 * Gives the theme's base colours short names and picks the text colour that suits the light or
 * dark theme.
 */
import {zolvaTokens} from '@/design-tokens/tokens';

export const RAVEN = zolvaTokens.zolvaBaseOptionsColourRaven;
export const RAVEN_64 = zolvaTokens.zolvaBaseOptionsColourRaven64;
export const PEARL = zolvaTokens.zolvaBaseOptionsColourPearl;
export const PEARL_64 = zolvaTokens.zolvaBaseOptionsColourPearl64;
export const SUNSHINE = zolvaTokens.zolvaBaseOptionsColourSunshine;
/**
 * `GradientFill` compares with this very word to leave out an invisible gradient.
 */
export const TRANSPARENT = 'transparent';

/** Black in the light theme, white in the dark one. */
export const inkOf = (isDarkMode: boolean) => (isDarkMode ? PEARL : RAVEN);
export const mutedInkOf = (isDarkMode: boolean) => (isDarkMode ? PEARL_64 : RAVEN_64);
