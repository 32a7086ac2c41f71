import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {writtenAmount} from '@/core/format/money';
import {lower, textOf} from '@/core/format/values';
import {arrayOf, recordsOf} from '@/core/helpers/json';

export const bundleIdOf = ({id, bundleName}: CatalogueBundle) => textOf(id) || textOf(bundleName);

const transformPlatformIcons = ({socialIcons}: CatalogueBundle) =>
  arrayOf(socialIcons).filter(name => typeof name === 'string');

function transformBundleLabels(bundle: CatalogueBundle) {
  const title = textOf(bundle.deal?.description);
  return title ? [{id: `label-${bundleIdOf(bundle)}`, title, type: 'sunshine' as const}] : [];
}

function transformBundleOptions(bundle: CatalogueBundle) {
  const id = `option-${bundleIdOf(bundle)}`;
  const sizes = recordsOf(bundle.provisonSize);
  if (sizes.length <= 1) return [{id, item: textOf(bundle.description), amount: ''}];
  return sizes.map((size, index) => ({
    id: `${id}-${index}`,
    item: textOf(size.terms),
    amount: writtenAmount(size),
  }));
}

/** A card, and what a screen reader says of it: what is bought, for how long and at what price. */
function cardOf(bundle: CatalogueBundle, title: string, price: string) {
  const labels = transformBundleLabels(bundle);
  const options = transformBundleOptions(bundle);
  const {displayName, filter} = bundle.validity ?? {};
  const spoken = [
    title,
    ...options.map(({amount, item}) => [amount, item].filter(Boolean).join(' ')),
    textOf(displayName) || textOf(filter),
    price,
    ...labels.map(label => label.title),
  ];
  return {
    title,
    price,
    platformIcons: transformPlatformIcons(bundle),
    labels,
    options,
    accessibilityLabel: spoken.filter(Boolean).join(', '),
  };
}

export const bundleCardOf = (bundle: CatalogueBundle) =>
  cardOf(bundle, textOf(bundle.bundleLabel) || textOf(bundle.size?.displayName), writtenAmount(bundle.cost));

/** Borrowed airtime has one figure, which stands as the title. */
export function advanceCardOf(bundle: CatalogueBundle) {
  const cost = writtenAmount(bundle.cost);
  const isAirtime = lower(bundle.description) === 'airtime';
  return isAirtime ? cardOf(bundle, cost, '') : cardOf(bundle, textOf(bundle.size?.displayName), cost);
}
