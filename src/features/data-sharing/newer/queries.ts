import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {replyOfFailure} from '@/core/gateway/replies';
import {useUpcomingBillOptions} from '@/core/homeData/useUpcomingBill';
import {log} from '@/core/log';
import {useGroupQueries, type GroupQueries} from '../queries';
import {isHtmlResponse} from '../records';
import {isValidMsisdn} from '../rules/msisdn';

const AFTER_NUMBER_CHANGE = 100;
const AFTER_FOCUS = 200;
const QUIET_TIME = 2000;

/** The answer is shared with the screens that show the bill, to which a web page must not look like "no bill". */
function reportWebPage(failure: unknown): never {
  const reply = replyOfFailure(failure);
  if (reply && reply.status < 300 && isHtmlResponse(reply.data))
    log.warn('⚠️ [DataShare API] Bill info API returned non-JSON response, skipping...');
  throw failure;
}

export function useSubscriberQueries(msisdn: string) {
  const bill = useUpcomingBillOptions(msisdn);
  return useGroupQueries(msisdn, {
    isAskable: isValidMsisdn(msisdn),
    caching: {staleTime: 30_000, gcTime: 60_000, refetchOnMount: false},
    bill: {...bill, queryFn: () => bill.queryFn().catch(reportWebPage), staleTime: 60_000, gcTime: 300_000},
  });
}

/** Fetches again shortly after each change of number and each return, but not twice for a number within two seconds. */
export function useVisitRefetch(msisdn: string, queries: GroupQueries) {
  const isFocused = useIsFocused();
  const previousMsisdn = useRef('');
  const lastRefetch = useRef({msisdn: '', at: 0});
  const refetch = useEffectEvent(queries.refetchShown);

  useEffect(() => {
    if (!msisdn || !isFocused) return undefined;
    const isChange = msisdn !== previousMsisdn.current;
    const occasion = isChange ? '' : ' on focus';
    const age = Date.now() - lastRefetch.current.at;
    previousMsisdn.current = msisdn;

    if (!isValidMsisdn(msisdn)) {
      log.info(`⏭️ [DataShare] Skipping refetch${occasion} due to invalid msisdn:`, msisdn);
      return undefined;
    }
    if (lastRefetch.current.msisdn === msisdn && age < QUIET_TIME) {
      log.info(`⏭️ [DataShare] Skipping duplicate refetch${occasion} for msisdn:`, msisdn, `(${age}ms ago)`);
      return undefined;
    }
    lastRefetch.current = {msisdn, at: Date.now()};
    const timer = setTimeout(() => void refetch(), isChange ? AFTER_NUMBER_CHANGE : AFTER_FOCUS);
    return () => clearTimeout(timer);
  }, [msisdn, isFocused, queries.shouldCallBeneficiaryList]);
}
