import {type PressableProps, type StyleProp, type ViewStyle} from 'react-native';
import {Pressable} from '@/platform/pressable';

const held = {opacity: 0.2};

/** Dims while it is held. React Native's own `TouchableOpacity` drops `role` on the phone. */
export function DimmingPressable({style, ...props}: Omit<PressableProps, 'style'> & {style?: StyleProp<ViewStyle>}) {
  return <Pressable {...props} style={({pressed}) => [style, pressed && held]} />;
}
