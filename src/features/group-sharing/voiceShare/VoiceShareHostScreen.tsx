import {useState} from 'react';
import {View} from 'react-native';
import {ZdsDataTracker} from '@/component-package/ZdsDataTracker';
import {ZdsSwitch} from '@/component-package/ZdsSwitch';
import type {VoiceShareStatus} from '@/core/api/records/sharing';
import {useChange} from '@/core/changes/useChange';
import {lower, textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useUpcomingBill} from '@/core/homeData/useUpcomingBill';
import {useFollowed} from '@/core/interaction/useFollowed';
import {navigate} from '@/core/navigation/navigationRef';
import {settings, urlOnHost} from '@/core/settings';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ThemeContext, useIsDarkMode} from '@/design-system/theme';
import {ZolvaContactList, type ContactSelection} from '@/design-system/ZolvaContactList';
import {ZolvaLoadingIndicator} from '@/design-system/ZolvaLoadingIndicator';
import {getFirstDayNextMonth} from '@/features/data-sharing';
import {FallOut} from '@/shell/FallOut';
import {limitMinutes, stopSharingMinutes, switchVoiceShare} from './changes';
import {VoiceShareDeactivateDrawer, VoiceShareStopSharingDrawer, VoiceShareUpdateDrawer} from './hostDrawers';
import {formatMinutes, highestLimitOf} from './format';
import {BeneficiaryCard, HostNotice, LearnMore, RoundedIconButton, Slogan} from './hostParts';
import {useVoiceShareBeneficiary} from './queries';
import {layout, OnDark} from './VoiceShareBackdrop';

type HostProps = {msisdn: string; status: VoiceShareStatus};

const openTerms = () => navigate('WebviewScreen', {url: urlOnHost(settings.WEB_SITE_URL, '/terms-and-conditions/')});

const openLimitScreen = (selectedContact: ContactSelection) =>
  navigate('VoiceShareStack', {screen: 'VoiceShareLimitScreen', params: {selectedContact}});

/** When the edit allowance starts anew. */
function usePeriodEnd(msisdn: string) {
  const kyc = useDataContext().dashboardData.data?.kyc;
  const bill = useUpcomingBill(msisdn);
  const isPostpaid = lower(kyc?.subscriptionType) === 'converged';
  return isPostpaid ? textOf(bill.data?.dueDate) || 'your next billing date' : getFirstDayNextMonth();
}

export function VoiceShareHostScreen({msisdn, status}: HostProps) {
  const {run: flip, sending, isBusy} = useChange(switchVoiceShare, {ownSuccess: true});
  const {run: limit} = useChange(limitMinutes, {ownSuccess: true});
  const {run: stop} = useChange(stopSharingMinutes, {ownSuccess: true});
  // The service may confirm a switch before its status shows it.
  const [isOn, setIsOn] = useFollowed(status.isMasterUser === true);
  const voiceShareActive = sending?.isOn ?? isOn;
  const [drawer, setDrawer] = useState<'picker' | 'update' | 'stop' | 'deactivate'>();
  const [minimized, setMinimized] = useState(false);
  const isDarkMode = useIsDarkMode();
  useLoadingOverlay(sending !== undefined);

  const list = useVoiceShareBeneficiary(msisdn, isOn);
  const periodEnd = usePeriodEnd(msisdn);
  const [beneficiary] = recordsOf(list.data?.beneficiaries);
  const numbers = {msisdn, beneficiaryMsisdn: textOf(beneficiary?.beneficiaryMsisdn)};
  const close = () => setDrawer(undefined);

  async function switchTo(wanted: boolean) {
    const ending = await flip({msisdn, isOn: wanted});
    if (!ending) return;
    if (ending.kind === 'done') setIsOn(wanted);
    close();
  }

  const handleVoiceShareToggle = (wanted: boolean) => (wanted ? void switchTo(true) : setDrawer('deactivate'));

  async function updateVoiceShare(limitValue: string) {
    const ending = await limit({...numbers, limitValue});
    if (ending && ending.kind !== 'refused') close();
  }

  async function stopSharingVoiceShare() {
    if (await stop(numbers)) close();
  }

  function contact() {
    const hasFailed = voiceShareActive && list.isError;
    if (list.isLoading || hasFailed) {
      // The picture behind is dark in both themes.
      return (
        <ThemeContext value>
          {hasFailed ? (
            <FallOut
              customHeading="Your contact couldn't load."
              body="Please refresh the page"
              button="Refresh"
              isFetching={list.isFetching}
              refetch={list.refetch}
            />
          ) : (
            <ZolvaLoadingIndicator align="center" />
          )}
        </ThemeContext>
      );
    }
    if (voiceShareActive && beneficiary) {
      return (
        <BeneficiaryCard
          beneficiary={beneficiary}
          allowance={list.data}
          balance={status.voiceShareBalance}
          periodEnd={periodEnd}
          onPress={() => setDrawer('update')}
        />
      );
    }
    return list.data?.remainingEdits === 0 ? (
      <HostNotice title="You’ve reached your limit of 6 edits for this month.">
        You can reshare minutes with your contacts from the beginning of next month.
      </HostNotice>
    ) : (
      <RoundedIconButton
        iconName="add"
        text="Add a contact"
        disabled={!voiceShareActive || isBusy}
        onPress={() => setDrawer('picker')}
      />
    );
  }

  return (
    <>
      <OnDark>
        <Slogan />
        <ZdsDataTracker
          title="Shareable voice balance"
          value={formatMinutes(status.voiceShareBalance)}
          disabled={!voiceShareActive}
          minimized={minimized}
          themeOverride={voiceShareActive || isDarkMode ? 'dark' : 'light'}
          renderToggle={
            <ZdsSwitch
              accessibilityLabel="VoiceShare"
              value={voiceShareActive}
              disabled={isBusy || list.isLoading}
              onValueChange={handleVoiceShareToggle}
            />
          }
        />
        <View style={layout.room} />
        {contact()}
        <LearnMore isOpen={minimized} onToggle={() => setMinimized(!minimized)} onOpenTerms={openTerms} />
      </OnDark>
      {drawer === 'update' && beneficiary && (
        <VoiceShareUpdateDrawer
          beneficiary={beneficiary}
          isBusy={isBusy}
          masterLimit={highestLimitOf(status.voiceShareBalance)}
          onUpdate={updateVoiceShare}
          onRemove={() => setDrawer('stop')}
          onClose={close}
        />
      )}
      <VoiceShareStopSharingDrawer
        open={drawer === 'stop'}
        beneficiary={beneficiary}
        isBusy={isBusy}
        onConfirm={stopSharingVoiceShare}
        onCancel={close}
      />
      <VoiceShareDeactivateDrawer
        open={drawer === 'deactivate'}
        limitRemainder={list.data?.remainingEdits}
        hasActiveBeneficiaries={Boolean(beneficiary)}
        periodEnd={periodEnd}
        isBusy={isBusy}
        onConfirm={() => void switchTo(false)}
        onCancel={close}
      />
      <ZolvaContactList
        showList={drawer === 'picker'}
        customNewNumberHeader="Share your Voice with a new number."
        onContactSelected={openLimitScreen}
        onDismiss={close}
      />
    </>
  );
}
