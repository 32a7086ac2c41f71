import type {DashboardRecord} from '@/core/api/records/balance';
import {textOf} from '@/core/format/values';

export type DeviceAnswer = {message?: {model?: string}};

export const namesHotSpot = (text?: string) => /spotlo/i.test(textOf(text));

/** The hot spots are for personal prepaid numbers, except those on a few plans. */
export function isSpotloEligible(dashboard?: DashboardRecord | null) {
  const subscriber = dashboard?.subscriber;
  if (/plexano|home prepaid lte/i.test(textOf(subscriber?.pricePlan?.name))) return false;
  return subscriber?.customerSegment === 'CBU' && textOf(subscriber.subscriberType).toUpperCase() === 'PREPAID';
}

/** Whether the device that the network knows for a number is this phone. One that does not name its model is not. */
export function isValidDevice(answer: DeviceAnswer | null, ownModel: string) {
  const model = answer?.message?.model;
  return typeof model === 'string' && ownModel.trim() !== '' && model.toLowerCase().includes(ownModel.toLowerCase());
}
