import {useState} from 'react';
import {deRegisterDisability} from '@/core/api/profile';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useGoBack, useIsStillShown} from '@/core/navigation/useGoBack';
import {queryClient} from '@/core/query/queryClient';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {showNotice, wasTaken} from '../notices';
import type {DisabilityDetails} from './contactMethod';
import {disabilityKey} from './useDisability';

const MIN_LENGTH = 3;
const DONE = 'You have deregistered your disability.';
const FAILED = 'You could not be deregistered at this time.';

export function DeregisterForm({disabilityDetails}: {disabilityDetails?: DisabilityDetails}) {
  const msisdn = useDefaultMsisdn();
  const [reason, setReason] = useState('');
  const [view, setView] = useState<'status' | 'sending' | 'deregisterSuccess' | 'deregisterFail'>('status');
  const goBack = useGoBack();
  const isStillShown = useIsStillShown();

  const deregister = useGuardedAction(async () => {
    if (view !== 'status' || reason.length < MIN_LENGTH) return;
    setView('sending');
    const contactMethod = disabilityDetails?.contactMethod.join('|');
    const isDone = msisdn !== '' && (await wasTaken(deRegisterDisability(msisdn, {contactMethod, reason})));
    // Also after a failure: only the answer may have been lost.
    void queryClient.invalidateQueries({queryKey: disabilityKey(msisdn), refetchType: 'none'});
    if (isStillShown()) return setView(isDone ? 'deregisterSuccess' : 'deregisterFail');
    setView('status');
    showNotice(isDone ? DONE : FAILED);
  });

  function finish() {
    void queryClient.refetchQueries({queryKey: disabilityKey(msisdn)});
    goBack();
  }

  return (
    <>
      <FormStep
        button={{
          text: 'Deregister',
          disabled: reason.length < MIN_LENGTH,
          showLoader: view === 'sending',
          onPress: deregister,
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
        onBottomButtonPress={() => setView('status')}
      />
    </>
  );
}
