import {ZolvaSpacer} from '@/design-system/ZolvaSpacer';
import {useGiveWay} from '@/features/buy';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {PageCard} from '../components/PageCard';
import {useVoucherRecharge} from './useVoucherRecharge';
import {VoucherForm} from './VoucherForm';

export function VoucherRechargeScreen() {
  const {state, setVoucherPin, buyVoucherPinRecharge} = useVoucherRecharge();
  useGiveWay();
  return (
    <ZolvaSafeAreaView pageTitle="Voucher" customNavCloseButton="ChevronLeft" bottomSpacer={false}>
      <ZolvaSpacer height={30} />
      <PageCard>
        <VoucherForm
          pin={state.voucherPin}
          error={state.pinError}
          isBusy={state.loading}
          hasLoader
          barEnd={state.voucherPinActiveTime}
          onChange={setVoucherPin}
          onRedeem={buyVoucherPinRecharge}
        />
      </PageCard>
    </ZolvaSafeAreaView>
  );
}
