import {useState} from 'react';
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

/** The stand-alone voucher screen's state. It redeems for the default number. */
export function useVoucherRecharge() {
  const msisdn = useDefaultMsisdn();
  const isStillShown = useIsStillShown();
  const [loading, setLoading] = useState(false);
  const [voucherPin, setPin] = useState('');
  const [invalid, setInvalid] = useState<{pin: string; reason: string}>();
  const [voucherPinActiveTime, setBarEnd] = useState<Date>();

  const buyVoucherPinRecharge = useOrder(async (pin: string) => {
    setLoading(true);
    const redemption = await redeemVoucherPin(msisdn, pin);
    const {status, title} = redemption.reply;
    setLoading(false);
    setBarEnd(redemption.barEnd);
    if (status === 'voucherPinInvalid') setInvalid({pin, reason: textOf(title) || 'This voucher PIN is not valid.'});
    if (status === 'voucherPinSuccess') reloadDashboard();
    // The button of a success closes a screen, which must be this one.
    showResult({...resultOf(redemption), ...(!isStillShown() && {errorTriggerEvent: 'Done'})});
  });

  function setVoucherPin(pin: string) {
    setPin(pin);
    setInvalid(undefined);
  }

  return {
    state: {
      loading,
      voucherPin,
      pinError: invalid?.pin === voucherPin ? invalid.reason : undefined,
      voucherPinActiveTime,
    },
    setVoucherPin,
    buyVoucherPinRecharge,
  };
}
