import {useState} from 'react';
import {ScrollView, StatusBar, StyleSheet, View} from 'react-native';
import {readUserSummary} from '@/core/session/userSummary';
import {ThemeContext} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexPearl, hexRaven, hexSunshine} from '@/design-tokens/palette';

type OTAModalScreenProps = {
  /** Leaves "Skip for later" out. */
  forcedUpdate?: boolean;
  closeOTAModalScreenEvent?: (wantsUpdate: boolean) => void;
};

export function OTAModalScreen({forcedUpdate, closeOTAModalScreenEvent}: OTAModalScreenProps) {
  const [name] = useState(() => readUserSummary()?.displayName);

  return (
    <ThemeContext value>
      <StatusBar barStyle="light-content" />
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <View style={styles.message}>
          <View>
            <ZolvaGlow distance={180} />
            <ZolvaIcon icon="Orvane" aria-label="Orvane" customSize={110} customColor={hexSunshine} />
          </View>
          <ZolvaText align="center" colorFixed={hexPearl} customSize={24} numberOfLines={1}>
            {name ? `Helvo ${name}.` : 'Helvo'}
          </ZolvaText>
          <ZolvaText align="center" colorFixed={hexPearl} customSize={18} bold>
            It’s time for an update.
          </ZolvaText>
          <ZolvaText align="center" colorFixed={hexPearl}>
            You’re currently using an outdated version of this app. Update it now for an even better experience.
          </ZolvaText>
        </View>
        <ZolvaButton text="Update now" align="center" onPress={() => closeOTAModalScreenEvent?.(true)} />
        {!forcedUpdate && (
          <ZolvaButton
            text="Skip for later"
            align="center"
            theme="tertiary"
            backgroundColor={false}
            onPress={() => closeOTAModalScreenEvent?.(false)}
          />
        )}
      </ScrollView>
    </ThemeContext>
  );
}

const SPACING = ZolvaConst.baseContainerSpacing;

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: hexRaven},
  content: {flexGrow: 1, gap: SPACING, padding: 2 * SPACING, paddingBottom: 4 * SPACING},
  message: {
    flexGrow: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING,
    maxWidth: ZolvaConst.colWidthFixed,
  },
});
