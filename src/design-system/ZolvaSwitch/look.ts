/*
 * Works out the switch's measures and colours from its props as plain values, without state. The
 * component interpolates `fill` and `knob` and uses the other values directly.
 */
import {
  hexPearl,
  hexRaven,
  zolvaBaseOptionsDarkModeNeutralPearl16,
  zolvaBaseOptionsLightModeNeutralRaven32,
} from '@/design-tokens/palette';
import {zolvaTokens} from '@/design-tokens/tokens';
import {PEARL, RAVEN_64, SUNSHINE, TRANSPARENT} from '../theme/colors';

/**
 * Taken off on both sides of the knob and also used as its offset, which keeps it centred in the
 * track.
 */
export const KNOB_INSET = 2;

export type SwitchShape = {text?: string; width?: number; switchWidthMultiplier?: number};
export type SwitchStyle = {neumorphic?: boolean; sunshineTheming?: boolean; disabled?: boolean};

/**
 * With text this gives 64 by 32 and a knob of 28. A multiplier below 2 is raised to 2, but a given
 * width is taken as it is, and a width of 0 counts as none.
 */
export function switchSize({text, width, switchWidthMultiplier = 2}: SwitchShape) {
  const height = text ? 32 : 24;
  return {height, width: width || Math.max(2, switchWidthMultiplier) * height, knob: height - 2 * KNOB_INSET};
}

const YELLOW = ['#EFBF08', '#FBC806'];
const CLEAR = [TRANSPARENT, TRANSPARENT];

/** `fill` and `knob` run from off to on as the knob slides; the rest changes at once. */
export function switchColors(
  {neumorphic = true, sunshineTheming, disabled}: SwitchStyle,
  isOn: boolean,
  isDarkMode: boolean,
) {
  const darkKnobOff = disabled ? zolvaTokens.zolvaBaseOptionsColourRaven32 : zolvaBaseOptionsLightModeNeutralRaven32;
  const darkKnobOn = disabled ? RAVEN_64 : zolvaBaseOptionsDarkModeNeutralPearl16;
  const knob = isDarkMode ? [sunshineTheming ? '#39484F' : darkKnobOff, darkKnobOn] : [PEARL, PEARL];

  // This theme ignores `neumorphic` and keeps `fill` transparent, so the gradient underneath stays
  // visible in both states.
  if (sunshineTheming) {
    const contrast = isDarkMode ? ['#ECECEC', '#E0E0E0'] : ['#292929', '#000000'];
    return {knob, gradient: isOn ? contrast : YELLOW, fill: CLEAR, text: isOn && !isDarkMode ? hexPearl : hexRaven};
  }
  const trackOff = isDarkMode ? zolvaTokens.zolvaBaseOptionsColourPearl16 : zolvaTokens.zolvaBaseOptionsColourRaven16;
  return {
    knob,
    gradient: neumorphic && isOn ? YELLOW : CLEAR,
    fill: [trackOff, SUNSHINE],
    text: !isOn && isDarkMode ? hexPearl : hexRaven,
  };
}
