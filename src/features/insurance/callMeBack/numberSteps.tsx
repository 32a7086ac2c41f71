import {useState} from 'react';
import {parseRecipient} from '@/core/format/phone';
import {digitsOf} from '@/core/format/values';
import {QuestionStep} from '@/design-system/QuestionStep';

const POLICY_DIGITS = 10;

type Question = {
  heading: string;
  field: {name: string; inputType: 'cellphone' | 'number'; placeholder: string; maxLength?: number; required?: boolean};
  clean?: (typed: string) => string;
  isValid: (text: string) => boolean;
  error: string;
};

const cellphone: Question = {
  heading: 'Confirm your cellphone number.',
  field: {name: 'CellphoneInput', inputType: 'cellphone', placeholder: '000 000 0000', maxLength: 12, required: true},
  // The leading zero may be left out.
  isValid: text => Boolean(parseRecipient(text) ?? parseRecipient(`0${text}`)),
  error: 'Enter a valid ccellphone number.',
};

const policyNumber: Question = {
  heading: 'What is your policy number?',
  // The limit is kept by `clean`: the field's own would cut a pasted number before its dashes are dropped.
  field: {name: 'PolicyNumberInput', inputType: 'number', placeholder: '0000000000', maxLength: 4 * POLICY_DIGITS},
  clean: typed => digitsOf(typed).slice(0, POLICY_DIGITS),
  isValid: text => text.length === POLICY_DIGITS,
  error: 'Enter a valid 10-digit policy number.',
};

type Answer = {onContinue: (text: string) => void};

export const CellPhoneDetail = (props: Answer) => <NumberStep question={cellphone} {...props} />;

export const PolicyNumberDetail = (props: Answer & {onSkip: () => void}) => (
  <NumberStep question={policyNumber} {...props} />
);

function NumberStep({question, onContinue, onSkip}: Answer & {question: Question; onSkip?: () => void}) {
  const [text, setText] = useState('');
  const isValid = question.isValid(text);
  const canSkip = Boolean(onSkip) && !text;

  return (
    <QuestionStep
      heading={question.heading}
      headingSize="large"
      field={{
        ...question.field,
        // Its rest would stand behind what is typed, and complete the number.
        placeholder: text ? undefined : question.field.placeholder,
        rightIcon: isValid ? 'Tick' : undefined,
        rightIconLabel: 'Valid number, clear',
      }}
      answer={text}
      canContinue={isValid || canSkip}
      error={text && !isValid ? question.error : undefined}
      buttonText={canSkip ? 'Skip' : 'Continue'}
      onChange={typed => setText(question.clean?.(typed) ?? typed)}
      onContinue={() => (isValid ? onContinue(text) : onSkip?.())}
    />
  );
}
