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

/** While a change to the group is under way, no other can be asked for. */
type SheetProps = {isBusy: boolean; onClose: () => void};

export function RemoveMemberButton(props: {disabled?: boolean; onPress: () => void}) {
  const icon = useIsDarkMode() ? 'Trash' : 'TrashDark';
  return <ZolvaButton text="Remove member" icon={icon} align="center" backgroundColor={false} {...props} />;
}

type OptInSheetProps = SheetProps & {onAccept: () => void; onDecline: () => void; onOpenTerms: () => void};

export function OptInSheet({isBusy, onAccept, onDecline, onOpenTerms, onClose}: OptInSheetProps) {
  return (
    <ZolvaBottomSheet
      open
      dismissible={false}
      closeButtonTextPress={onClose}
      contentIcon="question"
      title="Would you like to use Sharwell?"
      subTitle="Opt-in now to receive any data or voice minutes shared with you."
      bottomCustomContent={
        <View style={styles.footer}>
          <ZolvaButton text="Opt-in" align="center" disabled={isBusy} onPress={onAccept} />
          <ZolvaButton text="Decline" align="center" theme="tertiary" disabled={isBusy} onPress={onDecline} />
        </View>
      }>
      <View style={styles.terms}>
        <ZolvaText>By using this service, you agree to our</ZolvaText>
        <ZolvaButton
          type="hyperLink"
          bold
          underLine
          align="left"
          padding={false}
          text="Terms and Conditions."
          onPress={onOpenTerms}
        />
      </View>
    </ZolvaBottomSheet>
  );
}

type RenameSheetProps = SheetProps & {
  name: string;
  msisdn: string;
  onUpdate: (name: string) => void;
  onRemove: () => void;
};

export function RenameSheet({name, msisdn, isBusy, onUpdate, onRemove, onClose}: RenameSheetProps) {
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
            showLoader={isBusy}
            pressable={!isBusy}
            onPress={() => onUpdate(typed)}
          />
          <RemoveMemberButton disabled={isBusy} onPress={onRemove} />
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
export function LeaveSheet({
  member,
  isBusy,
  onConfirm,
  onClose,
}: SheetProps & {member?: string; onConfirm: () => void}) {
  const texts = member
    ? {title: `Are you sure you want to remove ${unbroken(formatNumber(member))} from your Sharwell group?`}
    : {
        title: 'Are you sure that you would like to leave the Sharwell group?',
        subTitle: 'You will lose your shared data and voice.',
      };
  return (
    <ZolvaBottomSheet
      open
      {...texts}
      contentIcon="question"
      bottomCustomContent={
        <View style={styles.footer}>
          <ZolvaButton text={member ? 'Yes' : 'Yes, leave'} align="center" disabled={isBusy} onPress={onConfirm} />
        </View>
      }
      onDismiss={onClose}
    />
  );
}

type LimitSheetProps = SheetProps & {
  name: string;
  type: LimitType;
  start: LimitChoice;
  onSetLimit: (limit: GroupMemberLimit) => void;
};

export function LimitSheet({name, type, start, isBusy, onSetLimit, onClose}: LimitSheetProps) {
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
            disabled={isMoving || isBusy}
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
