import {useEffect, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {useVoiceShareStatus} from '@/core/api/account';
import {useBalances} from '@/core/api/balance';
import {termsUrl} from '@/core/config/legalPages';
import {textOf} from '@/core/format/values';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {settings, urlOnHost} from '@/core/settings';
import {ZolvaCardNavigation} from '@/design-system/ZolvaCardNavigation';
import {AppletWidget_LinkYourNumber} from '@/features/home';
import {FallOut} from '@/shell/FallOut';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {sellsOnNewerScreen} from '../recharge/rechargeTiles';
import {asTypeKey, keyOf, sortBalances, tabIndexOf, typeKeyAt, type TypeKey} from './balanceTypes';
import {BearerItem, type TermsPage} from './BearerItem';
import {Waiting} from './parts';
import {usePurchases, useTopUsage} from './queries';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** `currentIndex` names the type to open: 0 data, 1 airtime, 2 voice, 3 SMS. */
    BalancesScreen: {currentIndex?: number};
  }
}

const SHOPS = {
  data: {screen: 'BuyDataScreen', bundleType: 'Data'},
  airtime: {screen: 'BuyAirtimeScreen', bundleType: 'Airtime'},
  voice: {screen: 'BuyVoiceScreen', bundleType: 'Voice'},
  sms: {screen: 'BuySmsScreen', bundleType: 'SMS'},
} as const;

const productTerms = (page: string) => urlOnHost(settings.WEB_SITE_URL, `/home/terms-and-conditions/content/${page}`);

const TERMS = {
  general: termsUrl,
  dataShare: () => productTerms('orvane-data-share'),
  fairUsage: () => productTerms('home-internet-month-to-month#terms'),
};

function openShop(type: TypeKey, msisdn: string) {
  const {screen, bundleType} = SHOPS[type];
  if (sellsOnNewerScreen(bundleType)) navigate('BuyStack', {screen, params: {msisdn}});
  else navigate('RechargeStack', {screen: 'RechargeScreen', params: {bundleType, msisdn}});
}

const openTerms = (page: TermsPage) => navigate('WebviewScreen', {url: TERMS[page]()});

export function BalancesScreen({route}: ScreenProps<'BalancesScreen'>) {
  const {msisdn: ownNumber, userEnabled} = useDataContext();
  const [msisdn, select] = useManagedMsisdn();
  const askedType = typeKeyAt(route.params?.currentIndex);
  const [chosenType, setChosenType] = useState<string | undefined>(askedType);
  const [openingType] = useState(askedType ?? 'data');
  const hasUsableNumber = userEnabled && msisdn !== '';

  const balances = useBalances(msisdn, userEnabled);
  const tabs = useMemo(() => sortBalances(balances.data?.mainBalances), [balances.data]);
  const activeIndex = tabIndexOf(tabs, chosenType);
  const balance = tabs[activeIndex];
  const type = asTypeKey(balance ? keyOf(balance) : chosenType);
  const typeInView = type ?? 'data';
  const purchases = usePurchases(msisdn, typeInView);
  const topUsage = useTopUsage(msisdn, typeInView);
  const voiceShare = useVoiceShareStatus(msisdn);

  useEffect(() => trackScreenView(`Balances-${openingType}-Screen`), [openingType]);

  function content() {
    if (!hasUsableNumber) return <AppletWidget_LinkYourNumber />;
    if (!balance) return balances.isFetching ? <Waiting /> : <FallOut refetch={balances.refetch} />;
    return (
      <BearerItem
        bearerItem={balance}
        msisdn={msisdn}
        type={type}
        purchases={purchases}
        topUsage={topUsage}
        voiceShare={voiceShare}
        activeIndex={activeIndex}
        onRecharge={openShop}
        onOpenTerms={openTerms}
      />
    );
  }

  return (
    <ZolvaSafeAreaView
      pageTitle="Usage and history"
      headerBar
      headerBarContent={{
        numberSwitch: true,
        heading: msisdn === ownNumber ? 'Default number' : 'Linked number',
        dropdownTitle: 'View balances for.',
        shownNumber: msisdn,
        onNumberChosen: select,
      }}>
      <View style={styles.tabs}>
        {tabs.length > 0 && (
          <ZolvaCardNavigation
            items={tabs.map(({label, iconName}) => ({bearerName: textOf(label), bearerIcon: textOf(iconName)}))}
            selectedIndex={activeIndex}
            onItemPress={(_item, index) => setChosenType(keyOf(tabs[index]))}
          />
        )}
      </View>
      {content()}
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({tabs: {marginTop: 16, zIndex: 1}});
