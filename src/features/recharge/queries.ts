import {useQuery} from '@tanstack/react-query';
import {useMemo} from 'react';
import {catalogueQuery, getCatalogsRoaming, getKredaCatalogue} from '@/core/api/products';
import type {OlderCatalogueDocument} from '@/core/api/records/catalogue';
import {lower} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {keys} from '@/core/query/keys';
import {withoutAdvances} from '@/features/buy';
import {UpdateDataResponse} from './bundles/bearerItems';
import type {RechargeRoute} from './rechargeRoute';

/** The bearers that the recharge screen offers a number: those of its catalogue, of the advances or of one country. */
export function useBearerItems(msisdn: string, route: RechargeRoute) {
  const {isKreda, isRoaming, isSharwell, isForContact, code} = route;
  const defaultMsisdn = useDefaultMsisdn();
  const needsCatalogue = !['voucher', 'airtime'].includes(lower(route.bundleType));

  const ordinary = useQuery({
    ...catalogueQuery(msisdn),
    select: msisdn === defaultMsisdn ? undefined : withoutAdvances<OlderCatalogueDocument>,
    enabled: msisdn !== '' && needsCatalogue,
  });
  const advance = useQuery({
    queryKey: [...keys.catalogue(defaultMsisdn), 'advances', 'v1'],
    queryFn: () => getKredaCatalogue(defaultMsisdn, 1),
    enabled: isKreda,
  });
  const roaming = useQuery({
    queryKey: ['roamingCatalog', defaultMsisdn, code],
    queryFn: () => getCatalogsRoaming(defaultMsisdn, code),
    enabled: isRoaming,
  });

  const special = isRoaming ? roaming : isKreda ? advance : undefined;
  const isBundlesOnly = isKreda || isRoaming || isSharwell;
  const reply = special ? special.data : needsCatalogue ? ordinary.data : null;
  const items = useMemo(() => {
    if (reply === undefined) return [];
    const groups = Array.isArray(reply) ? reply : [reply?.airtimeAndBundles, reply?.offersForYou].flatMap(recordsOf);
    return UpdateDataResponse(groups, {isForContact, isBundlesOnly});
  }, [reply, isForContact, isBundlesOnly]);

  return {
    items,
    isLoading: (needsCatalogue && ordinary.isLoading) || Boolean(special?.isLoading),
    /** The ordinary catalogue, when it is the one to show and could not be loaded. An older one stays in use. */
    failed: needsCatalogue && !special && ordinary.isLoadingError ? ordinary : undefined,
    /** The advance or roaming catalogue, likewise. */
    specialFailed: special?.isLoadingError ? special : undefined,
  };
}
