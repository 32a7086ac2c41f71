import {useState} from 'react';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {LimitForm} from '../components/LimitForm';
import {FailurePanel, Question, removalQuestion} from '../components/panels';
import type {Failure} from '../records/changes';
import {LAST_GIGA} from '../records/limit';
import {invalidateAllGroups} from '../records/queries';
import type {DataShareBeneficiary} from '../records/records';
import {useUpdateLimitLogic} from '../records/useUpdateLimitLogic';
import {SHEET_DELAY} from '../records/useDataShareHandlers';
import {buttonTextOf} from './errorMessages';
import type {DataShareError} from './errors';
import {useDataShareApi} from './useDataShareApi';

type LimitEditorProps = {
  owner: string;
  selectedBeneficiary: DataShareBeneficiary;
  /** In gigabytes. */
  shareableBalance: number;
  onClose: () => void;
  onSuccess: () => void;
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

function explain(error: unknown): Failure {
  const {title, message, buttonAction} = error as Partial<DataShareError>;
  return {title: title || 'Error', description: message || 'An error occurred.', buttonAction};
}

/** The editor of one beneficiary's limit, in the manage screen's sheet or on a page of its own. */
export function LimitEditor(props: LimitEditorProps) {
  const {owner, selectedBeneficiary, shareableBalance, onClose, onRemove, onAddContact} = props;
  const [asksToRemove, setAsksToRemove] = useState(false);
  const logic = useUpdateLimitLogic(owner, selectedBeneficiary, {
    api: useDataShareApi(),
    lastGiga: shareableBalance > 0 ? Math.floor(shareableBalance) : LAST_GIGA,
    complete: request => request.then(invalidateAllGroups),
    explain,
    onSuccess: props.onSuccess,
  });
  const {failure} = logic;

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
      <ZolvaBottomSheet open={Boolean(failure) || asksToRemove} showCloseButton={false} onDismiss={closeSheet}>
        {failure ? (
          <FailurePanel
            failure={failure}
            button={{text: buttonTextOf(failure), testID: 'update-limit-error-btn', onPress: answerFailure}}
          />
        ) : (
          <Question
            question={removalQuestion('Do you want to stop sharing data with', selectedBeneficiary.beneficiaryMsisdn)}
            yes={{testID: 'update-limit-confirm-yes', onPress: confirmRemoval}}
            no={{testID: 'update-limit-confirm-no', onPress: closeSheet}}
          />
        )}
      </ZolvaBottomSheet>
    </>
  );
}
