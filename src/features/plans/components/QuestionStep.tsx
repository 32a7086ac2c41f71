import {useEffect, useRef, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import type {TextInputHandle} from '@/platform/text';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import type {Question, Verdict} from '../questions';

type StepPageProps = {title: string; footer?: ReactNode; onBack: () => void; onClose: () => void; children: ReactNode};

export function StepPage({title, footer, onBack, onClose, children}: StepPageProps) {
  return (
    <ZolvaSafeAreaView
      routeTitle="My plans and devices"
      customNavCloseButton="Close"
      isEnableCustomNavCloseButtonPressed
      customNavCloseButtonPressed={onClose}
      navStackCloseButton
      navStackCloseButtonPressed={onBack}
      stickyBottomContent={footer}>
      <View style={styles.page}>
        <ZolvaHeading size="large" paddingBottom={false}>
          {title}
        </ZolvaHeading>
        {children}
      </View>
    </ZolvaSafeAreaView>
  );
}

type QuestionStepProps = Pick<StepPageProps, 'onBack' | 'onClose'> & {
  question: Question;
  answer: string;
  verdict: Verdict;
  hasClearIcon?: boolean;
  /** While the input has the focus, "Continue" stands under it instead of at the bottom. */
  followsFocus?: boolean;
  /** A sheet lies over the step, so the input leaves the keyboard down. */
  isCovered?: boolean;
  onChange: (answer: string) => void;
  onContinue: () => void;
  children?: ReactNode;
};

const FOCUS_DELAY = 300;
// In a browser, pressing the button takes the focus from the input: it must stay in place until the press has ended.
const BLUR_DELAY = 600;

/** One question with its input and "Continue", which start afresh with each question while the page stays. */
export function QuestionStep({
  question,
  answer,
  verdict,
  isCovered,
  onChange,
  onContinue,
  ...props
}: QuestionStepProps) {
  const input = useRef<TextInputHandle>(null);
  const blurTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The input is about to get the focus, and the button should not jump when it does.
  const [hasFocus, setHasFocus] = useState(true);

  useEffect(() => {
    if (isCovered) return input.current?.blur();
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [isCovered, question]);

  function onFocus() {
    clearTimeout(blurTimer.current);
    setHasFocus(true);
  }

  function onBlur(value: unknown) {
    // The clear icon reports a blur with null, although the input keeps the focus.
    if (value !== null) blurTimer.current = setTimeout(() => setHasFocus(false), BLUR_DELAY);
  }

  const submit = () => verdict.canContinue && onContinue();
  const button = (
    <ZolvaButton key={question.title} align="center" text="Continue" disabled={!verdict.canContinue} onPress={submit} />
  );
  const isButtonInline = props.followsFocus && hasFocus;

  return (
    <StepPage title={question.title} footer={!isButtonInline && button} onBack={props.onBack} onClose={props.onClose}>
      <ZolvaInput
        key={`${question.title} input`}
        ref={input}
        aria-label={question.title}
        inputType={question.inputType}
        maxLength={question.maxLength}
        value={answer}
        customErrorMessage={verdict.error}
        showLabel={false}
        showRequired={false}
        multiline={false}
        autoCapitalize="none"
        resetText={Boolean(props.hasClearIcon)}
        onChangeText={onChange}
        onRightIconPress={() => onChange('')}
        onSubmitEditing={submit}
        onFocus={onFocus}
        onBlur={onBlur}
      />
      {props.children}
      {isButtonInline && button}
    </StepPage>
  );
}

const styles = StyleSheet.create({page: {gap: 24, padding: 16}});
