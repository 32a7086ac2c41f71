import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  BuyAirtimeScreen: () => UnbuiltScreen,
  BuyComboScreen: () => UnbuiltScreen,
  BuyDataScreen: () => UnbuiltScreen,
  BuyDynamicScreen: () => UnbuiltScreen,
  BuyKredaScreen: () => UnbuiltScreen,
  BuyOfferScreen: () => UnbuiltScreen,
  BuyRoamingScreen: () => UnbuiltScreen,
  BuySmsScreen: () => UnbuiltScreen,
  BuySocialScreen: () => UnbuiltScreen,
  BuyVoiceScreen: () => UnbuiltScreen,
};
