import {AppletsAddScreen} from '@/features/home/applets/AppletsAddScreen';
import {AppletsHomeScreen} from '@/features/home/applets/AppletsHomeScreen';
import {AppletOrderScreen} from '@/features/home/applets/order/AppletOrderScreen';
import {StoriesScreen} from '@/features/home/stories/StoriesScreen';

// Apart from the home's screens: with the gesture library they weigh four times as much, and no start needs them.
export const screens = {
  AppletOrderScreen: () => AppletOrderScreen,
  AppletsAddScreen: () => AppletsAddScreen,
  AppletsHomeScreen: () => AppletsHomeScreen,
  StoriesScreen: () => StoriesScreen,
};
