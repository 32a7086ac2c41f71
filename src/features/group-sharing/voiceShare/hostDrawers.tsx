/*
 * Lets the host edit, remove or stop voice sharing through drawers whose actions are all carried
 * out by the caller's callbacks. The update drawer keeps a draft of the limit, turns it into the
 * value to send and hands that to onUpdate. The two question drawers work out their texts and pass
 * the other props on to QuestionDrawer.
 */
import {useState} from 'react';
import {ZdsDrawer} from '@/component-package/ZdsDrawer';
import {ZdsText} from '@/component-package/ZdsText';
import {textOf} from '@/core/format/values';
import {NO_MINUTE_LIMIT, type VoiceShareBeneficiary} from './api';
import {DrawerBody, QuestionDrawer, type QuestionProps} from './drawers';
import {beneficiaryNameOf, formatUsage, keepNumbersWhole} from './format';
import {limitValueOf, MinuteLimit} from './MinuteLimit';

type UpdateDrawerProps = {
  beneficiary: VoiceShareBeneficiary;
  masterLimit?: number;
  isBusy: boolean;
  onUpdate: (limitValue: string) => void;
  onRemove: () => void;
  onClose: () => void;
};

/** Mounted for each opening, so that it starts from the limit in force. */
export function VoiceShareUpdateDrawer({beneficiary, masterLimit, isBusy, ...props}: UpdateDrawerProps) {
  const {onUpdate, onRemove, onClose} = props;
  // A limit of "60:00" is cut to "60". "Unlimited" holds no number and becomes "", as does the
  // no-limit value, so both start with the switch off.
  const saved = formatUsage(beneficiary.beneficiaryLimit).replace(NO_MINUTE_LIMIT, '');
  // The saved limit seeds the draft at mount alone, so a later change of the prop leaves the
  // typing as it is. Switching off puts the saved text back for the next switching on.
  const [draft, setDraft] = useState({isLimitEnabled: saved !== '', text: saved});
  // Undefined for an entry that cannot be sent, such as 0 or more than masterLimit, which disables
  // Update.
  const limitValue = limitValueOf(draft, masterLimit);
  const title = `Sharing voice with ${keepNumbersWhole(beneficiaryNameOf(beneficiary))}.`;

  return (
    <ZdsDrawer
      open
      aria-label={title}
      size={draft.isLimitEnabled ? 'large' : 'small'}
      showCloseSection
      onClose={onClose}>
      <DrawerBody
        choices={[
          {text: 'Update', disabled: !limitValue || isBusy, onPress: () => limitValue && onUpdate(limitValue)},
          {text: 'Remove number', onPress: onRemove},
        ]}>
        <ZdsText size="HeadingS">{title}</ZdsText>
        <MinuteLimit
          draft={draft}
          boundText={textOf(masterLimit)}
          hint="If no limits are set, beneficiaries can access all your shareable voice minutes."
          onChange={next => setDraft(next.isLimitEnabled ? next : {isLimitEnabled: false, text: saved})}
        />
      </DrawerBody>
    </ZdsDrawer>
  );
}

type DeactivateDrawerProps = QuestionProps & {
  limitRemainder?: number;
  hasActiveBeneficiaries: boolean;
  periodEnd: string;
};

export function VoiceShareDeactivateDrawer({
  limitRemainder,
  hasActiveBeneficiaries,
  periodEnd,
  ...props
}: DeactivateDrawerProps) {
  // Switching off removes the beneficiary, which takes an edit.
  const leavesNoEdit = limitRemainder === 0 || (limitRemainder === 1 && hasActiveBeneficiaries);
  // With 1 edit left, an active beneficiary uses it up on removal, so the monthly text shows. An
  // unknown remainder matches neither case and gets the five-minute text.
  const warning = leavesNoEdit
    ? `You’ve reached your 6-edit limit this month. If you’d like to resume sharing minutes with your contacts, you’ll be able to re-add them from ${periodEnd}`
    : 'You’ll need to wait 5 minutes before trying to turn on VoiceShare again. To resume sharing minutes with your contacts, you’ll need to re-add them.';
  const title = 'Do you want to stop sharing voice minutes?';
  return <QuestionDrawer {...props} title={title} warning={warning} answers={['Stop sharing', 'Cancel']} />;
}

export function VoiceShareStopSharingDrawer({
  beneficiary,
  ...props
}: QuestionProps & {beneficiary?: VoiceShareBeneficiary}) {
  const title = `Do you want to stop sharing voice with ${beneficiaryNameOf(beneficiary)}?`;
  return <QuestionDrawer {...props} title={title} answers={['Stop sharing', 'No']} />;
}
