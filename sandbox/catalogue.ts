/*
 * Holds the bundles on sale and shapes them for replies. A product's label, validity and group are
 * derived from its few raw fields. A lookup by id goes to the table or makes a product on the
 * spot, and the listing nests one bundle shape under group, tab and validity.
 */
import {quantity, rand} from './format';
import type {Bearer} from './state/lines';

/**
 * Sizes are in MB for data, minutes for voice and messages for SMS, as `quantity` expects.
 */
type Allowance = {bearer: Bearer; size: number};

export type Product = Allowance & {
  id: string;
  days: number;
  cents: number;
  /** The label of a special offer. */
  deal?: string;
  /** The group that it is sold under, when that is not its bearer. */
  group?: string;
  /** The tab of that group; "All" when absent. */
  tab?: string;
  /** A second allowance that comes with it. */
  extra?: Allowance & {terms: string};
  /** The social platform that it is for. */
  platform?: string;
  /** Paying at once leads to the checkout page. */
  isCardOnly?: boolean;
};

const NIGHT_DATA = {bearer: 'Data', size: 5120, terms: 'Night data'} as const;
const minutes = (size: number) => ({bearer: 'Voice', size, terms: 'to all networks'}) as const;

/**
 * An id of `M` and digits must not be used here, because `findProduct` would answer it with a
 * made-up product. Row order matters too: groups, tabs and validities are listed in the order in
 * which they first appear.
 */
export const products: Product[] = [
  {id: 'D1', bearer: 'Data', size: 500, days: 1, cents: 1_500},
  {id: 'D2', bearer: 'Data', size: 1024, days: 7, cents: 4_900},
  {id: 'D3', bearer: 'Data', size: 3072, days: 30, cents: 14_900},
  {id: 'D4', bearer: 'Data', size: 2048, days: 7, cents: 2_900, deal: 'Just for you'},
  {id: 'V1', bearer: 'Voice', size: 60, days: 7, cents: 3_500},
  {id: 'V2', bearer: 'Voice', size: 120, days: 7, cents: 4_500, deal: 'Just for you'},
  {id: 'S1', bearer: 'SMS', size: 100, days: 30, cents: 2_500},
  {id: 'D5', bearer: 'Data', size: 51_200, days: 30, cents: 59_900, tab: 'Big data', isCardOnly: true},
  {id: 'D6', bearer: 'Data', size: 5120, days: 7, cents: 9_900, tab: 'Big data', extra: NIGHT_DATA},
  {id: 'C1', bearer: 'Data', size: 1024, days: 7, cents: 6_900, group: 'Combo', extra: minutes(50)},
  {id: 'C2', bearer: 'Data', size: 4096, days: 30, cents: 19_900, group: 'Combo', extra: minutes(200)},
  {id: 'L1', bearer: 'Data', size: 250, days: 7, cents: 1_000, group: 'Lifestyle', platform: 'WhatsApp'},
  {id: 'L2', bearer: 'Data', size: 1024, days: 30, cents: 3_500, group: 'Lifestyle', platform: 'WhatsApp'},
  {id: 'L3', bearer: 'Data', size: 2048, days: 7, cents: 3_900, group: 'Lifestyle', platform: 'YouTube'},
  {id: 'B1', bearer: 'Data', size: 1536, days: 7, cents: 3_300, group: 'Plentidata'},
  {id: 'A1', bearer: 'Data', size: 6144, days: 7, cents: 5_900, group: 'App Exclusives', deal: 'Only in the app'},
  {id: 'F1', bearer: 'Data', size: 10_240, days: 7, cents: 8_900, group: 'Fitmine', deal: 'For your group'},
];

/** A catalogue of any length, for trying the app with a long one. Bundle `M7` has 7 MB and costs R7. */
export const madeUpProduct = (size: number): Product => ({
  id: `M${size}`,
  bearer: 'Data',
  size,
  days: 1,
  cents: size * 100,
});

/**
 * An id that fits neither gives undefined, and `M007` gives the product whose id is `M7`.
 */
