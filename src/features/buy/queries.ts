import {useQuery} from '@tanstack/react-query';
import {catalogueQuery, getCatalogueV4} from '@/core/api/products';
import type {CatalogueDocument} from '@/core/api/records/catalogue';
import {useFlag} from '@/core/config/appConfig';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {keys} from '@/core/query/keys';

export const CATALOGUE_CONFIG = {
  staleTime: 120_000,
  gcTime: 300_000,
  refetchOnWindowFocus: true,
  refetchOnReconnect: true,
};

/**
 * What a number (by default the user's own) may buy, or the bundles of one promotion. The older form stands in while
 * the new buy design is off, and when the newer form failed: then `error` is set although there may be data.
 */
export function useCatalogueQuery(number?: string, promoName?: string) {
  const ownNumber = useDefaultMsisdn();
  const msisdn = number || ownNumber;
  const isNewDesign = useFlag('FEATURE_NEW_DESIGN_BUY');

  const newer = useQuery({
    ...CATALOGUE_CONFIG,
    queryKey: [...keys.catalogue(msisdn), 'v4', promoName ?? ''],
    queryFn: () => getCatalogueV4(msisdn, promoName),
    enabled: msisdn !== '' && isNewDesign,
  });
  const needsOlder = !isNewDesign || newer.isError;
  const older = useQuery({
    ...CATALOGUE_CONFIG,
    ...catalogueQuery(msisdn, promoName),
    enabled: msisdn !== '' && needsOlder,
  });

  const first = isNewDesign ? newer : older;
  const data: CatalogueDocument | null = first.data ?? older.data ?? null;
  const isLoading = first.isLoading || (needsOlder && older.isLoading);
  const error = first.isError && !isLoading ? (older.error ?? first.error) : null;
  return {data, isLoading, error, isError: error !== null, refetch: first.refetch};
}
