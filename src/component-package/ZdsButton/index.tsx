import {Children, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable, type Labelled, type PressHandler} from '../foundation/Touchable';
import {useMode, type Themed} from '../foundation/useMode';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsText} from '../ZdsText';
import {buttonLook, type ButtonLookProps} from './look';

export type ZdsButtonProps = ButtonLookProps & Themed & Labelled & {children?: ReactNode; onPress?: PressHandler};

export function ZdsButton({children, onPress, themeOverride, accessibilityLabel, testId, ...props}: ZdsButtonProps) {
  const mode = useMode(themeOverride);
  const isLarge = props.size === 'default';

  return (
    <Touchable
      role="button"
      aria-label={accessibilityLabel ?? textOf(children)}
      disabled={props.disabled}
      hitSlop={isLarge ? 0 : 8}
      testId={testId}
      style={styles.rounded}
      onPress={onPress}>
      {({pressed}) => {
        const {fill = [], outline = 'transparent', label} = buttonLook(props, mode, pressed);
        return (
          <View style={[styles.box, styles.rounded, isLarge ? styles.large : styles.small]}>
            {/* Both layers stay mounted: a browser loses a touch whose element is replaced under the finger. */}
            <ZdsGradient {...downwards} colors={fill} style={StyleSheet.absoluteFill} />
            <View style={[styles.outline, styles.rounded, {borderColor: outline}]} />
            <ZdsText size={isLarge ? 'CardCta' : 'MicroBold'} style={[styles.label, {color: label}]}>
              {children}
            </ZdsText>
          </View>
        );
      }}
    </Touchable>
  );
}

const textOf = (label: ReactNode) =>
  Children.toArray(label)
    .filter(part => typeof part !== 'object')
    .join('') || undefined;

const styles = StyleSheet.create({
  rounded: {borderRadius: 24},
  box: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20, overflow: 'hidden'},
  large: {height: 48, minWidth: 176},
  small: {height: 32, minWidth: 75},
  outline: {...StyleSheet.absoluteFill, borderWidth: 1},
  label: {textAlign: 'center'},
});
