import {useQuery} from '@tanstack/react-query';
import {formatSouthAfricanPhoneNumber as wireForm} from '@/core/format/phone';
import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf, listOf, recordOf} from '@/core/gateway/replies';
import {path} from '@/core/gateway/request';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import type {
  CatalogueBearerGroup,
  CatalogueDocument,
  OlderBearerGroup,
  OlderCatalogueDocument,
  RoamingCountry,
} from './records/catalogue';
import type {PricePlan} from './records/plans';
import type {GiftRedeemResult, LoyaltyOfferCategory, MyGifts, SummerCampaignStatus} from './records/rewards';

const {products} = gateway;

/** The version chooses the form of the reply. */
const fetchCatalogue = (version: 2 | 3 | 5, msisdn: string, promo?: string) =>
  products.get(
    promo ? path`catalogue?promo=${promo}` : 'catalogue',
    forNumber(wireForm(msisdn), {'X-API-VERSION': version}),
  );

export const getCatalogue = (msisdn: string, promo?: string) =>
  recordOf<OlderCatalogueDocument>(fetchCatalogue(3, msisdn, promo));

export const getCatalogueV4 = (msisdn: string, promo?: string) =>
  recordOf<CatalogueDocument>(fetchCatalogue(5, msisdn, promo));

export const useRechargeCatalogue = (msisdn: string, enabled = true) =>
  useQuery({
    queryKey: [`rechargeCatalogue${msisdn}`, msisdn],
    queryFn: () => listOf<OlderBearerGroup>(fetchCatalogue(2, msisdn)),
    enabled: enabled && Boolean(msisdn),
  });

export function getKredaCatalogue(msisdn: string, version: 1): Promise<OlderBearerGroup[]>;
export function getKredaCatalogue(msisdn: string, version: 2): Promise<{kredaBundles?: CatalogueBearerGroup[]} | null>;
export function getKredaCatalogue(msisdn: string, version: 1 | 2): Promise<unknown> {
  const call = products.get('advanceCatalogue', forNumber(msisdn, {'X-API-VERSION': version}));
  return version === 1 ? listOf(call) : recordOf(call);
}

export const getRoamingCountryList = () => listOf<RoamingCountry>(products.get('countries'));

export const getCatalogsRoaming = (msisdn: string, countryCode: string) =>
  listOf<OlderBearerGroup>(products.get('roamingCatalogue', forNumber(msisdn, {'X-Country-Code': countryCode})));

export const getRoamingCatalogueV2 = (countryCode: string) =>
  recordOf<{roamingBundles?: CatalogueBearerGroup[][]}>(
    products.get('roamingCatalogue', {headers: {'X-Country-Code': countryCode, 'X-API-VERSION': 2}}),
  );

export const getSinglePlanDetails = (msisdn: string, activationDate: string | undefined, planId: string) =>
  recordOf<PricePlan>(
    products.get(path`pricePlans/${planId}`, forNumber(msisdn, {'X-Activation-Date': activationDate})),
  );

export const pricePlans = (msisdn: string, planId: string) => getSinglePlanDetails(msisdn, undefined, planId);

export const pricePlanList = (msisdn: string, plans: string[]) =>
  listOf<PricePlan>(products.post('pricePlans', {plans}, forNumber(msisdn)));

export const getLoyaltyOffers = (msisdn: string) =>
  listOf<LoyaltyOfferCategory>(products.get('loyaltyOffers', forNumber(wireForm(msisdn))));

export const getGiftDetails = (msisdn: string) => recordOf<MyGifts>(products.get('myGifts', forNumber(msisdn)));

export const redeemGift = (msisdn: string, request: {msisdn: string; redeemId: string}) =>
  recordOf<GiftRedeemResult>(products.post('redeemGift', request, forNumber(msisdn)));

export const getSummerCampaignStatus = (msisdn: string) =>
  recordOf<SummerCampaignStatus>(products.get('summerCampaign', forNumber(msisdn)));

export const registerOrvane8 = (registration: {msisdn: string}) =>
  bodyOf(products.post('registration', registration, forNumber(registration.msisdn)));

const offerQuery = (name: string, operation: string, msisdn: string) => ({
  queryKey: [name + msisdn, msisdn],
  queryFn: () => bodyOf(products.get(operation, forNumber(msisdn))),
  enabled: Boolean(msisdn),
});

export const useStretchOffer = (msisdn: string) => useQuery(offerQuery('stretch-offer', 'stretchOffer', msisdn));

export const usePromotionalOffers = (msisdn: string) => useQuery(offerQuery('best-offer', 'bestOffers', msisdn));

export const useEligibility = (msisdn: string) =>
  useQuery({...offerQuery('eligibility', 'eligibility?campaign=Orvane8_2025', msisdn), ...ALWAYS_ANEW});
