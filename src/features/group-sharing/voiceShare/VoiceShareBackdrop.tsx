import {useMemo, type ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {useZdsContext, ZdsProvider} from '@/component-package/ZdsProvider';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {imageAssets} from '@/design-tokens/images';
import {hexBlue, hexPearl, zolvaBaseOptionsDarkModeBase} from '@/design-tokens/palette';

/** The frame's properties that let a `VoiceShareBackdrop` run under a white top bar. */
export function useFrameOverBackdrop() {
  const customBgColor = useIsDarkMode() ? zolvaBaseOptionsDarkModeBase : hexBlue;
  return {
    customBgColor,
    gradientBg: false,
    navColorTheme: hexPearl,
    barStyle: 'light-content',
    safeAreaInset: false,
    bottomSpacer: false,
  } as const;
}

export const VOICE_SHARE_BAR = {
  pageTitle: 'VoiceShare',
  customNavCloseButton: 'Close',
  navCloseButtonAlign: 'right',
} as const;

/** The picture's height, and where its wave ends, in widths of the picture. */
const PICTURE_HEIGHT = 2.15;
const WAVE_END = 0.31;

export function VoiceShareBackdrop({children}: {children: ReactNode}) {
  const picture = useIsDarkMode() ? imageAssets.voiceshareBgDark : imageAssets.voiceshareBg;
  const {width, height, showDrawer: isWide} = useAppDimensions(state => state.appDimensions);
  const {top, bottom} = useSafeInsets();
  // The bar's title moves down with the status bar, and the picture's wave must stay between it and the content.
  // The upright picture does not fit a wide window, which keeps the plain ground.
  const paddingTop = isWide ? 24 : Math.max(0.15 * (height - top), WAVE_END * width + 16);

  return (
    <View style={[styles.page, !isWide && {marginTop: top}]}>
      {!isWide && (
        <Image
          aria-hidden
          source={picture}
          resizeMode="cover"
          style={[styles.picture, {height: PICTURE_HEIGHT * width}]}
        />
      )}
      <View style={[styles.content, {paddingTop}]}>
        {children}
        <View style={[styles.foot, {height: bottom + 8}]} />
      </View>
    </View>
  );
}

/** For what stands on the picture, which is dark in both themes. Drawers stay outside it. */
export function OnDark({children}: {children: ReactNode}) {
  const outer = useZdsContext();
  const context = useMemo(() => ({...outer, isDark: true}), [outer]);
  return <ZdsProvider context={context}>{children}</ZdsProvider>;
}

export const layout = StyleSheet.create({
  /** Sends what follows to the bottom. */
  room: {flexGrow: 1},
  rule: {height: 1, backgroundColor: 'rgba(255, 255, 255, 0.32)'},
  centred: {alignItems: 'center', gap: 8},
  centredText: {textAlign: 'center'},
  link: {textDecorationLine: 'underline'},
});

const styles = StyleSheet.create({
  page: {flexGrow: 1, flexShrink: 1, overflow: 'hidden'},
  picture: {position: 'absolute', width: '100%', minHeight: '100%'},
  content: {flexGrow: 1, flexShrink: 1, gap: 16, paddingHorizontal: 16},
  // Gives way first when the keyboard leaves too little room.
  foot: {flexShrink: 1000},
});
