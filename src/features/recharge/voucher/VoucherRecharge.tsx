import {redeemVoucher} from './changes';
import {useVoucher} from './useVoucher';
import {VoucherForm} from './VoucherForm';

/** The voucher tab of the recharge screen. */
export function VoucherRecharge({recipient}: {recipient: string}) {
  const voucher = useVoucher(redeemVoucher, recipient);
  // Here a wrong PIN is only told, and not marked.
  return <VoucherForm {...voucher} pinError={undefined} />;
}
