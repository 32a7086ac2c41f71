import {navigationRef} from './navigationRef';
import type {WebviewScreenParams} from './routeParams';

export const isPaymentPage = ({screen, purchase_type, source}: WebviewScreenParams) =>
  screen === 'payment' || purchase_type === 'Plexano' || source === 'outstandingBill';

/** Whether the screen in sight is a page on which the user pays. */
export const isPaying = () =>
  navigationRef.isReady() && isPaymentPage((navigationRef.getCurrentRoute()?.params ?? {}) as WebviewScreenParams);
