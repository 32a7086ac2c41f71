import {useState} from 'react';
import {useChange} from '@/core/changes/useChange';
import type {CurrencyInputValue} from '@/design-system/ZolvaInput';
import {showAlert} from '@/platform/alert';
import {buyAirtime} from '../changes';
import {airtimeRequestOf} from '../purchase/requests';
import {airtimeAmountOf, inWholeRands, isOnSale, NO_AIRTIME} from './amount';

/** The amount that is typed or picked, and its purchase for `recipient`. */
export function useAirtimeLogic(recipient: string) {
  const {run, isBusy} = useChange(buyAirtime, {ownLoader: true, ownEnding: true});
  const [amount, setAmount] = useState(NO_AIRTIME);
  const [selectedPill, setSelectedPill] = useState<string | null>(null);

  // An emptied field leaves the button and the error line as they were; "Buy now" then says what is missing.
  const empty = () => setAmount({...amount, text: '', rands: NaN});

  function onAirtimeValueUpdate(typed: CurrencyInputValue) {
    const next = airtimeAmountOf(typed);
    if (next.text) setAmount(next);
    else empty();
  }

  function handlePillPress(label: string, value: number) {
    setSelectedPill(label);
    setAmount({...inWholeRands(airtimeAmountOf({raw: value, formatted: label})), isValid: true, error: ''});
  }

  function clearInput() {
    empty();
    setSelectedPill(null);
  }

  async function handleBuyNow() {
    const {rands} = amount;
    if (!isOnSale(rands)) {
      return showAlert('Invalid Amount', 'Please enter a valid amount between R5 and R1,000');
    }
    const outcome = await run({...airtimeRequestOf(recipient, rands), authKey: null, provisonSize: null});
    if (outcome && !outcome.isTold) {
      showAlert('Payment Error', 'Unable to process payment. Please try again.');
    }
  }

  return {
    airtimeValue: amount.text,
    customErrorMessage: amount.error,
    isSubmitBtnActive: amount.isValid,
    isPaymentLoading: isBusy,
    selectedPill,
    onAirtimeValueUpdate,
    onLeaveField: () => setAmount(inWholeRands),
    handlePillPress,
    handleBuyNow,
    clearInput,
  };
}
