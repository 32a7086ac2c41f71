/*
 * Shows a 64 by 64 dots animation in the variant for the current theme, placed by `align` through
 * `ControlRow`. The wrapping view is one accessible element, so a screen reader announces it as
 * loading progress.
 */
import {View} from 'react-native';
import {animationAssets} from '@/design-tokens/animations';
import type {Align} from '@/design-tokens/enumerations';
import {Lottie} from '@/platform/lottie';
import {useIsDarkMode} from '../theme';
import {ControlRow} from '../theme/ControlRow';

type ZolvaLoadingIndicatorProps = {align?: Align};

export function ZolvaLoadingIndicator({align}: ZolvaLoadingIndicatorProps) {
  const dots = useIsDarkMode() ? animationAssets.dots_darkmode : animationAssets.dots_lightmode;
  return (
    <ControlRow align={align}>
      <View accessible role="progressbar" aria-label="Loading">
        <Lottie source={dots()} style={{width: 64, height: 64}} />
      </View>
    </ControlRow>
  );
}
