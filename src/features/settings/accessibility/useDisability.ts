import {useState} from 'react';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';

export const WIZARD_STEPS = ['Landing', 'Cellphone', 'Email', 'ContactMethod', 'TermsAndConditions'] as const;

/** "Registered" is the status, also that of whoever is not. */
export type DisabilityStep = (typeof WIZARD_STEPS)[number] | 'Registered' | 'Deregister';

/** -1 outside the wizard's pages. */
export const placeInWizard = (step: DisabilityStep) => WIZARD_STEPS.findIndex(name => name === step);

export const disabilityKey = (msisdn: string) => [`getDisability${msisdn}`];

const NOTHING_TYPED = {cellphoneNumber: '', email: ''};

/** The number that the accessibility calls are made for, the step on show, and what was typed to register. */
export function useDisability() {
  const [screen, setStep] = useState<DisabilityStep>('Registered');
  const [typed, setTyped] = useState(NOTHING_TYPED);

  function setScreen(step: DisabilityStep) {
    setStep(step);
    if (step === 'Deregister') setTyped(NOTHING_TYPED);
  }

  return {msisdn: useDefaultMsisdn(), screen, setScreen, typed, setTyped};
}
