/*
 * Holds the screens for buying airtime, bundles, offers and roaming, which share one dynamic
 * import: the first to be opened fetches the file for the others too.
 */
import {BuyAirtimeScreen} from '@/features/buy/airtime/BuyAirtimeScreen';
import {BuyComboScreen} from '@/features/buy/catalogue/BuyComboScreen';
import {BuyDataScreen} from '@/features/buy/catalogue/BuyDataScreen';
import {BuyDynamicScreen} from '@/features/buy/catalogue/BuyDynamicScreen';
import {BuyOfferScreen} from '@/features/buy/catalogue/BuyOfferScreen';
import {BuySmsScreen} from '@/features/buy/catalogue/BuySmsScreen';
import {BuySocialScreen} from '@/features/buy/catalogue/BuySocialScreen';
import {BuyVoiceScreen} from '@/features/buy/catalogue/BuyVoiceScreen';
import {BuyKredaScreen} from '@/features/buy/kreda/BuyKredaScreen';
import {BuyRoamingScreen} from '@/features/buy/roaming/BuyRoamingScreen';

/**
 * The registry checks its list against these keys, so renaming one here alone stops compiling
 * there. A key added only here compiles, but gets no loader.
 */
export const screens = {
  BuyAirtimeScreen: () => BuyAirtimeScreen,
  BuyComboScreen: () => BuyComboScreen,
  BuyDataScreen: () => BuyDataScreen,
  BuyDynamicScreen: () => BuyDynamicScreen,
  BuyKredaScreen: () => BuyKredaScreen,
  BuyOfferScreen: () => BuyOfferScreen,
  BuyRoamingScreen: () => BuyRoamingScreen,
  BuySmsScreen: () => BuySmsScreen,
  BuySocialScreen: () => BuySocialScreen,
  BuyVoiceScreen: () => BuyVoiceScreen,
};
