import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {zolvaBaseOptionsDarkModeNeutralPearl64, zolvaBaseOptionsLightModeNeutralRaven32} from '@/design-tokens/palette';
import {TextInput} from '@/platform/text';
import {useIsDarkMode} from '../theme';
import {TRANSPARENT} from '../theme/colors';
import {ZolvaNeumorphism} from '../ZolvaNeumorphism';
import {fieldStyles} from './styles';
import type {FieldFormProps} from './useField';

const NO_GRADIENT = [TRANSPARENT, TRANSPARENT];

/** The search box: a soft pill that sinks in while it has the focus. */
export function PillField({props, field, ref}: FieldFormProps) {
  const isDarkMode = useIsDarkMode();
  return (
    <View style={styles.holder}>
      <ZolvaNeumorphism
        colorTheme="card"
        inset={field.state.isFocused}
        gradientInsetColors={NO_GRADIENT}
        borderRadius={1000}
        padding={0}
        fullWidth>
        <TextInput
          {...field.inputProps}
          ref={ref}
          testID={partId(props.testID, 'label')}
          placeholderTextColor={
            isDarkMode ? zolvaBaseOptionsDarkModeNeutralPearl64 : zolvaBaseOptionsLightModeNeutralRaven32
          }
          style={[fieldStyles.text, styles.input, {color: field.textColor}]}
        />
      </ZolvaNeumorphism>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: {padding: 2},
  input: {position: 'relative', width: '100%', height: 48, paddingHorizontal: 16},
});
