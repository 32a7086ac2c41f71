import type {StyleProp, ViewStyle} from 'react-native';
import {BackdropBlur} from '@/platform/blur';
import {useIsDarkMode} from '../theme';

type ZolvaBlurViewProps = {blurAmount?: number; style?: StyleProp<ViewStyle>};

const INTENSITY_PER_PIXEL = 5;

/** Blurs whatever lies behind its parent, in the theme's tint, and lets touches through. */
export function ZolvaBlurView({blurAmount = 10, style}: ZolvaBlurViewProps) {
  const tint = useIsDarkMode() ? 'dark' : 'light';
  return <BackdropBlur tint={tint} intensity={blurAmount * INTENSITY_PER_PIXEL} style={style} />;
}
