/*
 * Runs the question whether an invited user joins a group, and hands its texts, state and handler
 * to whoever draws it. The balances query supplies both phone numbers that the requests need. An
 * answer goes out as an acceptance or as a removal, after which the balances and the dashboard are
 * read again; a failure swaps the texts for FAILED.
 */
import {useState} from 'react';
import {sharwellMemberStatus} from '@/core/api/profile';
import {textOf} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {reloadDashboard} from '@/features/buy';
import {removeSharwellGroup} from './api';
import {useSharwellBalances} from './queries';

const INVITATION = {
  title: 'Would you like to use Sharwell?',
  subTitle: 'Opt-in now to receive any data or voice minutes shared with you.',
  icon: 'question',
  condition1: 'By using this service, you agree to our',
  condition2: 'Terms and Conditions.',
} as const;

/**
 * Has the same keys as INVITATION, so whoever draws stepFlow needs no case of its own for a
 * failure.
 */
const FAILED = {
  title: 'Oops, something went wrong',
  subTitle: '',
  icon: 'error',
  condition1: '',
  condition2: '',
} as const;

export type Invitation = ReturnType<typeof useSharwellMember>;

/** The invitation that the user has still to accept or decline. */
export function useSharwellMember(onDeclined: () => void) {
  const {data: own, isError, refetch} = useSharwellBalances();
  const [loading, setLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const handleMemberStatus = useGuardedAction(async (status: 'linked' | 'decline') => {
    const msisdnPrimary = textOf(own?.secondaryInfo?.primaryMsisdn);
    const secondaryMsisdn = textOf(own?.msisdn);
    setLoading(true);
    try {
      if (status === 'decline') {
        await removeSharwellGroup(msisdnPrimary, secondaryMsisdn, false);
        // Not waited for, so onDeclined follows the removal at once.
        void refetch();
        onDeclined();
      } else {
        await sharwellMemberStatus(secondaryMsisdn, {msisdnPrimary, secondaryMsisdn, status, IsPrimary: false});
        // Waited for, since loading would otherwise end while `own` still holds the old status.
        await refetch();
      }
      // The tiles are chosen by the membership that the dashboard tells of.
      reloadDashboard();
    } catch {
      setHasFailed(true);
    }
    // Reached after success and failure alike, because the catch does not rethrow.
    setLoading(false);
  });

  return {
    isOpen: own !== undefined && !isError && own.isPrimary !== true && own.secondaryInfo?.status !== 'LINKED',
    loading,
    stepFlow: hasFailed ? FAILED : INVITATION,
    handleMemberStatus,
  };
}
