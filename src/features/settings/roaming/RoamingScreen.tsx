import {useFocusEffect} from '@react-navigation/native';
import {Image} from 'expo-image';
import {useCallback, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {writtenAmount} from '@/core/format/money';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {returnTo} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {settings, urlOnHost} from '@/core/settings';
import {ThemeContext} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {useRoaming} from '@/features/buy';
import {LoadingPage} from '../components/LoadingPage';
import {MenuCard} from '../components/MenuCard';
import {openOutside} from '../openOutside';
import {CountryList} from './CountryList';
import {Dot} from './Dot';
import {removeFulfilled} from './roamingAlert';
import {Sky} from './Sky';
import {useRoamingPurchase} from './useRoamingPurchase';

const TERMS_URL = urlOnHost(settings.WEB_SITE_URL, '/home/terms-and-conditions/content/international-roaming');

const needsTerms = ({roaming}: LinkedNumberSummary) => textOf(roaming?.status?.id) === '0';

export function RoamingScreen({navigation}: ScreenProps<'RoamingScreen'>) {
  const roaming = useRoaming();
  const {linkedNumbersData: numbers = [], refetchLinkedNumbersData} = roaming;
  const {buy, countryList} = useRoamingPurchase();
  const {width, smallDeviceBreakpoint, showDrawer: isWide} = useAppDimensions(state => state.appDimensions);
  const [isRetrying, setIsRetrying] = useState(false);

  const refetch = useCallback(async () => {
    const {data, isSuccess} = await refetchLinkedNumbersData({cancelRefetch: false});
    // Not awaited: the page has all that it shows.
    if (isSuccess) void removeFulfilled(data);
  }, [refetchLinkedNumbersData]);

  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  async function retry() {
    setIsRetrying(true);
    await refetch();
    setIsRetrying(false);
  }

  const agree = useGuardedAction((msisdn?: string) => {
    returnTo('RoamingStack', 'RoamingScreen');
    navigation.navigate('RoamingSettingScreen', {msisdn});
  });

  const open = useWhileShown((number: LinkedNumberSummary) => {
    const {msisdn} = number;
    if (!needsTerms(number)) return navigation.navigate('RoamingSettingScreen', {msisdn});
    navigation.navigate('WebviewScreen', {
      title: 'Roaming',
      url: TERMS_URL,
      showButtom: true,
      value: msisdn,
      onPress: agree,
    });
  });

  const rows = numbers.map(number => ({
    number,
    itemImage: width < smallDeviceBreakpoint ? undefined : 'defaultAvatar',
    title: formatPhoneNumberWithSpacing(textOf(number.msisdn)),
    subTitle: number.isDefault ? 'Default number' : undefined,
    body: textOf(number.roaming?.status?.description).toUpperCase(),
    bodyNumberOfLines: 1,
    bodyIcon: <Dot color={textOf(number.roaming?.status?.color) || undefined} />,
    customContent: (isSelected: boolean) => <Remaining amount={remainingOf(number)} isSelected={isSelected} />,
    customContentText: remainingOf(number) && `${remainingOf(number)} remaining`,
  }));

  const wing = (
    <Image
      source={imageAssets.planeWing}
      accessibilityLabel=""
      style={[styles.wing, width <= 375 && styles.wingNarrow, isWide && styles.wingWide]}
    />
  );

  if (roaming.isLoadingLinkedNumbersData && !isRetrying) return <LoadingPage />;
  return (
    <Sky
      hasLowClouds
      // The wing enters from the window's edge, which a wide window's column does not reach.
      backdrop={isWide && wing}
      pageError={roaming.isErrorLinkedNumbersData || isRetrying}
      pageErrorTitle="Your Link numbers couldn’t load."
      pageErrorSubTitle="Click the refresh button to try again."
      pageErrorBusyLoading={isRetrying}
      pageErrorBtnPressed={retry}>
      {!isWide && wing}
      <View style={styles.page}>
        <ZolvaHeading size="extraLarge" italic paddingBottom={false} style={styles.slogan}>
          Connect from anywhere.
        </ZolvaHeading>
        <ZolvaText customSize={16}>Activate or deactivate roaming.</ZolvaText>
        <ZolvaDivider />
        <ZolvaText customSize={16}>{'Stay connected worldwide. '}</ZolvaText>
        <View style={styles.buttons}>
          <ZolvaButton
            text="Get a Travel eSIM"
            compact
            maxWidth={false}
            paddingHorizontal={16}
            onPress={() => openOutside(settings.TRAVEL_ESIM_URL)}
          />
          <ZolvaButton
            text="Buy bundles"
            theme="tertiary"
            compact
            maxWidth={false}
            paddingHorizontal={16}
            onPress={buy}
          />
        </View>
        {rows.length > 0 && (
          // The card is a dark one in both themes.
          <ThemeContext value={true}>
            <MenuCard
              items={rows}
              gradientBg="cardStyle6"
              listStyle={styles.shade}
              actionIcons={false}
              onPress={({selectedItem}) => open(selectedItem.number)}
            />
          </ThemeContext>
        )}
      </View>
      <CountryList {...countryList} />
    </Sky>
  );
}

function remainingOf(number: LinkedNumberSummary) {
  if (needsTerms(number)) return undefined;
  const balance = number.roamingBalance?.totalRemaining;
  const amount = balance ? writtenAmount(balance) : '0';
  return amount === '0' ? '0 MB' : amount;
}

function Remaining({amount, isSelected}: {amount?: string; isSelected: boolean}) {
  return (
    <View style={styles.remaining}>
      {amount !== undefined && (
        <View>
          <ZolvaText bold align="right" customSize={16} hitState={isSelected}>
            {amount}
          </ZolvaText>
          <ZolvaText upperCase align="right" customSize={10} hitState={isSelected}>
            Remaining
          </ZolvaText>
        </View>
      )}
      <ZolvaIcon icon="ChevronRight" customSize={16} hitState={isSelected} />
    </View>
  );
}

const styles = StyleSheet.create({
  wing: {position: 'absolute', top: 0, right: 0, width: 300, height: 180},
  wingNarrow: {top: 8, width: 310, height: 186},
  wingWide: {top: 64},
  // White text is too faint on the pale top of the card's own ground.
  shade: {backgroundColor: 'rgba(0, 0, 0, 0.32)'},
  page: {gap: 16, padding: 16, paddingTop: 140},
  slogan: {maxWidth: 260},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginBottom: 8},
  remaining: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
