import {HomeScreen} from '@/features/home/HomeScreen';
import {LandingHomeScreen} from '@/features/home/LandingHomeScreen';
import {LinkedNumbersScreen} from '@/features/home/numbers/LinkedNumbersScreen';
import {LandingAccountScreen} from '@/features/landing/LandingAccountScreen';
import {LandingDiscoverScreen} from '@/features/landing/LandingDiscoverScreen';
import {LandingMoreScreen} from '@/features/landing/LandingMoreScreen';

/** Behind functions, so that a screen's module runs only when that screen is asked for. */
export const screens = {
  HomeScreen: () => HomeScreen,
  LandingHomeScreen: () => LandingHomeScreen,
  LinkedNumbersScreen: () => LinkedNumbersScreen,
  LandingAccountScreen: () => LandingAccountScreen,
  LandingDiscoverScreen: () => LandingDiscoverScreen,
  LandingMoreScreen: () => LandingMoreScreen,
};
