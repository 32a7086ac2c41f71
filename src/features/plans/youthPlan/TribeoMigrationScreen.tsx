import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {tribeoMigrationRegistration} from '@/core/api/subscription';
import {withoutBlanks} from '@/core/format/values';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useOrder} from '@/core/interaction/useOrder';
import {log} from '@/core/log';
import {returnTo} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack, useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {reloadAfterChange} from '../change/reloadAfterChange';
import {PlanSheet, type SheetContent} from '../components/PlanSheet';
import {QuestionStep, StepPage} from '../components/QuestionStep';
import {reloadPlanDetails} from '../queries';
import {checkAnswer} from '../questions';
import {ADULT_AGE, getAgeForIdNumber, OLDEST_AGE, outcomeOf, youthQuestions} from './rules';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    TribeoMigration: {selectedMsisdn?: string};
  }
}

const GUARDIAN_QUESTION: SheetContent = {
  icon: 'question',
  title: 'Since you’re under 18, do you have permission from a parent or guardian to register?',
  btnTxt: 'Yes',
};

const GUARDIAN_NEEDED: SheetContent = {
  icon: 'error',
  title: "Since you're under 18, you need permission from your guardian to register for Tribeo",
  btnTxt: 'Done',
};

const SENDING: SheetContent = {icon: 'question', btnTxt: 'Done'};

const NO_ANSWERS = {firstName: '', lastName: '', emailId: '', idNumber: ''};

/** Step 0 is the introduction. `refusal` holds from "Continue" until the text is edited. */
type Current = {step: number; text: string; refusal?: string};

export function TribeoMigration({route}: ScreenProps<'TribeoMigration'>) {
  const [msisdn] = useManagedMsisdn(route.params?.selectedMsisdn);
  const [{step, text, refusal}, setCurrent] = useState<Current>({step: 0, text: ''});
  const [answers, setAnswers] = useState(NO_ANSWERS);
  const [isAskingGuardian, setAskingGuardian] = useState(false);
  const [lacksConsent, setLacksConsent] = useState(false);
  const [result, setResult] = useState<SheetContent>();
  const leave = useGoBack();
  const showPlan = useWhileShown(() => returnTo('ProductsStack', 'ProductsScreen'));
  const question = youthQuestions[step - 1];

  const show = (target: number) => setCurrent({step: target, text: ''});

  const register = useOrder(async (all: typeof NO_ANSWERS) => {
    show(0);
    setResult(SENDING);
    const registration = {...all, idNumber: withoutBlanks(all.idNumber), msisdn};
    const reply = await tribeoMigrationRegistration(msisdn, {
      ...registration,
      consentType: 'Yes',
      propositionName: 'YOUTH_P2',
    }).catch(error => {
      log.warn('tribeoMigrationRegistration error:', error);
      return null;
    });
    setResult(outcomeOf(reply));
    // Whatever the answer: one that was lost may hide a change.
    reloadAfterChange(msisdn);
  });

  function checkAge() {
    const {age, isError, errorMessage} = getAgeForIdNumber(withoutBlanks(text));
    if (isError || age > OLDEST_AGE) setCurrent({step, text, refusal: errorMessage || 'You’re over 25 years old'});
    else if (age >= ADULT_AGE) show(step + 1);
    else setAskingGuardian(true);
  }

  function goOn() {
    if (!question) return;
    const all = {...answers, [question.field]: text};
    setAnswers(all);
    if (question.field === 'emailId') void register(all);
    else if (question.field === 'idNumber') checkAge();
    else show(step + 1);
  }

  function answerGuardian() {
    setAskingGuardian(false);
    if (lacksConsent) leave();
    else show(step + 1);
  }

  function finish() {
    setResult(undefined);
    reloadPlanDetails(msisdn);
    // The screen below offers changes from the plan that the number has just left.
    if (result?.icon === 'success') showPlan();
    else leave();
  }

  const verdict = question && !refusal ? checkAnswer(question, text) : {canContinue: false, error: refusal};

  return (
    <>
      {question ? (
        <QuestionStep
          question={question}
          answer={text}
          verdict={verdict}
          hasClearIcon
          followsFocus
          isCovered={isAskingGuardian}
          onChange={typed => setCurrent({step, text: typed})}
          onContinue={goOn}
          onBack={() => show(step - 1)}
          onClose={leave}>
          {question.field === 'idNumber' && !!verdict.error && <OtherPlansNote />}
        </QuestionStep>
      ) : (
        <StepPage
          title="Do you want to switch to the Tribeo plan?"
          footer={<ZolvaButton align="center" text="Register for Tribeo" onPress={() => show(1)} />}
          onBack={leave}
          onClose={leave}>
          <ZolvaText customSize={16}>
            To confirm you're under the age of 25 please register using your South African ID number and eMail address.
          </ZolvaText>
        </StepPage>
      )}
      {isAskingGuardian && (
        <PlanSheet
          content={lacksConsent ? GUARDIAN_NEEDED : GUARDIAN_QUESTION}
          secondButton={lacksConsent ? undefined : {text: 'No', onPress: () => setLacksConsent(true)}}
          onPress={answerGuardian}
          onDismiss={() => setAskingGuardian(false)}
        />
      )}
      <PlanSheet content={result} isBusy={result === SENDING} onPress={finish} onDismiss={finish} />
    </>
  );
}

function OtherPlansNote() {
  return (
    <View style={styles.note}>
      <ZolvaIcon icon="Info" customSize={24} />
      <ZolvaText size="small">
        You can still get great rates and discounts on a{'\n'}price plan that suits you.
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({note: {flexDirection: 'row', alignItems: 'center', gap: 8}});
