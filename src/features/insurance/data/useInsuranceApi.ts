import type {InsuranceQuoteDetails} from './records';
import * as tables from './tables';

const copyOf = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));

/** Routers and SIMs have a cover and a path through the wizard of their own; all other types share one. */
export function coverKindOf(deviceType?: string) {
  const type = deviceType?.toLowerCase();
  return type === 'router' || type === 'cyber sim' ? type : 'other';
}

/** The insurance data, which is built into the app: nothing is sent and nothing fails. Every answer is a fresh copy. */
export function useInsuranceApi() {
  return {
    getDevices: async () => copyOf(tables.devices),
    listDeviceBrands: async (_deviceId: number, deviceType: string) =>
      deviceType === tables.brands.deviceType ? copyOf(tables.brands.rows) : [],
    listDeviceModels: async (brandId: number) => (brandId === tables.models.brandId ? copyOf(tables.models.rows) : []),
    listRouters: async () => copyOf(tables.routers),
    getQuotes: async (_brandId?: number, _modelId?: number) => copyOf(tables.quotes),
    getQuotesDetails: async (quoteId: number, deviceType?: string): Promise<InsuranceQuoteDetails> => ({
      quoteId,
      ...copyOf(tables.quoteDetails[coverKindOf(deviceType)]),
    }),
    getCallMeBackReasons: () => copyOf(tables.callMeBackReasons),
    getCallMeBackTimeSlots: () => copyOf(tables.callMeBackTimeSlots),
  };
}

/** The note on which devices can be insured. */
export const useDeviceQuotePolicyText = () => copyOf(tables.policyText);
