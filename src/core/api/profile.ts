import {forNumber, gateway} from '@/core/gateway/clients';
import {answerOf, bodyOf, filledRecordOf, recordOrNone} from '@/core/gateway/replies';
import {keys} from '@/core/query/keys';
import type {CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import type {PlanDetails} from './records/plans';
import type {LoyaltyRegistration} from './records/rewards';
import type {GroupMemberStatusRequest} from './records/sharing';
import type {
  DefaultNumberRequest,
  DisabilityDeregistration,
  DisabilityRegistration,
  DisabilityStatus,
  RoamingType,
  SubscriberRoamingStatus,
} from './records/user';

const {profile} = gateway;

/** `statusCode` is "0" when the change was accepted. */
type RoamingReply = {statusCode?: string};

/** `status` is "Success" when it was done. */
type LoyaltyReply = {status?: string};

export const getPlanDetails = (msisdn: string, segment: CustomerProfileType) =>
  filledRecordOf<PlanDetails>(
    profile.get('subscriber', forNumber(msisdn, {'X-Customer-Segment': segment})),
    'subscriber',
    'kyc',
  );

export const subscriber = getPlanDetails;

export const planDetailsQuery = (msisdn: string, segment: CustomerProfileType) => ({
  queryKey: keys.planDetails(msisdn),
  queryFn: () => getPlanDetails(msisdn, segment),
});

export const getDeviceDetails = (msisdn: string) => bodyOf(profile.get('deviceDetail', forNumber(msisdn)));

export const updateDefaultNumber = (request: DefaultNumberRequest, segment: CustomerProfileType) =>
  answerOf<{statusMessage?: string}>(
    profile.post('UpdateDefaultNumber', request, {headers: {'X-Customer-Segment': segment}}),
  );

export const getDisability = (msisdn: string) =>
  filledRecordOf<DisabilityStatus>(profile.get('disabilityStatus', forNumber(msisdn)), 'status');

export const registerDisability = (msisdn: string, request: DisabilityRegistration) =>
  bodyOf(profile.post('registerDisability', request, forNumber(msisdn)));

export const deRegisterDisability = (msisdn: string, request: DisabilityDeregistration) =>
  bodyOf(profile.post('deregisterDisability', request, forNumber(msisdn)));

export const subscriberRoamingStatus = (msisdn: string) =>
  filledRecordOf<SubscriberRoamingStatus>(
    profile.get('subscriberRoamingStatus', {...forNumber(msisdn), keepsTexts: true}),
    'status',
    'roamingTypes',
  );

export const activateRoaming = (msisdn: string, type: RoamingType) =>
  recordOrNone<RoamingReply>(profile.post('activateRoaming', type, forNumber(msisdn)));

export const deactivateRoaming = (msisdn: string, type: RoamingType) =>
  recordOrNone<RoamingReply>(profile.post('deactivateRoaming', type, forNumber(msisdn)));

export const getHelvoBucks = (msisdn: string) => bodyOf(profile.get('getHelvoBucks', forNumber(msisdn)));

export const registerHelvoBucks = (msisdn: string, registration: LoyaltyRegistration) =>
  recordOrNone<LoyaltyReply>(profile.post('registerLoyalty', registration, forNumber(msisdn)));

export const deRegisterHelvoBucks = (msisdn: string) =>
  recordOrNone<LoyaltyReply>(profile.post('deRegisterLoyalty', {}, forNumber(msisdn)));

export const sharwellMemberStatus = (msisdn: string, request: GroupMemberStatusRequest) =>
  bodyOf(profile.post('memberStatus', request, forNumber(msisdn)));
