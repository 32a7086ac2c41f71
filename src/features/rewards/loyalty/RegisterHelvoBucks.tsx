import {useEffect, useState} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {registerHelvoBucks} from '@/core/api/profile';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {goBack, navigate} from '@/core/navigation/navigationRef';
import {useIsStillShown, useWhileShown} from '@/core/navigation/useGoBack';
import {settings} from '@/core/settings';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {reloadDashboard} from '@/features/buy';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {tellElsewhere, type Result} from '../results';
import {isDone, pageErrorOf, type BalanceQuery} from './balance';
import {registrationOf, type Answers} from './registration';
import {EmailScreen, IdScreen, IdTypeScreen, NameSurnameScreen, PassportScreen} from './registrationSteps';

type Step = 'NameSurname' | 'IdType' | 'Id' | 'Passport' | 'Email' | 'RegisterSuccess' | 'RegisterFailure';

const TITLE = 'Register for HelvoBucks';

const REGISTERED: Result = {
  contentIcon: 'success',
  title: 'You’ve registered for HelvoBucks.',
  subTitle: 'Welcome to HelvoBucks! Use your rewards to buy bundles and claim amazing discounts.',
};

const NOT_REGISTERED: Result = {
  contentIcon: 'error',
  title: 'You can’t register for HelvoBucks at this time.',
  subTitle: 'Please try again later.',
};

const stepBefore: Partial<Record<Step, Step>> = {
  IdType: 'NameSurname',
  Id: 'IdType',
  Passport: 'IdType',
  Email: 'IdType',
};

/** Registers a number, one question at a time. Agreeing to the terms sends the answers. */
export function RegisterHelvoBucks({msisdn, balance}: {msisdn: string; balance: BalanceQuery}) {
  const isStillShown = useIsStillShown();
  const [step, setStep] = useState<Step>('NameSurname');
  const [answers, setAnswers] = useState<Answers>({fullName: '', documentNumber: '', email: ''});
  const [isBusy, setIsBusy] = useState(false);

  useEffect(() => trackScreenView('Register-For-HelvoBucks'), []);

  function answer(given: Partial<Answers>, next = step) {
    setAnswers(before => ({...before, ...given}));
    setStep(next);
  }

  const agree = useGuardedAction(async () => {
    if (!isStillShown()) goBack();
    setIsBusy(true);
    const isRegistered = await isDone(registerHelvoBucks(msisdn, registrationOf(answers)));
    setIsBusy(false);
    if (isStillShown()) return setStep(isRegistered ? 'RegisterSuccess' : 'RegisterFailure');
    reloadDashboard();
    tellElsewhere(isRegistered ? REGISTERED : NOT_REGISTERED);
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

  const takeDocument = (documentNumber: string) => answer({documentNumber}, 'Email');

  return (
    <ZolvaSafeAreaView
      {...pageErrorOf(balance)}
      pageTitle={TITLE}
      bottomSpacer={false}
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      navStackCloseButton={step !== 'NameSurname'}
      navStackCloseButtonPressed={() => !isBusy && setStep(stepBefore[step] ?? step)}>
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
      <ZolvaBottomSheet
        {...REGISTERED}
        open={step === 'RegisterSuccess'}
        dismissible={false}
        showCloseButton={false}
        bottomButtonText="Done"
        onBottomButtonPress={reloadDashboard}
      />
      <ZolvaBottomSheet
        {...NOT_REGISTERED}
        open={step === 'RegisterFailure'}
        showCloseButton={false}
        bottomButtonText="Done"
        onDismiss={() => setStep('NameSurname')}
      />
    </ZolvaSafeAreaView>
  );
}
