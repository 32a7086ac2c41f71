/*
 * Lets the user describe a request in a growing text field and passes the trimmed text on when it
 * is long enough. The raw text drives the field, its height and the counter, while the trimmed one
 * decides whether the user may continue.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {FormStep} from '@/design-system/FormStep';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf, mutedInkOf} from '@/design-system/theme/colors';
import {fieldStyles} from '@/design-system/ZolvaInput/styles';
import {ZolvaText} from '@/design-system/ZolvaText';
import {Text, TextInput} from '@/platform/text';
import type {StepProps} from '../steps';

const HEADING = 'Please describe your request.';
/**
 * The minimum applies to the trimmed text, the maximum to the typed text with its spaces.
 */
const SHORTEST = 10;
const LONGEST = 256;

export function DescriptionDetail({onContinue, onError}: StepProps & {onContinue: (text: string) => void}) {
  const isDarkMode = useIsDarkMode();
  const [text, setText] = useState('');
  const description = text.trim();

  // A text over the limit is refused whole, not cut: the field keeps its former value.
  function handleTextChange(typed: string) {
    if (typed.length <= LONGEST) setText(typed);
  }

  // Spaces alone leave the button disabled. "Call me" has 7 characters, so it can be submitted but
  // only brings the error.
  const handleContinue = useGuardedAction(() => {
    if (description.length >= SHORTEST) onContinue(description);
    else onError('Please provide a more detailed description (at least 10 characters).');
  });

  return (
    <FormStep heading={HEADING} button={{text: 'Continue', disabled: !description, onPress: handleContinue}}>
      <View style={[styles.box, fieldStyles.underlined, {borderColor: mutedInkOf(isDarkMode)}]}>
        {/* A browser's field does not grow by itself, so an unseen copy of the text gives the box its height. */}
        <Text aria-hidden style={[fieldStyles.text, styles.lines, styles.unseen]}>{`${text} `}</Text>
        <TextInput
          aria-label={HEADING}
          multiline
          autoFocus
          maxLength={LONGEST}
          value={text}
          onChangeText={handleTextChange}
          style={[fieldStyles.text, styles.lines, styles.input, {color: inkOf(isDarkMode)}]}
        />
      </View>
      <ZolvaText align="right" customSize={12}>{`${text.length}/${LONGEST}`}</ZolvaText>
    </FormStep>
  );
}

/**
 * The unseen copy and the input share `lines` so that they wrap alike, and the input is laid over
 * the copy. One line needs 24 + 22 + 8 = 54, which the minimum raises to 56; two lines need 76 and
 * stretch the box.
 */
const styles = StyleSheet.create({
  box: {minHeight: 56},
  lines: {lineHeight: 22, paddingTop: 24, paddingBottom: 8},
  unseen: {opacity: 0},
  input: {...StyleSheet.absoluteFill, textAlignVertical: 'top'},
});
