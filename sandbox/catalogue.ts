import {quantity, rand} from './format';
import type {Bearer} from './state/lines';

export type Product = {id: string; bearer: Bearer; size: number; days: number; cents: number; deal?: string};

export const products: Product[] = [
  {id: 'D1', bearer: 'Data', size: 500, days: 1, cents: 1_500},
  {id: 'D2', bearer: 'Data', size: 1024, days: 7, cents: 4_900},
  {id: 'D3', bearer: 'Data', size: 3072, days: 30, cents: 14_900},
  {id: 'D4', bearer: 'Data', size: 2048, days: 7, cents: 2_900, deal: 'Just for you'},
  {id: 'V1', bearer: 'Voice', size: 60, days: 7, cents: 3_500},
  {id: 'V2', bearer: 'Voice', size: 120, days: 7, cents: 4_500, deal: 'Just for you'},
  {id: 'S1', bearer: 'SMS', size: 100, days: 30, cents: 2_500},
];

export const validityOf = ({days}: Product) => (days === 1 ? 'Daily' : days === 7 ? 'Weekly' : 'Monthly');

export const nameOf = (product: Product) =>
  `${validityOf(product)} ${quantity(product.bearer, product.size).displayName.replace('.00', '')}`;

const ONCE_OFF = {name: 'Once-off', description: 'Buy this bundle once.'};
const RECURRING = {name: 'Recurring', description: 'Get this bundle again every month.'};

export const mayRecur = (product: Product) => product.days === 30 && products.includes(product);

export const catalogueBundle = (product: Product) => ({
  id: product.id,
  productId: product.id,
  bundleType: product.bearer,
  bundleOrigin: product.deal ? 'KRIX' : 'Static',
  description: nameOf(product),
  size: quantity(product.bearer, product.size),
  cost: rand(product.cents),
  deal: {description: product.deal, iconName: product.deal && product.bearer},
  validity: {filter: validityOf(product), displayName: product.days === 1 ? '1 Day' : `${product.days} Days`},
  reProvisionFrequencyV2: mayRecur(product) ? [ONCE_OFF, RECURRING] : [ONCE_OFF],
});

const distinct = <Value>(values: Value[]) => [...new Set(values)];

const byBearer = (list: Product[]) =>
  distinct(list.map(({bearer}) => bearer)).map(bearer => ({bearer, list: list.filter(each => each.bearer === bearer)}));

export const bearerGroups = (all: Product[]) =>
  byBearer(all).map(({bearer, list}) => ({
    bearerType: bearer,
    bearerIcon: bearer.toLowerCase(),
    subbearers: [
      {
        name: 'All',
        bundlesData: distinct(list.map(validityOf)).map(validity => ({
          validity,
          bundles: list.filter(product => validityOf(product) === validity).map(catalogueBundle),
        })),
      },
    ],
  }));

export const olderBearerGroups = (all: Product[]) =>
  byBearer(all).map(({bearer, list}) => {
    const filter = distinct(list.map(validityOf)).map((title, id) => ({id, title}));
    return {
      bundleType: bearer,
      bearerIcon: bearer,
      bundles: list.map(catalogueBundle),
      filters: filter,
      filtersV2: [{name: 'Validity', filter}],
    };
  });
