import type {Color} from '@/design-tokens/enumerations';
import {getGradients, type Gradient} from '@/design-tokens/gradients';
import {
  hexPearl,
  hexRaven,
  hexSunshine,
  zolvaBaseOptionsDarkModeNeutralPearl32,
  zolvaBaseOptionsLightModeNeutralRaven16,
} from '@/design-tokens/palette';
import {getThemeBgColor, getThemeTextColor} from '@/design-tokens/themeColors';
import {zolvaTokens} from '@/design-tokens/tokens';
import {inkOf, PEARL, RAVEN, SUNSHINE, TRANSPARENT} from '../theme/colors';
import type {ZolvaButtonProps} from './types';

type State = ZolvaButtonProps & {
  theme: Color;
  pressed: boolean;
  isDarkMode: boolean;
  /** A link or a captioned icon: no fill of its own. */
  isBare: boolean;
  hasFill: boolean;
  hasGradient: boolean;
};

const SUNRISE = 'lightModeGradientSunrise';
const LIGHT_CONTRAST = 'darkModeGradientContrast';
const DARK_CONTRAST = 'lightModeGradientContrastDark';
const SILVER = ['#BCC3CA', '#DDDDDD', '#4D4E4F'];

function stateOf(props: ZolvaButtonProps, pressed: boolean, isDarkMode: boolean): State {
  const {type, theme = 'primary', backgroundColor = true, gradientBtn = true} = props;
  const isBare = type === 'hyperLink' || type === 'icon' || type === 'showMore';
  const restsFilled = backgroundColor && !isBare;
  const pressFills = pressed && !!props.pressableBg;
  return {
    ...props,
    ...(props.bgOpacity && translucentColors(props, isDarkMode)),
    theme,
    pressed,
    isDarkMode,
    isBare,
    hasFill: restsFilled || pressFills,
    hasGradient: (restsFilled && gradientBtn && !props.bgOpacity) || pressFills,
  };
}

function translucentColors({bgOpacityDarkContext, bgOpacityColorRGBA}: ZolvaButtonProps, isDarkMode: boolean) {
  const isPale = isDarkMode && !bgOpacityDarkContext;
  const usual = isPale ? 'rgba(255,255,255, .5)' : 'rgba(0,0,0, .5)';
  const content = isPale ? hexRaven : hexPearl;
  return {
    customBgColor: bgOpacityDarkContext ? usual : (bgOpacityColorRGBA ?? usual),
    customFontColor: content,
    customIconColor: content,
  };
}

function flatFill({type, theme, customBgColor, bgOpacity, disabled, pressed, isDarkMode, hasFill, hasGradient}: State) {
  if (type === 'hyperLink') return TRANSPARENT;
  if (customBgColor) return bgOpacity && type !== 'circle' ? TRANSPARENT : customBgColor;
  if (theme === 'tertiary') return TRANSPARENT;
  if (disabled) return isDarkMode ? zolvaBaseOptionsDarkModeNeutralPearl32 : '#B0B0B0';
  if (hasGradient || !hasFill) return TRANSPARENT;
  if (!pressed) return getThemeBgColor({theme, isDarkMode}).bg;
  return theme === 'primary' ? RAVEN : SUNSHINE;
}

function themeGradient({theme, gradient, pressed, isDarkMode, darkContext, lightContext}: State): Gradient | undefined {
  const contrast = isDarkMode ? LIGHT_CONTRAST : DARK_CONTRAST;
  if (theme === 'tertiary') {
    if (!pressed) return undefined;
    if (lightContext) return DARK_CONTRAST;
    return darkContext ? LIGHT_CONTRAST : contrast;
  }
  if (darkContext) return pressed ? SUNRISE : LIGHT_CONTRAST;
  if (theme === 'primary') return pressed ? contrast : (gradient ?? SUNRISE);
  if (theme !== 'secondary') return undefined;
  if (pressed) return lightContext ? LIGHT_CONTRAST : SUNRISE;
  return gradient ?? (lightContext ? DARK_CONTRAST : contrast);
}

function gradientFill(state: State) {
  if (!state.hasGradient || state.neumorphic || state.disabled) return [];
  const stops = getGradients({gradient: themeGradient(state), isDarkMode: state.isDarkMode});
  return stops.length === 0 && state.isDarkMode && state.theme !== 'tertiary' ? SILVER : stops;
}

/** Whether an outlined button is drawn in white at rest. Its surroundings count before the theme. */
const isOnDark = ({darkContext, lightContext, isDarkMode}: State) => darkContext || (isDarkMode && !lightContext);

function tertiaryLabel(state: State) {
  const {pressed, darkContext, lightContext, isDarkMode} = state;
  if (!pressed) return isOnDark(state) ? hexPearl : hexRaven;
  return (isDarkMode ? !lightContext : darkContext) ? hexRaven : hexPearl;
}

function labelColor(state: State) {
  const {theme, pressed, isDarkMode, darkContext, lightContext, hasFill, hasGradient, isBare} = state;
  if (theme === 'tertiary' && hasFill) return tertiaryLabel(state);
  // Faded, the label of a button at rest could be lost on the grey of a disabled one.
  if (state.disabled && hasFill && !state.customBgColor) return inkOf(isDarkMode);
  if (lightContext && !pressed) return hasFill ? PEARL : RAVEN;
  if (lightContext && !hasFill) return PEARL;
  if (state.neumorphic) return inkOf(isDarkMode);
  if (!hasFill && pressed) return SUNSHINE;
  if (!hasFill) return inkOf(darkContext || isDarkMode);
  if (darkContext || lightContext) return RAVEN;
  if (!pressed) return getThemeTextColor({theme, isDarkMode, offsetColor: true}) ?? inkOf(isDarkMode);
  if (theme === 'primary') return hasGradient ? inkOf(!isDarkMode) : PEARL;
  return theme === 'secondary' && isBare ? SUNSHINE : RAVEN;
}

function iconColor({theme, disabled, pressed, isDarkMode, hasFill, customIconColor}: State) {
  if (theme !== 'tertiary') return customIconColor;
  if (disabled) return zolvaBaseOptionsLightModeNeutralRaven16;
  if (pressed && hasFill) return isDarkMode ? hexRaven : hexSunshine;
  return customIconColor;
}

function borderColor(state: State) {
  if (state.theme !== 'tertiary' || !state.hasFill || state.type === 'hyperLink') return undefined;
  const isFaint = state.disabled || state.showLoader;
  if (state.pressed ? state.isDarkMode : isOnDark(state))
    return isFaint ? zolvaTokens.zolvaBaseOptionsColourPearl32 : hexPearl;
  return isFaint ? zolvaTokens.zolvaBaseOptionsColourRaven32 : hexRaven;
}

export function buttonColorsOf(props: ZolvaButtonProps, pressed: boolean, isDarkMode: boolean) {
  const state = stateOf(props, pressed, isDarkMode);
  const label = labelColor(state);
  return {
    hasGradient: state.hasGradient,
    fill: flatFill(state),
    gradient: gradientFill(state),
    border: borderColor(state),
    label: state.customFontColor ?? label,
    icon: iconColor(state) ?? label,
    spinner: label,
  };
}

export type ButtonColors = ReturnType<typeof buttonColorsOf>;
