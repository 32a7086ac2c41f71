/*
 * Holds the screens for products, subscriptions, upgrades and the youth plan as one file for a
 * dynamic import. A component is reached by its key and then a call.
 */
import {ProductsDetailsScreen} from '@/features/plans/change/ProductsDetailsScreen';
import {ProductsScreen} from '@/features/plans/overview/ProductsScreen';
import {SubscriptionDetailsScreen} from '@/features/plans/subscriptions/SubscriptionDetailsScreen';
import {SubscriptionScreen} from '@/features/plans/subscriptions/SubscriptionScreen';
import {UpgradeDealsScreen} from '@/features/plans/upgrade/UpgradeDealsScreen';
import {UpgradeNumberScreen} from '@/features/plans/upgrade/UpgradeNumberScreen';
import {TribeoMigration} from '@/features/plans/youthPlan/TribeoMigrationScreen';

export const screens = {
  ProductsDetailsScreen: () => ProductsDetailsScreen,
  ProductsScreen: () => ProductsScreen,
  SubscriptionDetailsScreen: () => SubscriptionDetailsScreen,
  SubscriptionScreen: () => SubscriptionScreen,
  // The key follows the exported name, which lacks the Screen ending of its file, and the registry
  // lists it in the same form.
  TribeoMigration: () => TribeoMigration,
  UpgradeDealsScreen: () => UpgradeDealsScreen,
  UpgradeNumberScreen: () => UpgradeNumberScreen,
};
