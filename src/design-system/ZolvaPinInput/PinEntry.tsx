import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Keyboard, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {hexSunshine} from '@/design-tokens/palette';
import {replayMask} from '@/platform/sessionReplay';
import {TextInput, type TextInputHandle} from '@/platform/text';
import {getInputStateColor, InputState} from '../inputModel';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaSpacer} from '../ZolvaSpacer';
import {ZolvaText} from '../ZolvaText';
import {EyeIcon} from './EyeIcon';

export type PinProps = {
  testID?: string;
  'aria-label'?: string;
  pinLength?: number;
  /** What an empty box shows. */
  placeHolder?: string;
  errorMessage?: string;
  /** Empties the boxes each time it turns on, without reporting the empty code. */
  clearInput?: boolean;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  onBlur?: (code: string) => void;
  onChangeText?: (code: string) => void;
};

type PinEntryProps = Omit<PinProps, 'clearInput'> & {
  code: string;
  /** What stands for a hidden digit. */
  cover: string;
  isCoverBold?: boolean;
  revealedIndex?: number;
  dismissKeyboard?: boolean;
};

/** A row of boxes that only show the code, and one unseen field over them that takes the taps and the keys. */
export function PinEntry(props: PinEntryProps) {
  const {code, pinLength = 5, placeHolder = ' ', errorMessage, autoFocus, dismissKeyboard} = props;
  const isDarkMode = useIsDarkMode();
  const input = useRef<TextInputHandle>(null);
  const [isHidden, setIsHidden] = useState(true);
  const [isFocused, setIsFocused] = useState(false);

  // Giving up the focus with the keyboard is what lets the next tap open it again.
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => autoFocus && input.current?.focus()),
      Keyboard.addListener('keyboardDidHide', () => input.current?.blur()),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, [autoFocus]);

  const wasShown = useRef(false);
  const dismiss = useEffectEvent(() => {
    // On the first showing `autoFocus` has the last word.
    if (wasShown.current || !autoFocus) input.current?.blur();
    if (!isFocused) props.onBlur?.(code);
  });
  useEffect(() => {
    if (dismissKeyboard) dismiss();
    wasShown.current = true;
  }, [dismissKeyboard]);

  function change(text: string) {
    if (/^\d*$/.test(text) && text.length <= pinLength) props.onChangeText?.(text);
  }

  function leave() {
    setIsFocused(false);
    props.onBlur?.(code);
  }

  const ink = inkOf(isDarkMode);
  const filledLine = errorMessage ? getInputStateColor(InputState.Error, isDarkMode) : hexSunshine;

  return (
    <View style={[styles.column, props.style]}>
      <View style={styles.row}>
        <View {...replayMask} style={styles.entry}>
          <View aria-hidden style={styles.boxes}>
            {Array.from({length: pinLength}, (_, index) => {
              const digit = code[index];
              const isCovered = isHidden && index !== props.revealedIndex;
              return (
                <View key={index} style={[styles.box, {borderColor: digit ? filledLine : ink}]}>
                  <ZolvaText customSize={16} align="center" bold={isCovered && props.isCoverBold}>
                    {digit ? (isCovered ? props.cover : digit) : placeHolder}
                  </ZolvaText>
                  {isFocused && index === code.length && <View style={[styles.caret, {backgroundColor: ink}]} />}
                </View>
              );
            })}
          </View>
          <TextInput
            {...replayMask}
            ref={input}
            testID={props.testID}
            aria-label={props['aria-label'] ?? 'PIN'}
            value={code}
            maxLength={pinLength}
            keyboardType="number-pad"
            returnKeyType="done"
            textContentType="oneTimeCode"
            autoComplete="one-time-code"
            secureTextEntry
            caretHidden
            autoFocus={autoFocus}
            onChangeText={change}
            onFocus={() => setIsFocused(true)}
            onBlur={leave}
            style={styles.input}
          />
        </View>
        <EyeIcon isHidden={isHidden} onPress={() => setIsHidden(hidden => !hidden)} />
      </View>
      {!!errorMessage && (
        <View role="alert" aria-live="polite" style={styles.error}>
          <ZolvaText isError>{errorMessage}</ZolvaText>
        </View>
      )}
      <ZolvaSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {width: '100%', justifyContent: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  entry: {flex: 1},
  boxes: {flexDirection: 'row', gap: 10},
  box: {flex: 1, minHeight: 50, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 2, borderRadius: 1},
  caret: {position: 'absolute', width: 1, height: 20},
  input: {position: 'absolute', width: '100%', height: '100%', padding: 0, opacity: 0, fontSize: 16, letterSpacing: -8},
  error: {marginTop: 8},
});
