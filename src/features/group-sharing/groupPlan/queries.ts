import {useQuery} from '@tanstack/react-query';
import {sharwellBalances} from '@/core/api/account';
import type {GroupMember, GroupShareBalances} from '@/core/api/records/sharing';
import {recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {keys} from '@/core/query/keys';
import {ALWAYS_ANEW} from '@/core/query/queryClient';

const sharwellQuery = (msisdn: string) => ({
  queryKey: keys.sharwell(msisdn),
  queryFn: () => sharwellBalances(msisdn),
  enabled: msisdn !== '',
});

/** The group as the default number sees it. It is asked for by itself only for an owner or a member. */
export function useSharwellBalances() {
  const {msisdn, dashboardData} = useDataContext();
  const {isSharwellMaster, isSharwellMember} = dashboardData.data?.subscriber ?? {};
  const query = sharwellQuery(msisdn);
  return useQuery({...query, enabled: query.enabled && (isSharwellMaster === true || isSharwellMember === true)});
}

/** One member's allocation, read anew for each visit. */
export const useSubscriberData = (msisdn: string) => useQuery({...sharwellQuery(msisdn), ...ALWAYS_ANEW});

const membersOf = ({memberDetails, secondaryInfo}: GroupShareBalances): GroupMember[] => [
  ...recordsOf(memberDetails),
  {name: 'Main member', msisdn: secondaryInfo?.primaryMsisdn},
];

/** Everyone who is in an owner's group now, the owner last. */
export const useGroupMembers = (ownerMsisdn: string) =>
  useQuery({...sharwellQuery(ownerMsisdn), staleTime: 0, select: membersOf});
