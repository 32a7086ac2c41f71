import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';

const BUTTON_SPACE = 48;

type StepPageProps = {
  heading?: string;
  /** Keeps to the bottom, and rides on the keyboard because the frame does. */
  footer?: ReactNode;
  children: ReactNode;
};

export function StepPage({heading, footer, children}: StepPageProps) {
  const paddingBottom = Math.max(BUTTON_SPACE, useSafeInsets().bottom + 16);
  return (
    <View style={[styles.page, {paddingBottom}]}>
      <View style={styles.content}>
        {!!heading && <ZolvaHeading size="large">{heading}</ZolvaHeading>}
        {children}
      </View>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, gap: 16, padding: 16},
  content: {flexGrow: 1, gap: 16},
});
