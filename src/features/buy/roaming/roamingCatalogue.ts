import {useQuery} from '@tanstack/react-query';
import type {CatalogueBearerGroup} from '@/core/api/records/catalogue';
import {arrayOf, recordsOf} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {CATALOGUE_CONFIG} from '../queries';
import {RoamingService} from './RoamingService';

/** The bearer groups of a country. They are not renewed under the user's hands. */
export function useRoamingQuery(countryCode: string) {
  const msisdn = useDefaultMsisdn();
  return useQuery({
    ...CATALOGUE_CONFIG,
    queryKey: ['roaming-catalogue', msisdn, countryCode],
    queryFn: () => RoamingService.getRoamingCatalogueData(countryCode),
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
