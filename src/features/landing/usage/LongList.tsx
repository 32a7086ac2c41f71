import type {ReactElement} from 'react';
import {FlatList, ScrollView, StyleSheet, View} from 'react-native';

type LongListProps<Row> = {rows: readonly Row[]; children: (row: Row, index: number) => ReactElement};

const MOST_DRAWN_AT_ONCE = 40;

/** Rows inside a page that scrolls. Very many get a window of their own, which draws only those near it. */
export function LongList<Row>({rows, children: draw}: LongListProps<Row>) {
  if (rows.length <= MOST_DRAWN_AT_ONCE) return rows.map((row, index) => <View key={index}>{draw(row, index)}</View>);

  // React Native takes a list right inside an upright scroller for a mistake, even one whose height is bounded.
  return (
    <ScrollView horizontal scrollEnabled={false} contentContainerStyle={styles.across}>
      <FlatList
        data={rows}
        renderItem={({item, index}) => draw(item, index)}
        keyExtractor={(_row, index) => String(index)}
        nestedScrollEnabled
        windowSize={7}
        style={styles.window}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({across: {width: '100%'}, window: {flex: 1, height: 440}});
