import {useState} from 'react';
import {View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsDataTracker} from '@/component-package/ZdsDataTracker';
import {ZdsSwitch} from '@/component-package/ZdsSwitch';
import type {VoiceShareStatus} from '@/core/api/records/sharing';
import {formatNumberWithSpaces, parseNumber} from '@/core/format/numbers';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useUpcomingBill} from '@/core/homeData/useUpcomingBill';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigate} from '@/core/navigation/navigationRef';
import {settings, urlOnHost} from '@/core/settings';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaContactList, type ContactSelection} from '@/design-system/ZolvaContactList';
import {getFirstDayNextMonth} from '@/features/data-sharing';
import {layout, OnDark} from './Backdrop';
import {activationFailureOf, failureOf, stopFailureOf, type Failure} from './failures';
import {VoiceShareDeactivateDrawer, VoiceShareStopSharingDrawer, VoiceShareUpdateDrawer} from './hostDrawers';
import {BeneficiaryCard, LearnMore, Notice, RoundedIconButton, Slogan} from './hostParts';
import {
  useActivateVoiceShare,
  useDeactivateVoiceShare,
  useRemoveVoiceShare,
  useUpdateVoiceShare,
  useVoiceShareBeneficiary,
} from './queries';

type HostProps = {msisdn: string; status: VoiceShareStatus; onFailure: (failure: Failure) => void};

const openTerms = () => navigate('WebviewScreen', {url: urlOnHost(settings.WEB_SITE_URL, '/terms-and-conditions/')});

const openLimitScreen = (selectedContact: ContactSelection) =>
  navigate('VoiceShareStack', {screen: 'VoiceShareLimitScreen', params: {selectedContact}});

/** When the edit allowance starts anew. */
function usePeriodEnd(msisdn: string) {
  const kyc = useDataContext().dashboardData.data?.kyc;
  const bill = useUpcomingBill(msisdn);
  const isPostpaid = textOf(kyc?.subscriptionType).toLowerCase() === 'converged';
  const periodEnd = isPostpaid ? textOf(bill.data?.dueDate) || 'your next billing date' : getFirstDayNextMonth();
  return {periodEnd, isLoading: bill.isLoading};
}

export function VoiceShareHostScreen({msisdn, status, onFailure}: HostProps) {
  // A switch that the service has accepted holds over its status, which may follow later.
  const [switchedTo, setSwitchedTo] = useState<boolean>();
  const voiceShareActive = switchedTo ?? status.isMasterUser === true;
  const [drawer, setDrawer] = useState<'picker' | 'update' | 'stop' | 'deactivate'>();
  const [minimized, setMinimized] = useState(false);
  const isDarkMode = useIsDarkMode();

  const list = useVoiceShareBeneficiary(msisdn, voiceShareActive);
  const {periodEnd, isLoading: isBillLoading} = usePeriodEnd(msisdn);
  const activation = useActivateVoiceShare();
  const deactivation = useDeactivateVoiceShare();
  const update = useUpdateVoiceShare();
  const removal = useRemoveVoiceShare();
  const isChanging = [activation, deactivation, update, removal].some(change => change.isPending);
  useLoadingOverlay(isChanging || list.isLoading || isBillLoading);

  const [beneficiary] = recordsOf(list.data?.beneficiaries);
  const numbers = {msisdn, beneficiaryMsisdn: textOf(beneficiary?.beneficiaryMsisdn)};
  const close = () => setDrawer(undefined);

  async function switchTo(isOn: boolean) {
    close();
    try {
      await (isOn ? activation : deactivation).mutateAsync(msisdn);
      setSwitchedTo(isOn);
    } catch (error) {
      // A request that went unanswered may have been carried out: from here on the status tells.
      setSwitchedTo(undefined);
      onFailure(isOn ? activationFailureOf(error) : failureOf('Error deactivating voice share', error));
    }
  }

  const activate = useGuardedAction(() => switchTo(true));
  const confirmDeactivation = useGuardedAction(() => switchTo(false));
  const handleVoiceShareToggle = (isOn: boolean) => (isOn ? activate() : setDrawer('deactivate'));

  const updateVoiceShare = useGuardedAction((limitValue: string) =>
    update
      .mutateAsync({...numbers, limitValue})
      .then(close, error => onFailure(failureOf('Error Updating Voice Share', error))),
  );

  const stopSharingVoiceShare = useGuardedAction(() => {
    close();
    return removal.mutateAsync(numbers).catch(error => onFailure(stopFailureOf(error)));
  });

  function contact() {
    if (list.isLoading) return null;
    if (voiceShareActive && list.isError) {
      return (
        <View role="alert" style={layout.centred}>
          <Notice title="Your contact couldn't load.">Please refresh the page</Notice>
          <ZdsButton variant="secondary" disabled={list.isFetching} onPress={() => void list.refetch()}>
            Refresh
          </ZdsButton>
        </View>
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
      <Notice title="You’ve reached your limit of 6 edits for this month.">
        You can reshare minutes with your contacts from the beginning of next month.
      </Notice>
    ) : (
      <RoundedIconButton
        iconName="add"
        text="Add a contact"
        disabled={!voiceShareActive}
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
          value={`${formatNumberWithSpaces(status.voiceShareBalance) || 0} MIN`}
          disabled={!voiceShareActive}
          minimized={minimized}
          themeOverride={voiceShareActive || isDarkMode ? 'dark' : 'light'}
          renderToggle={
            <ZdsSwitch
              accessibilityLabel="VoiceShare"
              value={voiceShareActive}
              disabled={isChanging}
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
          masterLimit={Math.floor(parseNumber(status.voiceShareBalance))}
          onUpdate={updateVoiceShare}
          onRemove={() => setDrawer('stop')}
          onClose={close}
        />
      )}
      <VoiceShareStopSharingDrawer
        open={drawer === 'stop'}
        beneficiary={beneficiary}
        onConfirm={stopSharingVoiceShare}
        onCancel={close}
      />
      <VoiceShareDeactivateDrawer
        open={drawer === 'deactivate'}
        limitRemainder={list.data?.remainingEdits}
        hasActiveBeneficiaries={Boolean(beneficiary)}
        periodEnd={periodEnd}
        onConfirm={confirmDeactivation}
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
