import {useState} from 'react';
import {useChange} from '@/core/changes/useChange';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {isPressMeant} from '@/core/interaction/movement';
import {useCloseWhenShown} from '@/core/navigation/useGoBack';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {deregisterFromSupport} from '../changes';
import type {DisabilityDetails} from './contactMethod';

const MIN_LENGTH = 3;

type DeregisterFormProps = {
  disabilityDetails?: DisabilityDetails;
  /** Leads back to the status, which tells what became of it. Without it the page closes. */
  onStatus?: () => void;
};

export function DeregisterForm({disabilityDetails, onStatus}: DeregisterFormProps) {
  const msisdn = useDefaultMsisdn();
  const [reason, setReason] = useState('');
  const {run, isBusy, ending, close} = useChange(deregisterFromSupport, {ownLoader: true, ownSuccess: true});
  const closeWhenShown = useCloseWhenShown();
  const hasReason = reason.length >= MIN_LENGTH;

  async function deregister() {
    if (!hasReason) return;
    const how = await run({msisdn, request: {contactMethod: disabilityDetails?.contactMethod.join('|'), reason}});
    if (how?.isTold && how.kind !== 'refused') (onStatus ?? closeWhenShown)();
  }

  function finish() {
    // The sheet often rises under an impatient finger, which must not take the outcome away unread.
    if (!isPressMeant()) return;
    close();
    closeWhenShown();
  }

  return (
    <>
      <FormStep button={{text: 'Deregister', disabled: !hasReason, showLoader: isBusy, onPress: deregister}}>
        <ZolvaHeading>Please provide a reason for deregistering.</ZolvaHeading>
        <ZolvaInput
          aria-label="Reason"
          placeholder=" "
          value={reason}
          minLength={MIN_LENGTH}
          maxLength={160}
          required
          showRequired={false}
          autoFocus
          onChangeText={setReason}
          onRightIconPress={() => setReason('')}
        />
      </FormStep>
      <ZolvaBottomSheet
        open={ending !== undefined}
        dismissible={false}
        showCloseButton={false}
        contentIcon="success"
        title={ending?.words?.title}
        subTitle={ending?.words?.description}
        bottomButtonText="Done"
        onBottomButtonPress={finish}
      />
    </>
  );
}
