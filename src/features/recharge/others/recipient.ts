import type {OlderBearerGroup} from '@/core/api/records/catalogue';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {zdsIconAmong} from '@/design-tokens/icons/zdsIcons';
import {isAdvance} from '@/features/buy';

export type ChosenRecipient = {name?: string; number: string};

export type BearerTile = {name: string; label: string; icon: string};

export const BAD_RECIPIENT = {
  title: "This number can't be recharged.",
  subTitle: 'Please choose another contact number.',
};

/** A name that is not among these comes first. */
const ORDER = ['Data', 'Voice', 'Airtime', 'Sms', 'Combo', 'Lifestyle'];

const labelOf = (name: string) => (name === 'Lifestyle' ? 'Social' : name === 'Sms' ? 'SMS' : name);

/** Advances, personal social offers and the app's own bundles are not for sending. */
const canBeSent = ({bundleType, bundles}: OlderBearerGroup) =>
  bundleType !== 'App-Only' &&
  recordsOf(bundles).some(
    bundle => !isAdvance(bundle) && (bundleType !== 'Lifestyle' || bundle.bundleOrigin !== 'KRIX'),
  );

/** What can be sent to a number with this catalogue. Airtime always can. */
export function sendableTilesOf(groups: OlderBearerGroup[] = []): BearerTile[] {
  const tiles = groups
    .filter(canBeSent)
    .map(({bundleType, bearerIcon}) => ({name: textOf(bundleType), icon: textOf(bearerIcon)}))
    .filter(({name}) => name !== '');
  if (!tiles.some(({name}) => name.toLowerCase() === 'airtime')) tiles.push({name: 'Airtime', icon: 'Phone'});
  return tiles
    .sort((one, other) => ORDER.indexOf(one.name) - ORDER.indexOf(other.name))
    .map(({name, icon}) => ({name, label: labelOf(name), icon: zdsIconAmong(icon, labelOf(name))}));
}
