import {pause} from '@/core/helpers/pause';
import {isLayerOpen} from '@/core/layout/Layer';
import {isPaying} from '@/core/navigation/paymentPage';
import {SPENDING, useLocks, whenFree} from './locks';

const LOOK_AGAIN_MS = 500;

export const isOrdering = () => useLocks.getState()[SPENDING] !== undefined || isPaying();

/** Settles once no order runs and no outcome is left to be read. */
export async function untilOrderIsRead() {
  await whenFree(SPENDING);
  do await pause(LOOK_AGAIN_MS);
  while (isLayerOpen() || isPaying());
}

/** Whatever ends the app would end an order under way, and take its outcome along before the user has read it. */
export async function waitForOrder() {
  if (isOrdering()) await untilOrderIsRead();
}
