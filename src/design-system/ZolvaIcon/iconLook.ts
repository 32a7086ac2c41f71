import type {Size} from '@/design-tokens/enumerations';
import {darkModeDisabledColorBgText, hexSunshine, lightModeDisabledColorText} from '@/design-tokens/palette';
import {getThemeBgColor, getThemeTextColor, type ThemeOrColor} from '@/design-tokens/themeColors';
import {PEARL} from '../theme/colors';

export type IconLookProps = {
  size?: Size;
  /** In pixels; 2 less on small devices. */
  customSize?: number;
  customWidth?: number;
  customHeight?: number;
  textSize?: Size;
  theme?: ThemeOrColor;
  /** Of the drawing and the text. */
  customColor?: string;
  isOnDarkContext?: boolean;
  /** Wins over every colour but the pressed one. */
  disabledCustomColor?: string;
  textColor?: ThemeOrColor;
  disabled?: boolean;
  mutedOpacity?: number;
};

type Setting = {isHit: boolean; isDarkMode: boolean; isSmallDevice: boolean};

const drawingSizes: Record<Size, number> = {extraSmall: 12, small: 14, medium: 16, large: 24, extraLarge: 32};
const textSizes: Record<Size, number> = {...drawingSizes, small: 12};

export function iconLookOf(props: IconLookProps, setting: Setting) {
  const {size = 'medium', textSize = 'medium'} = props;
  const less = setting.isSmallDevice ? 2 : 0;
  const side = (props.customSize || (drawingSizes[size] ?? drawingSizes.medium)) - less;
  return {
    width: props.customWidth || side,
    height: props.customHeight || side,
    color: drawingColorOf(props, setting),
    opacity: props.mutedOpacity || (props.disabled ? 0.5 : 1),
    textSize: (textSizes[textSize] ?? textSizes.medium) - less,
    textColor: textColorOf(props, setting),
  };
}

function drawingColorOf({theme = 'dark-light', ...props}: IconLookProps, {isHit, isDarkMode}: Setting) {
  if (isHit) return hexSunshine;
  if (props.disabledCustomColor) return props.disabledCustomColor;
  if (props.isOnDarkContext) return PEARL;
  return props.customColor || getThemeBgColor({theme, isDarkMode}).bg;
}

function textColorOf({textColor = 'secondary', disabled, customColor}: IconLookProps, {isHit, isDarkMode}: Setting) {
  if (isHit) return hexSunshine;
  if (disabled) return isDarkMode ? darkModeDisabledColorBgText : lightModeDisabledColorText;
  return customColor || getThemeTextColor({theme: textColor, isDarkMode});
}

/** "ChevronLeft" as "Chevron Left": the last resort for a control that has no words of its own. */
export const spokenName = (icon: string) => icon.replace(/([a-z])([A-Z])/g, '$1 $2');
