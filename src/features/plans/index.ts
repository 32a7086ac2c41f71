export {usePricePlan} from './queries';
export {
  extractSubscription,
  extractSubscriptionTotal,
  type SubscriptionStatusGroups,
} from './subscriptions/statusGroups';
