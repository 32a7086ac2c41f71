import {getRoamingCatalogueV2, getRoamingCountryList} from '@/core/api/products';
import type {CatalogueBearerGroup} from '@/core/api/records/catalogue';
import {arrayOf} from '@/core/helpers/json';
import {log} from '@/core/log';

const logged = (message: string) => (error: unknown) => {
  log.error(message, error);
  throw error;
};

/** The two calls behind buying for a trip. A failure is logged and passed on. */
export const RoamingService = {
  getCountryData: () => getRoamingCountryList().catch(logged('Failed to fetch roaming country data:')),

  /** The bearer groups of one country. */
  getRoamingCatalogueData: (countryCode: string): Promise<CatalogueBearerGroup[]> =>
    getRoamingCatalogueV2(countryCode)
      .then(reply => {
        if (!reply) throw new Error('The answer was empty');
        return arrayOf(reply.roamingBundles).flat();
      })
      .catch(logged(`Failed to fetch roaming catalogue for ${countryCode}:`)),
};
