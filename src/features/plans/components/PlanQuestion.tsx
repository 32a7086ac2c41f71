import {useState, type ReactNode} from 'react';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {QuestionStep} from '@/design-system/QuestionStep';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import type {Question, Verdict} from '../questions';

type StepPageProps = {onBack: () => void; onClose: () => void; children: ReactNode};

/** The frame around each `FormStep` of a plan's questions. */
export function StepPage({onBack, onClose, children}: StepPageProps) {
  return (
    <ZolvaSafeAreaView
      routeTitle="My plans and devices"
      bottomSpacer={false}
      customNavCloseButton="Close"
      isEnableCustomNavCloseButtonPressed
      customNavCloseButtonPressed={onClose}
      navStackCloseButton
      navStackCloseButtonPressed={onBack}>
      {children}
    </ZolvaSafeAreaView>
  );
}

type PlanQuestionProps = Omit<StepPageProps, 'children'> & {
  question: Question;
  answer: string;
  verdict: Verdict;
  hasClearIcon?: boolean;
  /** While the field has the focus, "Continue" stands under it instead of at the bottom. */
  followsFocus?: boolean;
  isCovered?: boolean;
  onChange: (answer: string) => void;
  onContinue: () => void;
  children?: ReactNode;
};

/** The field and "Continue" start afresh with each question, while the page stays. */
export function PlanQuestion({question, verdict, hasClearIcon = false, followsFocus, ...props}: PlanQuestionProps) {
  const {onBack, onClose, onContinue, ...step} = props;
  // The next question may hold a known answer, which the second tap of a double tap must not confirm.
  const goOn = useGuardedAction(onContinue);
  // The field is about to get the focus, and the button should not jump when it does.
  const [hasFocus, setHasFocus] = useState(true);

  return (
    <StepPage onBack={onBack} onClose={onClose}>
      <QuestionStep
        {...step}
        key={question.title}
        heading={question.title}
        headingSize="large"
        field={{
          inputType: question.inputType,
          maxLength: question.maxLength,
          autoCapitalize: 'none',
          resetText: hasClearIcon,
          onFocus: () => setHasFocus(true),
          onBlur: () => setHasFocus(false),
        }}
        canContinue={verdict.canContinue}
        onContinue={goOn}
        error={verdict.error}
        // In a browser the press itself takes the focus away, so a button that can be pressed must stay where it is.
        isButtonInline={followsFocus && (hasFocus || verdict.canContinue)}
      />
    </StepPage>
  );
}
