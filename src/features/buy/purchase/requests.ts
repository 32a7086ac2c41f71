import type {CatalogueBundle} from '@/core/api/records/catalogue';
import type {PurchaseRequest} from '@/core/api/records/purchase';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {formatBundle, type FormattedBundle} from '../formatBundle';

export const isAdvance = ({bundleOrigin}: {bundleOrigin?: string}) => bundleOrigin === 'ADVANCE';

export const bundleRequestOf = (
  recipient: string,
  bundle: FormattedBundle,
  rechargeType?: string,
): PurchaseRequest => ({
  beneficiaryId: formatSouthAfricanPhoneNumber(recipient),
  bundleId: bundle.productId,
  bundleType: bundle.catalogueType,
  bundlePrice: {uom: bundle.type1, displayName: bundle.displayName1, value: bundle.value1},
  validity: {filter: bundle.filter, displayName: bundle.filterDisplayName, authKey: bundle.authKey},
  bundleSize: {uom: bundle.type, displayName: bundle.displayName, value: bundle.value},
  bundleDescription: bundle.text,
  bundleOrigin: bundle.bundleOrigin,
  quantity: 1,
  rechargeType,
  serviceOrderId: bundle.serviceOfferId,
  authKey: bundle.authKey,
  provisonSize: bundle.provisonSize,
});

/** The payment methods are asked for with the deal's label. */
export const methodsRequestOf = (recipient: string, bundle: FormattedBundle, rechargeType?: string) => ({
  ...bundleRequestOf(recipient, bundle, rechargeType),
  dealDescription: bundle.bundleType,
});

/** The advance service wants validity and size back as the catalogue sent them. */
export const loanRequestOf = (recipient: string, bundle: CatalogueBundle): PurchaseRequest => ({
  ...bundleRequestOf(recipient, formatBundle(bundle), bundle.validity?.filter),
  validity: bundle.validity,
  bundleSize: bundle.size,
});

export function airtimeRequestOf(recipient: string, rands: number): PurchaseRequest {
  const amount = {uom: 'R', displayName: `R${rands}`, value: rands};
  return {
    beneficiaryId: formatSouthAfricanPhoneNumber(recipient),
    bundleId: null,
    bundleType: 'Airtime',
    bundlePrice: amount,
    validity: {filter: '', displayName: '', authKey: ''},
    bundleSize: amount,
    bundleOrigin: 'Static',
    quantity: 1,
  };
}
