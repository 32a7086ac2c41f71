import {StyleSheet, View} from 'react-native';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaDivider} from '../ZolvaDivider';

export function PagePlaceholder() {
  const backgroundColor = inkOf(useIsDarkMode());
  return (
    <View style={styles.page}>
      <View style={[styles.field, {backgroundColor}]} />
      <ZolvaDivider />
      <RowsPlaceholder />
    </View>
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
  page: {flex: 1, overflow: 'hidden', paddingHorizontal: 16},
  field: {height: 50, marginBottom: 32, borderRadius: 100, opacity: 0.08},
  rows: {gap: 16, paddingTop: 24, paddingHorizontal: 8},
  row: {height: 25, borderRadius: 8, opacity: 0.05},
});
