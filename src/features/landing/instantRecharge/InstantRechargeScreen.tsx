import {StyleSheet, View} from 'react-native';
import {termsUrl} from '@/core/config/legalPages';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Backdrop, BACKDROP_GROUND} from './Backdrop';

export function InstantRechargeScreen({navigation}: ScreenProps<'InstantRechargeScreen'>) {
  const {bodyDrawerOffset, bodyWidthFixed} = useAppDimensions(state => state.appDimensions);
  const begin = useWhileShown(() => navigation.replace('InstantRechargeEditScreen', {isNew: true}));

  return (
    <View style={styles.page}>
      <View style={[StyleSheet.absoluteFill, {left: bodyDrawerOffset, width: bodyWidthFixed}]}>
        <Backdrop />
      </View>
      <ZolvaSafeAreaView
        bgTransparent
        gradientBg={false}
        barStyle="light-content"
        navColorTheme={hexPearl}
        customNavCloseButton="Close"
        navCloseButtonAlign="right"
        stickyBottomContent={
          <View style={styles.card}>
            <ZolvaText customSize={24} align="center" colorFixed={hexPearl}>
              Recharge your favourite bundle with a swipe of your finger.
            </ZolvaText>
            <ZolvaButton text="Ready, let's go!" align="center" darkContext onPress={begin} />
            <ZolvaButton
              text="Terms and Conditions"
              align="center"
              darkContext
              backgroundColor={false}
              onPress={() => navigate('WebviewScreen', {url: termsUrl()})}
            />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: BACKDROP_GROUND},
  card: {
    alignSelf: 'center',
    maxWidth: 400,
    gap: 12,
    margin: 16,
    padding: 24,
    borderRadius: 24,
    backgroundColor: hexRaven,
  },
});
