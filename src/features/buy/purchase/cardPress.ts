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
  if (!isAdvance(bundle) && recordsOf(bundle.reProvisionFrequencyV2).length > 1) return 'askFrequency';
  if (paysAtOnce(firstFrequencyOf(bundle), buyer)) return 'payNow';
  return isAdvance(bundle) ? 'advanceSheet' : 'checkout';
}
