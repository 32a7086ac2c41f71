import {StatusBar} from 'expo-status-bar';
import type {ReactNode} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import type {PreLoginMenuItem} from '@/core/config/keys';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {textOrNone} from '@/core/format/values';
import {ThemeContext} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {zdsIconAmong} from '@/design-tokens/icons/zdsIcons';
import {imageAssets} from '@/design-tokens/images';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {GradientView} from '@/platform/gradient';
import {Text} from '@/platform/text';
import {LoginButton, RegisterButton, SelfRicaLink, VersionLine} from './landingParts';
import {LegalLinks} from './LegalLinks';
import {MarketingModal} from './MarketingModal';

type Buttons = {onLogin: () => void; onRegister: () => void};
type LandingProps = Buttons & {onSelfRica: () => void};

type MenuLandingProps = Buttons & {
  menu: PreLoginMenuItem[];
  onMenuItem: (item: PreLoginMenuItem) => void;
  onTerms: () => void;
  onPrivacyPolicy: () => void;
};

export function FirstTimeLanding({onLogin, onRegister, onSelfRica}: LandingProps) {
  return (
    <Page isDark>
      <View style={styles.topRow}>
        <Logo color={hexPearl} />
        <SelfRicaLink color={hexPearl} onPress={onSelfRica} />
      </View>
      <View style={styles.welcome}>
        <Text role="heading" style={styles.greeting}>
          Helvo!
        </Text>
        <ZolvaText customSize={20} align="center" colorFixed={hexPearl}>
          {"To get started, you'll need to\n register and create a PIN."}
        </ZolvaText>
        <ZolvaText customSize={16} align="center" colorFixed={hexPearl}>
          {"Previously used the old app?\nYou'll still need to register."}
        </ZolvaText>
      </View>
      <MarketingModal title="Register" />
      <View style={styles.buttons}>
        <RegisterButton theme="primary" onPress={onRegister} />
        <LoginButton theme="tertiary" backgroundColor={false} onPress={onLogin} />
        <VersionLine color={hexPearl} />
      </View>
    </Page>
  );
}

export function ReturningLanding({onSelfRica, ...buttons}: LandingProps) {
  return (
    <Page>
      <View style={styles.corner}>
        <SelfRicaLink color={hexRaven} onPress={onSelfRica} />
      </View>
      <Brand>
        <Slogan />
        <Logo color={hexRaven} />
      </Brand>
      <ReturningButtons {...buttons} />
      <MarketingModal title="Login" />
      <VersionLine color={hexRaven} />
    </Page>
  );
}

export function MenuLanding({menu, onMenuItem, onTerms, onPrivacyPolicy, ...buttons}: MenuLandingProps) {
  return (
    <Page>
      <Brand>
        <Logo color={hexRaven} />
        <Slogan />
      </Brand>
      <ReturningButtons {...buttons} />
      {menu.length > 0 && (
        <View style={styles.menu}>
          {menu.map((item, index) => (
            <MenuEntry key={index} item={item} onPress={() => onMenuItem(item)} />
          ))}
        </View>
      )}
      <View style={styles.foot}>
        <ZolvaDivider thickness={3} />
        <VersionLine color={hexRaven} />
        <LegalLinks
          termsLabel="Terms and Conditions"
          customSize={12}
          colorFixed={hexRaven}
          onTerms={onTerms}
          onPrivacyPolicy={onPrivacyPolicy}
        />
      </View>
    </Page>
  );
}

/** The landing is black or yellow in both themes, and its controls take their look from that ground. */
function Page({isDark = false, children}: {isDark?: boolean; children: ReactNode}) {
  const insets = useSafeInsets();
  return (
    <GradientView colors={isDark ? [hexRaven, hexRaven] : ['#FFCC00', '#DEA000']} angle={168} style={styles.fill}>
      <StatusBar animated style={isDark ? 'light' : 'dark'} />
      <ScrollView contentContainerStyle={[styles.scrolled, {paddingTop: insets.top, paddingBottom: insets.bottom}]}>
        <View style={styles.column}>
          <ThemeContext value={isDark}>{children}</ThemeContext>
        </View>
      </ScrollView>
    </GradientView>
  );
}

function Brand({children}: {children: ReactNode}) {
  const {height} = useWindowDimensions();
  return <View style={[styles.brand, {marginTop: 0.11 * height}]}>{children}</View>;
}

const Logo = ({color}: {color: string}) => (
  <ZolvaIcon icon="Orvane" aria-label="Orvane" customSize={80} customColor={color} />
);

const Slogan = () => (
  <View style={styles.slogan}>
    <Image source={imageAssets.stridez} resizeMode="contain" style={styles.picture} />
  </View>
);

function ReturningButtons({onLogin, onRegister}: Buttons) {
  return (
    <View style={styles.buttons}>
      <LoginButton theme="secondary" onPress={onLogin} />
      <RegisterButton theme="tertiary" onPress={onRegister} />
    </View>
  );
}

function MenuEntry({item, onPress}: {item: PreLoginMenuItem; onPress: () => void}) {
  const title = textOrNone(item.title);
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={onPress}
      style={({pressed}) => [styles.entry, pressed && styles.pressed]}>
      <View style={styles.entryIcon}>
        <ZdsIcon name={zdsIconAmong(textOrNone(item.icon), 'Info')} size={32} colour={hexRaven} />
      </View>
      <ZolvaText customSize={14} align="center" fontWeightLight={false} colorFixed={hexRaven}>
        {title}
      </ZolvaText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  scrolled: {flexGrow: 1, alignItems: 'center'},
  column: {flexGrow: 1, width: '100%', maxWidth: 480, gap: 24, paddingHorizontal: 24, paddingBottom: 16},
  topRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  corner: {position: 'absolute', top: 8, right: 24, zIndex: 1},
  welcome: {flexGrow: 1, justifyContent: 'center', gap: 16},
  greeting: {fontFamily: OrvaneSans.boldItalic, fontSize: 50, textAlign: 'center', color: hexPearl},
  brand: {flexGrow: 1, alignItems: 'center', gap: 8},
  slogan: {width: '100%', aspectRatio: 1 / 0.33},
  picture: {width: '100%', height: '100%'},
  buttons: {gap: 12},
  menu: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: 8,
    rowGap: 16,
    marginVertical: 8,
  },
  entry: {minWidth: 48, alignItems: 'center', gap: 8},
  entryIcon: {height: 32},
  pressed: {opacity: 0.6},
  foot: {gap: 12},
});
