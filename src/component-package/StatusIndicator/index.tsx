/*
 * Shows a status as a small gradient dot beside a short uppercase label. The status string is
 * looked up in one table, the caller's or the default, and the entry found supplies both the dot's
 * colours and the wording. The disabled and pressed flags then decide which of those colours are
 * kept.
 */
import {StyleSheet, View} from 'react-native';
import {lookUp} from '@/design-tokens/lookUp';
import type {Stops} from '../foundation/tokens';
import type {Themed} from '../foundation/useMode';
import {slanting, ZdsGradient} from '../ZdsGradient';
import {ZdsText} from '../ZdsText';

type StatusConfig = Record<string, {label: string; colors: Stops}>;

export const DEFAULT_STATUS_CONFIG: StatusConfig = {
  PENDING: {label: 'PENDING', colors: ['#138FBC', '#106888']},
  EXPIRED: {label: 'EXPIRED', colors: ['#F05706', '#C74007']},
  REWARDED: {label: 'REWARDED', colors: ['#5BC708', '#40A04B']},
};

type StatusIndicatorProps = Themed & {
  status: string;
  /** Replaces the default table as a whole. */
  statusConfig?: StatusConfig;
  disabled?: boolean;
  pressed?: boolean;
};

const labelColours = {light: 'rgba(0, 0, 0, 0.56)', dark: 'rgba(255, 255, 255, 0.56)'};
const disabledLook = {dot: ['#FFFFFF', 'rgba(255, 255, 255, 0.25)'], color: '#B5B0AF'};

export function StatusIndicator({
  status,
  statusConfig = DEFAULT_STATUS_CONFIG,
  disabled,
  pressed,
  themeOverride = 'light',
}: StatusIndicatorProps) {
  // A status that the table lacks yields no entry: the raw status becomes the label and the dot is
  // handed no colours.
  const entry = lookUp(statusConfig, status);
  // Disabled wins over pressed and replaces the dot too, while pressed changes the text alone. A
  // disabled EXPIRED keeps its wording but loses its orange.
  const look = disabled ? disabledLook : {dot: entry?.colors, color: pressed ? '#948F8F' : labelColours[themeOverride]};
  return (
    <View style={styles.row}>
      <ZdsGradient {...slanting} colors={look.dot} style={styles.dot} />
      <ZdsText size="MicroBold" style={[styles.label, {color: look.color}]}>
        {entry?.label ?? status}
      </ZdsText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  dot: {width: 8, height: 8, borderRadius: 5},
  label: {fontSize: 10, textTransform: 'uppercase'},
});
