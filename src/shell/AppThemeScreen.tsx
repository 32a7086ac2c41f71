import {Appearance, StyleSheet, View} from 'react-native';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {updateAppStore, useAppStore, type AppStoreState} from '@/core/stores/useAppStore';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaContainer} from '@/design-system/ZolvaContainer';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaSafeAreaView} from './ZolvaSafeAreaView';

const ROWS = [{title: 'System default'}, {title: 'Dark mode'}, {title: 'Light mode'}];
const [SYSTEM, DARK, LIGHT] = [0, 1, 2];

function markedRowOf({appStoreZust}: AppStoreState) {
  if (appStoreZust.useSystemDefaultTheme) return SYSTEM;
  return appStoreZust.isDarkMode ? DARK : LIGHT;
}

/** "System default" keeps the phone's scheme of this moment; it does not follow later changes. */
async function chooseTheme(row: number) {
  const isDarkMode = row === SYSTEM ? Appearance.getColorScheme() === 'dark' : row === DARK;
  await appStorage({key: STORAGE_KEY.IS_DARK_MODE, type: 'setItem', value: isDarkMode});
  await appStorage({key: STORAGE_KEY.USE_SYSTEM_DEFAULT_THEME, type: 'setItem', value: row === SYSTEM});
  await updateAppStore();
}

export function AppThemeScreen() {
  const markedRow = useAppStore(markedRowOf);

  return (
    <ZolvaSafeAreaView pageTitle="App theme" customNavCloseButton="Close" navCloseButtonAlign="right">
      <ZolvaContainer>
        <ZolvaCard shadow padding={false} maxWidth={false}>
          <View style={styles.rows}>
            <ZolvaListView
              items={ROWS}
              parentStyleSwitch
              hasItemsDivider
              selectedIndex={markedRow}
              onSelectedIndexChanged={chooseTheme}
            />
          </View>
        </ZolvaCard>
      </ZolvaContainer>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({rows: {paddingHorizontal: 8}});
