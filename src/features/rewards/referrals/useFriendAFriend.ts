import {useQuery} from '@tanstack/react-query';
import {useEffect, useReducer} from 'react';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {useLoadingOverlay} from '@/core/stores/overlay';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {useReferAFriendApi} from './api';
import {FIRST_PANEL, panelAfter} from './panelState';
import {formatReferralList, outcomeOfReferral, refer} from './rules';

/** The default number's Tribeo referrals, the state of their panel, and the two steps of making another. */
export function useFriendAFriend() {
  const msisdn = useDefaultMsisdn();
  const {referralList, doInstantReferral} = useReferAFriendApi();
  const [panel, tell] = useReducer(panelAfter, FIRST_PANEL);

  const getReferralList = async () => formatReferralList((await referralList(msisdn)).data);
  const referrals = useQuery({...ALWAYS_ANEW, queryKey: ['tribeoReferrals', msisdn], queryFn: getReferralList});

  useLoadingOverlay(panel.isReferring);

  useEffect(() => {
    if (referrals.isError) tell({type: 'listFailed'});
  }, [referrals.isError]);

  const handleContactSelected = useGuardedAction(async ({phoneNumber}: ContactSelection) => {
    tell({type: 'chosen'});
    const outcome = await refer(phoneNumber, friend => doInstantReferral({msisdn, refer: friend}), outcomeOfReferral);
    tell({type: 'answered', outcome});
  });

  const handleConfirmation = useGuardedAction(async () => {
    await referrals.refetch();
    tell({type: 'confirmed'});
  });

  return {referrals, panel, tell, handleContactSelected, handleConfirmation};
}
