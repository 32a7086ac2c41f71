import {parseNumber} from '@/core/format/numbers';
import {useGoBack} from '@/core/navigation/useGoBack';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {LimitForm} from '../components/LimitForm';
import {FailurePanel} from '../components/panels';
import {isUpdating, LAST_GIGA} from '../records/limit';
import {renewGroupsOf} from '../records/queries';
import type {DataShareBeneficiary} from '../records/records';
import {useUpdateLimitLogic} from '../records/useUpdateLimitLogic';
import {useContactsPermission} from '../records/useDataShareHandlers';
import {explainSave} from './failures';
import {useDataShareQueries} from './queries';
import {carriedOut, useDatashareApi, type DataShareCallError} from './useDatashareApi';

type SelectedBeneficiaryProps = {
  owner: string;
  selectedBeneficiary: DataShareBeneficiary;
  /** Back to the manage screen, after a save or a failure; `wantsContact` asks for its phone book. */
  onLeave: (wantsContact: boolean) => void;
  onRemove?: () => void;
};

const TEXTS = {
  sharingWith: 'Sharing data with  ',
  sharing: 'You’re sharing',
  sharingNothing: 'You’re not sharing any data.',
};

/** The editor of one beneficiary's limit, in the manage screen's sheet or on a page of its own. */
export function SelectedBeneficiary({owner, selectedBeneficiary, onLeave, onRemove}: SelectedBeneficiaryProps) {
  const {subscriberDetails} = useDataShareQueries(owner);
  const goBack = useGoBack();
  const wholeGigabytes = Math.floor(parseNumber(subscriberDetails?.dataShareBalance));
  const logic = useUpdateLimitLogic(owner, selectedBeneficiary, {
    api: useDatashareApi(),
    lastGiga: wholeGigabytes > 0 ? wholeGigabytes : LAST_GIGA,
    complete: (request, numbers) => carriedOut(request).then(() => renewGroupsOf(...numbers)),
    explain: error => explainSave(error as DataShareCallError, isUpdating(selectedBeneficiary)),
    onSuccess: () => onLeave(false),
  });
  useContactsPermission();

  function leaveFailure(wantsContact: boolean) {
    logic.forgetFailure();
    onLeave(wantsContact);
  }

  return (
    <>
      <LimitForm logic={logic} texts={TEXTS} hasDivider onEdit={goBack} onRemove={onRemove} />
      {logic.failure && (
        <ZolvaBottomSheet open showCloseButton={false} onDismiss={() => leaveFailure(false)}>
          <FailurePanel failure={logic.failure} button={{text: 'Add contact', onPress: () => leaveFailure(true)}} />
        </ZolvaBottomSheet>
      )}
    </>
  );
}
