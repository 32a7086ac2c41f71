/*
 * Draws a text field whose value, focus, state and error come from useField, while this code
 * decides how they look. The state picks the border colour, and focus or a value lifts the label
 * and brings out the currency or percent sign. Below the box stands one line at most: the error,
 * or else the helper text. With search set, the box, its bottom margin and the trailing content
 * are left out.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {TextInput} from '@/platform/text';
import {noFocusRing} from '../foundation/FittedInput';
import {colour, face} from '../foundation/tokens';
import {useField, type FieldProps} from '../foundation/useField';
import {ink, useMode, type Themed} from '../foundation/useMode';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsProvider} from '../ZdsProvider';
import {ZdsText} from '../ZdsText';
import {FloatingLabel} from './FloatingLabel';

export type ZdsInputProps = Themed &
  FieldProps & {
    /**
     * Doubles as the accessible name unless the props bring an accessibilityLabel, which is spread
     * later and wins.
     */
    label?: string;
    /**
     * Shown just for the currency mask, and then while the field has focus or a value.
     */
    currencySymbol?: string;
    helperText?: string;
    helperIcon?: string;
    /** Drawn at the trailing end. */
    iconContent?: ReactNode;
    /** The borderless look of the search bar. */
    search?: boolean;
  };

const border = {default: '#948F8F', active: '#948F8F', completed: colour.sunshine};
/**
 * The field's state is used directly as a key into border, so a new state in useField needs a
 * colour here in both modes. The error colour also paints the message below the box.
 */
const looks = {
  light: {
    text: colour['raven-64'],
    ground: colour.pearl,
    placeholder: colour['raven-24'],
    searchPlaceholder: '#919395',
    border: {...border, error: '#DB0316', disabled: '#E6E3E2'},
  },
  dark: {
    text: colour['pearl-64'],
    ground: colour['pearl-16'],
    placeholder: colour['pearl-24'],
    searchPlaceholder: '#ABADAF',
    border: {...border, error: '#FD7682', disabled: '#212121'},
  },
};

/** A boxed field with a floating label. `themeOverride` can make it dark, but not light. */
export function ZdsInput({
  label,
  currencySymbol = 'R',
  helperText,
  helperIcon,
  iconContent,
  search,
  themeOverride,
  ...props
}: ZdsInputProps) {
  // A search field takes the override either way. A boxed field passes on "dark" alone and
  // otherwise gets the mode useMode finds without an override.
  const mode = useMode(themeOverride === 'dark' || search ? themeOverride : undefined);
  const {input, state, error, isFocused, isEmpty} = useField({accessibilityLabel: label, ...props});
  const look = looks[mode];
  const color = search ? ink[mode] : look.text;
  // A filled field stays in use after focus leaves, so the label does not drop back onto the
  // value.
  const isInUse = isFocused || !isEmpty;

  // The placeholder waits for focus because until then the resting label takes its place in the
  // row. A mask forces the number pad over the caller's keyboardType. iconContent gets a provider
  // with this field's mode, which a ZdsIcon inside reads ahead of the theme.
  return (
    <View style={[styles.field, !search && styles.spaced]}>
      <View
        style={[styles.row, !search && [styles.box, {backgroundColor: look.ground, borderColor: look.border[state]}]]}>
        {label ? <FloatingLabel text={label} color={look.text} raised={isInUse} /> : null}
        {props.maskType === 'currency' && isInUse && (
          <ZdsText style={[styles.value, styles.symbol, {color}]}>{currencySymbol}</ZdsText>
        )}
        <View style={styles.entry}>
          {props.maskType === 'percentage' && isInUse && <PercentSign after={input.value} color={color} />}
          <TextInput
            {...input}
            keyboardType={props.maskType ? 'number-pad' : props.keyboardType}
            placeholder={isFocused ? props.placeholder : undefined}
            placeholderTextColor={search ? look.searchPlaceholder : look.placeholder}
            cursorColor={color}
            style={[styles.input, search ? styles.query : styles.value, {color}, props.disabled && styles.disabled]}
          />
        </View>
        {!search && <ZdsProvider context={{isDark: mode === 'dark'}}>{iconContent}</ZdsProvider>}
      </View>
      {error ? (
        <View role="alert" style={styles.line}>
          <ZdsText size="MicroLight" style={[styles.message, {color: look.border.error}]}>
            {error}
          </ZdsText>
        </View>
      ) : helperText ? (
        <View style={styles.line}>
          {state === 'completed' ? (
            <ZdsIcon name="Tick" colour={colour.sunshine} />
          ) : (
            <ZdsIcon name={helperIcon} colour={look.text} />
          )}
          <ZdsText size="MicroLight" style={[styles.message, {color: look.text}]}>
            {helperText}
          </ZdsText>
        </View>
      ) : null}
    </View>
  );
}

/** Stands right behind the value, held there by an unseen copy of it. */
function PercentSign({after, color}: {after?: string; color: string}) {
  // The unseen copy must share the value's text style, or the sign would drift from the end of the
  // typed text. An empty field measures "0" instead. The whole view is hidden from screen readers,
  // so the value is not read twice.
  return (
    <View aria-hidden style={styles.behindValue}>
      <ZdsText style={[styles.value, styles.unseen]}>{after || '0'}</ZdsText>
      <ZdsText style={[styles.value, styles.percent, {color}]}>%</ZdsText>
    </View>
  );
}

/**
 * The value style serves the input, the currency symbol and the hidden copy behind the percent
 * sign, so a change to its font, size or letter spacing moves them together. Its top padding of 16
 * makes room for the raised label.
 */
const styles = StyleSheet.create({
  field: {width: '100%'},
  spaced: {marginBottom: 16},
  row: {flexDirection: 'row', alignItems: 'center'},
  box: {paddingHorizontal: 16, borderWidth: 1, borderRadius: 8},
  entry: {flex: 1},
  input: {...noFocusRing, width: '100%', height: 50, paddingHorizontal: 0, paddingBottom: 0},
  value: {paddingTop: 16, fontFamily: face.medium, fontSize: 16, letterSpacing: 1.72},
  query: {paddingTop: 0, paddingLeft: 16, fontFamily: face.regular, fontSize: 14},
  disabled: {opacity: 0.32},
  symbol: {marginRight: 4},
  behindValue: {...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center'},
  unseen: {opacity: 0},
  percent: {marginLeft: 2, fontFamily: face.extraBold},
  line: {flexDirection: 'row', alignItems: 'center', gap: 4, marginVertical: 4, marginHorizontal: 16},
  message: {flexShrink: 1},
});
