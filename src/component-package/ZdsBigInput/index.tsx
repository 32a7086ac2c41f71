import {StyleSheet, View} from 'react-native';
import {FittedInput} from '../foundation/FittedInput';
import {colour, face} from '../foundation/tokens';
import {useField, type FieldProps, type FieldState} from '../foundation/useField';
import {ink, useMode, type Themed} from '../foundation/useMode';
import {ZdsText} from '../ZdsText';

type ZdsBigInputProps = Themed & Omit<FieldProps, 'keyboardType'> & {helperText?: string};

const looks = {
  light: {placeholder: 'rgba(163, 165, 167, 1)', error: 'rgba(219, 3, 22, 1)'},
  dark: {placeholder: colour['pearl-32'], error: 'rgba(253, 75, 91, 1)'},
};

/** A large amount over an underline that widens with it. */
export function ZdsBigInput({helperText, themeOverride, maskType = 'number', ...props}: ZdsBigInputProps) {
  const mode = useMode(themeOverride);
  const {input, state, error} = useField({accessibilityLabel: helperText, ...props, maskType});
  const look = looks[mode];
  const color = ink[mode];
  const underlines: Record<FieldState, string> = {
    default: color,
    active: color,
    completed: props.validations?.length ? colour.sunshine : color,
    error: look.error,
    disabled: colour['raven-16'],
  };

  return (
    <View style={styles.field}>
      <View style={[styles.row, {borderBottomColor: underlines[state]}]}>
        {maskType === 'currency' && <ZdsText style={[styles.digits, {color}]}>R</ZdsText>}
        <FittedInput
          {...input}
          keyboardType={maskType === 'number' ? 'number-pad' : 'decimal-pad'}
          placeholderTextColor={look.placeholder}
          cursorColor={color}
          font={styles.digits}
          style={[{color}, props.disabled && styles.disabled]}
        />
      </View>
      {error ? (
        <View role="alert">
          <ZdsText style={[styles.error, {color: look.error}]}>{error}</ZdsText>
        </View>
      ) : helperText ? (
        <ZdsText size="MicroLight" style={[styles.hint, {color}]}>
          {helperText}
        </ZdsText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {alignSelf: 'stretch', alignItems: 'center', marginBottom: 16},
  row: {
    minWidth: 120,
    maxWidth: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderBottomWidth: 2,
  },
  digits: {fontFamily: face.extraBold, fontSize: 64, lineHeight: 64, includeFontPadding: false},
  disabled: {opacity: 0.32},
  error: {marginTop: 4, textAlign: 'center'},
  hint: {marginTop: 8, lineHeight: 12, textAlign: 'center'},
});
