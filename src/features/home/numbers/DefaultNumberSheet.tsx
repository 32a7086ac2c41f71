import type {LinkedNumberSummary} from '@/core/api/records/user';
import type {Ending} from '@/core/changes/change';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaText} from '@/design-system/ZolvaText';

type DefaultNumberSheetProps = {
  /** The number that the user is asked about. */
  number?: LinkedNumberSummary;
  isBusy: boolean;
  /** How the change ended, until "Done". */
  ending?: Ending;
  onConfirm: (number: LinkedNumberSummary) => void;
  onCancel: () => void;
  onDone: () => void;
};

export function DefaultNumberSheet({number, isBusy, ending, onConfirm, onCancel, onDone}: DefaultNumberSheetProps) {
  const frame = {open: true, dismissible: false, showCloseButton: false};
  if (ending?.words) {
    const {icon, title, description} = ending.words;
    return (
      <ZolvaBottomSheet
        {...frame}
        contentIcon={getContentIconFromString(icon)}
        title={title}
        subTitle={description}
        bottomButtonText="Done"
        onBottomButtonPress={onDone}
      />
    );
  }
  if (!number) return null;
  return (
    <ZolvaBottomSheet
      {...frame}
      contentIcon="question"
      title="Do you want to make this your default number?"
      loadingIndicator={isBusy}
      bottomButtonText="Set default"
      onBottomButtonPress={() => onConfirm(number)}
      bottomButtonTextSecondary="Cancel"
      bottomButtonTextSecondaryPress={onCancel}>
      <ZolvaText customSize={16}>
        By making <FormatText styles={['bold']}>{formatPhoneNumberWithSpacing(number.msisdn)}</FormatText>
        {" your default, you'll see relevant details and balances for this number in your dashboard and applets."}
      </ZolvaText>
    </ZolvaBottomSheet>
  );
}
