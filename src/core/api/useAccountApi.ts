import * as account from './account';
import * as billing from './billing';
import * as products from './products';
import * as profile from './profile';

const endpoints = {
  ...account,
  ...billing,
  ...products,
  ...profile,
  // Query hooks, whatever their names say: call them while drawing.
  fetchOwnBeneficiaryDetails: account.useOwnBeneficiaryDetails,
  getRechargeCatalogue: products.useRechargeCatalogue,
  getStretchOffer: products.useStretchOffer,
  getEligibility: products.useEligibility,
  getPromotionalOffers: products.usePromotionalOffers,
};

/** The calls about an account: its bills, cards, usage, roaming, plans, catalogues and rewards. */
export const useAccountApi = () => endpoints;
