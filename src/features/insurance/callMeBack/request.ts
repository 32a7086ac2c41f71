import {pause} from '@/core/helpers/pause';
import {settings} from '@/core/settings';

type Choice = {id: number; title: string};

export type CallMeBackRequest = {
  reason: Choice;
  description: string;
  cellphone: string;
  policyNumber: string;
  timeSlot: Choice;
};

export const EMPTY_REQUEST: CallMeBackRequest = {
  reason: {id: 0, title: ''},
  description: '',
  cellphone: '',
  policyNumber: '',
  timeSlot: {id: 0, title: ''},
};

const SENDING_TIME = 2000;

/**
 * Whether the request counts as sent. No service takes these requests yet: test builds pretend, with success seven
 * times in ten, but a real subscriber is never promised a call that will not come.
 */
export async function submitRequest(): Promise<boolean> {
  await pause(SENDING_TIME);
  return settings.ENV !== 'production' && Math.random() > 0.3;
}
