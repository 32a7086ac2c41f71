import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ThemeContext, useIsDarkMode} from '@/design-system/theme';
import {ZolvaCard, type ZolvaCardProps} from '@/design-system/ZolvaCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {GradientView} from '@/platform/gradient';

export const GOLD_BAND = ['#ECA700', '#FFCC00'];

const GOLDEN = {gradientBg: 'bgSunshineBody', hitStateBg: false, borderColor: 'transparent'} as const;

type RewardCardProps = Pick<ZolvaCardProps, 'shadow' | 'onPress' | 'children'> & {
  bandColors: readonly string[];
  band: ReactNode;
  /** The row under the divider. */
  foot: ReactNode;
  /** Turns the whole card golden, with dark lettering, in place of the usual pressed look. */
  isGolden?: boolean;
};

/** The shape that gifts and the store's bundles share: a coloured band, a body, and a row for the price. */
export function RewardCard({bandColors, band, foot, isGolden, children, ...card}: RewardCardProps) {
  const isDarkMode = useIsDarkMode();
  return (
    <View style={styles.spaced}>
      <ZolvaCard {...card} {...(isGolden && GOLDEN)} padding={false} maxWidth={false}>
        <GradientView colors={bandColors} angle={90} style={[styles.row, styles.band]}>
          {band}
        </GradientView>
        <ThemeContext value={isDarkMode && !isGolden}>
          <View style={styles.body}>{children}</View>
          <ZolvaDivider cardContext thickness={3} horizontalPadding={16} />
          <View style={[styles.row, styles.foot]}>{foot}</View>
        </ThemeContext>
      </ZolvaCard>
    </View>
  );
}

const styles = StyleSheet.create({
  spaced: {marginBottom: 16},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16},
  band: {minHeight: 56},
  body: {gap: 4, padding: 16},
  foot: {justifyContent: 'space-between', paddingVertical: 12},
});
