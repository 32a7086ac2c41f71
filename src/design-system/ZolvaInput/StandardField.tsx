import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {Text, TextInput} from '@/platform/text';
import {getInputStateColor, InputState} from '../inputModel';
import {useIsDarkMode} from '../theme';
import {DimmingPressable} from '../theme/DimmingPressable';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaIcon} from '../ZolvaIcon';
import {FieldFrame} from './FieldFrame';
import {FieldIcon} from './FieldIcon';
import {fieldStyles} from './styles';
import {placeholderTail} from './typing';
import type {FieldFormProps} from './useField';

const ICON_GAP = 8;
const RESET_SLOP = {top: 8, bottom: 8, left: 4, right: 20};
const dividedStates: InputState[] = [InputState.Error, InputState.Completed, InputState.CompletedActive];

export function StandardField({props, field, ref}: FieldFormProps) {
  const {testID, disabled, showLabel = true, hasStickyPlaceholder = true, resetText = true} = props;
  const {state, text, inputProps} = field;
  const isDarkMode = useIsDarkMode();
  const [leftWidth, setLeftWidth] = useState(0);
  const reset = usePressDelay(() => {
    field.reset();
    props.onRightIconPress?.();
  });

  const hasLeft = !!(props.leftIcon || props.leftText);
  const hasRight = !!(props.rightIcon || props.rightText);
  const hasReset = resetText && !!props.value && !disabled;
  const showsTail = (hasStickyPlaceholder || !state.isFocused) && !inputProps.secureTextEntry && !inputProps.multiline;
  const tail = showsTail ? placeholderTail(text, props.placeholder, props.inputType) : '';
  const font = [fieldStyles.text, !!props.largeInputTextSize && {fontSize: props.largeInputTextSize}];
  const iconId = partId(testID, 'customIcon');

  return (
    <FieldFrame props={props} field={field} labelLeft={hasLeft ? leftWidth + ICON_GAP : 0}>
      <View
        style={[styles.line, fieldStyles.underlined, {borderColor: getInputStateColor(state.underline, isDarkMode)}]}>
        {hasLeft && (
          <View style={styles.icons} onLayout={event => setLeftWidth(event.nativeEvent.layout.width)}>
            <FieldIcon
              testID={iconId}
              icon={props.leftIcon}
              text={props.leftText}
              label={props.leftIconLabel}
              onPress={props.onLeftIconPress}
            />
          </View>
        )}
        <View style={[styles.middle, disabled && styles.disabled]}>
          {!!tail && (
            <View aria-hidden style={[styles.underlay, showLabel && styles.belowLabel]}>
              <Text
                testID={partId(testID, 'input')}
                numberOfLines={1}
                ellipsizeMode="clip"
                style={[font, {color: inputProps.placeholderTextColor}]}>
                <Text style={styles.unseen}>{text}</Text>
                {tail}
              </Text>
            </View>
          )}
          <TextInput
            {...inputProps}
            ref={ref}
            testID={partId(testID, 'label')}
            autoFocus={props.autoFocus}
            style={[
              font,
              styles.input,
              showLabel ? fieldStyles.belowLabel : fieldStyles.compact,
              inputProps.multiline && [styles.lines, !showLabel && styles.compactLines],
              {color: field.textColor},
            ]}
          />
        </View>
        {(hasRight || hasReset) && (
          <View style={styles.icons}>
            {hasRight && (
              <FieldIcon
                testID={iconId}
                icon={props.rightIcon}
                text={props.rightText}
                label={props.rightIconLabel}
                onPress={props.onRightIconPress}
              />
            )}
            {hasRight && hasReset && dividedStates.includes(state.inputState) && (
              <View style={styles.divider}>
                <ZolvaDivider testID={partId(testID, 'iconDivider')} orientation="vertical" />
              </View>
            )}
            {hasReset && (
              <DimmingPressable
                role="button"
                aria-label="Clear"
                hitSlop={RESET_SLOP}
                style={fieldStyles.iconTarget}
                onPress={() => reset.press()}>
                <ZolvaIcon
                  testID={partId(testID, 'resetIcon')}
                  icon="Close"
                  customSize={16}
                  pressable={false}
                  hitState={reset.pressed}
                />
              </DimmingPressable>
            )}
          </View>
        )}
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'flex-end', gap: ICON_GAP},
  icons: {flexDirection: 'row', alignItems: 'center', gap: ICON_GAP, height: 32},
  divider: {flexDirection: 'row', height: 16},
  middle: {flex: 1},
  disabled: {opacity: 0.2},
  // Positioned, so that a browser paints it over the underlay.
  input: {position: 'relative', width: '100%'},
  belowLabel: {paddingTop: 14},
  lines: {paddingTop: 22, paddingBottom: 6, textAlignVertical: 'bottom'},
  compactLines: {paddingTop: 15, paddingBottom: 14},
  underlay: {position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none'},
  unseen: {color: 'transparent'},
});
