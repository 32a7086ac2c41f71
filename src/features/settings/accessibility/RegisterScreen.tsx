import {useState} from 'react';
import {registerDisability} from '@/core/api/profile';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {queryClient} from '@/core/query/queryClient';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {showNotice, wasTaken} from '../notices';
import {CellphoneScreen} from './CellphoneScreen';
import {contactMethodOf, type ContactChoice} from './contactMethod';
import {ContactMethodScreen} from './ContactMethodScreen';
import {EmailScreen} from './EmailScreen';
import {LandingScreen} from './LandingScreen';
import {TermsStep} from './TermsStep';
import {disabilityKey, type DisabilityStep} from './useDisability';

export type RegisterScreenProps = {
  screen: DisabilityStep;
  setScreen: (step: DisabilityStep) => void;
  /** Reloads the status. */
  refetch: () => Promise<unknown>;
};

const DONE = 'Registration complete.';
const FAILED = 'You could not be registered at this time.';

/** The registration's steps. It stays mounted between them, and so keeps what was typed. */
export function RegisterScreen({screen, setScreen, refetch}: RegisterScreenProps) {
  const msisdn = useDefaultMsisdn();
  const [cellphoneNumber, setCellphoneNumber] = useState('');
  const [email, setEmail] = useState('');
  const [contactMethod, setContactMethod] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const isStillShown = useIsStillShown();

  function chooseMethod(choice: ContactChoice) {
    setContactMethod(contactMethodOf(choice, email, formatSouthAfricanPhoneNumber(cellphoneNumber)));
    setScreen('TermsAndConditions');
  }

  const register = useGuardedAction(async () => {
    if (screen !== 'TermsAndConditions') return;
    setIsLoading(true);
    const isDone = await wasTaken(registerDisability(msisdn, {contactMethod}));
    // For the next visit, should the user leave before "Done" or only the answer have been lost.
    void queryClient.invalidateQueries({queryKey: disabilityKey(msisdn), refetchType: 'none'});
    setIsLoading(false);
    if (isStillShown()) setScreen(isDone ? 'RegisterSuccess' : 'RegisterFailure');
    else showNotice(isDone ? DONE : FAILED);
  });

  const finish = useGuardedAction(async () => {
    setIsLoading(true);
    await refetch();
    setIsLoading(false);
    setScreen('Registered');
  });

  return (
    <>
      {screen === 'Landing' && <LandingScreen onContinue={() => setScreen('Cellphone')} />}
      {screen === 'Cellphone' && (
        <CellphoneScreen
          cellphoneNumber={cellphoneNumber}
          setCellphoneNumber={setCellphoneNumber}
          onContinue={() => setScreen('Email')}
        />
      )}
      {screen === 'Email' && (
        <EmailScreen email={email} setEmail={setEmail} onContinue={() => setScreen('ContactMethod')} />
      )}
      {screen === 'ContactMethod' && <ContactMethodScreen onSelectContactMethod={chooseMethod} />}
      {screen === 'TermsAndConditions' && <TermsStep isLoading={isLoading} onAccept={register} />}
      <ZolvaBottomSheet
        open={screen === 'RegisterSuccess'}
        dismissible={false}
        showCloseButton={false}
        loadingIndicator={isLoading}
        contentIcon="success"
        title={DONE}
        subTitle="You have registered your disability status with Orvane."
        bottomButtonText="Done"
        onBottomButtonPress={finish}
      />
      <ZolvaBottomSheet
        open={screen === 'RegisterFailure'}
        showCloseButton={false}
        contentIcon="error"
        title={FAILED}
        subTitle="Please try again later."
        bottomButtonText="Try Again"
        onBottomButtonPress={() => setScreen('Landing')}
        // The button dismisses the sheet too, a moment after it has moved on.
        onDismiss={() => screen === 'RegisterFailure' && setScreen('')}
      />
    </>
  );
}
