/*
 * Lists the user's applets as movable rows and hands on the new order after a drop. Applets from
 * the store are narrowed to those that are eligible and can be drawn, and `rowsOf` groups them by
 * the stored arrangement. `SortableList` then reports positions by row id, which `appletsInOrder`
 * turns back into a list of all the applets for `updateOrder`. The list stays empty until the
 * arrangement has been read and the first dashboard request is over.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {updateAppStore, useAppStore} from '@/core/stores/useAppStore';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {updateOrder} from '../arrangement';
import {eligibilityOf} from '../eligibility';
import {useArrangement} from '../useArrangement';
import {MARGIN} from './listGeometry';
import {appletsInOrder, rowsOf} from './rows';
import {SortableList} from './SortableList';
import {drawApplet, OrderTile} from './Tile';

export function AppletOrderScreen({navigation}: ScreenProps<'AppletOrderScreen'>) {
  const applets = useAppStore(state => state.appStoreZust.applets);
  const {bodyWidthFixed, colWidthFixed} = useAppDimensions(state => state.appDimensions);
  const {data: dashboard, isLoading, isFetched} = useDataContext().dashboardData;
  const arrangement = useArrangement();
  const listWidth = Math.min(bodyWidthFixed, colWidthFixed + 100);
  // Without an answer from `eligibilityOf`, no applet is held back.
  const isEligible = eligibilityOf(dashboard) ?? (() => true);
  // `drawApplet` serves as a test here, so that no row is made for an applet with nothing to draw.
  const possible = applets.filter(applet => isEligible(applet.id) && drawApplet(applet));
  // Only for the first answer: after a failure the previews themselves ask again.
  const isWaiting = isLoading && !isFetched;
  const rows = arrangement && !isWaiting ? rowsOf(possible, arrangement) : [];

  useEffect(() => navigation.addListener('beforeRemove', () => void updateAppStore()), [navigation]);

  // `SortableList` reads its first positions only when it mounts. The key of joined row ids mounts
  // it anew when the rows change; otherwise new rows would have no position.
  return (
    <GestureHandlerRootView>
      <ZolvaSafeAreaView scrollEnabled={false}>
        <View style={styles.heading}>
          <ZolvaHeading>Reorder applets</ZolvaHeading>
        </View>
        <View style={[styles.list, {width: listWidth}]}>
          <SortableList
            key={rows.map(([{id}]) => id).join()}
            editing
            onDragEnd={positions => void updateOrder(appletsInOrder(applets, rows, positions))}>
            {rows.map(row => {
              // The first applet's id stands for the whole row, and `appletsInOrder` looks the
              // position up by that same id.
              const [{id, title}, sibling] = row;
              const label = sibling ? `${title} and ${sibling.title}` : title;
              return <OrderTile key={id} id={id} label={label} row={row} listWidth={listWidth} />;
            })}
          </SortableList>
        </View>
      </ZolvaSafeAreaView>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({heading: {padding: MARGIN}, list: {flex: 1}});
