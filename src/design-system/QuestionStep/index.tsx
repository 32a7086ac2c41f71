import {useEffect, useRef, type ReactNode} from 'react';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import type {TextInputHandle} from '@/platform/text';
import {FormStep} from '../FormStep';
import {ZolvaHeading} from '../ZolvaHeading';
import {ZolvaInput, type ZolvaInputProps} from '../ZolvaInput';

const FOCUS_DELAY = 300;

type QuestionStepProps = {
  heading: string;
  headingSize?: 'medium' | 'large';
  /** What sets this field apart from others. */
  field?: Exclude<ZolvaInputProps, {inputType: 'currency'}>;
  answer: string;
  canContinue: boolean;
  error?: string;
  buttonText?: string;
  isButtonInline?: boolean;
  isBusy?: boolean;
  /** A sheet lies over the step, so the field leaves the keyboard down. */
  isCovered?: boolean;
  onChange: (answer: string) => void;
  onContinue: () => void;
  children?: ReactNode;
};

/** A `FormStep` with one question, whose field takes the focus. The keyboard's own key continues too. */
export function QuestionStep({heading, headingSize, field, answer, error, children, ...props}: QuestionStepProps) {
  const {canContinue, buttonText = 'Continue', isButtonInline, isBusy = false, isCovered = false, onChange} = props;
  const input = useRef<TextInputHandle>(null);
  // The press arrives late: by then the answer may have changed, or the step may have been left.
  const goOn = useGuardedAction(() => canContinue && !isBusy && props.onContinue());

  useEffect(() => {
    if (isCovered) return input.current?.blur();
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [isCovered]);

  function clear() {
    onChange('');
    input.current?.focus();
  }

  return (
    <FormStep
      isButtonInline={isButtonInline}
      button={{text: buttonText, disabled: !canContinue, showLoader: isBusy, onPress: goOn}}>
      <ZolvaHeading size={headingSize}>{heading}</ZolvaHeading>
      <ZolvaInput
        ref={input}
        aria-label={heading}
        showLabel={false}
        showRequired={false}
        value={answer}
        customErrorMessage={error}
        onChangeText={onChange}
        onRightIconPress={clear}
        onSubmitEditing={() => void goOn()}
        {...field}
      />
      {children}
    </FormStep>
  );
}
