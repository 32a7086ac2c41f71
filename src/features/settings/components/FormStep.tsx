import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton, type ZolvaButtonProps} from '@/design-system/ZolvaButton';

const BUTTON_SPACE = 48;

type FormStepProps = {
  children: ReactNode;
  button: ZolvaButtonProps;
  /** The button follows the content instead of keeping to the bottom. */
  isButtonInline?: boolean;
};

/** A page with one button at its foot, which rides on the keyboard because the frame does. Turn `bottomSpacer` off. */
export function FormStep({children, button, isButtonInline}: FormStepProps) {
  const paddingBottom = Math.max(BUTTON_SPACE, useSafeInsets().bottom + 16);
  return (
    <View style={[styles.page, {paddingBottom}]}>
      <View style={[styles.content, isButtonInline ? styles.inline : styles.grow]}>{children}</View>
      <ZolvaButton align="center" {...button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, padding: 16},
  content: {gap: 16},
  inline: {marginBottom: BUTTON_SPACE},
  grow: {flexGrow: 1, marginBottom: 16},
});
