import type {IconName} from '@/design-system/ZolvaIcon';

export type InsuranceDevice = {id: number; type: string; icon: IconName; description?: string};

export type InsuranceBrand = {id: number; name: string; manufacturer: string};

/** A phone model or a router. */
export type InsuranceDeviceModel = {
  id: number;
  name: string;
  brand: string;
  title: string;
  description: string;
  image: string | null;
};

/** Its amounts are rand. */
export type InsuranceQuote = {
  id: number;
  brandID: number;
  modelID: number;
  deviceName: string;
  quote: number;
  deviceCover: number;
  benefit: string[];
  title: string;
};

export type Coverage = {name: string; bonus?: string};

export type Addon = {id: number; name: string; description: string; value: number};

/** Its amounts, those of the add-ons included, are cents. */
export type InsuranceQuoteDetails = {
  quoteId: number;
  quoteValue: number;
  title: string;
  deviceValue: number;
  description: string;
  coverages: Coverage[];
  addons?: Addon[];
};

export type CallMeBackOption = {id: number; title: string; description: string};
