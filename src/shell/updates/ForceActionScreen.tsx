import {useState} from 'react';
import {ScrollView, StatusBar, StyleSheet, View} from 'react-native';
import {updateUserAppNotificationPreference} from '@/core/api/user';
import {useDataContext} from '@/core/homeData/useDataContext';
import {isHuaweiDevice} from '@/core/isHuaweiDevice';
import {log} from '@/core/log';
import {readUserSummary} from '@/core/session/userSummary';
import {settings} from '@/core/settings';
import {ThemeContext} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexPearl, hexRaven, hexSunshine} from '@/design-tokens/palette';
import {openLink} from '@/platform/links';
import {useAppUpdates} from './updateChecks';

/** How seldom the server should remind the user after each answer. */
const REMINDER = {update: 7, skip: 1};

const closePrompt = () =>
  useAppUpdates.setState({isForceUpdates: false, isNewVersionAvailable: false, isNoticeAnswered: true});

/** The prompt for a forced update, or for a new version that may be skipped. */
export function ForceActionScreen() {
  const isForced = useAppUpdates(state => state.isForceUpdates);
  const {userData} = useDataContext();
  const [name] = useState(() => readUserSummary()?.displayName);

  async function reportReminder(frequency: number) {
    try {
      await updateUserAppNotificationPreference(frequency);
      await userData.refetch();
    } catch (error) {
      log.warn('The update reminder was not stored:', error);
    }
  }

  async function handleUpdate() {
    const reported = reportReminder(REMINDER.update);
    const storePage = (await isHuaweiDevice()) ? settings.APP_GALLERY_URL : settings.PLAY_STORE_URL;
    if (storePage) await openLink(storePage);
    // The checks run again as soon as the prompt is gone, and should then see the fresh profile.
    await reported;
    closePrompt();
  }

  function handleSkip() {
    void reportReminder(REMINDER.skip);
    closePrompt();
  }

  return (
    <ThemeContext value>
      <StatusBar barStyle="light-content" />
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <View style={styles.message}>
          <View>
            <ZolvaGlow distance={180} />
            <ZolvaIcon icon="Orvane" customSize={110} customColor={hexSunshine} />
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
        <ZolvaButton text="Update now" align="center" onPress={handleUpdate} />
        {!isForced && (
          <ZolvaButton
            text="Skip for later"
            align="center"
            theme="tertiary"
            backgroundColor={false}
            onPress={handleSkip}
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
