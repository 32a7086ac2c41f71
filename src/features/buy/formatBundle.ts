import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {writtenAmount} from '@/core/format/money';

/** The flat form in which every way of buying takes a bundle. */
export type FormattedBundle = Partial<ReturnType<typeof formatBundle>> & {
  /** The renewal frequency chosen for it. */
  rechargeType?: string;
};

export const formatBundle = (bundle: CatalogueBundle) => ({
  id: bundle.id,
  value: bundle.size?.value,
  type: bundle.size?.uom,
  displayName: bundle.size?.displayName,
  value1: bundle.cost?.value,
  type1: bundle.cost?.uom,
  displayName1: writtenAmount(bundle.cost),
  text: bundle.description,
  description: '',
  /** The deal's label. What the catalogue calls the bundle type is `catalogueType`. */
  bundleType: bundle.deal?.description,
  bundleIcon: bundle.deal?.iconName,
  catalogueType: bundle.bundleType,
  filter: bundle.validity?.filter,
  filterDisplayName: bundle.validity?.displayName,
  socialFilter: bundle.subBearer?.version,
  serviceFee: bundle.serviceFee && writtenAmount(bundle.serviceFee),
  comboDescription: bundle.comboDescription,
  comboSize: bundle.comboSize,
  category: bundle.category,
  socialIcons: bundle.socialIcons,
  hasUncappedProduct: bundle.hasUncappedProduct,
  productId: bundle.productId,
  bundleOrigin: bundle.bundleOrigin,
  restrictionCopy: bundle.restrictionCopy,
  reProvisionFrequencyV2: bundle.reProvisionFrequencyV2,
  serviceOfferId: bundle.serviceOfferId,
  authKey: bundle.authKey,
  provisonSize: bundle.provisonSize,
});
