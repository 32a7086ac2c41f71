import {useQuery} from '@tanstack/react-query';
import {parseNumber} from '@/core/format/numbers';
import {useGoBack} from '@/core/navigation/useGoBack';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {LimitForm} from '../components/LimitForm';
import {FailurePanel} from '../components/panels';
import {useContactsPermission} from '../logic/useDataShareHandlers';
import {useUpdateLimitLogic} from '../logic/useUpdateLimitLogic';
import {groupQueriesOf} from '../queries';
import type {DataShareBeneficiary} from '../records';
import {buttonTextOf} from '../refusals';
import {isUpdating, LAST_GIGA} from '../rules/limit';
import {explainSave} from './refusals';

type SelectedBeneficiaryProps = {
  owner: string;
  selectedBeneficiary: DataShareBeneficiary;
  /** Back to the manage screen after a failure; `wantsContact` asks for its phone book. */
  onLeave: (wantsContact: boolean) => void;
  onFinish: () => void;
  onRemove?: () => void;
};

const TEXTS = {
  sharingWith: 'Sharing data with  ',
  sharing: 'You’re sharing',
  sharingNothing: 'You’re not sharing any data.',
};

/** The editor of one beneficiary's limit, in the manage screen's sheet or on a page of its own. */
export function SelectedBeneficiary({
  owner,
  selectedBeneficiary,
  onLeave,
  onFinish,
  onRemove,
}: SelectedBeneficiaryProps) {
  // The manage screen has asked for them.
  const {data: subscriberDetails} = useQuery({...groupQueriesOf(owner).details, enabled: false});
  const goBack = useGoBack();
  const wholeGigabytes = Math.floor(parseNumber(subscriberDetails?.dataShareBalance));
  const logic = useUpdateLimitLogic(owner, selectedBeneficiary, {
    lastGiga: wholeGigabytes > 0 ? wholeGigabytes : LAST_GIGA,
    explain: explainSave(isUpdating(selectedBeneficiary)),
    onFinish,
  });
  useContactsPermission();

  const {failure} = logic;

  function leaveFailure(wantsContact: boolean) {
    logic.forgetFailure();
    onLeave(wantsContact);
  }

  function answerFailure() {
    if (failure?.buttonAction === 'retry') void logic.handleSubmit();
    else leaveFailure(failure?.buttonAction === 'add_contact');
  }

  return (
    <>
      <LimitForm logic={logic} texts={TEXTS} hasDivider onEdit={goBack} onRemove={onRemove} />
      {failure && (
        <ZolvaBottomSheet open aria-label={failure.title} showCloseButton={false} onDismiss={() => leaveFailure(false)}>
          <FailurePanel failure={failure} button={{text: buttonTextOf(failure), onPress: answerFailure}} />
        </ZolvaBottomSheet>
      )}
    </>
  );
}
