import {useQuery} from '@tanstack/react-query';
import type {RoamingCountry} from '@/core/api/records/catalogue';
import {lower} from '@/core/format/values';
import {RoamingService} from './RoamingService';

export const useRoamingCountries = () =>
  useQuery({queryKey: ['roamingCountries'], queryFn: RoamingService.getCountryData});

export const searchCountryList = <Country extends RoamingCountry>(countries: readonly Country[], text: string) =>
  countries.filter(({countryName}) => lower(countryName).includes(text.toLowerCase()));
