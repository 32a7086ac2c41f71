import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsKredaCard} from '@/component-package/ZdsKredaCard';
import {useDataContext} from '@/core/homeData/useDataContext';
import {QueryView} from '@/shell/QueryView';
import {advanceOf} from './rechargeTiles';

/** The airtime advance, for a subscriber who may borrow. Keeps its place while the balances are read anew. */
export function Advance({onPress}: {onPress: () => void}) {
  const {dashboardData} = useDataContext();
  const advance = advanceOf(dashboardData.data);
  if (advance === null) return null;
  // An answer without balances is a failure too, or the card would wait for ever.
  const isError = dashboardData.isError || !(advance || dashboardData.isFetching);

  return (
    <QueryView
      query={{...dashboardData, data: advance, isError}}
      failed={{title: "Kreda couldn't load"}}
      waiting={<Card available="…" />}>
      {figures => <Card {...figures} onPress={onPress} />}
    </QueryView>
  );
}

const Card = (props: ComponentProps<typeof ZdsKredaCard>) => (
  <View style={styles.frame}>
    <ZdsKredaCard title="Kreda" {...props} />
  </View>
);

const styles = StyleSheet.create({frame: {maxWidth: 440, marginTop: 16, marginHorizontal: 16}});
