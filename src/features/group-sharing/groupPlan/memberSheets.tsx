import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {unbroken} from '@/core/format/values';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {GroupMemberLimit} from './api';
import {LimitChooser, NameInput} from './parts';
import {chosenLimit, formatNumber, type LimitChoice, type LimitType} from './rules';
import type {Invitation} from './useSharwellMember';

type Closing = {onClose: () => void};

export function RemoveMemberButton(props: {disabled?: boolean; onPress: () => void}) {
  const icon = useIsDarkMode() ? 'Trash' : 'TrashDark';
  return <ZolvaButton text="Remove member" icon={icon} align="center" backgroundColor={false} {...props} />;
}

type OptInSheetProps = Closing & {invitation: Invitation; onOpenTerms: () => void};

export function OptInSheet({
  invitation: {stepFlow, loading, handleMemberStatus},
  onOpenTerms,
  onClose,
}: OptInSheetProps) {
  return (
    <ZolvaBottomSheet
      open
      dismissible={false}
      closeButtonTextPress={onClose}
      loadingIndicator={loading}
      contentIcon={stepFlow.icon}
      title={stepFlow.title}
      subTitle={stepFlow.subTitle}
      bottomButtonText="Opt-in"
      onBottomButtonPress={() => handleMemberStatus('linked')}
      bottomButtonTextSecondary="Decline"
      bottomButtonTextSecondaryBorder
      bottomButtonTextSecondaryPress={() => handleMemberStatus('decline')}>
      {stepFlow.condition1 !== '' && (
        <View style={styles.terms}>
          <ZolvaText>{stepFlow.condition1}</ZolvaText>
          <ZolvaButton
            type="hyperLink"
            bold
            underLine
            align="left"
            padding={false}
            disabled={loading}
            text={stepFlow.condition2}
            onPress={onOpenTerms}
          />
        </View>
      )}
    </ZolvaBottomSheet>
  );
}

type RenameSheetProps = Closing & {
  name: string;
  msisdn: string;
  isSaving: boolean;
  onUpdate: (name: string) => void;
  onRemove: () => void;
};

export function RenameSheet({name, msisdn, isSaving, onUpdate, onRemove, onClose}: RenameSheetProps) {
  const [editMemberName, setEditMemberName] = useState(name);
  const typed = editMemberName.trim();
  return (
    <ZolvaBottomSheet
      open
      title="My information."
      minHeightPercent={95}
      maxHeightPercent={95}
      onDismiss={onClose}
      bottomCustomContent={
        <View style={styles.footer}>
          <ZolvaButton
            text="Update"
            align="center"
            disabled={!typed || typed === name}
            showLoader={isSaving}
            pressable={!isSaving}
            onPress={() => onUpdate(typed)}
          />
          <RemoveMemberButton disabled={isSaving} onPress={onRemove} />
        </View>
      }>
      <View style={styles.stack}>
        <View>
          <ZolvaText>Cellphone number</ZolvaText>
          <ZolvaText bold customSize={16}>
            {formatNumber(msisdn)}
          </ZolvaText>
        </View>
        <NameInput name={editMemberName} onChange={setEditMemberName} />
      </View>
    </ZolvaBottomSheet>
  );
}

/** With `member`, the owner's question about that number; without, a member's own. */
export function LeaveSheet({member, onConfirm, onClose}: Closing & {member?: string; onConfirm: () => void}) {
  const texts = member
    ? {
        title: `Are you sure you want to remove ${unbroken(formatNumber(member))} from your Sharwell group?`,
        bottomButtonText: 'Yes',
      }
    : {
        title: 'Are you sure that you would like to leave the Sharwell group?',
        subTitle: 'You will lose your shared data and voice.',
        bottomButtonText: 'Yes, leave',
      };
  return (
    <ZolvaBottomSheet open {...texts} contentIcon="question" onBottomButtonPress={onConfirm} onDismiss={onClose} />
  );
}

type LimitSheetProps = Closing & {
  name: string;
  type: LimitType;
  start: LimitChoice;
  onSetLimit: (limit: GroupMemberLimit) => void;
};

export function LimitSheet({name, type, start, onSetLimit, onClose}: LimitSheetProps) {
  const [choice, setChoice] = useState(start);
  const [isMoving, setIsMoving] = useState(false);
  return (
    <ZolvaBottomSheet
      open
      title={`Sharing ${type.toLowerCase()} with \n${name}`}
      minHeightPercent={choice.isOn ? 95 : 80}
      maxHeightPercent={95}
      onDismiss={onClose}
      bottomCustomContent={
        <View style={styles.footer}>
          <ZolvaButton
            text="Set limit"
            align="center"
            disabled={isMoving}
            onPress={() => onSetLimit(chosenLimit(type, choice))}
          />
        </View>
      }>
      <LimitChooser
        isInSheet
        type={type}
        choice={choice}
        dataAmount={`${choice.gigabytes}.${choice.megabytes} GB`}
        onChange={change => setChoice(before => ({...before, ...change}))}
        onMovingChange={setIsMoving}
      />
    </ZolvaBottomSheet>
  );
}

const styles = StyleSheet.create({
  terms: {marginTop: 16},
  stack: {gap: 24, marginTop: 8},
  footer: {gap: 8, marginTop: 16},
});
