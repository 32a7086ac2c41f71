export {applyMask, currencyValueOf, textOfValue, type CurrencyInputValue, type CustomMask} from './applyMask';
export {getPropsAndEvents, type InputTypeEvents} from './getPropsAndEvents';
export {inputKindOf, isCellType} from './inputKinds';
export {getInputState, getInputStateColor, InputState} from './inputState';
export type {InputTypeProps} from './inputTypeProps';
export {validateInput, type InputRules, type InputValidationResult} from './validateInput';
