/*
 * Shows a date field that opens a platform picker and validates the chosen day. The day is held in
 * state, seeded from the props and replaced when they bring a different day. Closing the picker
 * marks the field as visited; from then on, or once the form is submitted, the day is validated on
 * each render. The failure colours the line, and its text replaces the hint when `errorMessage` is
 * set.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Animated, Pressable, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useGlide} from '@/core/interaction/useGlide';
import {OrvaneSans, type Align, type Color} from '@/design-tokens/enumerations';
import {getThemeTextColor} from '@/design-tokens/themeColors';
import {DatePicker} from '@/platform/datePicker';
import {getInputState, getInputStateColor} from '../inputModel';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {fieldStyles} from '../ZolvaInput/styles';
import {ZolvaText} from '../ZolvaText';
import {
  datePatterns,
  dayOf,
  formatByPattern,
  validateDate,
  type DateRules,
  type DateValue,
  type ZolvaDateFormat,
} from './dates';

export {ZolvaDateFormat} from './dates';

export type ZolvaDatePickerProps = DateRules & {
  testID?: string;
  mode?: 'date' | 'time';
  disabled?: boolean;
  defaultDate?: DateValue;
  /**
   * Takes precedence over `defaultDate`. Passing a different day later replaces what the user
   * picked.
   */
  selectedDate?: DateValue;
  align?: Align;
  hint?: string;
  /** Turns the messages on: without it a failure shows only as a crimson line. */
  errorMessage?: string;
  floatingLabel?: boolean;
  fullWidth?: boolean;
  theme?: Color;
  dateFormat?: ZolvaDateFormat;
  customDateFormat?: string;
  customFontSize?: number;
  customLabelFontSize?: [resting: number, floated: number];
  customLabelColor?: string;
  /** Called at first, and each time the picker opens or closes. */
  onFocus?: () => void;
  /**
   * Receives the value as the picker gave it, while the field itself keeps only the start of that
   * day.
   */
  onDateChanged?: (date: Date) => void;
  /**
   * Called after the first render and again when validity flips.
   */
  onValidityChange?: (isValid: boolean) => void;
};

export function ZolvaDatePicker(props: ZolvaDatePickerProps) {
  const {
    testID,
    label = 'Date',
    disabled,
    hint,
    errorMessage,
    theme = 'secondary',
    fullWidth = true,
    dateFormat = 'full',
  } = props;
  const isDarkMode = useIsDarkMode();
  const [day, setDay] = useHeldDay(props);
  const [isOpen, setIsOpen] = useState(false);
  const [wasVisited, setWasVisited] = useState(false);

  // An untouched field counts as valid until it is visited or submitted. A visit alone can only
  // bring up the required message, because `validateDate` applies the limits after submission.
  const failure = wasVisited || props.formSubmitted ? validateDate(day, props) : undefined;
  const isValid = !failure;

  // The effect event reads the latest callback without being a dependency, so a new function from
  // the parent does not trigger another report.
  const reportValidity = useEffectEvent((valid: boolean) => props.onValidityChange?.(valid));
  // `void` makes the effect return undefined; React would take a returned value for a cleanup
  // function.
  useEffect(() => void reportValidity(isValid), [isValid]);
  const reportFocus = useEffectEvent(() => props.onFocus?.());
  useEffect(() => void reportFocus(), [isOpen]);

  // Runs for a pick and for a dismissal. Dismissing leaves the day alone but still marks the field
  // as visited, so a required empty field then fails.
  function close(picked?: Date) {
    setIsOpen(false);
    setWasVisited(true);
    if (!picked) return;
    setDay(dayOf(picked));
    props.onDateChanged?.(picked);
  }

  // Undefined without a day; the field then shows a non-breaking space, which keeps the line's
  // height. An empty custom format falls back to `dateFormat`.
  const text = day && formatByPattern(day, props.customDateFormat || datePatterns[dateFormat]);
  const lineColor = getInputStateColor(
    getInputState(!isValid, isOpen, disabled, dayOf(props.selectedDate)),
    isDarkMode,
  );

  return (
    <ZolvaFlexView align={props.align}>
      <View style={fullWidth ? styles.fullWidth : styles.narrow}>
        <View>
          <Pressable
            role="button"
            aria-label={[label ?? props.name, text].filter(Boolean).join(', ')}
            aria-expanded={isOpen}
            disabled={disabled}
            onPress={() => setIsOpen(true)}>
            {!!label && <Label {...props} label={label} theme={theme} isFloated={!!day} />}
            <View style={[fieldStyles.underlined, styles.box, {borderColor: lineColor}]}>
              <ZolvaText theme={theme} size="large" customSize={props.customFontSize}>
                {text ?? '\u00a0'}
              </ZolvaText>
            </View>
          </Pressable>
          {isOpen && (
            <DatePicker
              testID={partId(testID, 'datePicker')}
              mode={props.mode ?? 'date'}
              minimumDate={dayOf(props.minDate)}
              maximumDate={dayOf(props.maxDate)}
              isDarkMode={isDarkMode}
              onClose={close}
            />
          )}
        </View>
        {failure && errorMessage ? (
          <View role="alert" style={styles.note}>
            <ZolvaText testID={partId(testID, 'error')} isError>
              {failure}
            </ZolvaText>
          </View>
        ) : (
          !!hint && (
            <View style={styles.note}>
              <ZolvaText testID={partId(testID, 'hint')} size="small">
                {hint}
              </ZolvaText>
            </View>
          )
        )}
      </View>
    </ZolvaFlexView>
  );
}

