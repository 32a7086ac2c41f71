import {useRef, useState} from 'react';
import {useCaret} from '@/platform/caret';
import type {TextInputHandle, TextInputProps} from '@/platform/text';
import {maskValue, rawValue, type MaskType} from './masks';
import {useReport, type Labelled} from './Touchable';
import {firstError, type ZdsValidationRule} from './validation';

export type FieldProps = Omit<TextInputProps, 'style' | 'ref' | 'testID'> &
  Labelled & {
    maskType?: MaskType;
    validations?: readonly ZdsValidationRule[];
    /** "mount" checks every `value` that the owner sets. */
    validateOn?: 'change' | 'blur' | 'mount';
    disabled?: boolean;
    /** Gets the text without its mask, before `onChangeText` gets it with it. */
    onChangeRawText?: (raw: string) => void;
  };

export type FieldState = 'disabled' | 'error' | 'active' | 'completed' | 'default';

/** Masking, validation and focus of a text field, and the properties for its text input. */
export function useField({
  value,
  maskType,
  validations = [],
  validateOn = 'change',
  disabled = false,
  accessibilityLabel,
  testId,
  onChangeRawText,
  ...passed
}: FieldProps) {
  const report = useReport();
  const ref = useRef<TextInputHandle>(null);
  const [typed, setTyped] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [lastChecked, check] = useState<string>();

  const raw = rawValue(maskType, value ?? typed);
  const masked = (text: string) => (maskType ? maskValue(maskType, text) : text);
  const keepCaret = useCaret(ref, masked(raw));
  const checked = validateOn === 'mount' && value !== undefined ? raw : lastChecked;
  const error = checked === undefined ? undefined : firstError(validations, checked);

  function stateOf(): FieldState {
    if (disabled) return 'disabled';
    if (error) return 'error';
    if (isFocused) return 'active';
    return raw ? 'completed' : 'default';
  }

  function change(next: string) {
    setTyped(next);
    onChangeRawText?.(next);
    passed.onChangeText?.(masked(next));
    if (validateOn === 'change') check(next);
  }

  const input: TextInputProps = {
    ...passed,
    ref,
    value: masked(raw),
    editable: !disabled && passed.editable !== false,
    'aria-label': accessibilityLabel,
    'aria-disabled': disabled,
    testID: testId,
    onChange(event) {
      if (maskType) keepCaret(event);
      passed.onChange?.(event);
    },
    onChangeText(text) {
      change(rawValue(maskType, text));
    },
    onFocus(event) {
      report(testId);
      setFocused(true);
      passed.onFocus?.(event);
    },
    onBlur(event) {
      setFocused(false);
      // A fraction may be typed, and must not join the whole number; but it counts for nothing.
      const whole = maskType === 'number' ? raw.replace(/[.,].*/, '') : raw;
      if (whole !== raw) change(whole);
      passed.onBlur?.(event);
      if (validateOn === 'blur') check(whole);
    },
  };
  return {input, state: stateOf(), error, isFocused, isEmpty: raw === ''};
}
