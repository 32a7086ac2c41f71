import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useChange} from '@/core/changes/useChange';
import {formatSouthAfricanPhoneNumber, parseRecipient} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown, useGoBack} from '@/core/navigation/useGoBack';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {inviteMember} from './changes';
import {LimitChooser, NameInput} from './parts';
import {useSharwellBalances} from './queries';
import {chosenLimit, formatNumber, NO_LIMIT, type LimitChoice, type LimitType} from './rules';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AddGroupMemberScreen: {selectedContact?: {name?: string; number: string}; primaryMsisdn?: string};
  }
}

const TITLE = 'Add a member';
const NAME_SHEET_DELAY = 600;

function formatData({gigabytes, megabytes}: LimitChoice) {
  if (gigabytes > 0) return `${(gigabytes * 1000 + megabytes) / 1000} GB`;
  return megabytes > 0 ? `${megabytes} MB` : undefined;
}

export function AddGroupMemberScreen({route}: ScreenProps<'AddGroupMemberScreen'>) {
  const {selectedContact, primaryMsisdn} = route.params ?? {};
  const balances = useSharwellBalances();
  const owner = formatSouthAfricanPhoneNumber(balances.data?.msisdn ?? primaryMsisdn);
  const member = parseRecipient(selectedContact?.number);
  const contactName = textOf(selectedContact?.name);
  const canInvite = Boolean(owner && member);

  const [step, setStep] = useState<LimitType>('DATA');
  const [choices, setChoices] = useState({DATA: NO_LIMIT, VOICE: NO_LIMIT});
  const [name, setName] = useState(contactName);
  const [sheet, setSheet] = useState<'name' | 'noLimit'>();
  const [isMoving, setIsMoving] = useState(false);
  const {run: invite, isBusy} = useChange(inviteMember, {ownLoader: true, ownSuccess: true});
  const goBack = useGoBack();
  const closeWhenShown = useCloseWhenShown();

  useEffect(() => {
    if (contactName || !canInvite) return undefined;
    const timer = setTimeout(() => setSheet('name'), NAME_SHEET_DELAY);
    return () => clearTimeout(timer);
  }, [contactName, canInvite]);

  async function addMember(secondaryMsisdn: string, {DATA, VOICE}: typeof choices) {
    const limits = [chosenLimit('VOICE', VOICE), chosenLimit('DATA', DATA)];
    const ending = await invite({primaryMsisdn: owner, secondaryMsisdn, name: name.trim(), limits});
    // The overview tells whether an unconfirmed invitation has been sent.
    if (ending && ending.kind !== 'refused') closeWhenShown();
  }

  const choose = (change: Partial<LimitChoice>) =>
    setChoices(before => ({...before, [step]: {...before[step], ...change}}));
  const closeSheet = () => setSheet(undefined);

  // One guard for both steps, or the second tap of a double tap on "Next" would send the invitation.
  const proceed = useGuardedAction(async (chosen: typeof choices) => {
    if (!member) return;
    if (!name.trim()) setSheet('name');
    else if (step === 'VOICE') await addMember(member, chosen);
    else if (chosen.DATA.isOn) setStep('VOICE');
    else setSheet('noLimit');
  });

  if (!canInvite) return <DeadEndPage title={TITLE} />;

  return (
    <ZolvaSafeAreaView
      pageTitle={TITLE}
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      navStackCloseButton
      navStackCloseButtonPressed={goBack}
      bottomSpacer={false}
      stickyBottomContent={
        <ZolvaButton
          text={step === 'DATA' ? 'Next' : 'Done'}
          align="center"
          disabled={isMoving}
          showLoader={isBusy}
          pressable={!isBusy}
          onPress={() => proceed(choices)}
        />
      }>
      <View style={styles.page}>
        <ZolvaHeading paddingBottom={false}>{`Set a ${step.toLowerCase()} limit for this number.`}</ZolvaHeading>
        <View style={styles.member}>
          <ZolvaAvatar size={40} source="defaultAvatar" pressable={false} />
          <View style={styles.rest}>
            {name !== '' && (
              <ZolvaText bold customSize={16} numberOfLines={1}>
                {name}
              </ZolvaText>
            )}
            <ZolvaText>{formatNumber(member)}</ZolvaText>
          </View>
          <ZolvaIcon icon="EditOutline" aria-label="Edit name" onPress={() => setSheet('name')} />
        </View>
        <ZolvaDivider />
        <LimitChooser
          key={step}
          type={step}
          choice={choices[step]}
          dataAmount={formatData(choices.DATA)}
          hasHint={!choices.DATA.isOn}
          onChange={choose}
          onMovingChange={setIsMoving}
        />
      </View>
      {sheet === 'name' && <NameSheet name={name} onChange={setName} onClose={closeSheet} />}
      {sheet === 'noLimit' && (
        <ZolvaBottomSheet
          open
          contentIcon="question"
          title="Are you sure you want to leave?"
          subTitle="The member will still be added and will have access to all of your shareable data and minutes. Do you want to set a limit?"
          bottomButtonText="Set a limit"
          onBottomButtonPress={() => choose({isOn: true})}
          bottomButtonTextSecondary="Exit"
          bottomButtonTextSecondaryBorder
          bottomButtonTextSecondaryPress={() => setStep('VOICE')}
          onDismiss={closeSheet}
        />
      )}
    </ZolvaSafeAreaView>
  );
}

function NameSheet({name, onChange, onClose}: {name: string; onChange: (name: string) => void; onClose: () => void}) {
  return (
    <ZolvaBottomSheet
      open
      title="What would you like to call this member?"
      minHeightPercent={90}
      onDismiss={onClose}
      bottomCustomContent={<ZolvaButton stickyBottomPos text="Update" disabled={!name.trim()} onPress={onClose} />}>
      <NameInput name={name} onChange={onChange} />
    </ZolvaBottomSheet>
  );
}

const styles = StyleSheet.create({
  page: {gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24},
  member: {flexDirection: 'row', alignItems: 'center', gap: 12},
  rest: {flex: 1},
});
