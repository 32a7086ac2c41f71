export {AIRTIME_FIELD, airtimeAmountOf, inWholeRands, NO_AIRTIME, type AirtimeAmount} from './airtime/amount';
export {titleOfType} from './catalogue/tabs';
export {useGiveWay} from './catalogue/useGiveWay';
export {formatBundle, type FormattedBundle} from './formatBundle';
export {checkKredaPolicy} from './kreda/checkKredaPolicy';
export {OlderKredaPolicy} from './kreda/OlderKredaPolicy';
export {
  getAllCatalogueItems,
  saveCatalogueItem,
  useInstantRechargeFetch,
  type InstantRechargeFavourite,
} from './purchase/favourites';
export {isUnconfirmed, UNCONFIRMED_PURCHASE} from './purchase/outcomes';
export {usePaymentMethodScreenBypass} from './purchase/usePaymentMethodScreenBypass';
export {reloadDashboard} from './purchase/usePurchase';
export {useRecharge} from './purchase/useRecharge';
export {useContactExistingMsisdn} from './purchase/useContactExistingMsisdn';
export {formatVoucherBar, redeemVoucherPin, voucherResultOf, type Redemption} from './purchase/voucher';
export {CATALOGUE_QUERY_KEYS, useCatalogueQuery} from './queries';
export {RecipientLine} from './RecipientLine';
export {searchCountryList, useRoamingCountries} from './roaming/countries';
export {useRoaming} from './roaming/useRoaming';
