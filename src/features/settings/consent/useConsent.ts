import {useQuery} from '@tanstack/react-query';
import {getConsent, UpdateConsent} from '@/core/api/account';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {loadStateOf} from '../loadState';
import {showNotice, wasTaken} from '../notices';
import {consentGroupsOf, type ConsentItem} from './catalogue';

/** The consents of the default number. */
export function useConsent() {
  const msisdn = useDefaultMsisdn();
  const consentList = useQuery({
    ...ALWAYS_ANEW,
    queryKey: [`getConsent${msisdn}`, msisdn],
    queryFn: () => getConsent(msisdn),
    enabled: msisdn !== '',
  });
  const {isFirstLoad, hasFailed} = loadStateOf(consentList);

  /** Ends once the list shows the outcome, or the user has been told of the failure. */
  async function updateConsent(status: boolean, {title, ApiTitle}: ConsentItem) {
    const update = {description: ApiTitle, title: ApiTitle, ApiTitle, status};
    if (await wasTaken(UpdateConsent(msisdn, update))) await consentList.refetch();
    else showNotice(`“${title}” could not be changed.`, 'Please try again later.');
  }

  return {
    updatedConsentList: consentGroupsOf(consentList.data),
    isLoading: isFirstLoad,
    consentListIsError: hasFailed,
    isRefreshing: consentList.isFetching,
    refetch: consentList.refetch,
    updateConsent,
  };
}
