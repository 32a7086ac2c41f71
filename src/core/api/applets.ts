import {useQuery} from '@tanstack/react-query';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {forNumber, gateway} from '@/core/gateway/clients';
import {filledRecordOf, listOf} from '@/core/gateway/replies';
import type {HeaderTable} from '@/core/gateway/request';
import {HANDED_DOWN} from '@/core/query/queryClient';
import {settings} from '@/core/settings';
import type {Banner, LandingApplet, LandingAppletLists} from './records/applets';
import type {DashboardRecord} from './records/balance';

const ask = (operation: string, msisdn: string, headers?: HeaderTable) =>
  gateway.applets.get(operation, forNumber(msisdn, {'x-api-key': settings.KXL_API_KEY, ...headers}));

/** The service chooses its tiles by who is asking. */
const subscriberHeaders = (subscriber: DashboardRecord['subscriber']): HeaderTable => ({
  'X-Customer-Segment': subscriber?.customerSegment,
  'X-Subscriber-Type': subscriber?.subscriberType,
  'X-PricePlan-Id': subscriber?.pricePlan?.id,
  'X-PricePlan-Name': subscriber?.pricePlan?.name,
  'X-PricePlan-Suite': subscriber?.pricePlanSuite,
  'X-Sharwell-Master': subscriber?.isSharwellMaster,
  'X-Sharwell-Member': subscriber?.isSharwellMember,
  'X-Enterprise-Member': subscriber?.isEnterpriseMember,
});

/** Null, without a request, for a dashboard that names no subscriber. */
export async function getUserApplets(msisdn: string, dashboard?: DashboardRecord) {
  if (!dashboard?.subscriber) return null;
  return filledRecordOf<LandingAppletLists>(
    ask('applets', formatSouthAfricanPhoneNumber(msisdn), {
      ...subscriberHeaders(dashboard.subscriber),
      'X-Sharwell-Status': dashboard.subscriber.sharwellStatus,
      'X-Source-System': dashboard.kyc?.system,
    }),
    'applets',
    'discover',
    'more',
  );
}

/** The key holds all that the service chooses by, so a change of plan brings new tiles. */
export const useUserApplets = (msisdn: string, dashboard: DashboardRecord | undefined, enabled: boolean) =>
  useQuery({
    ...HANDED_DOWN,
    queryKey: ['applets', msisdn, dashboard?.subscriber, dashboard?.kyc?.system],
    queryFn: () => getUserApplets(msisdn, dashboard),
    enabled: enabled && Boolean(dashboard),
  });

export const getAppletPromos = (msisdn: string, dashboard?: DashboardRecord) =>
  filledRecordOf<{applets?: LandingApplet[]}>(
    ask('applets/promos', formatSouthAfricanPhoneNumber(msisdn), subscriberHeaders(dashboard?.subscriber)),
    'applets',
  );

export const getBanners = async (msisdn: string) => (msisdn ? listOf<Banner>(ask('banners', msisdn)) : []);
