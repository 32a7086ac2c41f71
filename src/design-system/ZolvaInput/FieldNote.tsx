import {View, type StyleProp, type ViewStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import type {Align} from '@/design-tokens/enumerations';
import {ZolvaText} from '../ZolvaText';
import type {Field} from './useField';

type FieldNoteProps = {field: Field; testID?: string; align?: Align; isMild?: boolean; style?: StyleProp<ViewStyle>};

/** The line below the field: its error, or else its hint. */
export function FieldNote({field: {error, hint}, testID, align, isMild, style}: FieldNoteProps) {
  if (!error && !hint) return null;
  return (
    <View role={error ? 'alert' : undefined} aria-live={error ? 'polite' : undefined} style={style}>
      <ZolvaText
        testID={partId(testID, error ? 'error' : 'hint')}
        size="small"
        align={align}
        isError={!!error && !isMild}>
        {error || hint}
      </ZolvaText>
    </View>
  );
}
