import {AppletsAddScreen} from '@/features/home/applets/AppletsAddScreen';
import {AppletsHomeScreen} from '@/features/home/applets/AppletsHomeScreen';
import {AppletOrderScreen} from '@/features/home/applets/order/AppletOrderScreen';
import {HomeScreen} from '@/features/home/HomeScreen';
import {LandingHomeScreen} from '@/features/home/LandingHomeScreen';
import {LinkedNumbersScreen} from '@/features/home/numbers/LinkedNumbersScreen';
import {StoriesScreen} from '@/features/home/stories/StoriesScreen';

export const screens = {
  HomeScreen: () => HomeScreen,
  LandingHomeScreen: () => LandingHomeScreen,
  LinkedNumbersScreen: () => LinkedNumbersScreen,
  AppletOrderScreen: () => AppletOrderScreen,
  AppletsAddScreen: () => AppletsAddScreen,
  AppletsHomeScreen: () => AppletsHomeScreen,
  StoriesScreen: () => StoriesScreen,
};
