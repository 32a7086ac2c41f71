import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  ProductsDetailsScreen: () => UnbuiltScreen,
  ProductsScreen: () => UnbuiltScreen,
  SubscriptionDetailsScreen: () => UnbuiltScreen,
  SubscriptionScreen: () => UnbuiltScreen,
  TribeoMigration: () => UnbuiltScreen,
  UpgradeDealsScreen: () => UnbuiltScreen,
  UpgradeNumberScreen: () => UnbuiltScreen,
};
