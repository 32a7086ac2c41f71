import {useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useGlide} from '@/core/interaction/useGlide';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {useIsDarkMode} from '../theme';
import {PEARL, RAVEN_64} from '../theme/colors';
import {ZolvaText} from '../ZolvaText';
import type {FieldFormProps} from './useField';

const RESTING_DROP = 16;

type FieldLabelProps = Omit<FieldFormProps, 'ref'> & {restingLeft?: number};

export function FieldLabel({props, field, restingLeft = 0}: FieldLabelProps) {
  const {label, required, showRequired, floatingLabel = true, useMask, showLabel = true} = props;
  const isDarkMode = useIsDarkMode();
  const {isFocused} = field.state;
  // A label that starts raised over an empty value stays there until the field has been visited.
  const [startsRaised, setStartsRaised] = useState(props.value !== undefined);
  if (isFocused && startsRaised) setStartsRaised(false);
  // Neither the compact layout nor a line that shows a placeholder has room for a label to rest in.
  const hasRoom = showLabel && !field.text && !field.inputProps.placeholder?.trim();
  const position = useGlide(startsRaised || isFocused || !hasRoom ? 1 : 0);

  const text = required && showRequired ? `${label} *` : label;
  const testID = partId(props.testID, 'label');
  const from = (resting: number) => position.interpolate({inputRange: [0, 1], outputRange: [resting, 0]});

  return (
    <View aria-hidden style={[styles.holder, showLabel && styles.overField]}>
      {floatingLabel && !useMask ? (
        <Animated.View style={{transform: [{translateX: from(restingLeft)}, {translateY: from(RESTING_DROP)}]}}>
          <Text testID={testID} style={[styles.floating, {color: isDarkMode ? PEARL : RAVEN_64}]}>
            {text}
          </Text>
        </Animated.View>
      ) : (
        <ZolvaText testID={testID} size="small">
          {text}
        </ZolvaText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  holder: {pointerEvents: 'none'},
  overField: {position: 'absolute', top: 0, left: 0},
  floating: {fontFamily: OrvaneSans.regular, fontSize: 12},
});