ZolvaDatePicker.displayName = 'ZolvaDatePicker';

/** The day that was picked or given last. */
function useHeldDay({defaultDate, selectedDate}: ZolvaDatePickerProps) {
  // Reduced to the start of the day and compared by time below, so a new Date object for the same
  // day is no change.
  const [byDefault, selected] = [dayOf(defaultDate), dayOf(selectedDate)];
  const [day, setDay] = useState(selected ?? byDefault);
  const [seen, setSeen] = useState({byDefault, selected});

  // Compares with the props seen last, not with the held day. If the parent keeps passing 2 March,
  // a pick of 5 March stays; when it passes 6 March, that replaces the pick.
  const isNewSelection = seen.selected?.getTime() !== selected?.getTime();
  if (isNewSelection || seen.byDefault?.getTime() !== byDefault?.getTime()) {
    // State is set during render so that React renders again before showing the old day. `seen`
    // must be updated too, or the condition would stay true and the renders would loop.
    setSeen({byDefault, selected});
    // A changed selection wins over a changed default, and clearing the selection empties the
    // field.
    setDay(isNewSelection ? selected : byDefault);
  }
  return [day, setDay] as const;
}

/**
 * Draws either a fixed small label or one that glides between resting in the empty field and
 * floating above a filled one.
 */
function Label({label, theme, isFloated, ...props}: ZolvaDatePickerProps & {isFloated: boolean}) {
  const isDarkMode = useIsDarkMode();
  // Called before the early return because hooks must run in the same order on each render, even
  // though the fixed label has no use for it.
  const position = useGlide(isFloated ? 1 : 0);
  // The resting size comes first, then the floated one. The fixed label takes the second, 14 by
  // default.
  const sizes = props.customLabelFontSize ?? [18, 14];
  const testID = partId(props.testID, 'label');

  if (!props.floatingLabel) {
    return (
      <View style={[styles.label, styles.fixedLabel]}>
        <ZolvaText testID={testID} customSize={sizes[1]} colorFixed={props.customLabelColor}>
          {label}
        </ZolvaText>
      </View>
    );
  }

  // Maps the glide from 0 to 1 onto a pair of values, so top, size and colour move together: top
  // goes from 14 at rest to -5 when floated.
  const along = (outputRange: string[] | number[]) => position.interpolate({inputRange: [0, 1], outputRange});
  const color = along(['#8b8c8c', getThemeTextColor({theme, isDarkMode}) ?? inkOf(isDarkMode)]);
  return (
    <Animated.Text
      testID={testID}
      allowFontScaling={false}
      style={[styles.label, styles.face, {top: along([14, -5]), fontSize: along(sizes), color}]}>
      {label}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  fullWidth: {width: '100%'},
  narrow: {minWidth: 128},
  box: {paddingTop: 16, paddingBottom: 8},
  label: {position: 'absolute', left: 0},
  fixedLabel: {top: -2},
  face: {fontFamily: OrvaneSans.regular},
  note: {marginTop: 5},
});
