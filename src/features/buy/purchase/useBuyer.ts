import {useRemoteValue} from '@/core/config/appConfig';
import {parseIsPrepaid} from '@/core/format/balances';
import {useDataContext} from '@/core/homeData/useDataContext';
import type {Buyer} from './cardPress';

/** What decides whether the user pays at once. It goes by the default number, whichever number is served. */
export function useBuyer(): Buyer {
  const {dashboardData} = useDataContext();
  const disablesCheckout = useRemoteValue('FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN');
  return {isPrepaid: parseIsPrepaid(dashboardData.data?.kyc), disablesCheckout};
}
