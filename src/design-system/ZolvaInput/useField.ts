import {useEffect, useEffectEvent, useReducer, useRef, useState, type Ref, type RefObject} from 'react';
import type {TextInputKeyPressEvent} from 'react-native';
import {darkPlaceholderColor, lightPlaceholderColor} from '@/design-tokens/palette';
import {getThemeTextColor} from '@/design-tokens/themeColors';
import {useCaret} from '@/platform/caret';
import type {TextInputHandle, TextInputProps} from '@/platform/text';
import {currencyValueOf, getPropsAndEvents, isCellType, validateInput} from '../inputModel';
import {useIsDarkMode} from '../theme';
import {firstState, judge, shownError, shownText, step, type FieldEvent, type FieldState} from './fieldState';
import type {InputValue, ZolvaInputProps} from './props';
import {isMasked, platformLimit, textAfterEdit} from './typing';

const VERDICT_DELAY = 500;

export type Field = ReturnType<typeof useField>;
export type FieldFormProps = {props: ZolvaInputProps; field: Field; ref: Ref<TextInputHandle>};

/** Everything that the forms of the input share: its state, its events and the settings of its text field. */
export function useField(props: ZolvaInputProps, input: RefObject<TextInputHandle | null>) {
  const {
    inputType = 'text',
    value,
    formSubmitted = false,
    customErrorMessage = '',
    clearInput,
    multiline = false,
  } = props;
  const isDarkMode = useIsDarkMode();
  const {props: settings} = getPropsAndEvents(inputType, props.maxLength, multiline, props.placeholder);
  const isCells = isCellType(inputType);
  // A cell's limit of one character says nothing about the whole code.
  const content = {...props, maxLength: isCells ? props.maxLength : settings.maxLength};

  // React runs the reducer during the next draw, so each step sees what the caller made of the event.
  const [state, dispatch] = useReducer(
    (last: FieldState, event: FieldEvent) => step(last, event, content),
    content,
    firstState,
  );
  const [hasSelection, setHasSelection] = useState(false);
  const lastKey = useRef<string>(undefined);
  const text = shownText(state, content);
  const keepCaret = useCaret(input, text);

  const reportValidity = (checked: string) => props.onValidityChange?.(judge(checked, content).reportedValidity);

  function report(edited: string) {
    const emitted = inputType === 'currency' ? currencyValueOf(edited) : edited;
    dispatch({type: 'edit', value: emitted});
    (props.onChangeText as ((value: InputValue) => void) | undefined)?.(emitted);
  }

  function onChangeText(typed: string) {
    const edited = textAfterEdit(text, typed, content, lastKey.current);
    lastKey.current = undefined;
    if (edited === undefined) return;
    reportValidity(edited);
    report(edited);
  }

  function onKeyPress(event: TextInputKeyPressEvent) {
    lastKey.current = event.nativeEvent.key;
    props.onKeyPress?.(event);
  }

  function onFocus() {
    dispatch({type: 'focus'});
    props.onFocus?.();
  }

  function onBlur() {
    dispatch({type: 'blur'});
    if (!isCells) reportValidity(text);
    props.onBlur?.(state.current);
  }

  function reset() {
    dispatch({type: 'reset'});
    props.onBlur?.(null);
  }

  useEffect(() => dispatch({type: 'valueChanged'}), [value]);
  useEffect(() => dispatch({type: 'customMessageChanged'}), [customErrorMessage]);

  const seenSubmitted = useRef(formSubmitted);
  const onSubmittedChange = useEffectEvent(() => {
    if (seenSubmitted.current !== formSubmitted) dispatch({type: 'submittedChanged'});
    seenSubmitted.current = formSubmitted;
    reportValidity(text);
    if (!formSubmitted) return;
    const [message] = validateInput(text, content).errors;
    setTimeout(() => dispatch({type: 'verdict', message}), VERDICT_DELAY);
  });
  useEffect(() => onSubmittedChange(), [formSubmitted]);

  const onClear = useEffectEvent(reset);
  useEffect(() => {
    if (clearInput) onClear();
  }, [clearInput]);

  const error = shownError(state, content);
  const hint = props.characterCountMax
    ? `${text.replace(/ /g, '').length}/${props.characterCountMax} characters`
    : props.hint;

  const inputProps = {
    ...settings,
    value: text,
    keyboardType: props.keyboardType ?? settings.keyboardType,
    maxLength: platformLimit(text, content, hasSelection),
    editable: !props.disabled,
    secureTextEntry: settings.secureTextEntry || props.secureTextInput,
    placeholderTextColor: isDarkMode ? darkPlaceholderColor : lightPlaceholderColor,
    autoCapitalize: props.autoCapitalize ?? 'none',
    textContentType: props.textContentType ?? 'none',
    autoComplete: props.autoComplete,
    numberOfLines: props.numberOfLines ?? 1,
    contextMenuHidden: props.contextMenuHidden,
    'aria-label': props['aria-label'] || props.label || settings.placeholder?.trim() || props.name,
    'aria-disabled': props.disabled,
    onSubmitEditing: props.onSubmitEditing,
    onSelectionChange: ({nativeEvent: {selection}}) => setHasSelection(selection.start !== selection.end),
    onChange: event => isMasked(content) && keepCaret(event),
    onChangeText,
    onKeyPress,
    onFocus,
    onBlur,
  } satisfies TextInputProps;

  return {
    state,
    text,
    error,
    hint: state.errorText || error ? undefined : hint,
    textColor: getThemeTextColor({theme: props.theme ?? 'secondary', isDarkMode}),
    inputProps,
    report,
    reset,
  };
}
