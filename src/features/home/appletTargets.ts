/*
 * Turns a server record into a destination: an outside address, a route with parameters,
 * "noAddress" or nothing. The checks run in a fixed order, browser first, then data sharing, then
 * a stack, then a bare screen, and the first match wins. The tile filter uses the same test for
 * data sharing and the same flag value, which callers pass in.
 */
import type {NavigationTarget} from '@/core/api/records/applets';
import {isFlagOn} from '@/core/config/appConfig';
import {textOrNone} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';

/** A tile, a promotion or a banner, as the server describes it. */
export type Navigable = NavigationTarget & {id?: string; title?: string};

export type Destination = {outside: string} | {route: string; params?: object} | 'noAddress';

const DATA_SHARING = {
  newer: {nav_stack: 'DataShareStack', nav_screen: 'NewDataShareScreen'},
  older: {nav_stack: 'SettingsStack', nav_screen: 'DataShareScreen'},
};

export const isNewDataShareEnabled = () => isFlagOn('FEATURE_NEW_DATASHARE');

/**
 * One sign is enough. NewDataShareScreen is not among them, so a record that names it keeps its
 * own target whatever the flag says.
 */
const asksForDataSharing = ({id, url, nav_screen}: Navigable) =>
  id === 'AppletWidgetDataShare' || url === 'DataShareScreen' || nav_screen === 'DataShareScreen';

const isAddress = (url: unknown): url is string => typeof url === 'string' && url.trim() !== '';

/** Where a record leads; nothing when it names no target. */
export function destinationOf(record: Navigable, isNewDataShare: boolean): Destination | undefined {
  const {pwa_url, promo_name} = record;
  if (record.open_external_browser) return isAddress(pwa_url) ? {outside: pwa_url} : 'noAddress';

  const params = isRecord(record.nav_params) ? record.nav_params : undefined;
  // Data sharing replaces the record's stack and screen, but its parameters still go along.
  const target = asksForDataSharing(record) ? DATA_SHARING[isNewDataShare ? 'newer' : 'older'] : record;
  const [nav_stack, nav_screen] = [target.nav_stack, target.nav_screen].map(textOrNone);
  if (nav_stack) {
    // Within a stack the address must be among the parameters; pwa_url is not consulted here.
    if (nav_screen === 'WebviewScreen' && !isAddress(params?.url)) return 'noAddress';
    // A promotion replaces the parameters instead of joining them, so { tab: 1 } is dropped.
    const promotion = promo_name ? {bundleType: record.screen_name || record.title, promo: promo_name} : undefined;
    return {route: nav_stack, params: {screen: nav_screen, params: promotion ?? params}};
  }
  if (nav_screen === 'WebviewScreen') {
    // The parameters are spread last, so a url among them wins over pwa_url.
    const page = {url: pwa_url, ...params};
    return isAddress(page.url) ? {route: nav_screen, params: page} : 'noAddress';
  }
  return nav_screen ? {route: nav_screen, params} : undefined;
}

/** Drops the data-sharing tile that belongs only to the generation of screens that is not in use. */
export function filterDataShareApplets<Tile extends Navigable>(tiles: readonly Tile[], isNewDataShare: boolean) {
  return tiles.filter(tile => {
    const {nav_stack, nav_screen, url} = tile;
    if (!asksForDataSharing(tile) && nav_screen !== 'NewDataShareScreen') return true;
    const isNewer = nav_stack === 'DataShareStack' || nav_screen === 'NewDataShareScreen';
    const isOlder =
      nav_stack === 'SettingsStack' || nav_screen === 'DataShareScreen' || (!nav_stack && url === 'DataShareScreen');
    // Equal signs, both or neither, keep the tile. Otherwise its generation must match: an older
    // tile (false, true) is dropped when isNewDataShare is true.
    return isNewer === isOlder || isNewer === isNewDataShare;
  });
}
