import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useLinkedNumber} from '@/core/account/useLinkedNumber';
import {useChange} from '@/core/changes/useChange';
import {isNotSent} from '@/core/changes/verdicts';
import {withoutBlanks} from '@/core/format/values';
import {useDefaultMsisdn, useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {returnTo} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown, useGoBack} from '@/core/navigation/useGoBack';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {registerForTribeo} from '../changes';
import {PlanQuestion, StepPage} from '../components/PlanQuestion';
import {PlanSheet, type SheetContent} from '../components/PlanSheet';
import {checkAnswer} from '../questions';
import {ADULT_AGE, getAgeForIdNumber, OLDEST_AGE, youthQuestions} from './rules';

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

const NO_ANSWERS = {firstName: '', lastName: '', emailId: '', idNumber: ''};

/** Step 0 is the introduction. `refusal` holds from "Continue" until the answer is edited. */
type Current = {step: number; refusal?: string};

export function TribeoMigration({route}: ScreenProps<'TribeoMigration'>) {
  const [msisdn] = useManagedMsisdn(route.params?.selectedMsisdn);
  const hasNumber = useDefaultMsisdn() !== '';
  const [{step, refusal}, setCurrent] = useState<Current>({step: 0});
  const [answers, setAnswers] = useState(NO_ANSWERS);
  const [isAskingGuardian, setAskingGuardian] = useState(false);
  const [lacksConsent, setLacksConsent] = useState(false);
  const {run, isBusy} = useChange(registerForTribeo);
  const {linkANumber, isLinking} = useLinkedNumber();
  const leave = useGoBack();
  const showPlan = useCloseWhenShown(() => returnTo('ProductsStack', 'ProductsScreen'));
  const question = youthQuestions[step - 1];
  const text = question ? answers[question.field] : '';

  const show = (target: number) => setCurrent({step: target});

  async function register() {
    const ending = await run({...answers, idNumber: withoutBlanks(answers.idNumber), msisdn});
    if (!ending) return;
    if (ending.kind !== 'refused') showPlan();
    // Whoever was offline can send the same answers again.
    else if (!isNotSent(ending.error)) leave();
  }

  function checkAge() {
    const {age, isError, errorMessage} = getAgeForIdNumber(withoutBlanks(text));
    if (isError || age > OLDEST_AGE) setCurrent({step, refusal: errorMessage || 'You’re over 25 years old'});
    else if (age >= ADULT_AGE) show(step + 1);
    else setAskingGuardian(true);
  }

  function goOn() {
    if (!question) return;
    if (question.field === 'emailId') void register();
    else if (question.field === 'idNumber') checkAge();
    else show(step + 1);
  }

  function answerGuardian() {
    setAskingGuardian(false);
    if (lacksConsent) leave();
    else show(step + 1);
  }

  const isSending = isBusy && question?.field === 'emailId';
  const verdict =
    question && !refusal && !isSending ? checkAnswer(question, text) : {canContinue: false, error: refusal};

  return (
    <>
      {question ? (
        <PlanQuestion
          question={question}
          answer={text}
          verdict={verdict}
          hasClearIcon
          followsFocus
          isCovered={isAskingGuardian}
          onChange={typed => {
            setAnswers(all => ({...all, [question.field]: typed}));
            setCurrent(now => ({step: now.step}));
          }}
          onContinue={goOn}
          onBack={() => show(step - 1)}
          onClose={leave}>
          {question.field === 'idNumber' && !!verdict.error && <OtherPlansNote />}
        </PlanQuestion>
      ) : (
        <StepPage onBack={leave} onClose={leave}>
          <FormStep
            heading="Do you want to switch to the Tribeo plan?"
            button={
              hasNumber
                ? {text: 'Register for Tribeo', onPress: () => show(1)}
                : {text: 'Link number', showLoader: isLinking, onPress: () => linkANumber('false')}
            }>
            <ZolvaText customSize={16}>
              To confirm you're under the age of 25 please register using your South African ID number and eMail
              address.
            </ZolvaText>
          </FormStep>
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
