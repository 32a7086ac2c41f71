import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDataContext} from '@/core/homeData/useDataContext';
import type {LinkedNumber} from '@/core/session/userData';
import {useAppStore} from '@/core/stores/useAppStore';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {appHomeScreenLoadingContent} from './appHomeScreenLoadingContent';
import {getAppletsStorageData, type Arrangement} from './arrangement';
import {FadingCover} from './FadingCover';
import {SortableGrid} from './grid/SortableGrid';
import {applyEligibility, resetFlags} from './sessionFlags';
import {getSortableApplets, type SortableAppletItem} from './sortableApplets';

type AppletsHomeScreenProps = {defaultLinkedNumber?: LinkedNumber};

/** Lets the widgets say first what the same dashboard means for them, so that eligibility has the last word. */
const ELIGIBILITY_DELAY = 50;

/**
 * The user's applets as a grid to rearrange and trim. Its host brings the frame and the scrolling, and around them a
 * `GestureHandlerRootView`, since a drag has to hold the scrolling back.
 */
export function AppletsHomeScreen(props: AppletsHomeScreenProps) {
  // Nothing that the widgets hold is of use to another number.
  return <Applets key={useDataContext().msisdn} {...props} />;
}

function Applets({defaultLinkedNumber}: AppletsHomeScreenProps) {
  const dashboard = useDataContext().dashboardData.data;
  const [items, setItems] = useState<SortableAppletItem[]>();

  const renderRemovedApplets = useEffectEvent((arrangement: Arrangement) => {
    resetFlags(arrangement);
    applyEligibility(dashboard);
    setItems(getSortableApplets(useAppStore.getState().appStoreZust.applets, arrangement));
  });

  useEffect(() => {
    let isShown = true;
    void getAppletsStorageData().then(arrangement => isShown && renderRemovedApplets(arrangement));
    return () => void (isShown = false);
  }, []);

  useEffect(() => {
    const timer = items && setTimeout(() => applyEligibility(dashboard), ELIGIBILITY_DELAY);
    return () => clearTimeout(timer);
  }, [items, dashboard]);

  return (
    <View style={!items && styles.loading}>
      {items && <SortableGrid applets={items} />}
      <FadingCover isShown={!items} fadeTime={defaultLinkedNumber ? 200 : 0} label="Loading applets">
        <Placeholders />
      </FadingCover>
    </View>
  );
}

function Placeholders() {
  const card = <View style={styles.column}>{appHomeScreenLoadingContent(ZolvaConst.appletDefaultHeight)}</View>;
  return (
    <View style={styles.placeholders}>
      {[2, 1, 2, 1].map((columns, row) => (
        <View key={row} style={styles.row}>
          {card}
          {columns === 2 && card}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {minHeight: 700},
  placeholders: {gap: 16, padding: 16},
  row: {flexDirection: 'row', gap: 16},
  column: {flex: 1},
});
