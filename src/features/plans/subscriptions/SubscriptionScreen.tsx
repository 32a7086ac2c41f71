import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {useDataContext} from '@/core/homeData/useDataContext';
import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaText} from '@/design-system/ZolvaText';
import {FallOut} from '@/shell/FallOut';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {PromoSubCards} from './cards';
import type {OpenedSubscription} from './rules';
import {hasSubscriptions} from './statusGroups';
import {NumberBlock, SubCard} from './SubCard';

const LOAD_FAILED = 'Your subscriptions couldn’t load.';
const NONE = 'You currently have no subscriptions.';

const NONE_PAGE = {
  pageErrorTitle: NONE,
  pageErrorSubTitle: '',
  pageErrorIcon: 'Info',
  pageErrorIconInfo: true,
  pageErrorBtnText: '',
};

/** The home data asks for the offers once, so this renews those that it got long ago, or in vain. */
function useOffers() {
  const {digitalSubscriptionsAppletPromo: promo, hasUsableNumber} = useDataContext();
  const renew = useEffectEvent(() => {
    if (hasUsableNumber && (promo.isPending || promo.isStale)) void promo.refetch({cancelRefetch: false});
  });
  useEffect(() => renew(), []);
  return promo;
}

export function SubscriptionScreen() {
  const {linkedNumbersData: numbers, ...homeData} = useDataContext();
  const list = homeData.appletDigitalSubscriptionData;
  const promo = useOffers();
  const {refetch} = list;
  // The list is asked for by the linked numbers, so it fails with them.
  const hasNumbers = Boolean(numbers.data?.length);
  const hasFailed = hasNumbers ? list.isError : numbers.isError;
  // Else the home screen's older list would flash up before the loader.
  const [isFirstLoad, setFirstLoad] = useState(true);

  useFocusEffect(
    useCallback(() => {
      if (hasNumbers) void refetch().then(() => setFirstLoad(false));
    }, [hasNumbers, refetch]),
  );

  const open = useWhileShown((params: OpenedSubscription) =>
    navigate('SettingsStack', {screen: 'SubscriptionDetailsScreen', params}),
  );

  if (list.isFetching || (hasNumbers ? isFirstLoad : numbers.isFetching)) return <AppLoadingScreen blurBg />;

  const rows = (list.data ?? []).filter(hasSubscriptions);
  if (rows.length === 0 && !hasFailed && promo.isLoading) return <AppLoadingScreen blurBg />;

  const offers = promo.data ?? [];
  const retry = hasNumbers ? refetch : numbers.refetch;

  return (
    <ZolvaSafeAreaView
      pageTitle="Subscriptions"
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      pageError={rows.length === 0 && offers.length === 0}
      {...(hasFailed ? {pageErrorTitle: LOAD_FAILED} : NONE_PAGE)}
      pageErrorBtnPressed={retry}>
      {hasFailed && <FallOut customHeading={LOAD_FAILED} refetch={retry} />}
      {rows.map((row, index) => (
        <SubCard
          key={index}
          data={row}
          promoData={offers}
          onOpen={subscription => open({...subscription, msisdn: row.linkedNumber?.msisdn})}
        />
      ))}
      {rows.length === 0 && (
        <NumberBlock isDefault msisdn={homeData.msisdn}>
          <PromoSubCards promoData={offers} />
          {!hasFailed && <NoneActive />}
        </NumberBlock>
      )}
    </ZolvaSafeAreaView>
  );
}

function NoneActive() {
  return (
    <>
      <ZolvaText>ACTIVE</ZolvaText>
      <View style={styles.note}>
        <ZdsIcon name="Info" size={26} />
        <ZolvaText bold>{NONE}</ZolvaText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({note: {flexDirection: 'row', alignItems: 'center', gap: 8}});
