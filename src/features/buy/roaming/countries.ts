import {useQuery} from '@tanstack/react-query';
import {getRoamingCountryList} from '@/core/api/products';
import type {RoamingCountry} from '@/core/api/records/catalogue';
import {textOf} from '@/core/format/values';
import {log} from '@/core/log';

export const useRoamingCountries = () =>
  useQuery({
    queryKey: ['roamingCountries'],
    queryFn: () =>
      getRoamingCountryList().catch(error => {
        log.error('Failed to fetch roaming country data:', error);
        throw error;
      }),
  });

export const searchCountryList = <Country extends RoamingCountry>(countries: readonly Country[], text: string) =>
  countries.filter(({countryName}) => textOf(countryName).toLowerCase().includes(text.toLowerCase()));
