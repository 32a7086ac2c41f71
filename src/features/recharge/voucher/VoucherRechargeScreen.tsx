import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {ZolvaSpacer} from '@/design-system/ZolvaSpacer';
import {useGiveWay} from '@/features/buy';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {PageCard} from '../components/PageCard';
import {redeemVoucherOnScreen} from './changes';
import {useVoucher} from './useVoucher';
import {VoucherForm} from './VoucherForm';

/** Redeems for the default number. */
export function VoucherRechargeScreen() {
  const voucher = useVoucher(redeemVoucherOnScreen, useDefaultMsisdn(), {ownLoader: true});
  useGiveWay();
  return (
    <ZolvaSafeAreaView pageTitle="Voucher" customNavCloseButton="ChevronLeft" bottomSpacer={false}>
      <ZolvaSpacer height={30} />
      <PageCard>
        <VoucherForm {...voucher} hasLoader />
      </PageCard>
    </ZolvaSafeAreaView>
  );
}
