import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {Align} from '@/design-tokens/enumerations';
import type {Gradient} from '@/design-tokens/gradients';
import type {ZolvaHeaderBarProps} from '../ZolvaHeaderBar';

export type TopBarProps = {
  pageTitle?: string;
  /** Draws the top bar of narrow windows. On by default. */
  showNav?: boolean;
  /** On by default. */
  showNavCloseButton?: boolean;
  /** The icon of the close button, "ChevronDown" by default. */
  customNavCloseButton?: string;
  navCloseButtonAlign?: Align;
  /** Makes the close button call `customNavCloseButtonPressed` instead of going back. */
  isEnableCustomNavCloseButtonPressed?: boolean;
  customNavCloseButtonPressed?: () => void;
  /** A second button at the left, which sends the close button to the right. */
  navStackCloseButton?: boolean;
  /** "ChevronLeft" by default. */
  navStackCloseButtonIcon?: string;
  navStackCloseButtonPressed?: () => void;
  compactHeader?: boolean;
};

export type PageErrorProps = {
  /** Replaces the children by the error block, and the sticky content by the error button. */
  pageError?: boolean;
  /** An empty title draws no error block. */
  pageErrorTitle?: string;
  pageErrorSubTitle?: string;
  pageErrorIcon?: string;
  /** Draws the icon in the information blue instead of the error red. */
  pageErrorIconInfo?: boolean;
  /** "Refresh" by default; an empty text draws no button. */
  pageErrorBtnText?: string;
  pageErrorBusyLoading?: boolean;
  pageErrorBtnPressed?: () => void;
};

export type LookProps = {
  /** Draws the frame dark whatever the theme. */
  darkContext?: boolean;
  barStyle?: 'light-content' | 'dark-content';
  /** The colour of the top bar and the sub-title. */
  navColorTheme?: string;
  bgTransparent?: boolean;
  /** Pure black or white instead of the theme's ground. */
  lightDarkBg?: boolean;
  customBgColor?: string;
  /** Draws the gradient at the top. On by default. */
  gradientBg?: boolean;
  /** Replaces the default gradient and turns the top bar white. */
  gradientBgColor?: Gradient;
  /** The named gradient is a light one, so the top bar is black. */
  gradientBgColorLightContext?: boolean;
  /** Added to the gradient's height; half the window for a named gradient by default. */
  gradientBgHeight?: number;
  gradientBgLocation?: readonly number[];
};

export type RefreshProps = {
  /** Switches pull to refresh on. */
  refreshControl?: boolean;
  /** Told true at a pull and false 550 ms later, even when the frame is gone by then. */
  onRefreshControlEvent?: (isRefreshing: boolean) => void;
};

export type BodyProps = {
  children?: ReactNode;
  /** On by default. Off, the body is exactly as tall as the frame, so that a list inside can scroll by itself. */
  scrollEnabled?: boolean;
  scrollBounces?: boolean;
  /** On by default. Off, a scrolling body is at least the whole window tall. */
  isInSetTop?: boolean;
  /** Makes the body exactly the window tall. */
  screenMinHeight?: boolean;
  /** Keeps the body clear of the side bar. On by default. */
  bodyGutter?: boolean;
  /** Limits the width of a body with a gutter. On by default. */
  maxWidth?: boolean;
  /** Room under the children of a scrolling body. On by default. */
  bottomSpacer?: boolean;
  stickyBottomContent?: ReactNode;
  /** On by default. Off, the content starts at the top edge and the bars float above it. */
  safeAreaInset?: boolean;
  pageSubTitle?: string;
  pageSubTitleDivider?: boolean;
  headerBar?: boolean;
  headerBarContent?: ZolvaHeaderBarProps;
};

type LayoutProps = {
  /** The first two choose the dashboard layout, which has no top bar, page error or side bar. */
  screenType?: 'landing-screen' | 'main-dashboard' | 'inner-screen';
  /** Draws only the children. */
  childView?: boolean;
  /** On by default. Off, the children are drawn without frame, bars or scrolling. */
  bodyWrapper?: boolean;
  style?: StyleProp<ViewStyle>;
  showBlurView?: boolean;
  blurAmount?: number;
  blurBorderColor?: string;
  blurBorderRadius?: number;
  /** Draws the top bar of wide windows. On by default. */
  showNavBar?: boolean;
  /** What the top bar of wide windows reads when there is no `pageTitle`; the route's title by default. */
  routeTitle?: string;
  /** On by default. */
  showSideBar?: boolean;
  /** On by default. */
  showBottomNav?: boolean;
};

export type ZolvaSafeAreaViewProps = TopBarProps & PageErrorProps & LookProps & RefreshProps & BodyProps & LayoutProps;
