/*
 * Puts the two home screens and the linked numbers behind functions, so that one import brings all
 * three.
 */
import {HomeScreen} from '@/features/home/HomeScreen';
import {LandingHomeScreen} from '@/features/home/LandingHomeScreen';
import {LinkedNumbersScreen} from '@/features/home/numbers/LinkedNumbersScreen';

export const screens = {
  HomeScreen: () => HomeScreen,
  LandingHomeScreen: () => LandingHomeScreen,
  LinkedNumbersScreen: () => LinkedNumbersScreen,
};
