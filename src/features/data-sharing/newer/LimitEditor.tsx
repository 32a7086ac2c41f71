import {useState} from 'react';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {LimitForm} from '../components/LimitForm';
import {FailurePanel, QuestionPanel, removalQuestion} from '../components/panels';
import {SHEET_DELAY} from '../logic/useDataShareHandlers';
import {useUpdateLimitLogic} from '../logic/useUpdateLimitLogic';
import type {DataShareBeneficiary} from '../records';
import {buttonTextOf, explainRefusal} from '../refusals';
import {LAST_GIGA} from '../rules/limit';

type LimitEditorProps = {
  owner: string;
  selectedBeneficiary: DataShareBeneficiary;
  /** In gigabytes. */
  shareableBalance: number;
  onClose: () => void;
  onFinish: () => void;
  onRemove?: () => void;
  /** Follows `onClose` when the user wants to choose another contact. */
  onAddContact?: () => void;
};

const TEXTS = {
  sharingWith: 'Sharing data with ',
  sharing: "You're sharing",
  sharingNothing: "You're not sharing any data.",
};

const TEST_IDS = {submit: 'update-limit-submit-btn', remove: 'update-limit-open-remove-modal'};

/** The editor of one beneficiary's limit, in the manage screen's sheet or on a page of its own. */
export function LimitEditor(props: LimitEditorProps) {
  const {owner, selectedBeneficiary, shareableBalance, onClose, onRemove, onAddContact} = props;
  const [asksToRemove, setAsksToRemove] = useState(false);
  const logic = useUpdateLimitLogic(owner, selectedBeneficiary, {
    lastGiga: shareableBalance > 0 ? Math.floor(shareableBalance) : LAST_GIGA,
    explain: explainRefusal,
    onFinish: props.onFinish,
  });
  const {failure} = logic;

  const question = removalQuestion('Do you want to stop sharing data with', selectedBeneficiary.beneficiaryMsisdn);

  function closeSheet() {
    logic.forgetFailure();
    setAsksToRemove(false);
  }

  function answerFailure() {
    if (failure?.buttonAction === 'retry') return void logic.handleSubmit();
    closeSheet();
    onClose();
    if (failure?.buttonAction === 'add_contact' && onAddContact) setTimeout(onAddContact, SHEET_DELAY);
  }

  function confirmRemoval() {
    closeSheet();
    onRemove?.();
  }

  return (
    <>
      <LimitForm
        logic={logic}
        texts={TEXTS}
        testIDs={TEST_IDS}
        onEdit={onClose}
        onRemove={onRemove && (() => setAsksToRemove(true))}
      />
      <ZolvaBottomSheet
        open={Boolean(failure) || asksToRemove}
        aria-label={failure?.title ?? question}
        showCloseButton={false}
        onDismiss={logic.isUnconfirmed ? answerFailure : closeSheet}>
        {failure ? (
          <FailurePanel
            failure={failure}
            button={{text: buttonTextOf(failure), testID: 'update-limit-error-btn', onPress: answerFailure}}
          />
        ) : (
          <QuestionPanel
            question={question}
            yes={{testID: 'update-limit-confirm-yes', onPress: confirmRemoval}}
            no={{testID: 'update-limit-confirm-no', onPress: closeSheet}}
          />
        )}
      </ZolvaBottomSheet>
    </>
  );
}
