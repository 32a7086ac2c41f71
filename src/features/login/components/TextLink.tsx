import type {ReactNode} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {ZolvaText, type ZolvaTextProps} from '@/design-system/ZolvaText';

type TextLinkProps = Pick<ZolvaTextProps, 'bold' | 'underline' | 'customSize' | 'colorFixed' | 'testID'> & {
  onPress: () => void;
  /** Needed when the children are more than one text. */
  'aria-label'?: string;
  children: ReactNode;
};

/** Words to press, with the height of a finger. */
export function TextLink({testID, onPress, 'aria-label': label, children, ...look}: TextLinkProps) {
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={label ?? String(children)}
      hitSlop={{left: 12, right: 12}}
      onPress={() => onPress()}
      style={({pressed}) => [styles.target, pressed && styles.pressed]}>
      <ZolvaText align="center" {...look}>
        {children}
      </ZolvaText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: {minHeight: 48, justifyContent: 'center', alignItems: 'center'},
  pressed: {opacity: 0.6},
});
