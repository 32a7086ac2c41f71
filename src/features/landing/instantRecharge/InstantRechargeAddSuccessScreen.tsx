import {StyleSheet, View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack, useWhileShown} from '@/core/navigation/useGoBack';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {hexPearl} from '@/design-tokens/palette';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Backdrop, BACKDROP_GROUND} from './Backdrop';

export function InstantRechargeAddSuccessScreen({navigation}: ScreenProps<'InstantRechargeAddSuccessScreen'>) {
  const {bottom} = useSafeInsets();
  const goBack = useGoBack();
  const addAnother = useWhileShown(() => navigation.navigate('InstantRechargeEditScreen'));

  return (
    <ZolvaSafeAreaView
      darkContext
      showNav={false}
      showNavBar={false}
      scrollEnabled={false}
      safeAreaInset={false}
      gradientBg={false}
      customBgColor={BACKDROP_GROUND}
      stickyBottomContent={
        <View style={styles.again}>
          <ZolvaButton text="Ready, let's go!" align="center" darkContext onPress={addAnother} />
        </View>
      }>
      <View style={styles.page}>
        <Backdrop />
        <View style={styles.message}>
          <ZolvaIcon icon="TickLarge" customSize={40} isOnDarkContext />
          <ZolvaHeading customSize={24} colorFixed={hexPearl} paddingBottom={false}>
            You're good to go.
          </ZolvaHeading>
        </View>
        <View style={[styles.done, {bottom: 100 + bottom}]}>
          <ZolvaButton text="Done" align="center" darkContext onPress={goBack} />
        </View>
      </View>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  message: {position: 'absolute', top: '20%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 12},
  done: {position: 'absolute', left: 0, right: 0},
  again: {marginBottom: 16},
});
