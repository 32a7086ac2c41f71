import {useState} from 'react';
import {useChange} from '@/core/changes/useChange';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useCloseWhenShown} from '@/core/navigation/useGoBack';
import {QuestionStep} from '@/design-system/QuestionStep';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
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
  const {run, isBusy, ending, close} = useChange(deregisterFromSupport, {ownLoader: true, ownEnding: 'done'});
  const closeWhenShown = useCloseWhenShown();
  const hasReason = reason.length >= MIN_LENGTH;

  async function deregister() {
    const how = await run({msisdn, request: {contactMethod: disabilityDetails?.contactMethod.join('|'), reason}});
    if (how?.isTold && how.kind !== 'refused') (onStatus ?? closeWhenShown)();
  }

  function finish() {
    close();
    closeWhenShown();
  }

  return (
    <>
      <QuestionStep
        heading="Please provide a reason for deregistering."
        field={{
          'aria-label': 'Reason',
          placeholder: ' ',
          minLength: MIN_LENGTH,
          maxLength: 160,
          required: true,
        }}
        answer={reason}
        canContinue={hasReason}
        buttonText="Deregister"
        isBusy={isBusy}
        onChange={setReason}
        onContinue={deregister}
      />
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
