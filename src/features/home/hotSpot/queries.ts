import {useQuery} from '@tanstack/react-query';
import {recordsOf} from '@/core/helpers/json';
import {fetchPersonalisedOffer, fetchValidatePlan} from './api';

const ZONE_OFFERS: unknown[] = ['5120', '5123'];

export const hotSpotPlanKey = (msisdn: string) => ['validate-plan', msisdn];

/** Whether the number's hot-spot plan is switched on. */
export const useFetchValidatePlan = (msisdn: string, enabled = true) =>
  useQuery({
    queryKey: hotSpotPlanKey(msisdn),
    queryFn: async () => ({isActive: (await fetchValidatePlan(msisdn))?.message?.status === 'ACTIVE'}),
    enabled,
  });

/** The offer that shows the user to be in a hot-spot zone, if there is one. */
const useFetchPersonalisedOffer = (msisdn: string) =>
  useQuery({
    queryKey: ['personalised-offer', msisdn],
    async queryFn() {
      const offers = recordsOf((await fetchPersonalisedOffer(msisdn))?.personalisedOffers);
      return {inZone: offers.find(offer => ZONE_OFFERS.includes(offer.offerId))};
    },
  });

const endpoints = {useFetchValidatePlan, useFetchPersonalisedOffer, fetchValidatePlan, fetchPersonalisedOffer};

/** The hot-spot queries, and the requests behind them. */
export const useSpotloApi = () => endpoints;
