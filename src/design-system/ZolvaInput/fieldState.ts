import {getInputState, InputState, isCellType, textOfValue, validateInput} from '../inputModel';
import type {InputContent, InputValue} from './props';

export type FieldState = {
  /** The last reported value; `null` after a reset. */
  current?: InputValue | null;
  /** The caller's value as last seen. */
  value?: string;
  isFocused: boolean;
  hasError: boolean;
  inputState: InputState;
  /** The state whose colour the underline has. It trails `inputState`: only edits and a submission move it. */
  underline: InputState;
  errorText: string;
};

export type FieldEvent =
  | {type: 'focus' | 'blur' | 'reset' | 'valueChanged' | 'submittedChanged' | 'customMessageChanged'}
  | {type: 'edit'; value: InputValue}
  /** Follows a submission after a short while, with the message that it found. */
  | {type: 'verdict'; message?: string};

export const shownText = (state: Pick<FieldState, 'current'>, {value}: InputContent) =>
  value ?? textOfValue(state.current) ?? '';

/** What validation means for the field: nothing before a submission, and a caller's own message overrules it. */
export function judge(text: string, content: InputContent) {
  const {customErrorMessage, formSubmitted, isValid = true} = content;
  if (customErrorMessage) return {hasError: true, reportedValidity: isValid};
  const message = formSubmitted ? validateInput(text, content).errors[0] : undefined;
  return {hasError: !!message, reportedValidity: !message, message};
}

export function firstState(content: InputContent): FieldState {
  const {value, disabled, isValid = true} = content;
  const {hasError} = judge(value ?? '', content);
  return {
    value,
    isFocused: false,
    hasError,
    // A field that opens already submitted does not greet the user with a message.
    inputState: getInputState(hasError, hasError && value !== undefined, disabled, value),
    underline: content.customErrorMessage ? InputState.CustomError : isValid ? InputState.Default : InputState.Error,
    errorText: '',
  };
}

/** The state after an event. `content` already holds the caller's answer to that event. */
export function step(state: FieldState, event: FieldEvent, content: InputContent): FieldState {
  const {value, disabled, customErrorMessage, errorMessage} = content;
  const text = shownText(state, content);
  const atRest = (hasError: boolean) => ({hasError, inputState: getInputState(hasError, false, disabled, text)});
  const underlineFor = (look: InputState) => (customErrorMessage ? InputState.CustomError : look);
  const isCells = isCellType(content.inputType);

  switch (event.type) {
    case 'focus':
      return {...state, isFocused: true, hasError: false, inputState: getInputState(false, true, disabled, text)};

    case 'blur':
      return {...state, isFocused: false, ...atRest(isCells ? state.hasError : judge(text, content).hasError)};

    case 'edit': {
      const edited = textOfValue(event.value) ?? '';
      const {hasError, message} = isCells ? {hasError: state.hasError, message: ''} : judge(edited, content);
      return {
        ...state,
        current: event.value,
        hasError,
        inputState: getInputState(hasError, true, disabled, edited),
        underline: underlineFor(state.inputState),
        errorText: errorMessage || message || '',
      };
    }

    case 'reset':
      return {...state, current: null, underline: underlineFor(InputState.Default)};

    case 'valueChanged':
      if (value === state.value) return state;
      if (value === undefined) return {...state, value, current: null};
      if (isCells) return {...state, value};
      return {...state, value, inputState: getInputState(state.hasError, true, disabled, value)};

    case 'submittedChanged':
      return {...state, ...atRest(judge(text, content).hasError)};

    case 'verdict':
      return {
        ...state,
        underline: underlineFor(getInputState(!!event.message, false, disabled, text)),
        errorText: errorMessage || event.message || '',
      };

    case 'customMessageChanged': {
      // The crimson that a caller's message brought leaves with it.
      const isWithdrawn = !customErrorMessage && state.underline === InputState.CustomError;
      return {
        ...state,
        errorText: '',
        hasError: state.hasError && judge(text, content).hasError,
        underline: isWithdrawn ? getInputState(false, state.isFocused, disabled, text) : state.underline,
      };
    }
  }
}

/** The text of the error line, or none. */
export function shownError({inputState, isFocused, errorText}: FieldState, {customErrorMessage}: InputContent) {
  return customErrorMessage || (inputState === InputState.Error && !isFocused ? errorText : '');
}
