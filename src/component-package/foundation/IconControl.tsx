/*
 * Wraps an icon in a labelled button whose touch area is larger than the space it takes in the
 * layout. The caller's props are spread first, so the role and label set here win.
 */
import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {ZdsIcon, type ZdsIconProps} from '../ZdsIcon';
import {Touchable} from './Touchable';

type IconControlProps = Pick<ComponentProps<typeof Touchable>, 'testId' | 'onPress' | 'accessibilityState'> & {
  label: string;
  icon: Omit<ZdsIconProps, 'size'>;
  dims?: boolean;
};

const SIZE = 24;
/**
 * Padding enlarges the target to 24 + 2 * 12 = 48, and an equal negative margin takes the extra 24
 * back out of the layout.
 */
const REACH = 12;

/** A bare icon that can be pressed: it takes up 24 by 24 and answers to 48 by 48. */
export function IconControl({label, icon, dims, ...props}: IconControlProps) {
  return (
    <Touchable
      {...props}
      role="button"
      aria-label={label}
      style={({pressed}) => [styles.target, dims && pressed && styles.dimmed]}>
      <ZdsIcon {...icon} size={SIZE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: {padding: REACH, margin: -REACH},
  dimmed: {opacity: 0.2},
});
