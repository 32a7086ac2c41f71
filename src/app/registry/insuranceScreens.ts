import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  InsuranceCallMeBackScreen: () => UnbuiltScreen,
  InsuranceCyberSim: () => UnbuiltScreen,
  InsuranceDeviceBrands: () => UnbuiltScreen,
  InsuranceDeviceModels: () => UnbuiltScreen,
  InsuranceHomeScreen: () => UnbuiltScreen,
  InsuranceQuoteOfferScreen: () => UnbuiltScreen,
  InsuranceQuoteScreen: () => UnbuiltScreen,
  QuoteSelection: () => UnbuiltScreen,
  RouterInsurance: () => UnbuiltScreen,
};
