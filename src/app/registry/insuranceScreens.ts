/*
 * Holds the insurance screens from landing through quote to offer, each behind a function. Callers
 * know only the keys, and several differ from the component's own name.
 */
import {InsuranceCallMeBackScreen} from '@/features/insurance/callMeBack/InsuranceCallMeBackScreen';
import {InsuranceHomeScreen} from '@/features/insurance/landing/InsuranceHomeScreen';
import {InsuranceQuoteOfferScreen} from '@/features/insurance/offer/InsuranceQuoteOfferScreen';
import {CyberSimInsurance} from '@/features/insurance/quote/CyberSimInsurance';
import {InsuranceQuoteScreen} from '@/features/insurance/quote/InsuranceQuoteScreen';
import {BrandSelection, ModelSelection, RouterInsurance} from '@/features/insurance/quote/listSteps';
import {QuoteConfirm} from '@/features/insurance/quote/QuoteConfirm';

export const screens = {
  InsuranceCallMeBackScreen: () => InsuranceCallMeBackScreen,
  // The key stays fixed for the registry while the component may be renamed: InsuranceCyberSim
  // gives CyberSimInsurance, and QuoteSelection below gives QuoteConfirm.
  InsuranceCyberSim: () => CyberSimInsurance,
  InsuranceDeviceBrands: () => BrandSelection,
  InsuranceDeviceModels: () => ModelSelection,
  InsuranceHomeScreen: () => InsuranceHomeScreen,
  InsuranceQuoteOfferScreen: () => InsuranceQuoteOfferScreen,
  InsuranceQuoteScreen: () => InsuranceQuoteScreen,
  QuoteSelection: () => QuoteConfirm,
  RouterInsurance: () => RouterInsurance,
};
