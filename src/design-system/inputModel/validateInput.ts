import type {InputType} from '@/core/format/inputTypes';
import {withoutBlanks} from '@/core/format/values';
import {inputKindOf} from './inputKinds';

export type InputRules = {
  inputType?: InputType;
  /** Names the field in the messages; without it they are the short ones. */
  label?: string;
  required?: boolean;
  minLength?: number;
  maxLength?: number;
  min?: number;
  max?: number;
};

export type InputValidationResult = {isValid: boolean; errors: string[]};

/** Checks a field's text as it is shown: the blanks and signs of its mask never count. */
export function validateInput(value: string | undefined, rules: InputRules): InputValidationResult {
  const {label, required, min, max} = rules;
  const say = (aboutLabel: string, short: string) => (label ? `${label} ${aboutLabel}` : short);
  if (required && !value) return {isValid: false, errors: [say('is required', 'Required')]};

  const {length = {min: rules.minLength, max: rules.maxLength}, signs = '', shape} = inputKindOf(rules.inputType);
  const text = withoutBlanks(value ?? '').replace(signs, '');
  // NaN for a text that is no number, which then fails both bounds.
  const amount = parseFloat(text.replace(',', '.'));

  const errors: string[] = [];
  if (shape && (text || shape.failsEmpty) && !shape.pattern.test(text)) errors.push(shape.message);
  if (length.min && text.length < length.min) {
    errors.push(say(`should have at least ${length.min} characters`, `Min ${length.min} characters`));
  }
  if (length.max && text.length > length.max) {
    errors.push(say(`should have at most ${length.max} characters`, `Max ${length.max} characters`));
  }
  if (min && !(amount >= min)) errors.push(say(`should be ${min} or more`, `Minimum of ${min}`));
  if (typeof max === 'number' && !(amount <= max)) errors.push(say(`should be ${max} or less`, `Maximum of ${max}`));
  return {isValid: errors.length === 0, errors};
}
