import {useReducer} from 'react';
import {textOf} from '@/core/format/values';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useOrder} from '@/core/interaction/useOrder';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {showResult} from '@/core/stores/overlay';
import type {ErrorData} from '@/core/stores/useErrors';
import {redeemVoucherPin, reloadDashboard, voucherResultOf, type Redemption} from '@/features/buy';

function resultOf(redemption: Redemption): ErrorData {
  const result = voucherResultOf(redemption);
  const title = textOf(redemption.reply.title);
  switch (redemption.reply.status) {
    case 'voucherPinSuccess':
      return {...result, title, icon: 'VoucherSuccess', errorTriggerEvent: 'voucherSuccess'};
    case 'voucherPinBarred':
      return {...result, title: title || 'Voucher Pin Barred'};
    case 'voucherPinInvalid':
      return {...result, title, description: '', errorTriggerEvent: 'voucherError'};
    default:
      return {...result, errorTriggerEvent: 'voucherError'};
  }
}

type VoucherRechargeState = {
  loading: boolean;
  voucherPin: string;
  /** Why the gateway refused the PIN that stands in the field. */
  pinError?: string;
  /** When the number may try again, once it has been barred. */
  voucherPinActiveTime?: Date;
};

type Action = {type: 'typed'; pin: string} | {type: 'sent'} | {type: 'answered'; pin: string; redemption: Redemption};

function useVoucherRechargeReducer(state: VoucherRechargeState, action: Action): VoucherRechargeState {
  if (action.type === 'typed') return {...state, voucherPin: action.pin, pinError: undefined};
  if (action.type === 'sent') return {...state, loading: true};

  const {reply, barEnd} = action.redemption;
  // The PIN may have been changed while the answer was on its way.
  const isRefused = reply.status === 'voucherPinInvalid' && action.pin === state.voucherPin;
  const pinError = isRefused ? textOf(reply.title) || 'This voucher PIN is not valid.' : undefined;
  return {...state, loading: false, pinError, voucherPinActiveTime: barEnd};
}

/** The stand-alone voucher screen's state. It redeems for the default number. */
export function useVoucherRecharge() {
  const msisdn = useDefaultMsisdn();
  const isStillShown = useIsStillShown();
  const [state, dispatch] = useReducer(useVoucherRechargeReducer, {loading: false, voucherPin: ''});

  const buyVoucherPinRecharge = useOrder(async (pin: string) => {
    dispatch({type: 'sent'});
    const redemption = await redeemVoucherPin(msisdn, pin);
    dispatch({type: 'answered', pin, redemption});
    if (redemption.reply.status === 'voucherPinSuccess') reloadDashboard();
    // The button of a success closes a screen, which must be this one.
    showResult({...resultOf(redemption), ...(!isStillShown() && {errorTriggerEvent: 'Done'})});
  });

  return {state, setVoucherPin: (pin: string) => dispatch({type: 'typed', pin}), buyVoucherPinRecharge};
}
