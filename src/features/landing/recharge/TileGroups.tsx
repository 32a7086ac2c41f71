import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsCardButton} from '@/component-package/ZdsCardButton';
import {ZdsText} from '@/component-package/ZdsText';
import type {CatalogueBearerGroup} from '@/core/api/records/catalogue';
import {useFlag} from '@/core/config/appConfig';
import {recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {isSpotloEligible, type Target} from '@/features/home';
import {usePricePlan} from '@/features/plans';
import {bearerTilesOf, cellWidthOf, roamingTarget, voucherTarget, type RechargeTile} from './rechargeTiles';

type Opening = {onOpen: (target: Target) => void};

const TILE_SIZE = 98;

export function GroupTitle({children}: {children: string}) {
  return (
    <View role="heading" style={styles.title}>
      <ZdsText size="BodyBold">{children}</ZdsText>
    </View>
  );
}

type AirtimeBundlesProps = Opening & {selectedMsisdn: string; bundlesData?: CatalogueBearerGroup[]; isLoading: boolean};

export function AirtimeBundlesScreen({selectedMsisdn, bundlesData, isLoading, onOpen}: AirtimeBundlesProps) {
  return <Tiles tiles={isLoading ? undefined : bearerTilesOf(bundlesData, selectedMsisdn)} onOpen={onOpen} />;
}

type OffersForYouProps = Opening & {bundlesData: RechargeTile[]; isBundlesLoading: boolean};

export function OffersForYou({bundlesData, isBundlesLoading, onOpen}: OffersForYouProps) {
  return <Tiles tiles={isBundlesLoading ? undefined : bundlesData} onOpen={onOpen} />;
}

export function StayConnectedScreen({onOpen, onOpenHotSpot}: Opening & {onOpenHotSpot: () => void}) {
  const {applets, dashboardData} = useDataContext();
  const isHotSpotOn = useFlag('FEATURE_SPOTLO_APPLET_V2');
  // Keeps the plan details at hand for the screens behind these tiles.
  usePricePlan();
  const isListed = (list: 'applets' | 'discover', id: string) =>
    recordsOf(applets.data?.[list]).some(applet => applet.id === id);

  return (
    <View style={styles.grid}>
      {isListed('applets', 'roaming') && (
        <Tile title="Roaming" icon="RoamingAccount" onPress={() => onOpen(roamingTarget())} />
      )}
      <Tile title="Load voucher" icon="Voucher" onPress={() => onOpen(voucherTarget())} />
      {isHotSpotOn && isSpotloEligible(dashboardData.data) && isListed('discover', 'spotlo') && (
        <Tile title="Spotlo" icon="Spotlo" onPress={onOpenHotSpot} />
      )}
    </View>
  );
}

/** Without a list, three blank tiles. */
function Tiles({tiles, onOpen}: Opening & {tiles?: RechargeTile[]}) {
  if (!tiles) {
    return (
      <View accessible role="progressbar" aria-label="Loading bundles" style={styles.grid}>
        {[0, 1, 2].map(key => (
          <Cell key={key}>
            <View style={styles.blank} />
          </Cell>
        ))}
      </View>
    );
  }
  return (
    <View style={styles.grid}>
      {tiles.map(({title, icon, target}, index) => (
        <Tile key={`${index}-${title}`} title={title} icon={icon} onPress={() => onOpen(target)} />
      ))}
    </View>
  );
}

function Tile({title, icon, onPress}: {title: string; icon: string; onPress: () => void}) {
  const theme = useIsDarkMode() ? 'dark' : 'light';
  return (
    <Cell>
      <ZdsCardButton title={title} iconName={icon} themeOverride={theme} onPress={onPress} />
    </Cell>
  );
}

/** A phone's row is shared out evenly; in a wide window the tiles begin under their heading. */
function Cell({children}: {children: ReactNode}) {
  const width = useAppDimensions(({appDimensions: view}) =>
    view.showDrawer ? TILE_SIZE : Math.max(cellWidthOf(view.width), TILE_SIZE),
  );
  return <View style={[styles.cell, {width}]}>{children}</View>;
}

const styles = StyleSheet.create({
  title: {marginTop: 24, paddingHorizontal: 16},
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 16, paddingHorizontal: 16},
  cell: {alignItems: 'center'},
  blank: {width: TILE_SIZE, height: TILE_SIZE, borderRadius: 24, backgroundColor: 'rgba(128, 136, 140, 0.28)'},
});
