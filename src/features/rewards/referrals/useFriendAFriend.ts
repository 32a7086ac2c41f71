import {useQuery} from '@tanstack/react-query';
import {useEffect, useReducer} from 'react';
import {useChange} from '@/core/changes/useChange';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {isPressMeant} from '@/core/interaction/movement';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {referToTribeo} from '../changes';
import {referralList, tribeoReferralsKey} from './api';
import {FIRST_PANEL, panelAfter} from './panelState';
import {formatReferralList} from './rules';

/** The default number's Tribeo referrals, the state of their panel, and the two steps of making another. */
export function useFriendAFriend() {
  const msisdn = useDefaultMsisdn();
  const [panel, tell] = useReducer(panelAfter, FIRST_PANEL);
  const {run, isBusy, ending, close} = useChange(referToTribeo, {ownEnding: true});

  const getReferralList = async () => formatReferralList((await referralList(msisdn)).data);
  const referrals = useQuery({...ALWAYS_ANEW, queryKey: tribeoReferralsKey(msisdn), queryFn: getReferralList});

  useEffect(() => {
    if (referrals.isError) tell({type: 'listFailed'});
  }, [referrals.isError]);

  const handleContactSelected = ({phoneNumber}: ContactSelection) => run({msisdn, phoneNumber});

  function handleConfirmation() {
    // The panel often rises under an impatient finger, which must not take the outcome away unread.
    if (!isPressMeant()) return;
    tell({type: 'confirmed'});
    if (ending?.kind === 'refused') tell({type: 'pick'});
    close();
  }

  return {referrals, panel, tell, isBusy, ending, handleContactSelected, handleConfirmation};
}
