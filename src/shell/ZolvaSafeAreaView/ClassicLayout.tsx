/*
 * Builds a page frame: a gradient behind, a top bar in wide windows, then the body, with the side
 * bar next to it. `ClassicLayout` settles what depends on the window and the user, and `gutterOf`
 * turns that into the style of the page's column. `Body` applies this style to head, content and
 * sticky part, and decides between scrolling and standing still. `pageError` swaps both the
 * children and the sticky content for the error block and its button. With `bodyWrapper` off, the
 * children are drawn bare, and just the side bar can join them.
 */
import {useContext} from 'react';
import {ScrollView, StyleSheet, View, type ViewStyle} from 'react-native';
import {AboveKeyboard} from '@/platform/keyboard/AboveKeyboard';
import {getAppBarHeight} from '@/core/layout/getAppBarHeight';
import {useAppDimensions, type AppDimensions} from '@/core/layout/useAppDimensions';
import {useAppStore} from '@/core/stores/useAppStore';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaBlurView} from '@/design-system/ZolvaBlurView';
import {GradientView} from '@/platform/gradient';
import {dragHidesKeyboard} from '@/platform/keyboard/dragHidesKeyboard';
import {SideBar} from '../bars/SideBar';
import {CurrentRouteContext} from '../currentRoute';
import {useStepBackKey} from './barControls';
import type {FrameLook} from './look';
import {PageErrorBlock, PageErrorButton} from './PageError';
import {PageHead} from './PageHead';
import type {ZolvaSafeAreaViewProps} from './types';
import {usePullToRefresh} from './usePullToRefresh';
import {WideTopBar} from './WideTopBar';

export type ClassicLayoutProps = ZolvaSafeAreaViewProps & {look: FrameLook; stickyBottom: number};

/**
 * Empty room at the end of a scrolling body. A body that stands still does not get it.
 */
const BOTTOM_SPACER = 64;

export function ClassicLayout(props: ClassicLayoutProps) {
  const {look, bodyWrapper = true, safeAreaInset = true, gradientBg = true, showNavBar = true} = props;
  const {appDimensions} = useAppDimensions();
  const insets = useSafeInsets();
  const currentRoute = useContext(CurrentRouteContext);
  // The side bar leads into the account and offers "Log out", so it is for signed-in users only.
  const isSignedIn = useAppStore(state => state.appStoreZust.isUserLoggedIn);
  // An undefined `showSideBar` counts as yes; it takes an explicit false to hide the bar.
  const hasSideBar = appDimensions.showDrawer && isSignedIn && props.showSideBar !== false;
  // Hooks must run in the same order on each render, so this stays above the branches and is also
  // active when `bodyWrapper` is off.
  useStepBackKey(props);

  // The height is split off because it belongs in the style, while the rest are props of
  // `GradientView`.
  const {height: gradientHeight, ...gradient} = look.gradient;
  // Above a page in a browser there is no status bar to stay clear of.
  const isClear = !safeAreaInset || appDimensions.platformOs === 'web';
  // With `safeAreaInset` off the page starts at the very top of the window, and `PageHead` floats
  // over it, keeping clear of the inset by itself.
  const paddingTop = isClear ? 0 : getAppBarHeight({appDimensions, insets});

  return (
    <View style={styles.fill}>
      {bodyWrapper ? (
        <AboveKeyboard style={[styles.fill, {paddingTop, backgroundColor: look.frameColor}, props.style]}>
          {gradientBg && <GradientView {...gradient} style={[styles.gradient, {height: gradientHeight}]} />}
          {appDimensions.showDrawer && showNavBar && (
            <WideTopBar
              {...props}
              title={props.pageTitle || (props.routeTitle ?? currentRoute?.friendlyName)}
              color={look.navColor}
              left={hasSideBar ? appDimensions.drawerWidth : 0}
            />
          )}
          <Body {...props} gutter={gutterOf(props, appDimensions, hasSideBar)} />
          {props.showBlurView && (
            <ZolvaBlurView
              blurAmount={props.blurAmount ?? 50}
              style={{
                borderWidth: props.blurBorderColor ? 1 : 0,
                borderColor: props.blurBorderColor,
                borderRadius: props.blurBorderRadius,
              }}
            />
          )}
        </AboveKeyboard>
      ) : (
        props.children
      )}
      {hasSideBar && <SideBar currentRoute={currentRoute} />}
    </View>
  );
}

