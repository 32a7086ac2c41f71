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
  // A browser knows no `hitSlop`.
  iconTarget: {paddingVertical: 8, paddingHorizontal: 4, marginHorizontal: -4},
  underlined: {borderBottomWidth: inputLineWidth.number, borderRadius: inputLineRadius.number},
});
