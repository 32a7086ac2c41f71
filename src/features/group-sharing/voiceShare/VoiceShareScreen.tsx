import {useOwnBeneficiaryDetails, useVoiceShareStatus} from '@/core/api/account';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ThemeContext} from '@/design-system/theme';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {useFrameOverBackdrop, VOICE_SHARE_BAR, VoiceShareBackdrop} from './VoiceShareBackdrop';
import {VoiceShareBeneficiaryScreen} from './VoiceShareBeneficiaryScreen';
import {VoiceShareHostScreen} from './VoiceShareHostScreen';

/** The default number's part in VoiceShare: it gives minutes, or receives some. */
export function VoiceShareScreen() {
  const msisdn = useDefaultMsisdn();
  const status = useVoiceShareStatus(msisdn);
  const isBeneficiary = status.data?.isBeneficiary === true;
  const details = useOwnBeneficiaryDetails(msisdn, isBeneficiary);
  const overBackdrop = useFrameOverBackdrop();
  const hasFailed = status.isLoadingError || (isBeneficiary && details.isLoadingError);

  function refreshOnError() {
    void status.refetch();
    if (isBeneficiary) void details.refetch();
  }

  function view() {
    if (!status.data || (isBeneficiary && !details.data)) {
      return (
        <ThemeContext value>
          <AppLoadingScreen bgColor="transparent" />
        </ThemeContext>
      );
    }
    if (!isBeneficiary) return <VoiceShareHostScreen msisdn={msisdn} status={status.data} />;
    return details.data && <VoiceShareBeneficiaryScreen msisdn={msisdn} details={details.data} />;
  }

  if (!msisdn) return <DeadEndPage title={VOICE_SHARE_BAR.pageTitle} />;

  return (
    <ZolvaSafeAreaView
      {...VOICE_SHARE_BAR}
      {...(!hasFailed && overBackdrop)}
      pageError={hasFailed}
      pageErrorTitle="VoiceShare couldn't load."
      pageErrorSubTitle="Please refresh the page"
      pageErrorBusyLoading={status.isFetching || details.isFetching}
      pageErrorBtnPressed={refreshOnError}>
      <VoiceShareBackdrop>{view()}</VoiceShareBackdrop>
    </ZolvaSafeAreaView>
  );
}
