import {StyleSheet} from 'react-native';
import {inputLineRadius, inputLineWidth, OrvaneSans} from '@/design-tokens/enumerations';

export const fieldStyles = StyleSheet.create({
  text: {
    fontFamily: OrvaneSans.regular,
    fontSize: 16,
    padding: 0,
    // A browser draws its focus ring at any width as long as the style is its own.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // A text field takes no `hitSlop`: these two are as high as a finger needs and give the extra room back.
  belowLabel: {minHeight: 48, paddingTop: 16, marginTop: -2},
  compact: {minHeight: 49, paddingTop: 8, paddingBottom: 8, marginVertical: -8},
  iconTarget: {paddingVertical: 8, paddingHorizontal: 4, marginHorizontal: -4},
  underlined: {borderBottomWidth: inputLineWidth.number, borderRadius: inputLineRadius.number},
});
