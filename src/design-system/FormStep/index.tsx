import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeInsets} from '../theme/useSafeInsets';
import {ZolvaButton, type ZolvaButtonProps} from '../ZolvaButton';
import {ZolvaHeading} from '../ZolvaHeading';

const BUTTON_SPACE = 48;

type FormStepProps = {
  heading?: string;
  children: ReactNode;
  button?: ZolvaButtonProps;
  /** The button follows the content instead of keeping to the bottom. */
  isButtonInline?: boolean;
};

/** A page with one button at its foot, which rides on the keyboard because the frame does. Turn `bottomSpacer` off. */
export function FormStep({heading, children, button, isButtonInline}: FormStepProps) {
  const paddingBottom = Math.max(BUTTON_SPACE, useSafeInsets().bottom + 16);
  return (
    <View style={[styles.page, isButtonInline && styles.inline, {paddingBottom}]}>
      <View style={[styles.content, !isButtonInline && styles.grow]}>
        {!!heading && <ZolvaHeading size="large">{heading}</ZolvaHeading>}
        {children}
      </View>
      {button && <ZolvaButton align="center" {...button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, gap: 16, padding: 16},
  content: {gap: 16},
  inline: {gap: BUTTON_SPACE},
  grow: {flexGrow: 1},
});