/** Where the page's column stands: beside the side bar, or in the middle of a wide window that has none. */
function gutterOf({maxWidth = true}: ClassicLayoutProps, dimensions: AppDimensions, hasSideBar: boolean): ViewStyle {
  // Narrow windows use the full width, so no limit or margin is needed.
  if (!dimensions.showDrawer) return {};
  // Full width up to a limit. If `bodyWidthFixed` were 600 in a window of 1000 without a side bar,
  // the automatic margins would share the other 400 as 200 on each side. Beside a side bar the
  // column starts at `bodyDrawerOffset` instead and is not centred.
  const limit = maxWidth ? {width: '100%' as const, maxWidth: dimensions.bodyWidthFixed} : {};
  return hasSideBar
    ? {...limit, marginLeft: dimensions.bodyDrawerOffset}
    : {...limit, marginHorizontal: maxWidth ? 'auto' : 0};
}

/**
 * The gutter travels apart from the other props because `bodyGutter` can switch it off for the
 * body, while the head and the sticky part keep it.
 */
function Body({gutter, ...props}: ClassicLayoutProps & {gutter: ViewStyle}) {
  const {scrollEnabled = true, scrollBounces = true, isInSetTop = true, bodyGutter = true, bottomSpacer = true} = props;
  const {pageError, look, stickyBottom} = props;
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const refreshControl = usePullToRefresh(props);
  // The content may be 0 or an empty string, which React Native cannot draw outside a text; hence
  // the `Boolean` test before it is placed.
  const sticky = pageError ? <PageErrorButton {...props} isDarkMode={look.isDarkMode} /> : props.stickyBottomContent;
  // On a scrolling page the sticky part comes after the growing body: at the bottom of a short
  // page, at the end of a long one. On a still page it is pinned over the body, and touches beside
  // it pass through.
  const stickyPlace = scrollEnabled ? {marginBottom: stickyBottom} : [styles.pinned, {bottom: stickyBottom}];

  const content = (
    <>
      <PageHead {...props} navColor={look.navColor} gutter={gutter} />
      <View
        style={[
          props.screenMinHeight ? {height: windowHeight} : scrollEnabled ? styles.grow : styles.fill,
          bodyGutter && gutter,
        ]}>
        {pageError ? <PageErrorBlock {...props} isDarkMode={look.isDarkMode} /> : props.children}
        {bottomSpacer && scrollEnabled && <View style={{height: BOTTOM_SPACER}} />}
      </View>
      {Boolean(sticky) && (
        <View style={stickyPlace}>
          <View style={[styles.passTouches, gutter]}>{sticky}</View>
        </View>
      )}
    </>
  );

  // A virtualised list cannot live in a scroll view, not even in one that stands still.
  if (!scrollEnabled && !('refreshControl' in props)) return <View style={styles.fill}>{content}</View>;
  // What counts is whether the `refreshControl` key is present, not its value. A page that passes
  // it gets the scroll view even with `scrollEnabled` off.
  return (
    <ScrollView
      style={styles.fill}
      contentContainerStyle={scrollEnabled ? [styles.grow, !isInSetTop && {minHeight: windowHeight}] : styles.fill}
      scrollEnabled={scrollEnabled}
      bounces={scrollBounces}
      alwaysBounceVertical={false}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dragHidesKeyboard}
      refreshControl={'refreshControl' in props ? refreshControl : undefined}>
      {content}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  grow: {flexGrow: 1},
  gradient: {position: 'absolute', top: 0, left: 0, right: 0},
  pinned: {position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none'},
  passTouches: {pointerEvents: 'box-none'},
});
