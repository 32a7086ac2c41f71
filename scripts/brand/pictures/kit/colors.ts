/*
 * Names the colours the pictures share and derives shades from them. `darker` and `lighter` go
 * through `mix`, which works on the channels from `channelsOf`; `sheer` uses the same channels to
 * add opacity.
 */
import * as palette from '../../../../src/design-tokens/palette';

export const sun = palette.hexSunshine;
export const butter = palette.hexButter;
export const gold = '#ECA700';
export const bronze = '#B97A00';
export const cream = '#FFF4CF';
export const white = palette.hexPearl;
export const ink = '#15191C';
export const slate = palette.zolvaBaseOptionsDarkModeNeutralPearl16;
export const steel = palette.hexSteelBlue;
export const mist = palette.zolvaBaseOptionsLightModeNeutralPearl64;
export const night = palette.hexCharcoalBlue;
export const navy = palette.hexBlue;
export const ocean = palette.hexStealBlue;
export const azure = '#2E9BD0';
export const sky = '#A9DBF2';
export const teal = palette.hexTeal;
export const pine = palette.hexMidnightGreen;
export const coral = palette.hexTart;
export const salmon = palette.hexSalmonPink;
export const plum = palette.hexPlum;
export const violet = palette.hexVoilet;
export const pageLight = palette.zolvaBaseOptionsLightModeBase;
export const pageDark = palette.zolvaBaseOptionsDarkModeBase;

/**
 * Doubles the digits of a short colour first, so #abc is read as #aabbcc. Only hex colours work
 * here: a gradient reference or the result of `sheer` gives NaN.
 */
function channelsOf(hex: string) {
  const digits = hex.length === 4 ? hex.replace(/\w/g, '$&$&') : hex;
  return [1, 3, 5].map(start => parseInt(digits.slice(start, start + 2), 16));
}

/**
 * A share of 0 gives `from` and 1 gives `to`; outside that range channels can leave 0 to 255.
 * Darkening #ECA700 by 0.16 turns 236, 167, 0 into 208, 143, 1, hence #d08f01.
 */
export function mix(from: string, to: string, share: number) {
  const target = channelsOf(to);
  const channels = channelsOf(from).map((value, index) =>
    Math.round(value + ((target[index] ?? value) - value) * share),
  );
  // Without the padding a channel below 16 would yield one digit and shorten the colour.
  return `#${channels.map(value => value.toString(16).padStart(2, '0')).join('')}`;
}

/** Shadows lean to a warm dark: plain black turns yellow into olive. */
export const darker = (color: string, share = 0.16) => mix(color, '#3A1004', share);
export const lighter = (color: string, share = 0.2) => mix(color, white, share);
export const sheer = (color: string, opacity: number) => `rgba(${channelsOf(color).join(',')},${opacity})`;
