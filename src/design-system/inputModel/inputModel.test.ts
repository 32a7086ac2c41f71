/*
 * Checks the input model through its public entry: what validation says about shown text, whether
 * masked international numbers fit their field, which keys are refused, and that fields of one
 * type stay independent.
 */
import type {TextInputKeyPressEvent} from 'react-native';
import type {InputType} from '@/core/format/inputTypes';
import {applyMask, getPropsAndEvents, validateInput, type InputRules} from '.';

const airtime: InputRules = {inputType: 'currency', label: 'Amount', min: 5, max: 1000};

// A missing required value stops at that one message. A type's own `length` replaces the caller's,
// which is why `minLength: 12` has no effect on a cellphone. A `min` of 0 sets no bound, whereas a
// `max` of 0 does.
test.each<[string | undefined, InputRules, string[]]>([
  ['', {inputType: 'cellphone', required: true}, ['Required']],
  [undefined, {label: 'Name', required: true, minLength: 3}, ['Name is required']],
  ['', {inputType: 'cellphone'}, ['Min 10 characters']],
  ['082 123 4567', {inputType: 'cellphone', minLength: 12}, []],
  ['012 123 456', {inputType: 'cellphone'}, ['Invalid cellphone number', 'Min 10 characters']],
  ['+27821234567', {inputType: 'cellphone', label: 'Number'}, ['Number should have at most 10 characters']],
  ['ab cd ef', {minLength: 3, maxLength: 5}, ['Max 5 characters']],
  ['R 1 000', airtime, []],
  ['R 1 000.50', airtime, ['Amount should be 1000 or less']],
  ['R 4.99', airtime, ['Amount should be 5 or more']],
  ['R 1 000,50', airtime, ['Amount should be 1000 or less']],
  ['R 1', {inputType: 'currency', max: 0}, ['Maximum of 0']],
  ['R 1.2.', {inputType: 'currency'}, ['Invalid amount']],
  ['R ', {inputType: 'currency', min: 5}, ['Invalid amount', 'Minimum of 5']],
  ['none', {min: 0}, []],
  ['50%', {inputType: 'percentage', max: 100}, []],
  ['901301 5009 087', {inputType: 'idNumber'}, ['Invalid ID Number']],
  ['', {inputType: 'idNumber'}, ['Invalid ID Number']],
  ['', {inputType: 'email'}, []],
  ['Thandi@Example.org', {inputType: 'email'}, []],
  ['12 / 25', {inputType: 'monthYear'}, []],
  ['13 / 25', {inputType: 'monthYear'}, ['Invalid month/year']],
  ['+2981234', {inputType: 'cellphoneInt'}, ['Invalid international phone number']],
])('validating "%s" by %j gives %j', (value, rules, errors) => {
  expect(validateInput(value, rules)).toEqual({isValid: errors.length === 0, errors});
});

// The first number has 8 digits and the last 15, the two ends of what the pattern accepts.
test.each(['+29812345', '+4512345678', '+447911123456', '+123456789012345'])(
  '%s fits the international field and is valid',
  number => {
    const {maxLength} = getPropsAndEvents('cellphoneInt').props;
    const shown = applyMask('cellphoneInt', number);
    expect(validateInput(shown.slice(0, maxLength), {inputType: 'cellphoneInt', maxLength}).errors).toEqual([]);
    // Without a `maxLength` the slice above would cut nothing and pass; the 0 makes that case fail
    // here.
    expect(shown.length).toBeLessThanOrEqual(maxLength ?? 0);
  },
);

// Backspace must get through although it is no digit, and a type without `characters`, such as
// `email`, refuses nothing.
test.each<[InputType, string, boolean]>([
  ['percentage', '.', true],
  ['percentage', 'Backspace', false],
  ['currency', ',', false],
  ['cellphoneInt', '+', false],
  ['email', '@', false],
])('a %s field refuses the key "%s": %s', (inputType, key, isRefused) => {
  const preventDefault = jest.fn();
  const event = {nativeEvent: {key}, preventDefault} as unknown as TextInputKeyPressEvent;
  getPropsAndEvents(inputType).events.onKeyPress(event);
  expect(preventDefault).toHaveBeenCalledTimes(isRefused ? 1 : 0);
});

test('two fields of one type share neither handlers nor settings', () => {
  const first = getPropsAndEvents('currency', 5);
  const second = getPropsAndEvents('currency');
  // Set after the handlers were made, so they must look the callback up when they run.
  first.props.onChangeText = jest.fn();
  second.events.onChangeText('7');
  first.events.onChangeText('R 12,50');
  expect(jest.mocked(first.props.onChangeText).mock.calls).toEqual([['12,50']]);
  expect(second.props.maxLength).toBeUndefined();
});