export const findProduct = (id: string) =>
  /^M\d+$/.test(id) ? madeUpProduct(Number(id.slice(1))) : products.find(product => product.id === id);

export const groupOf = ({group, bearer}: Product) => group ?? bearer;

/**
 * Any length but 1 or 7 days reads as monthly, so a 14-day product would too.
 */
export const validityOf = ({days}: Product) => (days === 1 ? 'Daily' : days === 7 ? 'Weekly' : 'Monthly');

const sizeOf = ({bearer, size}: Allowance) => quantity(bearer, size);

/**
 * For C1 the parts "1.00 GB" and "50 Min" become "1 GB + 50 Min"; without an extra there is a
 * single part. Only ".00" is cut, so 1536 MB stays "1.50 GB".
 */
const labelOf = (product: Product) =>
  [product, product.extra].flatMap(part => (part ? sizeOf(part).displayName.replace('.00', '') : [])).join(' + ');

/**
 * The filter drops a missing platform: L1 is "Weekly WhatsApp 250 MB" and D1 is "Daily 500 MB".
 */
export const nameOf = (product: Product) =>
  [validityOf(product), product.platform, labelOf(product)].filter(Boolean).join(' ');

const ONCE_OFF = {name: 'Once-off', description: 'Buy this bundle once.'};
const RECURRING = {name: 'Recurring', description: 'Get this bundle again every month.'};

/**
 * `includes` compares by identity, so a copy of D3 would not recur although D3 itself does. D5
 * lasts 30 days but fails as card-only.
 */
export const mayRecur = (product: Product) => product.days === 30 && !product.isCardOnly && products.includes(product);

export const catalogueBundle = (product: Product) => ({
  id: product.id,
  productId: product.id,
  bundleType: groupOf(product),
  bundleOrigin: product.deal ? 'KRIX' : 'Static',
  description: nameOf(product),
  size: quantity(product.bearer, product.size),
  cost: rand(product.cents),
  deal: {description: product.deal, iconName: product.deal && product.bearer},
  validity: {filter: validityOf(product), displayName: product.days === 1 ? '1 Day' : `${product.days} Days`},
  reProvisionFrequencyV2: mayRecur(product) ? [ONCE_OFF, RECURRING] : [ONCE_OFF],
  ...(product.platform && {
    socialIcons: [`platform${product.platform.toLowerCase()}`],
    subBearer: {version: product.platform},
  }),
  ...(product.extra && {
    bundleLabel: labelOf(product),
    comboSize: [sizeOf(product.extra), sizeOf(product)],
    provisonSize: [
      {...sizeOf(product), terms: 'Anytime data'},
      {...sizeOf(product.extra), terms: product.extra.terms},
    ],
  }),
});

/**
 * The Set keeps first-seen order, and each name comes from at least one product, so no group is
 * empty. The parameter `nameOf` hides the module's function of that name.
 */
function grouped(all: Product[], nameOf: (product: Product) => string) {
  const names = [...new Set(all.map(nameOf))];
  return names.map(name => ({name, list: all.filter(product => nameOf(product) === name)}));
}

const ICONS: Record<string, string> = {Lifestyle: 'social', 'App Exclusives': 'appexclusives', Plentidata: 'data'};

/**
 * Each level regroups only the list of the level above. L1 lands under Lifestyle, WhatsApp,
 * Weekly, and D5 under Data, Big data, Monthly. A tab wins over a platform when a product has
 * both.
 */
export const bearerGroups = (all: Product[]) =>
  grouped(all, groupOf).map(({name, list}) => ({
    bearerType: name,
    bearerIcon: ICONS[name] ?? name.toLowerCase(),
    subbearers: grouped(list, ({tab, platform}) => tab ?? platform ?? 'All').map(({name, list}) => ({
      name,
      bundlesData: grouped(list, validityOf).map(({name, list}) => ({
        validity: name,
        bundles: list.map(catalogueBundle),
      })),
    })),
  }));
