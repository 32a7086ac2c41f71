/*
 * Draws the recharge strip in a plain and a titled form, both using Strip. The plain one holds the
 * pressed state and hands it down; Strip turns the theme and that state into a ground, an icon and
 * an ink, and does the navigating itself.
 */
import {StyleSheet, View} from 'react-native';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {navigate} from '@/core/navigation/navigationRef';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf} from '@/design-system/theme/colors';
import {ZolvaCard, type CardPressEvent} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {useCatalogueQuery} from '@/features/buy';
import {AppletTitle} from './AppletCard';

const PRESSED_LOOK_TIME = 500;
const HEIGHT = 72;

const grounds = {
  light: {rest: 'lightModeGradientContrastDark', pressed: 'darkModeGradientSunrise'},
  dark: {rest: 'darkModeGradientSunrise', pressed: 'lightmodecard100'},
} as const;

export function AppletWidget_Recharge() {
  // No action is passed to the hook, since Strip navigates on its own event; only the pressed look
  // is handled here.
  const {pressed, press} = usePressDelay(undefined, PRESSED_LOOK_TIME);
  return <Strip isPressed={pressed} onTouch={press} />;
}

export function AppletWidget_Recharge_old() {
  return (
    <View style={styles.headed}>
      <AppletTitle>Recharge</AppletTitle>
      <Strip />
    </View>
  );
}

function Strip({isPressed = false, onTouch}: {isPressed?: boolean; onTouch?: () => void}) {
  const isDarkMode = useIsDarkMode();
  const {isLoading} = useCatalogueQuery();
  // The dark theme or a press gives the bright look. Only the light theme at rest takes
  // inkOf(true), the ink for dark grounds.
  const isBright = isDarkMode || isPressed;
  const ink = inkOf(!isBright);

  // 'hitState' starts the pressed look and 'card' navigates; other events are ignored.
  function handlePress(event: CardPressEvent) {
    if (event === 'hitState') onTouch?.();
    if (event === 'card') navigate('RechargeStack', {screen: 'RechargeDashboardScreen'});
  }

  // The placeholder has the same height of 72 as the finished row, so the content below does not
  // jump. It has no press handler while the catalogue loads.
  if (isLoading) return <ZolvaCard maxWidth={false} minHeight={HEIGHT} />;
  return (
    <ZolvaCard
      role="link"
      maxWidth={false}
      padding={false}
      hitStateBg={false}
      gradientBg={grounds[isDarkMode ? 'dark' : 'light'][isPressed ? 'pressed' : 'rest']}
      onPress={handlePress}>
      <View style={styles.row}>
        <ZolvaIcon icon={isBright ? 'RechargeDark' : 'RechargeLight'} customSize={45} />
        <View style={styles.label}>
          <ZolvaText bold adjustsFontSizeToFit customSize={16} colorFixed={ink}>
            Recharge
          </ZolvaText>
        </View>
        <ZolvaIcon icon="ChevronRight" customColor={ink} />
      </View>
    </ZolvaCard>
  );
}

const styles = StyleSheet.create({
  headed: {gap: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: HEIGHT, paddingHorizontal: 16},
  label: {flex: 1},
});
