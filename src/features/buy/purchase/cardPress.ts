import {lower} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import type {FormattedBundle} from '../formatBundle';
import {isAdvance} from './requests';

type Bundle = Pick<FormattedBundle, 'bundleOrigin' | 'reProvisionFrequencyV2'>;

export type Buyer = {
  isPrepaid: boolean;
  /** The remote value as it came: only the text "false" keeps the checkout for everybody. */
  disablesCheckout?: string;
};

type CardPress = 'askFrequency' | 'payNow' | 'checkout' | 'advanceSheet';

export const firstFrequencyOf = (bundle: Bundle) => recordsOf(bundle.reProvisionFrequencyV2)[0]?.name;

export const paysAtOnce = (frequency: string | undefined, {isPrepaid, disablesCheckout}: Buyer) =>
  disablesCheckout !== 'false' && (isPrepaid || lower(frequency) === 'once-off');

export function afterCardPress(bundle: Bundle, buyer: Buyer): CardPress {
  // Its sheet alone tells the fee, and to which number it goes.
  if (isAdvance(bundle)) return 'advanceSheet';
  if (recordsOf(bundle.reProvisionFrequencyV2).length > 1) return 'askFrequency';
  return paysAtOnce(firstFrequencyOf(bundle), buyer) ? 'payNow' : 'checkout';
}
