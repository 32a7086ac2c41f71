/*
 * Clones its direct children so that fields report to the form and buttons submit it. Values and
 * touched names sit in a holder that causes no redraw, while validity and the submitted flag are
 * state, since they change what is drawn. Submitting checks every field afresh through
 * `checkField`, so the result does not depend on which fields have reported their validity.
 */
import {cloneElement, useEffect, useEffectEvent, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {appInsets} from '@/core/config/holders';
import {partId} from '@/core/helpers/testId';
import {checkField, readChildren, type FormChild, type FormValues} from './fields';

export type FormSubmitResult = {
  isFormValid: boolean;
  formValues: FormValues;
  touched: string[];
  validKeys: string[];
  invalidKeys: string[];
};

export type ZolvaFormProps = {
  testID?: string;
  floatingBtn?: boolean;
  floatingBtnPos?: number;
  /**
   * Also called after the first draw, with false, as no field's report has been counted by then.
   */
  onFormValidityChange?: (isValid: boolean) => void;
  onChangeText?: (values: FormValues) => void;
  onBlur?: (values: FormValues) => void;
  onSubmit?: (result: FormSubmitResult) => void;
  /** Only direct children count. The form takes over their handlers; every button submits. */
  children?: ReactNode;
};

export function ZolvaForm(props: ZolvaFormProps) {
  const {testID, floatingBtn, floatingBtnPos} = props;
  // Changed in place, so that two reports before the next draw both count.
  const [{values, touched}] = useState(() => ({values: new Map<string, unknown>(), touched: new Set<string>()}));
  const [validity, setValidity] = useState<Record<string, boolean>>({});
  const [formSubmitted, setFormSubmitted] = useState(false);
  const children = readChildren(props.children);

  // Reports of fields that are no longer among the children are ignored, and fields that never
  // report do not hold the form back.
  const reports = children.flatMap(({name}) => (name && name in validity ? [validity[name]] : []));
  // `every` is true for an empty list, hence the check on the length.
  const isFormValid = reports.length > 0 && reports.every(Boolean);
  // An effect event sees the latest callback without making the effect run again when only the
  // callback changes.
  const reportValidity = useEffectEvent((isValid: boolean) => props.onFormValidityChange?.(isValid));
  useEffect(() => void reportValidity(isFormValid), [isFormValid]);
  useEffect(() => touched.clear(), [touched, testID]);

  function handleSubmit() {
    const result: Omit<FormSubmitResult, 'isFormValid'> = {
      formValues: {},
      touched: [...touched],
      validKeys: [],
      invalidKeys: [],
    };
    for (const child of children) {
      if (!child.name) continue;
      const {value, isValid} = checkField(child, values.get(child.name));
      // A field without a value is left out of `formValues`, yet its name still lands in one of
      // the two key lists.
      if (value !== undefined) result.formValues[child.name] = value;
      result[isValid ? 'validKeys' : 'invalidKeys'].push(child.name);
    }
    setFormSubmitted(true);
    props.onSubmit?.({...result, isFormValid: result.invalidKeys.length === 0});
  }

  function fieldProps({kind}: FormChild, name: string) {
    const onFocus = () => void touched.add(name);
    // Returning the same object for an unchanged report lets React skip the redraw.
    const onValidityChange = (isValid: boolean) =>
      setValidity(all => (all[name] === isValid ? all : {...all, [name]: isValid}));

    function onChangeText(value: unknown) {
      values.set(name, value);
      props.onChangeText?.(Object.fromEntries(values));
    }
    // The blurred value is laid over a copy for the callback and is not stored.
    function onBlur(value: unknown) {
      onFocus();
      props.onBlur?.({...Object.fromEntries(values), [name]: value});
    }
    // A single choice counts as touch, blur and change at once, so the blur callback already sees
    // the new value.
    function onChoice(value: unknown) {
      onBlur(value);
      onChangeText(value);
    }

    const identified = {testID: partId(testID, `${name}`)};
    const validated = {...identified, formSubmitted, onFocus, onValidityChange};
    // Until the first submit an input is passed as valid, whatever it has reported.
    if (kind === 'ZolvaInput') return {...validated, isValid: !formSubmitted || validity[name], onChangeText, onBlur};
    if (kind === 'ZolvaDatePicker') return {...validated, onDateChanged: onChoice};
    return kind === 'ZolvaSwitch' ? {onPress: onChoice} : {...identified, onPress: onChoice};
  }

  return children.map((child, position) => {
    const {element, kind, name} = child;
    const key = name ?? element.key ?? position;
    if (name) return cloneElement(element, {key, ...fieldProps(child, name)});
    if (kind !== 'ZolvaButton') return cloneElement(element, {key});

    const buttonId = partId(testID, `button-${String(element.props.role ?? 'button')}`);
    const button = cloneElement(element, {key, testID: buttonId, align: 'center', onPress: handleSubmit});
    if (!floatingBtn) return button;
    // A position of 0 counts as not given and falls back to the bottom inset.
    return (
      <View key={key} style={[styles.floating, {bottom: floatingBtnPos || (appInsets.value?.bottom ?? 0)}]}>
        {button}
      </View>
    );
  });
}

/**
 * `box-none` lets touches beside the button reach what lies beneath.
 */
const styles = StyleSheet.create({
  floating: {position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none'},
});
