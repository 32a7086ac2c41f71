import {FlatList, ScrollView, StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ofMode} from '@/design-tokens/modes';
import {GradientView} from '@/platform/gradient';
import type {ReferralRow} from './rules';

export const ROW_HEIGHT = 70;
const ROWS_WITHOUT_SCROLLING = 5;
const SCROLLING_HEIGHT = 300;

const looks = {
  light: {muted: 'rgba(0, 0, 0, 0.64)', rule: 'rgba(0, 0, 0, 0.12)'},
  dark: {muted: 'rgba(255, 255, 255, 0.67)', rule: '#ffffff31'},
};

type ListProps = {
  data: ReferralRow[];
  isDarkMode: boolean;
  /** The height that it may take before it scrolls. One row is always shown. */
  room?: number;
};

export function ReferralStatusList({data, isDarkMode, room = Infinity}: ListProps) {
  const {muted, rule} = ofMode(looks, isDarkMode);

  // Keyed by place, since one friend can be referred twice.
  const entry = (row: ReferralRow, index: number) => (
    <View key={index} accessible style={[styles.row, {borderColor: index < data.length - 1 ? rule : 'transparent'}]}>
      <ZolvaText customSize={16}>{formatPhoneNumberWithSpacing(row.referredMsisdn)}</ZolvaText>
      <ZolvaText customSize={12} colorFixed={muted}>
        {row.transactionDate}
      </ZolvaText>
      <View style={styles.status}>
        <GradientView colors={row.statusColor} style={styles.dot} />
        <ZolvaText bold upperCase customSize={10} colorFixed={muted}>
          {row.status}
        </ZolvaText>
      </View>
    </View>
  );

  const limit = Math.max(ROW_HEIGHT, data.length > ROWS_WITHOUT_SCROLLING ? Math.min(room, SCROLLING_HEIGHT) : room);
  if (data.length * ROW_HEIGHT <= limit) return <View>{data.map(entry)}</View>;
  return (
    // React Native warns of a list right inside a panel that scrolls the same way, even of one with a height of its own.
    <ScrollView horizontal style={[styles.window, {height: limit}]} contentContainerStyle={styles.fullWidth}>
      <FlatList
        nestedScrollEnabled
        data={data}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT})}
        renderItem={({item, index}) => entry(item, index)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  window: {flexGrow: 0},
  fullWidth: {width: '100%'},
  row: {height: ROW_HEIGHT, justifyContent: 'center', gap: 1, borderBottomWidth: 1},
  status: {flexDirection: 'row', alignItems: 'center', gap: 6},
  dot: {width: 8, height: 8, borderRadius: 4, overflow: 'hidden'},
});
