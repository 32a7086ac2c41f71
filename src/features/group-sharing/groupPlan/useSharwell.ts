import {useState} from 'react';
import {unbroken} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {reloadDashboard} from '@/features/buy';
import {
  editSecondaryUserName,
  editVoiceDataLimit,
  leaveSharwellGroup,
  removeSharwellGroup,
  type GroupMemberLimit,
} from './api';
import {useSharwellBalances} from './queries';
import {formatNumber} from './rules';
import {failureOf, useResultSheet, type ResultMessage} from './useResultSheet';

type Membership = {
  primaryMsisdn: string;
  secondaryMsisdn: string;
  subscriberName: string;
  /** Asks for the member's allocation again. */
  refetch: () => Promise<unknown>;
  /** A change has ended, well or badly. */
  onSettled: () => void;
  onLeftGroup: () => void;
};

/** The changes to one membership, one at a time, each ending in the result sheet. */
export function useSharwell(membership: Membership) {
  const {primaryMsisdn, secondaryMsisdn, subscriberName, refetch, onSettled, onLeftGroup} = membership;
  const balances = useSharwellBalances();
  const {resultSheet, tell} = useResultSheet();
  const [savedName, setSavedName] = useState<string>();
  const [isChanging, setIsChanging] = useState(false);
  const name = savedName ?? subscriberName;
  const numbers = {primaryMsisdn, secondaryMsisdn};

  const change = useGuardedAction(async (send: () => Promise<ResultMessage>, failedTitle?: string) => {
    setIsChanging(true);
    const message = await send().catch(() => failureOf(failedTitle));
    await tell(message);
    onSettled();
    setIsChanging(false);
  });

  /** Also after a failure, for a request that went unanswered may have been carried out. */
  const refreshGroup = () => void balances.refetch();

  const updateSubscriberName = (newName: string, limits: GroupMemberLimit[]) =>
    change(async () => {
      await editSecondaryUserName({...numbers, name: newName, limits}).finally(refreshGroup);
      setSavedName(newName);
      return {
        title: 'The member name has been updated.',
        subTitle: `The new member name is ${newName}.`,
        icon: 'success',
      };
    }, 'The member name couldn’t be updated.');

  // The refetch is waited for: a rename repeats the limits on show, and would put the old one back.
  const updateLimit = (limit: GroupMemberLimit) =>
    change(async () => {
      await editVoiceDataLimit({...numbers, name, limits: [limit]}).finally(refetch);
      return {title: 'The member limits has been updated.', subTitle: 'The new member limits are set', icon: 'success'};
    }, `The member ${limit.type.toLowerCase()} limit couldn’t be updated.`);

  const removeMember = () =>
    change(async () => {
      await removeSharwellGroup(primaryMsisdn, secondaryMsisdn, true).finally(refreshGroup);
      const title = `You have removed ${unbroken(formatNumber(secondaryMsisdn))} from your Sharwell group.`;
      return {title, icon: 'success', onDone: onLeftGroup};
    });

  const leaveGroup = () =>
    change(async () => {
      await leaveSharwellGroup(primaryMsisdn, secondaryMsisdn, false).finally(refreshGroup);
      reloadDashboard();
      return {title: 'You have left the sharwell group', icon: 'success', onDone: onLeftGroup};
    });

  return {name, isChanging, resultSheet, updateSubscriberName, updateLimit, removeMember, leaveGroup};
}
