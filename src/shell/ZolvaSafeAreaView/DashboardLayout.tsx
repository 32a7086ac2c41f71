/*
 * Draws a gradient ground with a header, a scrolling body and, if allowed, the bottom navigation.
 * `screenType` picks the header: `HomeHeader` for the main dashboard, a title with a close button
 * that goes home for the others. The children scroll beneath that header, which stays in place.
 */
import {useContext} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsText} from '@/component-package/ZdsText';
import {useFlag} from '@/core/config/appConfig';
import {goHome} from '@/core/navigation/navigationRef';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {ofMode} from '@/design-tokens/modes';
import {device} from '@/platform/device';
import {GradientView} from '@/platform/gradient';
import {BarButton, BAR_BUTTON_SIZE} from '../bars/BarButton';
import {BottomNav} from '../bars/BottomNav';
import {HomeHeader} from '../bars/HomeHeader';
import {CurrentRouteContext} from '../currentRoute';
import type {ZolvaSafeAreaViewProps} from './types';
import {usePullToRefresh} from './usePullToRefresh';

const SPACING = ZolvaConst.baseContainerSpacing;
/**
 * Added to the bottom inset as padding below the content, whether or not the tab bar is drawn.
 */
const ROOM_FOR_TAB_BAR = 160;

/**
 * The last two digits of each colour are its opacity. In dark mode the lower stops are faint (39
 * is 57 of 255, about 22%), so what lies behind the frame shows through.
 */
const grounds = {
  light: ['#f6f5f5ff', '#cad3d5ff', '#cad3d5ff', '#cad3d5ff'],
  dark: ['#000000ff', '#00000039', '#0000003d', '#00000043'],
};

/** The frame of the home screen and the landing tabs. */
export function DashboardLayout(props: ZolvaSafeAreaViewProps & {isDarkMode: boolean}) {
  const {screenType, pageTitle, scrollEnabled = true, showBottomNav = true, isDarkMode, children} = props;
  const insets = useSafeInsets();
  const currentRoute = useContext(CurrentRouteContext);
  // The flag is read first because it is a hook: with the operands swapped, `showBottomNav` being
  // false would skip it and change the order of hooks.
  const hasTabBar = useFlag('FEATURE_NEW_DESIGN_DASHBOARD') && showBottomNav;
  const refreshControl = usePullToRefresh(props);
  const isHome = screenType === 'main-dashboard';
  // Moves the home header up on phones with a dynamic island. With an inset of 59 and a spacing of
  // 16, the top padding would be 43.
  const lift = isHome && device.readFacts().hasDynamicIsland ? SPACING : 0;

  return (
    <GradientView colors={ofMode(grounds, isDarkMode)} style={[styles.fill, {paddingTop: insets.top - lift}]}>
      {isHome ? <HomeHeader /> : <LandingHeader title={pageTitle} />}
      <ScrollView
        style={styles.fill}
        contentContainerStyle={{paddingBottom: ROOM_FOR_TAB_BAR + insets.bottom}}
        scrollEnabled={scrollEnabled}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        refreshControl={refreshControl}>
        {children}
      </ScrollView>
      {hasTabBar && <BottomNav currentRoute={currentRoute} />}
    </GradientView>
  );
}

function LandingHeader({title}: {title?: string}) {
  return (
    <View style={styles.header}>
      <View role="heading" style={styles.title}>
        <ZdsText size="HeadingXXS" numberOfLines={1}>
          {title}
        </ZdsText>
      </View>
      <BarButton label="Close" onPress={goHome}>
        <ZdsIcon name="Close" size={25} />
      </BarButton>
    </View>
  );
}

/**
 * The title's left margin equals the button size, to balance the close button on the right and
 * keep the title in the middle of the row.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  header: {flexDirection: 'row', alignItems: 'center', padding: 4},
  title: {flex: 1, alignItems: 'center', marginLeft: BAR_BUTTON_SIZE},
});
