import {useQuery} from '@tanstack/react-query';
import {getRoamingCatalogueV2} from '@/core/api/products';
import type {CatalogueBearerGroup} from '@/core/api/records/catalogue';
import {arrayOf, recordsOf} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {log} from '@/core/log';
import {CATALOGUE_CONFIG} from '../queries';

async function fetchRoamingGroups(countryCode: string): Promise<CatalogueBearerGroup[]> {
  try {
    const reply = await getRoamingCatalogueV2(countryCode);
    if (!reply) throw new Error('The answer was empty');
    return arrayOf(reply.roamingBundles).flat();
  } catch (error) {
    log.error(`Failed to fetch roaming catalogue for ${countryCode}:`, error);
    throw error;
  }
}

/** The bearer groups of a country. They are not renewed under the user's hands. */
export function useRoamingQuery(countryCode: string) {
  const msisdn = useDefaultMsisdn();
  return useQuery({
    ...CATALOGUE_CONFIG,
    queryKey: ['roaming-catalogue', msisdn, countryCode],
    queryFn: () => fetchRoamingGroups(countryCode),
    enabled: countryCode !== '',
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
}

/** An answer with holes in it says nothing about whether the country is served. */
export function availabilityOf(groups: CatalogueBearerGroup[]) {
  const subbearers = groups.flatMap(group => arrayOf(group?.subbearers));
  if (subbearers.some(subbearer => recordsOf(subbearer?.bundlesData).length > 0)) return 'available';
  return [...groups, ...subbearers].some(entry => entry === null) ? 'unreadable' : 'unavailable';
}
