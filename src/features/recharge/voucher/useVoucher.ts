import {useState} from 'react';
import {useChange} from '@/core/changes/useChange';
import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import type {redeemVoucher, VoucherAnswer} from './changes';

/** The PIN that is typed, and its redemption for a number. */
export function useVoucher(redemption: typeof redeemVoucher, msisdn: string, {ownLoader = false} = {}) {
  const {run, isBusy} = useChange(redemption, {ownLoader});
  const [pin, setPin] = useState('');
  const [refusal, setRefusal] = useState<VoucherAnswer & {pin?: string}>({});

  async function redeem() {
    const outcome = await run({msisdn, pin});
    if (outcome?.kind === 'refused') setRefusal({...refusalOf<VoucherAnswer>(outcome.error), pin});
    // It may have been redeemed, and must not stand there as if nothing had happened. Another may have been typed since.
    else if (outcome) setPin(typed => (typed === pin ? '' : typed));
  }

  const isWrong = refusal.status === 'voucherPinInvalid' && refusal.pin === pin;
  return {
    pin,
    setPin,
    /** Why the gateway refused the PIN that stands in the field. */
    pinError: isWrong ? textOf(refusal.title) || 'This voucher PIN is not valid.' : undefined,
    /** When the number may try again, once it has been barred. */
    barEnd: refusal.barEnd,
    isBusy,
    redeem,
  };
}
