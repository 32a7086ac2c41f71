import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsBottomNav} from '@/component-package/ZdsBottomNav';
import {goHome, navigate} from '@/core/navigation/navigationRef';
import {landingRoutes} from '@/core/navigation/routeTables';
import {useIsDarkMode} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {CurrentRouteContext} from '../currentRoute';

const tabs = landingRoutes.map(({friendlyURL, friendlyName, icon}) => ({
  key: friendlyURL,
  label: friendlyName,
  iconName: icon,
  featured: icon === 'Recharge',
}));

function openTab(index: number) {
  const name = landingRoutes[index]?.name;
  if (name === 'LandingHomeScreen') goHome();
  else if (name) navigate(name);
}

export function BottomNav() {
  const route = useContext(CurrentRouteContext);
  const insets = useSafeInsets();
  const isDarkMode = useIsDarkMode();
  const ownTab = tabs.findIndex(tab => tab.key === route?.friendlyURL);

  return (
    <View style={styles.pinned}>
      <ZdsBottomNav
        tabs={tabs}
        activeIndex={ownTab >= 0 ? ownTab : landingRoutes.findIndex(row => row.active)}
        onTabPress={openTab}
        useSafeArea={false}
        themeOverride={isDarkMode ? 'dark' : 'light'}
        style={{paddingTop: 12, paddingBottom: insets.bottom + 10}}
      />
    </View>
  );
}

const styles = StyleSheet.create({pinned: {position: 'absolute', left: 0, right: 0, bottom: 0}});
