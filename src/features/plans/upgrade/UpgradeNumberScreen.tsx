import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ThemeContext, useIsDarkMode} from '@/design-system/theme';
import {useIsSmallDevice} from '@/design-system/theme/useIsSmallDevice';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {showMissingPage} from '@/shell/webView/missingPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

type UpgradeDetails = {msisdn?: string; isDefault?: boolean; isEarlyUpgrade?: boolean; upgradesShopUrl?: string};

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    UpgradeNumberScreen: {upgradeDetails?: UpgradeDetails[]};
  }
}

export function UpgradeNumberScreen({route}: ScreenProps<'UpgradeNumberScreen'>) {
  const isSmallDevice = useIsSmallDevice();
  const openShop = useWhileShown((url: string) => (url ? navigate('WebviewScreen', {url}) : showMissingPage()));

  const rows = recordsOf(route.params?.upgradeDetails).map(upgrade => ({
    itemImage: isSmallDevice ? undefined : 'defaultAvatar',
    title: formatPhoneNumberWithSpacing(textOf(upgrade.msisdn)),
    subTitle: upgrade.isDefault ? 'Default number' : undefined,
    customContent: (isSelected: boolean) => <Tag isEarly={upgrade.isEarlyUpgrade} isSelected={isSelected} />,
    customContentText: tagOf(upgrade.isEarlyUpgrade),
    url: textOf(upgrade.upgradesShopUrl),
  }));

  if (rows.length === 0) return <DeadEndPage title="Upgrade" />;

  return (
    <ZolvaSafeAreaView pageTitle="Upgrade" customNavCloseButton="Close" navCloseButtonAlign="right">
      <Sky />
      <View style={styles.content}>
        <View>
          <ZolvaText customSize={24}>You’re due for an</ZolvaText>
          <ZolvaHeading italic customSize={64} paddingBottom={false}>
            upgrade.
          </ZolvaHeading>
        </View>
        {/* The card is dark in both themes. */}
        <ThemeContext value>
          <ZolvaCard shadow bodyWidth padding={false} alignItems="stretch" gradientBg="cardStyle6">
            <ZolvaListView
              items={rows}
              hasItemsDivider
              clearHitState
              onPress={({selectedItem}) => openShop(selectedItem.url)}
            />
          </ZolvaCard>
        </ThemeContext>
      </View>
    </ZolvaSafeAreaView>
  );
}

function Sky() {
  const isDarkMode = useIsDarkMode();
  const isNarrow = useAppDimensions(state => state.appDimensions.width <= 375);
  return (
    <View style={styles.sky}>
      <Image
        source={isDarkMode ? imageAssets.Stars : imageAssets.cloudsBg}
        accessibilityLabel=""
        style={[StyleSheet.absoluteFill, isDarkMode && styles.stars]}
      />
      <Image
        source={imageAssets.Spaceship}
        contentFit="contain"
        accessibilityLabel=""
        style={isNarrow ? styles.narrowShip : styles.ship}
      />
    </View>
  );
}

const tagOf = (isEarly?: boolean) => (isEarly ? 'early upgrade' : 'upgrade');

function Tag({isEarly, isSelected}: {isEarly?: boolean; isSelected: boolean}) {
  return (
    <View style={styles.end}>
      <View style={[styles.tag, {backgroundColor: isEarly ? '#082838' : '#ECA700'}]}>
        <ZolvaText bold upperCase customSize={10} colorFixed={isEarly ? hexPearl : hexRaven}>
          {tagOf(isEarly)}
        </ZolvaText>
      </View>
      <ZolvaIcon icon="ChevronRight" customSize={16} customColor={isSelected ? hexRaven : hexPearl} />
    </View>
  );
}

const styles = StyleSheet.create({
  sky: {alignItems: 'center', overflow: 'hidden'},
  stars: {opacity: 0.64},
  ship: {width: '190%', height: 240},
  narrowShip: {width: '160%', height: 220},
  content: {gap: 24, padding: 16},
  end: {flexDirection: 'row', alignItems: 'center', gap: 4},
  tag: {paddingHorizontal: 8, paddingVertical: 4, borderRadius: 8},
});
