export {applyMask, currencyValueOf, textOfValue, type CurrencyInputValue, type CustomMask} from './applyMask';
export {getPropsAndEvents, type InputTypeEvents} from './getPropsAndEvents';
export {inputKindOf, isCellType, type InputTypeProps} from './inputKinds';
export {getInputState, getInputStateColor, InputState} from './inputState';
export {validateInput, type InputRules, type InputValidationResult} from './validateInput';
