import {useOwnBeneficiaryDetails, useVoiceShareStatus} from '@/core/api/account';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Backdrop, useFrameOverBackdrop, VOICE_SHARE_BAR} from './Backdrop';
import {useFailureDrawer} from './useFailureDrawer';
import {VoiceShareBeneficiaryScreen} from './VoiceShareBeneficiaryScreen';
import {VoiceShareHostScreen} from './VoiceShareHostScreen';

/** About the default number: the selected one may be a stranger whom the Recharge tab is buying for. */
export function VoiceShareScreen() {
  const msisdn = useDefaultMsisdn();
  const status = useVoiceShareStatus(msisdn);
  const isBeneficiary = status.data?.isBeneficiary === true;
  const details = useOwnBeneficiaryDetails(msisdn, isBeneficiary);
  const {failureDrawer, onFailure} = useFailureDrawer();
  const overBackdrop = useFrameOverBackdrop();
  useLoadingOverlay(details.isLoading);

  function refreshOnError() {
    if (msisdn) void status.refetch();
    if (isBeneficiary) void details.refetch();
  }

  if (status.isLoading) return <AppLoadingScreen blurBg />;
  const hasFailed = !status.data || status.isError || (isBeneficiary && details.isError);

  return (
    <>
      <ZolvaSafeAreaView
        {...VOICE_SHARE_BAR}
        {...(!hasFailed && overBackdrop)}
        pageError={hasFailed}
        pageErrorTitle="VoiceShare couldn't load."
        pageErrorSubTitle="Please refresh the page"
        pageErrorBusyLoading={status.isFetching || details.isFetching}
        pageErrorBtnPressed={refreshOnError}>
        <Backdrop>
          {isBeneficiary
            ? details.data && (
                <VoiceShareBeneficiaryScreen msisdn={msisdn} details={details.data} onFailure={onFailure} />
              )
            : status.data && <VoiceShareHostScreen msisdn={msisdn} status={status.data} onFailure={onFailure} />}
        </Backdrop>
      </ZolvaSafeAreaView>
      {failureDrawer}
    </>
  );
}
