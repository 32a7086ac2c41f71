/*
 * Turns a form's children into records of element, kind and field name, and works out what a field
 * submits. `readChildren` comes first; each named record then goes to `checkField` with the value
 * last reported under that name.
 */
import {Children, isValidElement, type ReactElement, type ReactNode} from 'react';
import {currencyValueOf, textOfValue, validateInput} from '../inputModel';
import type {ZolvaDatePickerProps} from '../ZolvaDatePicker';
import {validateDate} from '../ZolvaDatePicker/dates';
import type {InputValue, ZolvaInputProps} from '../ZolvaInput';

export type FormValues = Record<string, unknown>;

export type FormChild = {
  element: ReactElement<Record<string, unknown>>;
  /** The component's `displayName`, which, unlike a function's name, survives a release build. */
  kind?: string;
  /** Set for the children that hold a value. */
  name?: string;
};

const namePrefixes: Record<string, string> = {
  ZolvaInput: 'input_',
  ZolvaCheckbox: 'checkbox_',
  ZolvaDatePicker: 'datepicker_',
  ZolvaDropdown: 'dropdown_',
  ZolvaRadioButton: 'radio_',
  ZolvaSwitch: 'switch_',
};

export function readChildren(children: ReactNode): FormChild[] {
  const found: FormChild[] = [];
  Children.forEach(children, (element, position) => {
    if (!isValidElement<Record<string, unknown>>(element)) return;
    const kind = (element.type as {displayName?: string}).displayName;
    const prefix = namePrefixes[kind ?? ''];
    // An input in third place without a `name` becomes `input_2`. Empty children such as `null`
    // count as positions too, so a conditional sibling does not rename those after it.
    found.push({element, kind, name: prefix && String(element.props.name ?? prefix + position)});
  });
  return found;
}

/** The value to submit for a field and whether it passes. What a field was given counts like what it reported. */
export function checkField({element, kind}: FormChild, reported: unknown): {value: unknown; isValid: boolean} {
  if (kind === 'ZolvaInput') {
    const props = element.props as ZolvaInputProps;
    const reportedText = textOfValue(reported as InputValue | undefined);
    const text = props.value ?? reportedText;
    const given = props.inputType === 'currency' ? currencyValueOf(text ?? '') : text;
    // If the shown text equals the reported one, the report is submitted as it came. Otherwise the
    // given value counts: 'Ann' passed in and never edited is submitted as 'Ann'.
    return {
      value: (text ?? '') === (reportedText ?? '') ? reported : given,
      isValid: validateInput(text, props).isValid,
    };
  }
  if (kind === 'ZolvaDatePicker') {
    const props = element.props as ZolvaDatePickerProps;
    // A reported date wins over the selected one, and that over the default.
    const date = (reported as Date | undefined) ?? props.selectedDate ?? props.defaultDate;
    return {value: date, isValid: !validateDate(date, {...props, formSubmitted: true})};
  }
  return {value: reported, isValid: true};
}
