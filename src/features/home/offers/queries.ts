import {useQuery} from '@tanstack/react-query';
import {getAppletPromos} from '@/core/api/applets';
import {useDataContext} from '@/core/homeData/useDataContext';
import {keys} from '@/core/query/keys';

/** The promotions for a number. The dashboard describes the user's own subscription, so it goes only with that number. */
export function usePromotions(msisdn: string) {
  const {dashboardData, userEnabled, msisdn: ownNumber} = useDataContext();
  const dashboard = dashboardData.data;
  return useQuery({
    queryKey: keys.promotions(msisdn),
    queryFn: () => getAppletPromos(msisdn, msisdn === ownNumber ? dashboard : undefined),
    enabled: userEnabled && msisdn !== '' && Boolean(dashboard?.subscriber),
  });
}
