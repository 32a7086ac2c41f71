import {getAppGradientBg, getGradients} from '@/design-tokens/gradients';
import {zolvaBaseOptionsDarkModeBase, zolvaBaseOptionsLightModeBase} from '@/design-tokens/palette';
import {zolvaTokens} from '@/design-tokens/tokens';
import type {LookProps} from './types';

const WHITE = zolvaTokens.zolvaBaseOptionsColourPearl;
const BLACK = zolvaTokens.zolvaBaseOptionsColourRaven;

const modes = {
  light: {ink: BLACK, pure: WHITE, ground: zolvaBaseOptionsLightModeBase, bar: 'dark-content', gradientPart: 6.2},
  dark: {ink: WHITE, pure: BLACK, ground: zolvaBaseOptionsDarkModeBase, bar: 'light-content', gradientPart: 4.6},
} as const;

export type FrameLook = ReturnType<typeof frameLookOf>;

export function frameLookOf(props: LookProps, isDarkTheme: boolean, windowHeight: number) {
  const {barStyle, bgTransparent, lightDarkBg, gradientBgColor: gradient, gradientBgLocation} = props;
  const isDarkMode = Boolean(props.darkContext) || isDarkTheme;
  const mode = isDarkMode ? modes.dark : modes.light;
  // On a named gradient the bars follow the gradient, not the theme.
  const onGradient = props.gradientBgColorLightContext && !barStyle ? modes.light : modes.dark;
  const bars = gradient ? onGradient : mode;

  return {
    isDarkMode,
    navColor: props.navColorTheme || bars.ink,
    barStyle: barStyle ?? bars.bar,
    frameColor: bgTransparent ? 'transparent' : props.customBgColor || (lightDarkBg ? mode.pure : mode.ground),
    gradient: {
      colors: gradient
        ? getGradients({gradient, isDarkMode})
        : getAppGradientBg({isDarkMode, bgTransparent, lightDarkBg}).bg,
      locations: gradientBgLocation?.length ? gradientBgLocation : undefined,
      height: windowHeight / mode.gradientPart + (props.gradientBgHeight || (gradient ? windowHeight / 2 : 0)),
    },
  };
}
