import {forNumber, forPayer, gateway} from '@/core/gateway/clients';
import {answerOf, bodyOf, filledListOf, recordOrNone} from '@/core/gateway/replies';
import {path} from '@/core/gateway/request';
import {reported} from '@/core/telemetry/events';
import type {
  HomeInternetLead,
  LinkedNumberSubscriptions,
  PlanCancelRequest,
  PlanChangeRequest,
  PlanScheduleCancelRequest,
  SubscriptionPromo,
  TribeoRegistration,
  TribeoReply,
} from './records/plans';
import type {PaymentMethodOption, PurchaseRequest, PurchaseResponse, VoucherReply} from './records/purchase';
import type {LinkedNumberSummary} from './records/user';

const {subscription, payment, leadCreation} = gateway;

export const getpaymentMethod = (msisdn: string, purchase: PurchaseRequest & {dealDescription?: string}) =>
  filledListOf<PaymentMethodOption>(
    subscription.post('paymentMethods', purchase, {...forNumber(msisdn), isRead: true}),
    'title',
    'value',
  );

export const makePaymentQuery = (purchase: PurchaseRequest, msisdn: string, authId: string) =>
  answerOf<PurchaseResponse>(payment.post('makePayment', purchase, forPayer(msisdn, authId)));

/** An empty `paymentMethod` pays at once. */
export const Payment = (purchase: PurchaseRequest & {paymentMethod: string}, msisdn: string, authId: string) =>
  answerOf<PurchaseResponse>(payment.post('payment', purchase, forPayer(msisdn, authId)));

export const getPlexanoPaymentURL = (msisdn: string, pricePlanId: string) =>
  recordOrNone<{orderRedirectUrl?: string}>(
    payment.post('plexanoPayment', {}, forNumber(msisdn, {'X-PricePlan-Id': pricePlanId})),
  );

export const rechargeUsingKreda = (purchase: PurchaseRequest, msisdn: string) =>
  answerOf<PurchaseResponse>(subscription.post('loan', purchase, forNumber(msisdn)));

export const makeVoucherPinRechargeQuery = (msisdn: string, voucher: {voucherPin: string}) =>
  answerOf<VoucherReply>(subscription.post('voucherPinRecharge', voucher, forNumber(msisdn)));

export const purchaseLoyaltyOffers = (msisdn: string, offer: {productId: string; bundleType: string}) =>
  recordOrNone<{title?: string}>(subscription.post('purchaseLoyaltyOffers', offer, forNumber(msisdn)));

export const getSubscriptionQuery = (msisdn: string, linkedNumbers: LinkedNumberSummary[]) =>
  filledListOf<LinkedNumberSubscriptions>(
    subscription.post('digitalSubscriptions', linkedNumbers, {...forNumber(msisdn), isRead: true}),
    'linkedNumber',
    'subscriptions',
  );

export const getSubscriptionPromoQuery = (msisdn: string) =>
  filledListOf<SubscriptionPromo>(
    subscription.post('digitalSubscriptionsPromo', {}, {...forNumber(msisdn), isRead: true}),
    'name',
  );

export const deleteSubscriptionQuery = (
  msisdn: string,
  details: {subscriptionId: string; name: string; renewDate: string},
) =>
  recordOrNone<{message?: string; description?: string}>(
    subscription.delete('cancelSubscription', {...forNumber(msisdn), data: details}),
  );

export const changePricePlan = (msisdn: string, request: PlanChangeRequest) =>
  bodyOf(subscription.post('changePricePlan', request, forNumber(msisdn)));

export const cancelPricePlan = (msisdn: string, request: PlanCancelRequest) =>
  bodyOf(subscription.post('cancelPricePlan', request, forNumber(msisdn)));

export const cancelPlanSchedule = (msisdn: string, request: PlanScheduleCancelRequest) =>
  bodyOf(subscription.post('cancelPlanSchedule', request, forNumber(msisdn)));

export const tribeoMigrationRegistration = (msisdn: string, registration: TribeoRegistration) =>
  recordOrNone<TribeoReply>(subscription.post('tribeoMigrationRegistration', registration, forNumber(msisdn)));

export const createHomeInternetLead = (msisdn: string, lead: HomeInternetLead) =>
  bodyOf(subscription.post('createLead', lead, forNumber(msisdn)));

/** The token that `createLead` needs. `msisdn` only goes to telemetry. */
export const getTokenforLeadCreation = (msisdn: unknown, transactionId: string) =>
  recordOrNone<{token?: string}>(
    reported(
      'getTokenforLead',
      {msisdn},
      leadCreation.get(path`authenticate/NVOrvaneApp/${transactionId}/NVOrvaneApp`),
    ),
  );

/** `statusCode` is 0 when the lead was taken. */
export const createLead = (lead: HomeInternetLead, leadToken: string) =>
  recordOrNone<{statusCode?: number}>(
    reported(
      'createLead',
      lead,
      leadCreation.post('lead-management', lead, {headers: {Authorization: `Bearer ${leadToken}`}}),
    ),
  );
