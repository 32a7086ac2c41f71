import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaBottomSheet, type ZolvaBottomSheetProps} from '@/design-system/ZolvaBottomSheet';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {DefaultNumberChange} from './useDefaultNumberChange';

type DefaultNumberSheetProps = {
  change: DefaultNumberChange;
  onConfirm: () => void;
  onClose: () => void;
  /** "Done" after the number has changed. */
  onDone: () => void;
};

export function DefaultNumberSheet({change: {number, step}, onConfirm, onClose, onDone}: DefaultNumberSheetProps) {
  const question: ZolvaBottomSheetProps = {
    contentIcon: 'question',
    title: 'Do you want to make this your default number?',
    children: <Consequence msisdn={number.msisdn} />,
    bottomButtonText: 'Set default',
    onBottomButtonPress: onConfirm,
    bottomButtonTextSecondary: 'Cancel',
    bottomButtonTextSecondaryPress: onClose,
  };
  const faces: Record<typeof step, ZolvaBottomSheetProps> = {
    asking: question,
    sending: {...question, loadingIndicator: true},
    changed: {
      contentIcon: 'success',
      title: 'Your default number has been updated.',
      bottomButtonText: 'Done',
      onBottomButtonPress: onDone,
    },
    failed: {
      contentIcon: 'error',
      title: 'There seems to be a technical error.',
      subTitle: 'Please try set your default number later.',
      bottomButtonText: 'Done',
      onBottomButtonPress: onClose,
    },
  };

  return <ZolvaBottomSheet open dismissible={false} showCloseButton={false} {...faces[step]} />;
}

function Consequence({msisdn}: {msisdn: string}) {
  return (
    <ZolvaText customSize={16}>
      By making <FormatText styles={['bold']}>{formatPhoneNumberWithSpacing(msisdn)}</FormatText>
      {" your default, you'll see relevant details and balances for this number in your dashboard and applets."}
    </ZolvaText>
  );
}
