import {useQuery} from '@tanstack/react-query';
import {useUserApplets} from '@/core/api/applets';
import {getSummerCampaignStatus} from '@/core/api/products';
import type {LandingAppletLists} from '@/core/api/records/applets';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {keys} from '@/core/query/keys';
import {giftsQuery} from '@/core/rewards/giftsQuery';
import {tilesOf} from './tiles';

export type LandingTiles = ReturnType<typeof useLandingTiles>;

/** One tab's tiles. The service chooses them by the dashboard's subscriber, so waiting and retrying cover both. */
export function useLandingTiles(list: keyof LandingAppletLists) {
  const {msisdn, userEnabled, dashboardData} = useDataContext();
  const hasUsableNumber = userEnabled && msisdn !== '';
  const applets = useUserApplets(msisdn, dashboardData.data, hasUsableNumber);
  const awaited = dashboardData.data?.subscriber ? applets : dashboardData;

  return {
    hasUsableNumber,
    tiles: tilesOf(applets.data?.[list]),
    isLoading: awaited.isFetching,
    isError: awaited.isError,
    refetch: () => hasUsableNumber && awaited.refetch(),
  };
}

export function useMyGifts() {
  const {msisdn, userEnabled} = useDataContext();
  const query = giftsQuery(msisdn);
  return useQuery({...query, enabled: userEnabled && query.enabled});
}

/** How the default number stands in the milestone campaign. */
export function useSummerCampaign() {
  const msisdn = useDefaultMsisdn();
  const summerCampaign = useQuery({
    queryKey: keys.summerCampaign(msisdn),
    queryFn: () => getSummerCampaignStatus(msisdn),
    enabled: msisdn !== '',
  });
  return {summerCampaign};
}
