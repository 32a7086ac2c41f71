import {HomeScreen} from '@/features/home/HomeScreen';
import {LandingHomeScreen} from '@/features/home/LandingHomeScreen';
import {LinkedNumbersScreen} from '@/features/home/numbers/LinkedNumbersScreen';
import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  HomeScreen: () => HomeScreen,
  LandingHomeScreen: () => LandingHomeScreen,
  LinkedNumbersScreen: () => LinkedNumbersScreen,
  AppletOrderScreen: () => UnbuiltScreen,
  AppletsAddScreen: () => UnbuiltScreen,
  AppletsHomeScreen: () => UnbuiltScreen,
  StoriesScreen: () => UnbuiltScreen,
};
