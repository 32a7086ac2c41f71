import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View, type TextInputKeyPressEvent} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {replayMask} from '@/platform/sessionReplay';
import {TextInput, type TextInputHandle} from '@/platform/text';
import {getInputStateColor, InputState} from '../inputModel';
import {useIsDarkMode} from '../theme';
import {EyeIcon} from '../ZolvaPinInput/EyeIcon';
import {FieldFrame} from './FieldFrame';
import {fieldStyles} from './styles';
import {cellsAfterEdit} from './typing';
import type {FieldFormProps} from './useField';

const emptyCells = (count: number) => Array<string>(count).fill('');

/** A PIN or a one-time code, with a small field for each digit. */
export function CellsField({props, field}: Omit<FieldFormProps, 'ref'>) {
  const {testID, disabled, clearInput, showLabel = true, isValid = true} = props;
  const {state, inputProps} = field;
  const isPin = props.inputType === 'pin';
  const count = isPin ? 5 : 4;
  const isDarkMode = useIsDarkMode();
  const inputs = useRef<(TextInputHandle | null)[]>([]);
  const [typed, setTyped] = useState(() => emptyCells(count));
  const [isHidden, setIsHidden] = useState(true);
  const cells = state.current ? typed : emptyCells(count);

  useEffect(() => {
    if (clearInput) inputs.current[0]?.focus();
  }, [clearInput]);

  function edit(index: number, text: string) {
    const edited = cellsAfterEdit(cells, index, text);
    setTyped(edited.cells);
    field.report(edited.cells.join(''));
    if (edited.next !== index) inputs.current[edited.next]?.focus();
  }

  function pressKey(index: number, event: TextInputKeyPressEvent) {
    const {key} = event.nativeEvent;
    if (!key || (key === 'Backspace' && !cells[index])) {
      // A browser would go on to delete in the cell that has just got the focus.
      event.preventDefault?.();
      inputs.current[index - 1]?.focus();
    }
    props.onKeyPress?.(event);
  }

  function cellState(digit: string) {
    if (disabled) return InputState.Disabled;
    if (state.hasError || (!isValid && state.current === undefined)) return InputState.Error;
    return digit ? InputState.CompletedActive : InputState.Default;
  }

  return (
    <FieldFrame props={props} field={field}>
      <View style={styles.row}>
        {cells.map((digit, index) => (
          <View
            key={index}
            style={[
              styles.cell,
              fieldStyles.underlined,
              {borderColor: getInputStateColor(cellState(digit), isDarkMode)},
            ]}>
            <TextInput
              {...inputProps}
              {...replayMask}
              ref={input => void (inputs.current[index] = input)}
              testID={partId(testID, `pinInput-${index}`)}
              aria-label={`${props.label || (isPin ? 'PIN' : 'Code')}, digit ${index + 1} of ${count}`}
              value={digit}
              maxLength={count}
              secureTextEntry={isHidden}
              onChangeText={text => edit(index, text)}
              onKeyPress={event => pressKey(index, event)}
              style={[
                fieldStyles.text,
                styles.input,
                showLabel ? fieldStyles.belowLabel : fieldStyles.compact,
                {color: field.textColor, fontSize: props.largeInputTextSize ?? 16},
              ]}
            />
          </View>
        ))}
        {isPin && (
          <View style={styles.eye}>
            <EyeIcon
              testID={partId(testID, 'pinIcon')}
              isHidden={isHidden}
              onPress={() => setIsHidden(hidden => !hidden)}
            />
          </View>
        )}
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: 8},
  cell: {flex: 1},
  input: {width: '100%', textAlign: 'center'},
  eye: {marginBottom: 6},
});
