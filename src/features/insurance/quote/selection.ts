import type {InsuranceQuoteDetails} from '../data/records';
import {coverKindOf} from '../data/useInsuranceApi';
import {QuoteStep} from '../steps';

export type ChosenDevice = {id: number; type: string};

/** A phone's brand and model, a router, or a SIM with its number for a name. */
export type ChosenModel = {id: number; name: string; brandId: number; brandName: string};

export type InsuranceQuoteSelection = {step: QuoteStep; device: ChosenDevice; model: ChosenModel};

export const NO_SELECTION: InsuranceQuoteSelection = {
  step: QuoteStep.DeviceSelection,
  device: {id: 0, type: ''},
  model: {id: 0, name: '', brandId: 0, brandName: ''},
};

const paths: Record<ReturnType<typeof coverKindOf>, QuoteStep[]> = {
  router: [QuoteStep.DeviceSelection, QuoteStep.RouterInsurance, QuoteStep.QuoteConfirm],
  'cyber sim': [QuoteStep.DeviceSelection, QuoteStep.CyberSim, QuoteStep.QuoteConfirm],
  other: [QuoteStep.DeviceSelection, QuoteStep.BrandSelection, QuoteStep.ModelSelection, QuoteStep.QuoteOffer],
};

/** The selection one step further on, or one back, on the path of its device type. */
export function withStepMoved(selection: InsuranceQuoteSelection, by: 1 | -1): InsuranceQuoteSelection {
  const path = paths[coverKindOf(selection.device.type)];
  return {...selection, step: path[path.indexOf(selection.step) + by] ?? selection.step};
}

/** The premium and every add-on that was not switched off, in cents. */
export function monthlyTotalOf({quoteValue, addons = []}: InsuranceQuoteDetails, choices: Record<string, boolean>) {
  return addons.reduce((total, {name, value}) => total + (choices[name] === false ? 0 : value), quoteValue);
}
