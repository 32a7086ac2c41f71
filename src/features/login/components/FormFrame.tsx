import {StatusBar} from 'expo-status-bar';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {AboveKeyboard} from '@/platform/keyboard/AboveKeyboard';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {useIsDarkMode} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {getAppGradientBg} from '@/design-tokens/gradients';
import {GradientView} from '@/platform/gradient';

type FormFrameProps = {isBusy: boolean; onBack?: () => void; onClose?: () => void; children: ReactNode};

/** The loader takes the taps; `inert` keeps a browser's Tab key from the controls under it. */
const OUT_OF_REACH = {'aria-hidden': true, inert: true};

export function FormFrame({isBusy, onBack, onClose, children}: FormFrameProps) {
  const isDarkMode = useIsDarkMode();
  const insets = useSafeInsets();

  return (
    <GradientView colors={getAppGradientBg({isDarkMode}).bg} style={styles.fill}>
      <StatusBar style={isDarkMode ? 'light' : 'dark'} />
      <AboveKeyboard style={styles.fill}>
        <View
          {...(isBusy && OUT_OF_REACH)}
          style={[styles.column, {paddingTop: insets.top, paddingBottom: insets.bottom}]}>
          <View style={styles.topRow}>
            {onBack && (
              <ZolvaIcon testID="navBackButton" aria-label="Back" icon="ChevronLeft" size="large" onPress={onBack} />
            )}
            {onClose && (
              <ZolvaIcon testID="backButton" icon="Close" size="large" onPress={onClose} style={styles.close} />
            )}
          </View>
          {children}
        </View>
      </AboveKeyboard>
      {isBusy && <AppLoadingScreen />}
    </GradientView>
  );
}

/** One step of the form: its content scrolls, and its buttons stay at the bottom, above the keyboard. */
export function Step({children, footer}: {children: ReactNode; footer?: ReactNode}) {
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  column: {flex: 1, width: '100%', maxWidth: 520, alignSelf: 'center'},
  topRow: {height: 64, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  close: {marginLeft: 'auto'},
  content: {flexGrow: 1, gap: 16, padding: 16},
  footer: {alignItems: 'center', gap: 4, padding: 16},
});
