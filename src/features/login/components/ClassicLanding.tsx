import {StyleSheet, View} from 'react-native';
import {ThemeContext} from '@/design-system/theme';
import {PEARL, RAVEN} from '@/design-system/theme/colors';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaStories, type StoryPage} from '@/design-system/ZolvaStories';
import {zolvaTokens} from '@/design-tokens/tokens';
import {LoginButton, RegisterButton, SelfRicaLink, VersionLine} from './landingParts';
import {LogoTimeline} from './LogoTimeline';

type ClassicLandingProps = {
  isFirstTimeUser: boolean;
  onLogin: () => void;
  onRegister: () => void;
  onSelfRica: () => void;
};

const onboardingPages: StoryPage[] = [0, 1, 2, 3, 4].map(id => ({
  id,
  storyType: 'image',
  bgContent: `Onboarding0${id}`,
  content: (
    <ZolvaIcon icon="Orvane" aria-label="Orvane" customSize={80} customColor={PEARL} style={{paddingHorizontal: 16}} />
  ),
}));

export function ClassicLanding({isFirstTimeUser, onLogin, onRegister, onSelfRica}: ClassicLandingProps) {
  const insets = useSafeInsets();
  const ink = isFirstTimeUser ? PEARL : RAVEN;

  return (
    <View style={styles.page}>
      <View style={styles.backdrop}>
        {isFirstTimeUser ? (
          <ZolvaStories
            storiesList={onboardingPages}
            showProgress
            progressColor={zolvaTokens.zolvaBaseOptionsColourSunrise}
            barStyle="light-content"
          />
        ) : (
          <LogoTimeline />
        )}
      </View>
      <View style={[styles.corner, {top: isFirstTimeUser ? insets.top + 32 : 16}]}>
        <SelfRicaLink color={ink} onPress={onSelfRica} />
      </View>
      <View style={[styles.panel, {marginBottom: insets.bottom + 74}]}>
        <ThemeContext value={isFirstTimeUser}>
          <LoginButton theme={isFirstTimeUser ? 'primary' : 'secondary'} onPress={onLogin} />
          <RegisterButton theme={isFirstTimeUser ? 'secondary' : 'tertiary'} onPress={onRegister} />
        </ThemeContext>
        <VersionLine color={ink} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden'},
  backdrop: {flex: 1, zIndex: 0},
  corner: {position: 'absolute', right: 24},
  panel: {width: '100%', maxWidth: 480, alignSelf: 'center', gap: 12, paddingHorizontal: 24},
});
