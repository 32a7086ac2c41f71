import {catalogueBundle, groupOf, madeUpProduct, mayRecur, products, type Product} from './catalogue';
import type {Line} from './state/lines';
import {WITHOUT_CATALOGUE} from './state/recipients';

/** On sale in versions 2 and 3 only. */
export const olderProducts: Product[] = [
  {id: 'O1', bearer: 'Data', size: 100, days: 1, cents: 500},
  {id: 'O2', bearer: 'Data', size: 1024, days: 1, cents: 2_500},
  {id: 'O3', bearer: 'Data', size: 2048, days: 1, cents: 1_900, deal: 'Today only'},
  {
    id: 'O4',
    bearer: 'Data',
    size: 1024,
    days: 7,
    cents: 1_900,
    group: 'Lifestyle',
    platform: 'YouTube',
    deal: 'Just for you',
  },
  {id: 'O5', bearer: 'Data', size: 3072, days: 7, cents: 4_500, group: 'App-Only'},
];

const ICONS: Record<string, string> = {
  SMS: 'Sms',
  Combo: 'Offers',
  Lifestyle: 'Chat',
  Voice: 'Voice',
  Airtime: 'Airtime',
};

const frequencies = (...names: string[]) => names.map(name => ({name}));

/** The older forms spell the frequencies without dashes, and name a platform by itself. */
const olderBundle = (product: Product) => ({
  ...catalogueBundle(product),
  reProvisionFrequencyV2: mayRecur(product) ? frequencies('Onceoff', 'Autorenew', 'Recurring') : frequencies('Onceoff'),
  ...(product.platform && {socialIcons: [product.platform], restrictionCopy: `For use on ${product.platform} only.`}),
});

type Sold = {bundleType: string; validity: {filter: string}; subBearer?: {version: string}};

const optionsOf = (titles: string[]) => [...new Set(titles)].map((title, id) => ({id, title}));

/** Bundles by their type, each group with its filters: validity, renewal and platform, in this order. */
export function withFilters<Bundle extends Sold>(all: Bundle[]) {
  return [...new Set(all.map(({bundleType}) => bundleType))].map(bundleType => {
    const bundles = all.filter(bundle => bundle.bundleType === bundleType);
    const filters = optionsOf(bundles.map(({validity}) => validity.filter));
    const filtersV2 = [
      {name: 'Validity.', filter: filters},
      {name: 'Renewal.', filter: optionsOf(['Onceoff', 'Autorenew', 'Recurring'])},
      {name: 'Social.', filter: optionsOf(bundles.flatMap(({subBearer}) => subBearer?.version ?? []))},
    ];
    return {bundleType, bearerIcon: ICONS[bundleType] ?? 'Data', bundles, filters, filtersV2};
  });
}

export const olderBearerGroups = (all: Product[]) => withFilters(all.map(olderBundle));

function productsOf({msisdn, catalogueSize}: Line) {
  if (msisdn === WITHOUT_CATALOGUE) return [];
  if (catalogueSize) return Array.from({length: catalogueSize}, (_, index) => madeUpProduct(index + 1));
  return [...products, ...olderProducts];
}

/** An offer stands among the ordinary bundles of its group. A group of nothing but offers stands apart. */
function isApart(product: Product) {
  return product.deal !== undefined && !products.some(other => !other.deal && groupOf(other) === groupOf(product));
}

/** Version 3 of a line's catalogue. */
export function olderCatalogue(line: Line) {
  const all = productsOf(line);
  return {
    airtimeAndBundles: olderBearerGroups(all.filter(product => !isApart(product))),
    offersForYou: olderBearerGroups(all.filter(isApart)),
    recommendedDeals: products
      .filter(product => all.includes(product) && product.deal && !product.group)
      .map(catalogueBundle),
  };
}

/** Version 2: what others may buy for the line. */
export const oldestCatalogue = (line: Line) =>
  olderCatalogue(line).airtimeAndBundles.map(group => ({
    ...group,
    bundleType: group.bundleType === 'SMS' ? 'Sms' : group.bundleType,
  }));
