import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SHEET_INSET} from '@/design-system/ZolvaBottomSheet/sheetLayout';
import {ZolvaCard, type ZolvaCardProps} from '@/design-system/ZolvaCard';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';

export const SPACING = ZolvaConst.baseContainerSpacing;
export const MUTED = 0.64;

/** A sheet's side margins, for the content of a scroller, whose own edges would cut the cards' shadows. */
export const SHEET_SIDES = {paddingHorizontal: SHEET_INSET};

/** A padded column with even gaps. */
export function Section({testID, children}: {testID?: string; children?: ReactNode}) {
  return (
    <View testID={testID} style={styles.section}>
      {children}
    </View>
  );
}

/** A card to read, as wide as the page, with even gaps between its children. */
export function Panel({gap = SPACING, children, ...card}: ZolvaCardProps & {gap?: number}) {
  return (
    <ZolvaCard pressable={false} bodyWidth {...card}>
      <View style={{gap}}>{children}</View>
    </ZolvaCard>
  );
}

/** Two things at the two ends of a line. The first gives way. */
export function Ends({left, right}: {left: ReactNode; right: ReactNode}) {
  return (
    <View style={styles.ends}>
      <View style={styles.left}>{left}</View>
      <View style={styles.right}>{right}</View>
    </View>
  );
}

type FactProps = {label: string; value: string; isLarge?: boolean; testID?: string};

export function Fact({label, value, isLarge, testID}: FactProps) {
  const size = isLarge ? 'large' : 'medium';
  return (
    <Ends
      left={
        <ZolvaText bold={isLarge} size={size}>
          {label}
        </ZolvaText>
      }
      right={
        <ZolvaText testID={testID} bold size={size} align="right">
          {value}
        </ZolvaText>
      }
    />
  );
}

const styles = StyleSheet.create({
  section: {gap: SPACING, padding: SPACING},
  ends: {flexDirection: 'row', alignItems: 'center', gap: SPACING / 2},
  left: {flex: 1},
  right: {maxWidth: '70%'},
});
