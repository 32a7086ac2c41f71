import {useQuery} from '@tanstack/react-query';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf, filledListOf, filledRecordOf, listOf, recordOrNone} from '@/core/gateway/replies';
import {path} from '@/core/gateway/request';
import {keys} from '@/core/query/keys';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import type {CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import type {PurchasedBundle} from './records/balance';
import type {RecurringBundleGroup} from './records/purchase';
import type {LoyaltyPointsBalance} from './records/rewards';
import type {GroupShareBalances, VoiceShareBeneficiaryDetails, VoiceShareStatus} from './records/sharing';
import type {ConsentUpdate, LinkedNumberSummary, ServedConsentGroup} from './records/user';

const {accounts, balances} = gateway;

/** An empty body means that there are none. */
export const getRecurringBundles = (
  msisdn: string,
  linkedNumbers: LinkedNumberSummary[],
  segment: CustomerProfileType,
) =>
  listOf<RecurringBundleGroup>(
    accounts.post('recurringBundles', linkedNumbers, {
      ...forNumber(msisdn, {'X-Customer-Segment': segment}),
      isRead: true,
    }),
    'linkedNumber',
    'bundles',
  );

export const deleteRecurringBundles = (msisdn: string, bundleId: string, name: string, provisionSequenceId: string) =>
  recordOrNone<{message?: string}>(
    accounts.delete('cancelRecurringBundle', {...forNumber(msisdn), data: {bundleId, name, provisionSequenceId}}),
  );

export const getActivity = (bundleType: string, msisdn: string) =>
  bodyOf(accounts.get(path`activities?bundleType=${bundleType}`, forNumber(msisdn)));

export const getRecentTransactions = (msisdn: string) =>
  listOf<{product?: {beneficiaryId?: string}}>(accounts.get('recentTransactions', forNumber(msisdn)));

export const getRoamingBundle = (msisdn: string) =>
  filledListOf<PurchasedBundle>(accounts.get('roamingBundle', forNumber(msisdn)), 'name', 'size');

export const getMelovanaBundle = (msisdn: string) => bodyOf(accounts.get('viewMelovanaBundle', forNumber(msisdn)));

export const getConsent = (msisdn: string) =>
  filledListOf<ServedConsentGroup>(balances.get('userConsentSettings', forNumber(msisdn)), 'list');

export const UpdateConsent = (msisdn: string, consent: ConsentUpdate) =>
  bodyOf(accounts.post('manageConsent', consent, forNumber(msisdn)));

export const helvobucksBalances = (msisdn: string) =>
  filledRecordOf<LoyaltyPointsBalance>(
    accounts.get('loyaltyPointsBalance', forNumber(msisdn)),
    'registered',
    'value',
    'displayName',
    'awarenessMessage',
  );

export const sharwellBalances = (msisdn: string) =>
  filledRecordOf<GroupShareBalances>(
    accounts.get('sharwellBalances', forNumber(msisdn)),
    'isPrimary',
    'total',
    'usage',
    'memberDetails',
    'secondaryInfo',
  );

export const getSecondaryUserData = sharwellBalances;

export const getVoiceShareStatus = (msisdn: string) =>
  filledRecordOf<VoiceShareStatus>(
    accounts.get('productShare/status?type=voiceSharing', forNumber(formatSouthAfricanPhoneNumber(msisdn))),
    'isMasterUser',
    'isBeneficiary',
  );

export const getOwnBeneficiaryDetails = (msisdn: string) =>
  filledRecordOf<VoiceShareBeneficiaryDetails>(
    accounts.get(
      'productShare/beneficiary/details?type=voiceSharing',
      forNumber(formatSouthAfricanPhoneNumber(msisdn)),
    ),
    'masterMsisdn',
  );

/** Whether a number shares its minutes or receives some. */
export const useVoiceShareStatus = (msisdn: string) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: keys.voiceShareStatus(msisdn),
    queryFn: () => getVoiceShareStatus(msisdn),
    enabled: msisdn !== '',
  });

export const useOwnBeneficiaryDetails = (msisdn: string, enabled = true) =>
  useQuery({
    ...ALWAYS_ANEW,
    queryKey: keys.voiceShareReceived(msisdn),
    queryFn: () => getOwnBeneficiaryDetails(msisdn),
    enabled: enabled && msisdn !== '',
  });

export const removeVoiceShareBeneficiary = ({msisdn, beneficiaryMsisdn}: {msisdn: string; beneficiaryMsisdn: string}) =>
  bodyOf(
    accounts.post(
      'productShare/beneficiary/remove?type=voiceSharing',
      {beneficiaryMsisdn},
      forNumber(formatSouthAfricanPhoneNumber(msisdn)),
    ),
  );
