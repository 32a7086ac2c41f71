import {Animated, StyleSheet, View} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaDivider} from '../ZolvaDivider';

/** Lies over the page, and fades away when the contacts have come. */
export function PagePlaceholder({isShown}: {isShown: boolean}) {
  const backgroundColor = inkOf(useIsDarkMode());
  const opacity = useGlide(isShown ? 1 : 0, 200, {isNative: true});
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.page, {opacity}]}>
      <View style={[styles.field, {backgroundColor}]} />
      <ZolvaDivider />
      <RowsPlaceholder />
    </Animated.View>
  );
}

export function RowsPlaceholder() {
  const backgroundColor = inkOf(useIsDarkMode());
  return (
    <View role="progressbar" aria-label="Loading contacts" style={styles.rows}>
      {Array.from({length: 25}, (_, index) => (
        <View key={index} style={[styles.row, {backgroundColor}]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {...StyleSheet.absoluteFill, pointerEvents: 'none', overflow: 'hidden', paddingHorizontal: 16},
  field: {height: 50, marginBottom: 32, borderRadius: 100, opacity: 0.08},
  rows: {gap: 16, paddingTop: 24, paddingHorizontal: 8},
  row: {height: 25, borderRadius: 8, opacity: 0.05},
});
