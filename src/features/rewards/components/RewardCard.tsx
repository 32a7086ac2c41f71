import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaCard, type ZolvaCardProps} from '@/design-system/ZolvaCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {Gradient} from '@/platform/gradient';

export const GOLD_BAND = ['#ECA700', '#FFCC00'];

type RewardCardProps = Pick<ZolvaCardProps, 'shadow' | 'onPress' | 'children'> & {
  bandColors: readonly string[];
  band: ReactNode;
  /** The row under the divider. */
  foot: ReactNode;
};

/** The shape that gifts and the store's bundles share: a coloured band, a body, and a row for the price. */
export function RewardCard({bandColors, band, foot, children, ...card}: RewardCardProps) {
  return (
    <View style={styles.spaced}>
      <ZolvaCard {...card} padding={false} maxWidth={false}>
        <Gradient colors={bandColors} angle={90} style={[styles.row, styles.band]}>
          {band}
        </Gradient>
        <View style={styles.body}>{children}</View>
        <ZolvaDivider cardContext thickness={3} horizontalPadding={16} />
        <View style={[styles.row, styles.foot]}>{foot}</View>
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
