import {ScrollView, StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {navigate, navigateByName} from '@/core/navigation/navigationRef';
import type {DrawerRouteDefinition, RouteDefinition} from '@/core/navigation/routeRow';
import {drawerRoutes, stackTables} from '@/core/navigation/routeTables';
import {triggerLoginRedirect} from '@/core/session/session';
import {useAppStore} from '@/core/stores/useAppStore';
import {useIsDarkMode} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {ofMode} from '@/design-tokens/modes';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {Pressable} from '@/platform/pressable';
import {LogoTitle} from './headerParts';
import {HeaderRight} from './HeaderRight';

const SPACING = ZolvaConst.baseContainerSpacing;

const looks = {light: {ground: hexPearl, ink: hexRaven}, dark: {ground: hexRaven, ink: hexPearl}};

/** A stack's first screen is named, or the entry would do nothing from deeper inside that stack. */
function openEntry({parentStack, component}: DrawerRouteDefinition) {
  if (parentStack) navigateByName(parentStack, {screen: stackTables[parentStack][0]?.name, pop: true});
  else navigate(component);
}

export function SideBar({currentRoute}: {currentRoute?: RouteDefinition}) {
  const user = useAppStore(state => state.appStoreZust.userData);
  const width = useAppDimensions(state => state.appDimensions.drawerWidth);
  const {ground, ink} = ofMode(looks, useIsDarkMode());
  const insets = useSafeInsets();

  return (
    <View
      role="navigation"
      style={[styles.panel, {width, paddingTop: insets.top, paddingBottom: insets.bottom, backgroundColor: ground}]}>
      <View style={styles.head}>
        <LogoTitle />
        <HeaderRight user={user} showUserIcon activeOpacity={1} />
      </View>
      <ScrollView persistentScrollbar contentContainerStyle={styles.entries}>
        {drawerRoutes.map(entry => {
          const isCurrent = entry.friendlyName === currentRoute?.friendlyName;
          const color = isCurrent ? ground : ink;
          return (
            <Pressable
              key={entry.name}
              role="link"
              aria-label={entry.friendlyName}
              aria-current={isCurrent ? 'page' : undefined}
              onPress={() => openEntry(entry)}
              style={[styles.entry, isCurrent && {backgroundColor: ink}]}>
              <ZolvaIcon icon={entry.icon} customSize={24} customColor={color} />
              <ZolvaText colorFixed={color}>{entry.friendlyName}</ZolvaText>
            </Pressable>
          );
        })}
      </ScrollView>
      <View style={styles.logOut}>
        <ZolvaButton
          text="Log out"
          type="hyperLink"
          theme="secondary"
          icon="Exit"
          compact
          backgroundColor={false}
          upperCase={false}
          onPress={() => void triggerLoginRedirect()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {position: 'absolute', top: 0, bottom: 0, left: 0},
  // With the profile switch the user's corner is too wide to stand beside the logo.
  head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', padding: SPACING},
  entries: {gap: SPACING, padding: SPACING},
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING,
    minHeight: 48,
    paddingHorizontal: SPACING,
    borderRadius: 24,
  },
  logOut: {alignItems: 'flex-start', margin: SPACING, marginBottom: 2 * SPACING},
});
