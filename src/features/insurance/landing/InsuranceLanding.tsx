import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {PEARL} from '@/design-system/theme/colors';
import {GradientFill} from '@/design-system/theme/GradientFill';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {openInsurerPage} from '../insurerPages';
import {TextImage} from './TextImage';

// Keeps the buttons readable over the skydiver and the clouds.
const shade = {
  colors: ['rgba(0, 36, 54, 0)', 'rgba(0, 36, 54, 0.7)', 'rgba(0, 36, 54, 0.9)'],
  locations: [0.6, 0.78, 1],
};

export function InsuranceLanding({onExplore}: {onExplore: () => void}) {
  const {showDrawer, drawerWidth} = useAppDimensions(state => state.appDimensions);
  const insets = useSafeInsets();
  const handleSelfServiceNavigation = useGuardedAction(() => openInsurerPage('INSURANCE_CLAIMS_URL'));

  return (
    <ZolvaSafeAreaView
      routeTitle="Insurance"
      scrollEnabled={false}
      safeAreaInset={false}
      bodyGutter={false}
      barStyle="light-content"
      // The bar of wide windows stands above the picture, not on it.
      navColorTheme={showDrawer ? undefined : PEARL}
      customNavCloseButton="Close"
      navCloseButtonAlign="right">
      <View style={[styles.page, showDrawer && {marginLeft: drawerWidth}]}>
        <TextImage />
        <GradientFill {...shade} />
        <View style={[styles.buttons, {bottom: 2 * insets.bottom + 50}]}>
          <ZolvaButton align="center" text="Explore insurance" onPress={onExplore} />
          <ZolvaButton
            align="center"
            type="hyperLink"
            underLine
            darkContext
            text="Visit self-service portal"
            onPress={handleSelfServiceNavigation}
          />
        </View>
      </View>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden'},
  buttons: {position: 'absolute', left: 16, right: 16, gap: 16},
});
