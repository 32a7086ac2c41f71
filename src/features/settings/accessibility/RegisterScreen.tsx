import {useState} from 'react';
import {useChange} from '@/core/changes/useChange';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {showResult} from '@/core/stores/overlay';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {registerForSupport} from '../changes';
import {CellphoneScreen} from './CellphoneScreen';
import {contactMethodOf, type ContactChoice} from './contactMethod';
import {ContactMethodScreen} from './ContactMethodScreen';
import {EmailScreen} from './EmailScreen';
import {LandingScreen} from './LandingScreen';
import {TermsStep} from './TermsStep';
import type {useDisability} from './useDisability';

export type RegisterScreenProps = Omit<ReturnType<typeof useDisability>, 'msisdn'>;

/** The registration's steps. */
export function RegisterScreen({screen, setScreen, typed, setTyped}: RegisterScreenProps) {
  const msisdn = useDefaultMsisdn();
  const {cellphoneNumber, email} = typed;
  const [contactMethod, setContactMethod] = useState('');
  const {run, isBusy, ending, close} = useChange(registerForSupport, {ownLoader: true, ownEnding: true});

  function chooseMethod(choice: ContactChoice) {
    setContactMethod(contactMethodOf(choice, email, formatSouthAfricanPhoneNumber(cellphoneNumber)));
    setScreen('TermsAndConditions');
  }

  async function register() {
    const how = await run({msisdn, request: {contactMethod}});
    if (how?.kind === 'unconfirmed' && !how.isTold) showResult(how.words);
    // The status tells what became of it, also to whoever comes back to this page.
    if (how?.kind === 'unconfirmed' || (how?.kind === 'done' && how.isTold)) setScreen('Registered');
  }

  return (
    <>
      {screen === 'Landing' && <LandingScreen onContinue={() => setScreen('Cellphone')} />}
      {screen === 'Cellphone' && (
        <CellphoneScreen
          cellphoneNumber={cellphoneNumber}
          setCellphoneNumber={text => setTyped({...typed, cellphoneNumber: text})}
          onContinue={() => setScreen('Email')}
        />
      )}
      {screen === 'Email' && (
        <EmailScreen
          email={email}
          setEmail={text => setTyped({...typed, email: text})}
          onContinue={() => setScreen('ContactMethod')}
        />
      )}
      {screen === 'ContactMethod' && <ContactMethodScreen onSelectContactMethod={chooseMethod} />}
      {screen === 'TermsAndConditions' && <TermsStep isLoading={isBusy} onAccept={register} />}
      <ZolvaBottomSheet
        open={ending?.kind === 'done'}
        dismissible={false}
        showCloseButton={false}
        contentIcon="success"
        title={ending?.words?.title}
        subTitle={ending?.words?.description}
        bottomButtonText="Done"
        onBottomButtonPress={() => setScreen('Registered')}
      />
      <ZolvaBottomSheet
        open={ending?.kind === 'refused'}
        showCloseButton={false}
        contentIcon="error"
        title={ending?.words?.title}
        subTitle={ending?.words?.description}
        bottomButtonText="Try Again"
        onBottomButtonPress={() => setScreen('Landing')}
        onDismiss={close}
      />
    </>
  );
}
