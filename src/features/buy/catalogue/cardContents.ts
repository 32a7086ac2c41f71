import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {textOf} from '@/core/format/values';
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
  return sizes.map(({terms, displayName, value, uom}, index) => ({
    id: `${id}-${index}`,
    item: textOf(terms),
    amount: textOf(displayName) || `${textOf(value)} ${textOf(uom)}`,
  }));
}

const detailsOf = (bundle: CatalogueBundle) => ({
  platformIcons: transformPlatformIcons(bundle),
  labels: transformBundleLabels(bundle),
  options: transformBundleOptions(bundle),
});

export const bundleCardOf = (bundle: CatalogueBundle) => ({
  ...detailsOf(bundle),
  title: textOf(bundle.bundleLabel) || textOf(bundle.size?.displayName),
  price: textOf(bundle.cost?.displayName),
});

/** Borrowed airtime has one figure, which stands as the title. */
export function advanceCardOf(bundle: CatalogueBundle) {
  const cost = textOf(bundle.cost?.displayName);
  const isAirtime = textOf(bundle.description).toLowerCase() === 'airtime';
  return {
    ...detailsOf(bundle),
    title: isAirtime ? cost : textOf(bundle.size?.displayName),
    price: isAirtime ? '' : cost,
  };
}
