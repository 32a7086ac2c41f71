import type {CatalogueBundle, OlderBearerGroup} from '@/core/api/records/catalogue';
import {lower, textOf, textOrNone} from '@/core/format/values';
import {arrayOf, recordsOf} from '@/core/helpers/json';
import {formatBundle, type FormattedBundle} from '@/features/buy';

/** A heading, and the titles of the options under it. */
export type CatalogueFilterGroup = {name: string; titles: string[]};

/** One bearer of the recharge screen. Its bundles come cheapest first and are safe to draw. */
export type RechargeBearerItem = {
  bundleType: string;
  bundles: FormattedBundle[];
  hasFilters: boolean;
  /** By position: validity, renewal, social. */
  filtersV2: CatalogueFilterGroup[];
};

type Options = {
  /** Somebody else's number cannot be given a bundle that renews. */
  isForContact?: boolean;
  /** Neither airtime nor vouchers are added. */
  isBundlesOnly?: boolean;
};

const FIRST_BEARERS = ['data', 'airtime', 'voice', 'sms'];
const RENEWING = ['recurring', 'autorenew'];

export const findBearer = (items: RechargeBearerItem[], bundleType: string) =>
  items.find(item => lower(item.bundleType) === lower(bundleType));

/** A member of the wrong kind counts as absent. */
const figure = <Value>(value: Value) => (typeof value === 'number' || typeof value === 'string' ? value : undefined);

function drawable(sent: CatalogueBundle, index: number): FormattedBundle {
  const bundle = formatBundle(sent);
  // In place and member by member, since a catalogue can hold thousands.
  bundle.id = String(index + 1);
  bundle.value = figure(bundle.value);
  bundle.type = textOrNone(bundle.type);
  bundle.value1 = figure(bundle.value1);
  bundle.text = textOrNone(bundle.text);
  bundle.bundleType = textOrNone(bundle.bundleType);
  bundle.bundleIcon = textOrNone(bundle.bundleIcon);
  bundle.bundleOrigin = textOrNone(bundle.bundleOrigin);
  bundle.catalogueType = textOrNone(bundle.catalogueType);
  bundle.comboSize &&= recordsOf(bundle.comboSize).map(part => ({
    ...part,
    value: figure(part.value),
    uom: textOrNone(part.uom),
  }));
  bundle.socialIcons &&= [bundle.socialIcons].flat().map(textOf);
  return bundle;
}

const priceOf = ({value1}: FormattedBundle) => Number(value1) || 0;

function bearerItemOf(group: OlderBearerGroup, {isForContact}: Options): RechargeBearerItem {
  return {
    bundleType: textOf(group.bundleType),
    bundles: recordsOf(group.bundles)
      .map(drawable)
      .sort((one, other) => priceOf(one) - priceOf(other)),
    hasFilters: arrayOf(group.filters).length > 0,
    filtersV2: arrayOf(group.filtersV2).map(filters => ({
      name: textOf(filters?.name),
      titles: recordsOf(filters?.filter)
        .map(({title}) => textOf(title))
        .filter(title => title && !(isForContact && filters.name === 'Renewal.' && RENEWING.includes(lower(title)))),
    })),
  };
}

function rankOf({bundleType}: RechargeBearerItem) {
  const place = FIRST_BEARERS.indexOf(lower(bundleType));
  return place < 0 ? FIRST_BEARERS.length : place;
}

/** The bearers of a catalogue, in the order in which they are offered. */
export function UpdateDataResponse(groups: OlderBearerGroup[] = [], options: Options = {}) {
  const items = groups.map(group => bearerItemOf(group, options));
  const added = options.isBundlesOnly ? [] : ['Airtime', 'Voucher'].filter(type => !findBearer(items, type));
  return [...items, ...added.map(bundleType => bearerItemOf({bundleType}, options))].sort(
    (one, other) => rankOf(one) - rankOf(other),
  );
}
