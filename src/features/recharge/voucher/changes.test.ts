import {row, testChanges} from '@test/changes';
import {redeemVoucher, redeemVoucherOnScreen} from './changes';

const voucher = {msisdn: '27830000001', pin: '0000 0000 0000 0001'};

testChanges({
  'redeeming a voucher': row(redeemVoucher, voucher, 'voucherPinRecharge', 'prepaid'),
  'redeeming a voucher on its own screen': row(redeemVoucherOnScreen, voucher, 'voucherPinRecharge', 'prepaid'),
});
