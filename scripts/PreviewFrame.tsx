/*
 * Surrounds previewed components with their providers, giving the theme context, ZdsProvider and
 * the background one and the same isDark. The children are not mounted until the fonts are
 * reported, so until then only the background shows.
 */
import type {PropsWithChildren} from 'react';
import {useColorScheme, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ZdsProvider} from '@/component-package/ZdsProvider';
import {UseAppDimensions} from '@/core/layout/useAppDimensions';
import {ThemeContext} from '@/design-system/theme';
import {useBrandFonts} from '@/platform/fonts';

/** The providers that components expect above them, in the browser's colour scheme. */
export function Preview({children}: PropsWithChildren) {
  // A scheme that is unknown counts as light.
  const isDark = useColorScheme() === 'dark';
  const hasFonts = useBrandFonts();
  return (
    <SafeAreaProvider>
      <UseAppDimensions />
      <ThemeContext value={isDark}>
        <ZdsProvider context={{isDark}}>
          <View style={{flex: 1, backgroundColor: isDark ? '#1F2427' : '#F0F1F2'}}>{hasFonts && children}</View>
        </ZdsProvider>
      </ThemeContext>
    </SafeAreaProvider>
  );
}
