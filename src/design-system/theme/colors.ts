import {tokens} from '@/design-tokens/tokens';

export const RAVEN = tokens.zolvaBaseOptionsColourRaven;
export const RAVEN_64 = tokens.zolvaBaseOptionsColourRaven64;
export const PEARL = tokens.zolvaBaseOptionsColourPearl;
export const PEARL_64 = tokens.zolvaBaseOptionsColourPearl64;
export const SUNSHINE = tokens.zolvaBaseOptionsColourSunshine;
export const TRANSPARENT = 'transparent';

/** Black in the light theme, white in the dark one. */
export const inkOf = (isDarkMode: boolean) => (isDarkMode ? PEARL : RAVEN);
export const mutedInkOf = (isDarkMode: boolean) => (isDarkMode ? PEARL_64 : RAVEN_64);
