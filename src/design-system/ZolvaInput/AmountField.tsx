import {Animated, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useGlide} from '@/core/interaction/useGlide';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Text, TextInput} from '@/platform/text';
import {currencyValueOf, getInputStateColor, InputState} from '../inputModel';
import {useIsDarkMode} from '../theme';
import {scaleToFit} from '../theme/scaleToFit';
import {FieldNote} from './FieldNote';
import {fieldStyles} from './styles';
import type {FieldFormProps} from './useField';

const FADED = 0.16;
const FADE_DURATION = 250;
/** What the page, the line's ends and the gap behind the currency sign take of the window's width. */
const BESIDE_FIGURES = 80;

/** One big centred amount, faded while it is below the minimum. Its figures shrink when they are too many. */
export function AmountField({props, field, ref}: FieldFormProps) {
  const {testID, min = 0, largeInputPreText: preText, largeInputTextSize = 64, largeInputMinWidth} = props;
  const {state, text, inputProps} = field;
  const isDarkMode = useIsDarkMode();
  const room = useAppDimensions(({appDimensions}) => appDimensions.width - BESIDE_FIGURES);
  const fontSize = largeInputTextSize * scaleToFit(room, [`${preText ?? ''}${text}`, largeInputTextSize]);

  // Judged by what it shows: the caller may have put another amount in the place of the typed one.
  const isBelowMin = !!preText && (currencyValueOf(text).raw ?? min) < min;
  const opacity = useGlide(isBelowMin ? FADED : 1, FADE_DURATION);
  const lineState = state.hasError || props.customErrorMessage ? InputState.Error : InputState.Default;
  const font = [fieldStyles.text, styles.amount, {fontSize, color: field.textColor}];

  return (
    <View style={styles.column}>
      <View
        style={[
          styles.line,
          fieldStyles.underlined,
          {minWidth: largeInputMinWidth, borderColor: getInputStateColor(lineState, isDarkMode)},
        ]}>
        {!!preText && <Text style={font}>{preText}</Text>}
        <Animated.View style={[styles.holder, {opacity}]}>
          {/* A text field does not follow the width of its text, so an unseen copy does it. */}
          <Text aria-hidden numberOfLines={1} style={[font, styles.unseen]}>
            {text || inputProps.placeholder}
          </Text>
          {/* The spare room takes a new digit, which is there a moment before the copy has grown. */}
          <View style={[styles.overCopy, {right: -fontSize * 0.75}]}>
            <TextInput
              {...inputProps}
              ref={ref}
              testID={partId(testID, 'input')}
              autoFocus={props.autoFocus}
              caretHidden={props.caretHidden}
              style={[font, styles.input]}
            />
          </View>
        </Animated.View>
      </View>
      <View style={styles.note}>
        <FieldNote field={field} testID={testID} align="center" isMild={isBelowMin} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {width: '100%', alignItems: 'center'},
  line: {flexDirection: 'row', justifyContent: 'center', gap: 4, maxWidth: '100%', paddingHorizontal: 16},
  amount: {fontFamily: OrvaneSans.extraBold},
  holder: {flexShrink: 1},
  unseen: {opacity: 0},
  overCopy: {position: 'absolute', top: 0, bottom: 0, left: 0},
  input: {width: '100%', height: '100%', textAlignVertical: 'center'},
  note: {minHeight: 15, maxWidth: '100%', marginTop: 8},
});
