/*
 * Offers the applets that the user has removed, one at a time in a pager or together in a list,
 * and puts a picked one back. What is on offer comes from the stored removals minus the ids picked
 * here, so a picked applet drops out even while the loaded arrangement still names it. A pick
 * first writes the remaining removals to storage, then raises the applet's `selected` flag, and
 * last tells the host. Both views and the bottom button go through the same guarded `pick`.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import type {Applet} from '@/core/defaults/applets';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useAppStore} from '@/core/stores/useAppStore';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaNavigation} from '@/design-system/ZolvaNavigation';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {drawWidget} from './AppletWidgets';
import {storeRemoved} from './arrangement';
import {Preview} from './Preview';
import {changeFlags} from './sessionFlags';
import {useArrangement} from './useArrangement';

/** `onClose` is for a host that embeds the screen: it is called after every pick. */
export function AppletsAddScreen({onClose}: {onClose?: () => void}) {
  const applets = useAppStore(state => state.appStoreZust.applets);
  const {bodyWidthFixed, colWidthFixed} = useAppDimensions(state => state.appDimensions);
  const arrangement = useArrangement();
  const [picked, setPicked] = useState<string[]>([]);
  // The page on which the last drag ended. A pick shortens the list without touching this, so it
  // may point past the end; use `page`, which is clamped.
  const [restedOn, setRestedOn] = useState(0);
  const [isList, setList] = useState(false);

  // Only the keys count, whatever value is stored under them. Until the arrangement has loaded
  // this is empty, and the text for an empty list waits for the same moment.
  const removedIds = Object.keys(arrangement?.appletsRemoved ?? {}).filter(id => !picked.includes(id));
  // The order is that of the store's applets, not that of the removals. A removed id without an
  // applet is not offered, but `pick` still writes it back.
  const pages = applets.filter(({id}) => removedIds.includes(id));
  // With three pages and the last in view, a pick leaves two: min(2, 1) gives page 1. With none
  // left, min(0, -1) is -1 and becomes 0, where `pages[0]` is undefined and the button is
  // disabled.
  const page = Math.max(Math.min(restedOn, pages.length - 1), 0);
  const pageWidth = Math.round(bodyWidthFixed * 0.84);
  const gridWidth = Math.min(bodyWidthFixed, colWidthFixed);

  // Guarded: the next applet moves under the finger, and the second half of a double tap must not add it.
  const pick = useGuardedAction((applet?: Applet) => {
    if (!applet) return;
    setPicked([...picked, applet.id]);
    // Storing replaces the whole map, so all other removed ids have to go along. The picked id is
    // filtered out here because `removedIds` still holds it until the next render.
    storeRemoved(removedIds.filter(id => id !== applet.id));
    changeFlags(applet.id, {selected: true});
    onClose?.();
  });

  // Serves the pager alone: in the list each choice adds itself when pressed.
  const bottomBar = (
    <View style={styles.bar}>
      {pages.length > 1 && <ZolvaNavigation activeIndex={page} itemsLen={pages.length} />}
      <ZolvaButton text="Add applet" align="center" disabled={!pages[page]} onPress={() => pick(pages[page])} />
    </View>
  );

  return (
    <GestureHandlerRootView>
      <ZolvaSafeAreaView pageTitle="Add applets" stickyBottomContent={!isList && bottomBar}>
        <View style={styles.filter}>
          <ZolvaIcon
            icon="Filter"
            customSize={32}
            aria-label={isList ? 'Show one at a time' : 'Show as a list'}
            onPress={() => setList(!isList)}
          />
        </View>
        {arrangement && pages.length === 0 && <ZolvaText align="center">There are no applets to add.</ZolvaText>}
        {isList ? (
          <View style={styles.list}>
            {pages.map(applet => (
              <Choice key={applet.id} applet={applet} gridWidth={gridWidth} onPick={pick} />
            ))}
          </View>
        ) : (
          <ZolvaGrid
            fullscreen
            colShadowSpacing
            scrollEnabled
            navArrows
            navigationTicker={false}
            colMinWidth={pageWidth}
            style={[styles.pages, {width: pageWidth}]}
            scrollToIndex={page}
            onScrollEndDrag={setRestedOn}>
            {pages.map(applet => (
              <View key={applet.id} style={styles.page}>
                <Choice applet={applet} gridWidth={gridWidth} scale={applet.fullWidth ? 0.8 : 0.9} onPick={pick} />
              </View>
            ))}
          </ZolvaGrid>
        )}
      </ZolvaSafeAreaView>
    </GestureHandlerRootView>
  );
}

type ChoiceProps = {applet: Applet; gridWidth: number; scale?: number; onPick: (applet: Applet) => void};

function Choice({onPick, ...preview}: ChoiceProps) {
  const {applet} = preview;
  return (
    <View>
      <Preview {...preview}>{drawWidget(applet.appletData)}</Preview>
      {/* Over the preview, not around it: a browser allows no button inside another. */}
      <Pressable
        role="button"
        aria-label={`Add ${applet.title}`}
        onPress={() => onPick(applet)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  filter: {alignItems: 'flex-end', paddingHorizontal: 24, paddingBottom: 16},
  list: {alignItems: 'flex-start', gap: 16, paddingHorizontal: 16},
  pages: {alignSelf: 'center'},
  page: {height: 300, alignItems: 'center', justifyContent: 'center'},
  bar: {gap: 16, paddingBottom: 16},
});
