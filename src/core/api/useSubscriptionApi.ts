import {
  cancelPlanSchedule,
  cancelPricePlan,
  changePricePlan,
  createHomeInternetLead,
  createLead,
  deleteSubscriptionQuery,
  getpaymentMethod,
  getSubscriptionPromoQuery,
  getSubscriptionQuery,
  getTokenforLeadCreation,
  makePaymentQuery,
  makeVoucherPinRechargeQuery,
  Payment,
  purchaseLoyaltyOffers,
  rechargeUsingKreda,
  tribeoMigrationRegistration,
} from './subscription';

const endpoints = {
  makeVoucherPinRechargeQuery,
  makePaymentQuery,
  rechargeUsingKreda,
  getSubscriptionQuery,
  deleteSubscriptionQuery,
  changePricePlan,
  cancelPricePlan,
  getSubscriptionPromoQuery,
  cancelPlanSchedule,
  purchaseLoyaltyOffers,
  tribeoMigrationRegistration,
  Payment,
  getpaymentMethod,
  createHomeInternetLead,
  createLead,
  getTokenforLeadCreation,
};

/** The calls that buy, pay, cancel, change a plan or leave a lead. */
export const useSubscriptionApi = () => endpoints;
