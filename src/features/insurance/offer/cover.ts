/*
 * Holds the fixed content of the insurance offer: the cover plans, the kinds of device and the
 * legal notice. Nothing is fetched here, and the cards take their types from these records.
 */
import {settings} from '@/core/settings';
import type {IconName} from '@/design-system/ZolvaIcon';
import type {ImageKey} from '@/design-tokens/images';

/**
 * Benefits are shown in the order given, and each text must be unique within its plan because the
 * card uses it as a key.
 */
export type InsuranceCoverPlan = {
  id: number;
  benefit: string[];
  image: ImageKey;
  primaryColor: string;
  /** White cannot be read on its colour. */
  isBright?: boolean;
};

export type InsurableDeviceKind = {id: number; name: string; icon: IconName};

export const COVER_BLUE = '#0d88c1';

/**
 * QuoteCard keeps room for four benefit rows, the length of the first plan's list. A fifth benefit
 * would make that card higher than the others unless the reserved height grows with it.
 */
export const coverPlans: InsuranceCoverPlan[] = [
  {
    id: 1,
    benefit: ['Physical damage', 'Liquid damage', 'Screen damage', 'Theft or loss'],
    image: 'allriskplan',
    primaryColor: COVER_BLUE,
  },
  {
    id: 2,
    benefit: ['Physical damage', 'Liquid damage', 'Screen damage'],
    image: 'liquidandaccident',
    primaryColor: '#FFA500',
    isBright: true,
  },
  {
    id: 3,
    benefit: ['Physical damage', 'Screen damage', 'Device repairs'],
    image: 'repaironly',
    primaryColor: '#1c4361',
  },
  {id: 4, benefit: ['Device replacement'], image: 'lossandtheft', primaryColor: '#794e3f'},
];

export const insurableKinds: InsurableDeviceKind[] = [
  {id: 1, name: 'Smartphone', icon: 'SmartPhone1'},
  {id: 2, name: 'Laptop', icon: 'Laptop1'},
  {id: 3, name: 'Tablet', icon: 'Tablet1'},
  {id: 4, name: 'Wearable', icon: 'Wearables1'},
  {id: 5, name: 'Router', icon: 'Router1'},
  {id: 6, name: 'CyberSIM', icon: 'Sim1'},
];

/**
 * The text is put together once, when the module loads, so settings must hold the operator,
 * partner and administrator values by then.
 */
export const disclosure =
  `${settings.INSURANCE_OPERATOR_NAME} (${settings.INSURANCE_OPERATOR_SHORT_NAME}) is an authorised financial services ` +
  `provider, licence number ${settings.INSURANCE_OPERATOR_LICENCE}. ${settings.INSURANCE_OPERATOR_SHORT_NAME} device ` +
  `insurance is provided by ${settings.INSURANCE_PARTNER_NAME}, a juristic representative of ` +
  `${settings.INSURANCE_ADMINISTRATOR_NAME} (${settings.INSURANCE_ADMINISTRATOR_SHORT_NAME}), and administered by ` +
  `${settings.INSURANCE_ADMINISTRATOR_SHORT_NAME}, an authorised financial services provider, licence number ` +
  `${settings.INSURANCE_ADMINISTRATOR_LICENCE}.`;
