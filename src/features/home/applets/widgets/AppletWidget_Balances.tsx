/*
 * Draws a grid of balance tiles from the dashboard answer, or from the stored answer of the
 * default number until a fresh one has come. The balances go through the cache and balanceTilesOf
 * into tiles, and each tile leads to the balances screen with its own index. While there are no
 * balances but some are expected or a retry is running, placeholders fill the grid. The card
 * itself leads nowhere: its error button, and a press on it while balances are missing, both run
 * the same retry.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {pause} from '@/core/helpers/pause';
import {areBalancesComing} from '@/core/homeData/areBalancesComing';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {useIsDarkMode} from '@/design-system/theme';
import {PEARL} from '@/design-system/theme/colors';
import {ZolvaAnimatedToScreen} from '@/design-system/ZolvaAnimatedToScreen';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexToRGB} from '@/design-tokens/colorMath';
import {hexMidnightGreen, hexSunshineNew, hexTart, hexTeal} from '@/design-tokens/palette';
import {useWidgetCache} from '../useWidgetCache';
import type {AppletWidgetProps} from '../widgetFrame';
import {AppletCard, AppletTitle} from './AppletCard';
import {BALANCE_TYPES, balanceTilesOf, type BalanceTile} from './balanceTiles';

/**
 * Given out by position and repeated after the last: the tile at position 5 gets entry 5 % 4 = 1,
 * hexTeal.
 */
const PALETTE = [hexSunshineNew, hexTeal, hexTart, hexMidnightGreen];
/**
 * These carry no value, so Tile leaves their cards blank and labels them with the type alone, but
 * they still have the index to open.
 */
const PLACEHOLDERS: BalanceTile[] = BALANCE_TYPES.map((type, currentIndex) => ({type, currentIndex}));

/** Long enough to see that a press on "Refresh" did something. */
const RETRY_DELAY = 1000;

export function AppletWidget_Balances({iconAddRemove}: AppletWidgetProps) {
  const {dashboardData} = useDataContext();
  const {data, isError, refetch} = dashboardData;
  // The whole unifiedBalances record is cached and mainBalances is picked out afterwards. A fresh
  // record whose mainBalances is null therefore wins over a stored one that has balances.
  const balances = useWidgetCache('AppletWidget_Balances', data?.unifiedBalances)?.mainBalances;
  const [isRetrying, setRetrying] = useState(false);
  // An empty list counts as having balances, so the card then offers no retry on a press; only
  // null and undefined count as missing.
  const hasBalances = balances != null;
  const tiles =
    !hasBalances && (areBalancesComing(dashboardData) || isRetrying) ? PLACEHOLDERS : balanceTilesOf(balances);

  useRefetchOnFocus(refetch);

  // The flag goes up first, which hides the error face and, without balances, brings the
  // placeholders. It comes down only after the refetch has ended, so the old error does not show
  // again in between.
  const retry = useGuardedAction(async () => {
    setRetrying(true);
    await pause(RETRY_DELAY);
    await refetch();
    setRetrying(false);
  });

  // A null mainBalances counts as an error even when the request succeeded, while undefined does
  // not, as that is also the state before an answer.
  return (
    <AppletCard
      hitStateBg={false}
      iconAddRemove={iconAddRemove}
      showError={!isRetrying && (isError || data?.unifiedBalances?.mainBalances === null)}
      ErrorText1="Usage and history applet didn't load."
      onRetry={retry}
      onOpen={hasBalances ? undefined : retry}
      contentStyle={styles.content}>
      <View style={styles.title}>
        <AppletTitle>Usage and History</AppletTitle>
      </View>
      <ZolvaGrid
        scrollEnabled
        microColXs
        colMinWidth={105}
        marginFirstChild
        marginFirstChildGap={12}
        navigationTicker={false}>
        {tiles.map((tile, position) => (
          <Tile key={position} tile={tile} color={PALETTE[position % PALETTE.length]!} canNavigate={!iconAddRemove} />
        ))}
      </ZolvaGrid>
    </AppletCard>
  );
}

function Tile({tile, color, canNavigate}: {tile: BalanceTile; color: string; canNavigate: boolean}) {
  const {type, currentIndex, icon, value} = tile;
  return (
    <ZolvaAnimatedToScreen
      navStack="BalancesStack"
      navScreen="BalancesScreen"
      navParams={{currentIndex}}
      canNavigate={canNavigate}
      aria-label={value ? `${type}: ${value} remaining` : type}>
      <ZolvaCard
        width={100}
        minHeight={115}
        padding={false}
        shadow={false}
        hitStateBg={false}
        alignJustifyContent="center"
        gradientBg={useIsDarkMode() ? 'darkModeCard88' : 'lightmodecard100'}>
        {value !== undefined && (
          <View style={styles.face}>
            <View style={[styles.disc, styles.halo, {backgroundColor: hexToRGB(color, 0.1)}]}>
              <View style={[styles.disc, {backgroundColor: color}]}>
                <ZolvaIcon icon={icon} customSize={25} customColor={PEARL} />
              </View>
            </View>
            <ZolvaText bold adjustsFontSizeToFit customSize={16} mutedOpacity={0.64}>
              {value}
            </ZolvaText>
            <ZolvaText customSize={12}>REMAINING</ZolvaText>
          </View>
        )}
      </ZolvaCard>
    </ZolvaAnimatedToScreen>
  );
}

/**
 * The halo comes after the disc in the style list, so its 53 replaces 41 and leaves a ring of (53
 * - 41) / 2 = 6 around the inner disc. The content gives up its side padding for the grid, and the
 * title puts it back for itself.
 */
const styles = StyleSheet.create({
  content: {justifyContent: 'space-between', paddingHorizontal: 0},
  title: {paddingHorizontal: 16},
  face: {alignItems: 'center', paddingHorizontal: 4},
  disc: {width: 41, height: 41, borderRadius: 27, alignItems: 'center', justifyContent: 'center'},
  halo: {width: 53, height: 53, marginBottom: 4},
});
