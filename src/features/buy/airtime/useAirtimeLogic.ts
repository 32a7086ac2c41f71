import {useState} from 'react';
import {makePaymentQuery} from '@/core/api/subscription';
import {log} from '@/core/log';
import type {CurrencyInputValue} from '@/design-system/ZolvaInput';
import {showAlert} from '@/platform/alert';
import {outcomeOfAirtime} from '../purchase/outcomes';
import {airtimeRequestOf} from '../purchase/requests';
import {usePurchase} from '../purchase/usePurchase';
import {airtimeAmountOf} from './amount';

/** The amount that is typed or picked, and its purchase for `recipient`. */
export function useAirtimeLogic(recipient: string) {
  const {ispayment, purchase} = usePurchase();
  const [amount, setAmount] = useState(airtimeAmountOf(undefined));
  const [selectedPill, setSelectedPill] = useState<string | null>(null);

  // An emptied field leaves the button and the error line as they were; "Buy now" then says what is missing.
  const empty = () => setAmount({...amount, text: ''});

  function onAirtimeValueUpdate({raw}: CurrencyInputValue) {
    const typed = airtimeAmountOf(raw);
    if (typed.text) setAmount(typed);
    else empty();
  }

  function handlePillPress(label: string, value: number) {
    setSelectedPill(label);
    setAmount({text: airtimeAmountOf(value).text, isValid: true, error: ''});
  }

  function clearInput() {
    empty();
    setSelectedPill(null);
  }

  async function handleBuyNow() {
    const rands = Number(amount.text);
    if (!airtimeAmountOf(rands).isValid) {
      return showAlert('Invalid Amount', 'Please enter a valid amount between R5 and R1,000');
    }
    const request = {...airtimeRequestOf(recipient, rands), authKey: null, provisonSize: null};
    await purchase({
      send(payer) {
        const call = makePaymentQuery(request, payer.msisdn, payer.sub);
        call.catch(error => log.error('Airtime payment error:', error));
        return outcomeOfAirtime(call);
      },
      show({kind}) {
        if (kind !== 'page') showAlert('Payment Error', 'Unable to process payment. Please try again.');
      },
    });
  }

  return {
    airtimeValue: amount.text,
    customErrorMessage: amount.error,
    isSubmitBtnActive: amount.isValid,
    isPaymentLoading: ispayment,
    selectedPill,
    onAirtimeValueUpdate,
    handlePillPress,
    handleBuyNow,
    clearInput,
  };
}
