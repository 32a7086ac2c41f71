import {useDataContext} from '@/core/homeData/useDataContext';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {hotSpotPlanKey} from '../hotSpot/queries';

/** What a pull and a press on "Refresh" do: they ask for all new figures, and again for whatever failed. */
export function useRefreshDashboard() {
  const {msisdn, userEnabled, dashboardData, billSoFarData} = useDataContext();

  return () => {
    if (userEnabled && msisdn !== '') [dashboardData, billSoFarData].forEach(query => void query.refetch());
    // The number on the bell, whether a bill can be paid, and whether the hot spot is on.
    for (const queryKey of [keys.inbox(msisdn), keys.overdueBill(msisdn), hotSpotPlanKey(msisdn)])
      void queryClient.refetchQueries({queryKey});
    // After an outage, the name, the numbers and the banners have no other way to come back.
    void queryClient.refetchQueries(
      {type: 'active', predicate: ({state}) => state.status === 'error'},
      {cancelRefetch: false},
    );
  };
}
