import {StyleSheet, View} from 'react-native';
import {ZdsCardButton} from '@/component-package/ZdsCardButton';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import type {Tile} from '../tiles';

const TILE_WIDTH = 98;
const GAP = 15;

type LandingAppletsProps = {list: Tile[]; onOpen: (tile: Tile) => void};

/** As many even columns of tiles as fit; a short last row keeps to them. */
export function LandingApplets({list, onOpen}: LandingAppletsProps) {
  const bodyWidth = useAppDimensions(state => state.appDimensions.bodyWidth);
  const columns = Math.max(1, Math.floor(bodyWidth / (TILE_WIDTH + GAP)));
  // Rounded down, so that a row never overflows by a fraction of a pixel.
  const cellWidth = Math.floor((bodyWidth - GAP) / columns);

  return (
    <View style={[styles.grid, {width: columns * cellWidth + 1}]}>
      {list.map((tile, index) => (
        <View key={`${index}-${tile.id}`} style={[styles.cell, {width: cellWidth}]}>
          <RenderAppLet applet={tile} onOpen={onOpen} />
        </View>
      ))}
    </View>
  );
}

function RenderAppLet({applet, onOpen}: {applet: Tile; onOpen: (tile: Tile) => void}) {
  return (
    <ZdsCardButton
      themeOverride={useIsDarkMode() ? 'dark' : 'light'}
      iconName={applet.icon}
      title={applet.title}
      subtitle={applet.subtitle}
      counter={applet.counter}
      onPress={() => onOpen(applet)}
    />
  );
}

const styles = StyleSheet.create({
  grid: {alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, paddingTop: GAP},
  cell: {alignItems: 'center'},
});
