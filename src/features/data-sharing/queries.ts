import {useQuery, type UseQueryOptions} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import type {UpcomingBill} from '@/core/api/records/balance';
import {planDetailsQuery} from '@/core/api/profile';
import {useLocks} from '@/core/changes/locks';
import {parseIsPrepaid} from '@/core/format/balances';
import {textOf} from '@/core/format/values';
import {keys} from '@/core/query/keys';
import {useCustomerProfileType, type CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {getBeneficiaryList, getSubscriberDetails} from './api';
import {saveBeneficiary} from './changes';
import type {DataShareBeneficiaryList} from './records';
import {getFirstDayNextMonth} from './rules/format';

/** What the data-share service knows of a number. */
export const groupQueriesOf = (msisdn: string) => ({
  details: {queryKey: keys.dataShareDetails(msisdn), queryFn: () => getSubscriberDetails(msisdn)},
  list: {queryKey: keys.dataShareGroup(msisdn), queryFn: () => getBeneficiaryList(msisdn)},
});

/** All that a manage screen asks about a number. */
export const queriesOf = (msisdn: string, segment: CustomerProfileType) => ({
  ...groupQueriesOf(msisdn),
  info: planDetailsQuery(msisdn, segment),
});

type Rules = {
  /** The data-share service may be asked about this number. */
  isAskable: boolean;
  caching: {staleTime: number; gcTime: number; refetchOnMount?: false};
  bill: UseQueryOptions<UpcomingBill | null, Error, UpcomingBill | null, string[]>;
};

/** Joins a fetch that is under way instead of sending a second request. */
const JOINING = {cancelRefetch: false};

/** An answer this young was asked for by the opening or the change that led to the screen. */
const JUST_ANSWERED = 2000;

export type GroupQueries = ReturnType<typeof useGroupQueries>;

/**
 * The latest good answer, also once a change has made it stale. While the change is still being processed the service
 * gives no newer one.
 */
function useLastGood<Answer>(answer?: Answer) {
  const [last, setLast] = useState(answer);
  if (answer !== undefined && answer !== last) setLast(answer);
  return [answer ?? last, setLast] as const;
}

/** The latest good list. Only an addition leaves its members as they were: any other change ends it. */
function useLastList(answer?: DataShareBeneficiaryList) {
  const [last, setLast] = useLastGood(answer);

  useEffect(() => {
    const {lock} = saveBeneficiary;
    return useLocks.subscribe(({[lock]: running}, {[lock]: ended}) => {
      const isAddition = (ended?.input as {isNew?: boolean} | undefined)?.isNew;
      if (ended && !running && !isAddition) setLast(undefined);
    });
  }, [setLast]);

  return last;
}

/** What a manage screen knows of one number. No refetch fails: the failure lands in the flags. */
export function useGroupQueries(msisdn: string, {isAskable, caching, bill: billOptions}: Rules) {
  const segment = useCustomerProfileType(state => state.customerProfileType);
  const queries = queriesOf(msisdn, segment);
  const options = {...caching, retry: 1};

  const details = useQuery({...queries.details, ...options, enabled: isAskable});
  const [subscriberDetails] = useLastGood(details.data);
  const shouldCallBeneficiaryList =
    !details.isPending &&
    Boolean(subscriberDetails?.isDataShareMasterUser || subscriberDetails?.isDataShareBenefeciary);
  const list = useQuery({...queries.list, ...options, enabled: isAskable && shouldCallBeneficiaryList});
  const lastList = useLastList(list.data);
  const info = useQuery({...queries.info, ...options, enabled: msisdn !== ''});
  const {data: billInfoData, refetch: refetchBill} = useQuery(billOptions);
  // The page of a number that begins to share stays: the slots of its new group wait for the list by themselves.
  const isListAwaited = isAskable && shouldCallBeneficiaryList && list.isPending;
  const [isNewGroup, setIsNewGroup] = useState(false);
  const staysNew = isListAwaited
    ? isNewGroup && subscriberDetails?.isDataShareMasterUser === true
    : details.data !== undefined && !shouldCallBeneficiaryList;
  if (staysNew !== isNewGroup) setIsNewGroup(staysNew);
  const renew = ({dataUpdatedAt, refetch}: typeof details | typeof list) =>
    Date.now() - dataUpdatedAt > JUST_ANSWERED && refetch(JOINING);

  return {
    subscriberDetails,
    // Who has left a group has no list, not the former one.
    beneficiaries: list.isError ? lastList : list.data,
    subscriberDetailsError: details.isError,
    beneficiariesError: shouldCallBeneficiaryList && list.isError,
    shouldCallBeneficiaryList,
    isLoading: details.isLoading || (isListAwaited && !staysNew),
    subscriberLoading: info.isLoading,
    /** The day on which the edit allowance starts anew. */
    renewalDate: parseIsPrepaid(info.data?.subscriber)
      ? getFirstDayNextMonth()
      : textOf(billInfoData?.dueDate) || 'your next billing date',

    /** For a visit: the details, and the list of a number that is known to be in a group. */
    refetchShown: () => Promise.all([renew(details), shouldCallBeneficiaryList && renew(list)]),
    refetchGroup: () => Promise.all([details.refetch(), list.refetch()]),
    refetchAccount: () => Promise.all([info.refetch(JOINING), refetchBill(JOINING)]),
  };
}
