import {StyleSheet, View} from 'react-native';
import type {Applet} from '@/core/defaults/applets';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {drawWidget} from '../AppletWidgets';
import {Preview} from '../Preview';
import {CardHeroStyle1} from './CardHeroStyle1';
import {MARGIN} from './listGeometry';
import type {Row} from './rows';

/** `id` and `label` are for the list that holds the tile. */
type TileProps = {id: string; label: string; row: Row; listWidth: number};

/** The previews of one row, small enough to leave room for its handle. */
export function OrderTile({row, listWidth}: TileProps) {
  return (
    <View style={styles.tile}>
      {row.map(
        applet =>
          applet && (
            <Preview key={applet.id} applet={applet} gridWidth={listWidth} scale={applet.fullWidth ? 0.85 : 0.8}>
              {drawApplet(applet)}
            </Preview>
          ),
      )}
    </View>
  );
}

/** Nothing for an applet that names a widget which does not exist. */
export function drawApplet({appletData, cardHeroStyleProps}: Applet) {
  if (appletData === 'CardHeroStyle1') return <ZolvaCard {...CardHeroStyle1(cardHeroStyleProps)} />;
  return typeof appletData === 'string' ? drawWidget(appletData) : <ZolvaCard {...appletData} />;
}

const styles = StyleSheet.create({
  tile: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: MARGIN, marginHorizontal: MARGIN},
});
