import type {ReactNode} from 'react';
import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

export const BAR_BUTTON_SIZE = 48;

type BarButtonProps = {
  label: string;
  onPress?: () => void;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Gives an icon of a bar its spoken name and a target large enough for a thumb. */
export function BarButton({label, onPress, activeOpacity = 0.6, style, children}: BarButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={() => onPress?.()}
      style={({pressed}) => [styles.button, pressed && {opacity: activeOpacity}, style]}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {width: BAR_BUTTON_SIZE, height: BAR_BUTTON_SIZE, alignItems: 'center', justifyContent: 'center'},
});
