import {useQuery} from '@tanstack/react-query';
import {fetchValidatePlan} from './api';

/** Whether the number's hot-spot plan is switched on. */
export const useFetchValidatePlan = (msisdn: string, enabled = true) =>
  useQuery({
    queryKey: ['validate-plan', msisdn],
    queryFn: async () => ({isActive: (await fetchValidatePlan(msisdn))?.message?.status === 'ACTIVE'}),
    enabled,
  });
