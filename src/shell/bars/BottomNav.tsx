import {StyleSheet, View} from 'react-native';
import {ZdsBottomNav} from '@/component-package/ZdsBottomNav';
import {isMeantForFormer} from '@/core/interaction/movement';
import {goHome, navigate} from '@/core/navigation/navigationRef';
import type {RouteDefinition} from '@/core/navigation/routeRow';
import {landingRoutes} from '@/core/navigation/routeTables';
import {useIsDarkMode} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';

const rows = landingRoutes.filter(row => row.show !== false);

const tabs = rows.map(({friendlyURL, friendlyName, icon}) => ({
  key: friendlyURL,
  label: friendlyName,
  iconName: icon,
  featured: icon?.toLowerCase() === 'recharge',
}));

/** The page of the Recharge tab is also the first of the recharge stack. */
const tabNameOf = (route?: RouteDefinition) =>
  route?.name === 'RechargeDashboardScreen' ? 'LandingBuyScreen' : route?.name;

type BottomNavProps = {currentRoute?: RouteDefinition; onItemPress?: (row: RouteDefinition) => void};

export function BottomNav({currentRoute, onItemPress}: BottomNavProps) {
  const insets = useSafeInsets();
  const isDarkMode = useIsDarkMode();
  const ownTab = rows.findIndex(row => row.name === tabNameOf(currentRoute));

  function openTab(index: number) {
    const row = rows[index];
    // The main button of a sheet lies over the tabs.
    if (!row || isMeantForFormer()) return;
    onItemPress?.(row);
    if (row.name === 'LandingHomeScreen') goHome();
    else if (index !== ownTab) navigate(row.name);
  }

  return (
    <View style={styles.pinned}>
      <ZdsBottomNav
        tabs={tabs}
        activeIndex={ownTab >= 0 ? ownTab : rows.findIndex(row => row.active)}
        onTabPress={openTab}
        useSafeArea={false}
        themeOverride={isDarkMode ? 'dark' : 'light'}
        style={{paddingTop: 12, paddingBottom: insets.bottom + 10}}
      />
    </View>
  );
}

const styles = StyleSheet.create({pinned: {position: 'absolute', left: 0, right: 0, bottom: 0}});
