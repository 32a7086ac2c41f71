import {useState} from 'react';
import {useGoBack} from '@/core/navigation/useGoBack';
import {queryClient} from '@/core/query/queryClient';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import type {DisabilityDetails} from './contactMethod';
import {DONE, FAILED, useDeregisterDisability} from './useDeregisterDisability';
import {disabilityKey} from './useDisability';

const MIN_LENGTH = 3;

export function DeregisterForm({disabilityDetails}: {disabilityDetails?: DisabilityDetails}) {
  const {msisdn, view, deregister, dismissFailure} = useDeregisterDisability();
  const [reason, setReason] = useState('');
  const goBack = useGoBack();
  const hasReason = reason.length >= MIN_LENGTH;

  function finish() {
    void queryClient.refetchQueries({queryKey: disabilityKey(msisdn)});
    goBack();
  }

  return (
    <>
      <FormStep
        button={{
          text: 'Deregister',
          disabled: !hasReason,
          showLoader: view === 'sending',
          onPress: () => hasReason && deregister({contactMethod: disabilityDetails?.contactMethod.join('|'), reason}),
        }}>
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
        open={view === 'deregisterSuccess'}
        dismissible={false}
        showCloseButton={false}
        contentIcon="success"
        title={DONE}
        subTitle="You can register again if required."
        bottomButtonText="Done"
        onBottomButtonPress={finish}
      />
      <ZolvaBottomSheet
        open={view === 'deregisterFail'}
        dismissible={false}
        showCloseButton={false}
        contentIcon="error"
        title={FAILED}
        subTitle="Please try again later."
        bottomButtonText="Done"
        onBottomButtonPress={dismissFailure}
      />
    </>
  );
}
