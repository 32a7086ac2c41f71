export {AIRTIME_FIELD, airtimeAmountOf, inWholeRands, NO_AIRTIME, type AirtimeAmount} from './airtime/amount';
export {titleOfType} from './catalogue/tabs';
export {useGiveWay} from './catalogue/useGiveWay';
export {withoutAdvances} from './catalogue/withoutAdvances';
export {buyAirtime, payForBundle} from './changes';
export {formatBundle, type FormattedBundle} from './formatBundle';
export {AdvanceSheet} from './kreda/AdvanceSheet';
export {checkKredaPolicy} from './kreda/checkKredaPolicy';
export {OlderKredaPolicy} from './kreda/OlderKredaPolicy';
export {paysAtOnce} from './purchase/cardPress';
export {
  getAllCatalogueItems,
  saveCatalogueItem,
  useInstantRechargeFetch,
  type InstantRechargeFavourite,
} from './purchase/favourites';
export {formatRenewal, orderNameOf, renewalOf} from './purchase/orderFacts';
export {OrderSheet} from './purchase/OrderSheet';
export {airtimeRequestOf, bundleRequestOf, isAdvance, methodsRequestOf} from './purchase/requests';
export {useBuyer} from './purchase/useBuyer';
export {useContactExistingMsisdn} from './purchase/useContactExistingMsisdn';
export {useOneOrder} from './purchase/useOneOrder';
export {isNumberRefused, useCatalogueQuery} from './queries';
export {RecipientLine} from './RecipientLine';
export {searchCountryList, useRoamingCountries} from './roaming/countries';
export {useRoaming} from './roaming/useRoaming';
