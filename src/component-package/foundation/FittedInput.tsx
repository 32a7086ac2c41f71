import {StyleSheet, View, type StyleProp, type TextStyle} from 'react-native';
import {Text, TextInput, type TextInputProps} from '@/platform/text';

// The input reaches past the text that sizes it, so that a new digit has room before the next layout.
const OVERHANG = 48;

/** A text input that takes up only the width of its text. A browser's input never sizes itself. */
export function FittedInput({font, style, ...input}: TextInputProps & {font: StyleProp<TextStyle>}) {
  return (
    <View style={styles.holder}>
      <Text aria-hidden numberOfLines={1} style={[font, styles.measure]}>
        {input.value || input.placeholder || '0'}
      </Text>
      <View style={styles.overhang}>
        <TextInput {...input} style={[font, styles.input, style]} />
      </View>
    </View>
  );
}

/** The field's own frame shows the focus. */
export const noFocusRing = {outlineStyle: 'solid', outlineWidth: 0} as const;

const styles = StyleSheet.create({
  holder: {flexShrink: 1},
  measure: {opacity: 0},
  overhang: {position: 'absolute', top: 0, bottom: 0, left: -OVERHANG, right: -OVERHANG},
  input: {...noFocusRing, width: '100%', height: '100%', padding: 0, textAlign: 'center'},
});
