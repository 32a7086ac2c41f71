/*
 * Draws the badge as a pill that grows with its label, or as a counter of a set size. The ground
 * is settled first, because a transparent one makes the counter draw the theme's gradient.
 */
import {StyleSheet, View} from 'react-native';
import {ThemeToGradient} from '@/design-tokens/gradients';
import {getThemeBgColor, getThemeTextColor} from '@/design-tokens/themeColors';
import {useIsDarkMode} from '../theme';
import {GradientFill} from '../theme/GradientFill';
import {BadgeLabel} from './BadgeLabel';
import type {ZolvaBadgeProps} from './types';

/** The counter and the pill. */
export function Bubble({badge}: {badge: ZolvaBadgeProps}) {
  const {mode, size = 20, circle, theme = 'primary', neumorphic, uppercase = true} = badge;
  const isDarkMode = useIsDarkMode();

  // `neumorphic` wins over `fixedColor`. The word `transparent` is also the switch for the
  // gradient below, so a fixed colour of that value brings the gradient as well.
  const backgroundColor = neumorphic ? 'transparent' : (badge.fixedColor ?? getThemeBgColor({theme, isDarkMode}).bg);
  const label = {badge, color: getThemeTextColor({theme, offsetColor: true, isDarkMode}), isUpperCase: uppercase};

  if (mode === 'pill') {
    return (
      <View style={[badge.style, bubbleStyles.centred, bubbleStyles.pill, {backgroundColor}]}>
        <BadgeLabel {...label} size={12} />
      </View>
    );
  }

  // A size of 20 gives 40 by 20, or 20 by 20 as a circle, with a label of 12. From 24 on the label
  // stays at 14.
  const borderRadius = circle ? 1000 : 8;
  return (
    <View
      style={[
        badge.style,
        bubbleStyles.centred,
        {width: circle ? size : 2 * size, height: size, borderRadius, backgroundColor},
      ]}>
      {backgroundColor === 'transparent' && (
        <GradientFill colors={ThemeToGradient(theme)} angle={155} style={{borderRadius}} />
      )}
      <BadgeLabel {...label} size={Math.min(14, size * 0.6)} isBold />
    </View>
  );
}

export const bubbleStyles = StyleSheet.create({
  centred: {alignItems: 'center', justifyContent: 'center'},
  pill: {borderRadius: 4, paddingHorizontal: 8, paddingVertical: 2},
});
