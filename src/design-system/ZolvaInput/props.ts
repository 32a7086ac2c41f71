import type {Ref} from 'react';
import type {InputType} from '@/core/format/inputTypes';
import type {Align, Color} from '@/design-tokens/enumerations';
import type {TextInputHandle, TextInputProps} from '@/platform/text';
import type {CurrencyInputValue, CustomMask, InputRules} from '../inputModel';

export type InputValue = string | CurrencyInputValue;

/** The properties that decide an input's state. */
export type InputContent = InputRules & {
  /** The shown text: pass back what `onChangeText` gave. Without it the input holds its own text. */
  value?: string;
  /** Validation messages show only once this is on. */
  formSubmitted?: boolean;
  isValid?: boolean;
  /** Shows at once, whatever the focus, in place of any other message. */
  customErrorMessage?: string;
  /** Replaces the wording of the validation messages. */
  errorMessage?: string;
  disabled?: boolean;
};

type FieldSettings = Pick<
  TextInputProps,
  | 'placeholder'
  | 'keyboardType'
  | 'multiline'
  | 'numberOfLines'
  | 'autoFocus'
  | 'caretHidden'
  | 'contextMenuHidden'
  | 'autoCapitalize'
  | 'textContentType'
  | 'autoComplete'
  | 'onKeyPress'
  | 'onSubmitEditing'
  | 'aria-label'
  | 'testID'
>;

type ReportedValue =
  | {inputType: 'currency'; onChangeText?: (amount: CurrencyInputValue) => void}
  | {inputType?: Exclude<InputType, 'currency'>; onChangeText?: (text: string) => void};

export type ZolvaInputProps = InputContent &
  FieldSettings &
  ReportedValue & {
    ref?: Ref<TextInputHandle>;
    /** The key under which a `ZolvaForm` files the value. */
    name?: string;
    mask?: CustomMask;
    /** Keeps the untyped rest of a placeholder such as "000 000 0000" in sight while the field has the focus. */
    hasStickyPlaceholder?: boolean;
    secureTextInput?: boolean;
    /** The input forgets its own text each time this turns on. */
    clearInput?: boolean;

    /** Like `floatingLabel` off: the label stays at the top. */
    useMask?: boolean;
    floatingLabel?: boolean;
    /** Off gives the compact layout, without room for a label. */
    showLabel?: boolean;
    showRequired?: boolean;
    hint?: string;
    characterCountMax?: number;
    theme?: Color;
    align?: Align;
    neumorphic?: boolean;
    largeInput?: boolean;
    largeInputPreText?: string;
    largeInputTextSize?: number;
    largeInputMinWidth?: number;

    leftIcon?: string;
    rightIcon?: string;
    leftText?: string;
    rightText?: string;
    /** The spoken name of a pressable icon. */
    leftIconLabel?: string;
    rightIconLabel?: string;
    resetText?: boolean;
    onLeftIconPress?: () => void;
    /** Also called by the reset icon: this is where a screen empties its value. */
    onRightIconPress?: () => void;

    onValidityChange?: (isValid: boolean) => void;
    onFocus?: () => void;
    /** Gets the last reported value: unset before the first edit, `null` after a reset. */
    onBlur?: (value?: InputValue | null) => void;
  };
