import {useQuery} from '@tanstack/react-query';
import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';
import {getCreditLimit, getUsageLimit, updateCreditLimit, updateUsageLimit} from '@/core/api/limits';
import type {LimitReply, LimitRequest} from '@/core/api/records/billing';
import {refusalOf} from '@/core/gateway/replies';
import {queryClient} from '@/core/query/queryClient';
import {showResult} from '@/core/stores/overlay';

export const useCreditLimit = (account: string) =>
  useQuery({queryKey: ['creditLimit', account], queryFn: () => getCreditLimit(account), enabled: account !== ''});

/** Read anew whenever the number is shown. */
export const useUsageLimit = (msisdn: string) =>
  useQuery({
    queryKey: ['usageLimit', msisdn],
    queryFn: () => (msisdn ? getUsageLimit(msisdn) : Promise.reject(new Error('No number to ask about'))),
    staleTime: 0,
  });

const RESULT = {subDescription: '', defaultButton: false};

/** Changes a number's limits and tells the outcome on the result sheet. Neither operation rejects. */
export function useBilingLimits(msisdn: string) {
  const navigation = useContext(NavigationContext);

  const told = (update: typeof updateUsageLimit) => async (request: LimitRequest) => {
    try {
      const {title, description, icon} = (await update(msisdn, request)) ?? {};
      // This trigger makes "Done" go back, which must not close a screen that the user has moved on to.
      const successTriggerEvent = navigation?.isFocused() ? 'successUpdateUsageLimit' : undefined;
      showResult({...RESULT, title, description, icon, errorTriggerEvent: 'Done', successTriggerEvent});
    } catch (error) {
      const {title, description} = refusalOf<LimitReply>(error);
      showResult({...RESULT, title, description, icon: 'Fault', errorTriggerEvent: 'Retry'});
    }
    // Also after a failure: a change whose answer was lost may have been made.
    for (const name of ['usageLimit', 'creditLimit']) void queryClient.invalidateQueries({queryKey: [name]});
  };

  return {updateUsageLimit: told(updateUsageLimit), updateCreditLimit: told(updateCreditLimit)};
}
