import {useQuery} from '@tanstack/react-query';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf, filledListOf, filledRecordOf, recordOrNone} from '@/core/gateway/replies';
import {path} from '@/core/gateway/request';
import {keys} from '@/core/query/keys';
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
    forNumber(formatSouthAfricanPhoneNumber(msisdn), {'X-API-VERSION': version}),
  );

export const getCatalogue = (msisdn: string, promo?: string) =>
  filledRecordOf<OlderCatalogueDocument>(fetchCatalogue(3, msisdn, promo), 'airtimeAndBundles', 'offersForYou');

export const catalogueQuery = (msisdn: string, promo = '') => ({
  queryKey: [...keys.catalogue(msisdn), 'v3', promo],
  queryFn: () => getCatalogue(msisdn, promo),
});

export const getCatalogueV4 = (msisdn: string, promo?: string) =>
  filledRecordOf<CatalogueDocument>(fetchCatalogue(5, msisdn, promo), 'airtimeAndBundles', 'offersForYou', 'bundles');

export const useRechargeCatalogue = (msisdn: string, enabled = true) =>
  useQuery({
    queryKey: [...keys.catalogue(msisdn), 'v2'],
    queryFn: () => filledListOf<OlderBearerGroup>(fetchCatalogue(2, msisdn), 'bundles'),
    enabled: enabled && Boolean(msisdn),
  });

type AdvanceCatalogue = {kredaBundles?: CatalogueBearerGroup[]};

export function getKredaCatalogue(msisdn: string, version: 1): Promise<OlderBearerGroup[]>;
export function getKredaCatalogue(msisdn: string, version: 2): Promise<AdvanceCatalogue>;
export function getKredaCatalogue(msisdn: string, version: 1 | 2): Promise<unknown> {
  const call = products.get('advanceCatalogue', forNumber(msisdn, {'X-API-VERSION': version}));
  return version === 1
    ? filledListOf<OlderBearerGroup>(call, 'bundles')
    : filledRecordOf<AdvanceCatalogue>(call, 'kredaBundles');
}

export const getRoamingCountryList = () => filledListOf<RoamingCountry>(products.get('countries'), 'countryName');

export const getCatalogsRoaming = (msisdn: string, countryCode: string) =>
  filledListOf<OlderBearerGroup>(
    products.get('roamingCatalogue', forNumber(msisdn, {'X-Country-Code': countryCode})),
    'bundles',
  );

export const getRoamingCatalogueV2 = (countryCode: string) =>
  filledRecordOf<{roamingBundles?: CatalogueBearerGroup[][]}>(
    products.get('roamingCatalogue', {headers: {'X-Country-Code': countryCode, 'X-API-VERSION': 2}}),
    'roamingBundles',
  );

export const getSinglePlanDetails = (msisdn: string, activationDate: string | undefined, planId: string) =>
  filledRecordOf<PricePlan>(
    products.get(path`pricePlans/${planId}`, forNumber(msisdn, {'X-Activation-Date': activationDate})),
    'id',
    'name',
  );

export const pricePlans = (msisdn: string, planId: string) => getSinglePlanDetails(msisdn, undefined, planId);

export const pricePlanList = (msisdn: string, plans: string[]) =>
  filledListOf<PricePlan>(products.post('pricePlans', {plans}, {...forNumber(msisdn), isRead: true}), 'id', 'name');

export const getLoyaltyOffers = (msisdn: string) =>
  filledListOf<LoyaltyOfferCategory>(
    products.get('loyaltyOffers', forNumber(formatSouthAfricanPhoneNumber(msisdn))),
    'bundleType',
    'bundles',
  );

export const getGiftDetails = (msisdn: string) =>
  filledRecordOf<MyGifts>(
    products.get('myGifts', forNumber(msisdn)),
    'unclaimedGifts',
    'claimedGifts',
    'expiredGifts',
    'unclaimedGiftsCount',
  );

export const redeemGift = (msisdn: string, request: {msisdn: string; redeemId: string}) =>
  recordOrNone<GiftRedeemResult>(products.post('redeemGift', request, forNumber(msisdn)));

export const getSummerCampaignStatus = (msisdn: string) =>
  filledRecordOf<SummerCampaignStatus>(products.get('summerCampaign', forNumber(msisdn)), 'entries', 'optIn', 'winner');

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
