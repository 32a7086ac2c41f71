export {usePricePlan} from './queries';
export {extractSubscription, extractSubscriptionTotal} from './subscriptions/statusGroups';
