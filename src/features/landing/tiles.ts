import type {LandingApplet} from '@/core/api/records/applets';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {zdsIconAmong} from '@/design-tokens/icons/zdsIcons';

export type Tile = LandingApplet & {id: string};

/** A list as the service sent it, made safe to draw. */
export function tilesOf(list: LandingApplet[] | undefined): Tile[] {
  return recordsOf(list).map(tile => ({
    ...tile,
    id: textOf(tile.id),
    title: textOf(tile.title),
    subtitle: textOf(tile.subtitle),
    icon: zdsIconAmong(textOf(tile.icon)),
  }));
}

export const withLimitsTab = (tile: Tile): Tile =>
  tile.id === 'manage-limits' ? {...tile, nav_params: {index: 'Limits'}} : tile;

const DISCOVER_KINDS = ['gift', 'spotlo', 'kilomark', 'arcade', 'spinbo'] as const;

/** The first of these words in its id says how the app completes a tile. */
export const kindOf = ({id}: Tile) => DISCOVER_KINDS.find(word => id.includes(word));

export type Counts = {gifts?: number; campaignEntries?: number; hasCampaignFailed: boolean};

export function withCounter(tile: Tile, {gifts, campaignEntries, hasCampaignFailed}: Counts): Tile {
  const kind = kindOf(tile);
  if (kind === 'gift') return {...tile, counter: gifts};
  return kind === 'kilomark' && !hasCampaignFailed ? {...tile, counter: campaignEntries} : tile;
}
