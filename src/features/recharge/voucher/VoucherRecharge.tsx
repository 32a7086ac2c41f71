import {useState} from 'react';
import {useRecharge} from '@/features/buy';
import {VoucherForm} from './VoucherForm';

/** The voucher tab of the recharge screen. */
export function VoucherRecharge({recipient}: {recipient: string}) {
  const {ispayment, buyVoucherPinRecharge, voucherPinActiveTime} = useRecharge(recipient);
  const [pin, setPin] = useState('');
  return (
    <VoucherForm
      pin={pin}
      isBusy={ispayment}
      barEnd={voucherPinActiveTime}
      onChange={setPin}
      onRedeem={buyVoucherPinRecharge}
    />
  );
}
