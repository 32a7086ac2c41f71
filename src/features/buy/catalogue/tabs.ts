import type {CatalogueBearerGroup, CatalogueBundle, CatalogueDocument} from '@/core/api/records/catalogue';
import {lower, textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {isFromLink} from '@/core/navigation/fromLink';

/** The sections of a catalogue that a buy view can show. `bundles` is that of a promotion. */
export type CatalogueType = 'airtimeAndBundles' | 'offersForYou' | 'bundles';

export const CatalogueProductType = {
  data: 'data',
  voice: 'voice',
  combo: 'combo',
  social: 'lifestyle',
  sms: 'sms',
  airtime: 'airtime',
  appexclusive: 'app exclusives',
  fitmine: 'fitmine',
  kreda: 'kreda',
  roaming: 'roaming',
  homeInternet: 'home internet',
  mobileInternet: 'mobile internet',
} as const;

const isProductType = (bearer: string) => Object.values<string>(CatalogueProductType).includes(bearer.toLowerCase());

/** The bundle type in a route's parameters as a page title. Of a link's types, only those that the app knows. */
export const titleOfType = (bundleType: string, params?: object) =>
  isFromLink(params) && !isProductType(bundleType) ? 'Buy' : bundleType;

export type ViewRequest = {catalogueType?: CatalogueType; catalogueProductType: string};

/** One sub-bearer, with its bundles by validity. */
export type Tab = {label: string; sections: {title: string; rows: CatalogueBundle[]}[]};

/** `bearer` is in lower case. */
export const findGroup = (groups: CatalogueBearerGroup[] | undefined, bearer: string) =>
  recordsOf(groups).find(({bearerType}) => lower(bearerType) === bearer);

/** A branded name shows its own group, and ordinary data only when the catalogue has none of that name. */
function findGroupOrData(groups: CatalogueBearerGroup[] | undefined, bearer: string) {
  return (
    findGroup(groups, bearer) ?? (isProductType(bearer) ? undefined : findGroup(groups, CatalogueProductType.data))
  );
}

/** The group that a view asks for. `catalogueProductType` is its name in lower case. */
export function filterByCatalogue(catalogue: CatalogueDocument | null, request: ViewRequest) {
  const {catalogueType = 'airtimeAndBundles', catalogueProductType} = request;
  const find = catalogueType === 'airtimeAndBundles' ? findGroupOrData : findGroup;
  return find(catalogue?.[catalogueType], catalogueProductType);
}

/** Of several sub-bearers with one name, the first is the tab. */
export const tabsOf = (group?: CatalogueBearerGroup): Tab[] =>
  recordsOf(group?.subbearers)
    .filter(({name}, index, all) => all.findIndex(other => textOf(other.name) === textOf(name)) === index)
    .map(({name, bundlesData}) => ({
      label: textOf(name),
      sections: recordsOf(bundlesData).map(({validity, bundles}) => ({
        title: textOf(validity),
        rows: recordsOf(bundles),
      })),
    }));
