import {useDataContext} from '@/core/homeData/useDataContext';
import {queryClient} from '@/core/query/queryClient';

/** What a pull and a press on "Refresh" do: they ask for new balances, and again for whatever failed. */
export function useRefreshDashboard() {
  const {msisdn, userEnabled, dashboardData, billSoFarData} = useDataContext();

  return () => {
    if (userEnabled && msisdn !== '') [dashboardData, billSoFarData].forEach(query => void query.refetch());
    // After an outage, the name, the numbers and the banners have no other way to come back.
    void queryClient.refetchQueries(
      {type: 'active', predicate: ({state}) => state.status === 'error'},
      {cancelRefetch: false},
    );
  };
}
