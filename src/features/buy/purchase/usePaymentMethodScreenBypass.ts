import {useRef, useState} from 'react';
import {useRemoteValue} from '@/core/config/appConfig';
import {parseIsPrepaid} from '@/core/format/balances';
import {useDataContext} from '@/core/homeData/useDataContext';
import type {ErrorData} from '@/core/stores/useErrors';
import type {FormattedBundle} from '../formatBundle';
import {paysAtOnce, type Buyer} from './cardPress';
import {useRecharge} from './useRecharge';

/** What decides whether the user pays at once. It goes by the default number, whichever number is served. */
export function useBuyer(): Buyer {
  const {dashboardData} = useDataContext();
  const disablesCheckout = useRemoteValue('FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN');
  return {isPrepaid: parseIsPrepaid(dashboardData.data?.kyc), disablesCheckout};
}

/** Pays at once for `recipient` where the user may, and else calls the fallback. The holder shows a failure, as `errorData`. */
export function usePaymentMethodScreenBypass(recipient: string) {
  const buyer = useBuyer();
  const {requestPayment} = useRecharge(recipient);
  const [errorData, setErrorData] = useState<ErrorData>();
  const [showError, drawError] = useState(false);
  // A second tap can arrive after the failure and before its sheet is drawn. An unconfirmed payment must not be repeated.
  const hasError = useRef(false);

  function setShowError(isShown: boolean) {
    hasError.current = isShown;
    drawError(isShown);
  }

  async function bypass(bundle: FormattedBundle, frequency: string | undefined, fallback: () => void) {
    if (hasError.current) return;
    if (!paysAtOnce(frequency, buyer)) return fallback();
    await requestPayment(bundle, frequency, error => {
      setErrorData(error);
      setShowError(true);
    });
  }

  return {bypass, errorData, showError, setShowError};
}
