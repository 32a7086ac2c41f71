import {useQuery} from '@tanstack/react-query';
import {catalogueQuery, getCatalogueV4} from '@/core/api/products';
import type {CatalogueDocument} from '@/core/api/records/catalogue';
import {useFlag} from '@/core/config/appConfig';
import {isRefusal, replyOfFailure} from '@/core/gateway/replies';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {keys} from '@/core/query/keys';
import {withoutAdvances} from './catalogue/withoutAdvances';

export const CATALOGUE_CONFIG = {
  staleTime: 120_000,
  gcTime: 300_000,
  refetchOnWindowFocus: true,
  refetchOnReconnect: true,
};

/** Statuses with which a gateway turns away the caller, or the moment. */
const NOT_ABOUT_THE_NUMBER = [401, 403, 408, 429];

/** Whether something failed to load because the service does not serve its number. Any other failure may pass. */
export function isNumberRefused(error: unknown) {
  const {status = 0, data} = replyOfFailure(error) ?? {};
  return (status >= 400 && status < 500 && !NOT_ABOUT_THE_NUMBER.includes(status)) || (status < 300 && isRefusal(data));
}

/**
 * What a number (by default the user's own) may buy, or the bundles of one promotion. The older form stands in while
 * the new buy design is off, and when the newer form failed: then `error` is set although there may be data. An answer
 * that could not be read anew stays in use.
 */
export function useCatalogueQuery(number?: string, promoName?: string) {
  const ownNumber = useDefaultMsisdn();
  const msisdn = number || ownNumber;
  const isNewDesign = useFlag('FEATURE_NEW_DESIGN_BUY');
  const select = msisdn === ownNumber ? undefined : withoutAdvances<CatalogueDocument>;

  const newer = useQuery({
    ...CATALOGUE_CONFIG,
    queryKey: [...keys.catalogue(msisdn), 'v4', promoName ?? ''],
    queryFn: () => getCatalogueV4(msisdn, promoName),
    select,
    enabled: msisdn !== '' && isNewDesign,
  });
  const needsOlder = !isNewDesign || newer.isLoadingError;
  const older = useQuery({
    ...CATALOGUE_CONFIG,
    ...catalogueQuery(msisdn, promoName),
    select,
    enabled: msisdn !== '' && needsOlder,
  });

  const first = isNewDesign ? newer : older;
  const data: CatalogueDocument | null = first.data ?? older.data ?? null;
  const isLoading = first.isLoading || (needsOlder && older.isLoading);
  const error = first.isLoadingError && !isLoading ? (older.error ?? first.error) : null;
  return {data, isLoading, error, isError: error !== null, refetch: first.refetch};
}
