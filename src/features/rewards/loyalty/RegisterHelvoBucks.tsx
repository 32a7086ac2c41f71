/*
 * Walks through the registration: name, ID type, document number and email, and then the terms in
 * a web view. The current step is state of this component, while the answers belong to the parent
 * and are replaced as a whole with each answer. Nothing is sent before the terms are agreed to,
 * when the answers are turned into a registration and handed to the parent.
 */
import {useEffect, useState} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import type {LoyaltyRegistration} from '@/core/api/records/rewards';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {goBack, navigate} from '@/core/navigation/navigationRef';
import {useIsStillShown, useWhileShown} from '@/core/navigation/useGoBack';
import {settings} from '@/core/settings';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {hasFailed, pageErrorOf, type BalanceQuery} from './balance';
import {registrationOf, type Answers} from './registration';
import {EmailScreen, IdScreen, IdTypeScreen, NameSurnameScreen, PassportScreen} from './registrationSteps';

type Step = 'NameSurname' | 'IdType' | 'Id' | 'Passport' | 'Email';

const TITLE = 'Register for HelvoBucks';

/**
 * Going back from the email leads to the ID type, because either document question may have come
 * before it. The first step has no entry, so it falls back on itself.
 */
const stepBefore: Partial<Record<Step, Step>> = {
  IdType: 'NameSurname',
  Id: 'IdType',
  Passport: 'IdType',
  Email: 'IdType',
};

type RegisterProps = {
  msisdn: string;
  balance: BalanceQuery;
  answers: Answers;
  onAnswer: (answers: Answers) => void;
  isBusy: boolean;
  /** Gives nothing when nothing was sent. */
  onAgree: (registration: LoyaltyRegistration) => Promise<unknown>;
};

/** Asks one question at a time. Agreeing to the terms sends the answers. */
export function RegisterHelvoBucks({msisdn, balance, answers, onAnswer, isBusy, onAgree}: RegisterProps) {
  const isStillShown = useIsStillShown();
  const [step, setStep] = useState<Step>('NameSurname');

  useEffect(() => trackScreenView('Register-For-HelvoBucks'), []);

  // Merges into the answers of the current render, so two calls within one render would lose the
  // first. Without a next step the form stays put, which the email needs as it reports each change
  // of its text.
  function answer(given: Partial<Answers>, next = step) {
    onAnswer({...answers, ...given});
    setStep(next);
  }

  // Called from the terms page, which covers this screen, so that page is closed first and the
  // outcome is seen here. A result returns the form to its first question; without one the user
  // stays at the email and can agree again.
  const agree = useGuardedAction(async () => {
    if (!isStillShown()) goBack();
    if (await onAgree(registrationOf(answers))) setStep('NameSurname');
  });

  const openTerms = useWhileShown(() =>
    navigate('WebviewScreen', {
      title: TITLE,
      url: settings.LOYALTY_TERMS_URL,
      showButtom: true,
      value: msisdn,
      onPress: () => void agree(),
    }),
  );

  // Both kinds of number share one field, and idType tells them apart.
  const takeDocument = (documentNumber: string) => answer({documentNumber}, 'Email');

  return (
    <ZolvaSafeAreaView
      {...pageErrorOf(balance)}
      // Whoever could not be looked up may well be a member.
      pageTitle={hasFailed(balance) ? 'HelvoBucks' : TITLE}
      bottomSpacer={false}
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      navStackCloseButton={step !== 'NameSurname'}
      navStackCloseButtonPressed={() => setStep(stepBefore[step] ?? step)}>
      {step === 'NameSurname' && (
        <NameSurnameScreen nameSurname={answers.fullName} onContinue={fullName => answer({fullName}, 'IdType')} />
      )}
      {step === 'IdType' && (
        <IdTypeScreen onSelectIdType={idType => answer({idType}, idType === 'RSA ID' ? 'Id' : 'Passport')} />
      )}
      {step === 'Id' && <IdScreen onContinue={takeDocument} />}
      {step === 'Passport' && <PassportScreen onContinue={takeDocument} />}
      {step === 'Email' && (
        <EmailScreen
          email={answers.email}
          setEmail={email => answer({email})}
          isLoading={isBusy}
          onContinue={openTerms}
        />
      )}
    </ZolvaSafeAreaView>
  );
}
