import {useState} from 'react';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';

export const WIZARD_STEPS = ['Landing', 'Cellphone', 'Email', 'ContactMethod', 'TermsAndConditions'] as const;

/** "Registered" is the status, also that of whoever is not. */
export type DisabilityStep = (typeof WIZARD_STEPS)[number] | 'Registered' | 'Deregister';

/** -1 outside the wizard's pages. */
export const placeInWizard = (step: DisabilityStep) => WIZARD_STEPS.findIndex(name => name === step);

export const disabilityKey = (msisdn: string) => [`getDisability${msisdn}`];

/** The number that the accessibility calls are made for, and the step on show. */
export function useDisability() {
  const [screen, setScreen] = useState<DisabilityStep>('Registered');
  return {msisdn: useDefaultMsisdn(), screen, setScreen};
}
