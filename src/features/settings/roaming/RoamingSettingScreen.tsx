import {useIsFocused} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getRoamingBundle} from '@/core/api/account';
import type {RoamingType} from '@/core/api/records/user';
import {writtenAmount} from '@/core/format/money';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useDefaultMsisdn, useManagedMsisdn} from '@/core/homeData/selectedNumber';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {ZolvaText} from '@/design-system/ZolvaText';
import {BundleHistory} from '@/features/landing';
import {QueryView} from '@/shell/QueryView';
import {LoadingPage} from '../components/LoadingPage';
import {MenuCard} from '../components/MenuCard';
import {CountryList} from './CountryList';
import {isActive} from './roamingAlert';
import {RoamingToggle} from './RoamingToggle';
import {Sky} from './Sky';
import {useRoamingPurchase} from './useRoamingPurchase';
import {useRoamingSwitches} from './useRoamingSwitches';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    RoamingSettingScreen: {msisdn?: string};
  }
}

export function RoamingSettingScreen({navigation, route}: ScreenProps<'RoamingSettingScreen'>) {
  const [msisdn] = useManagedMsisdn();
  const hasNumbers = useDefaultMsisdn() !== '';
  // The default number must not stand in for one that was named and is not the user's.
  const isRefused = !hasNumbers || (msisdn !== '' && msisdn !== route.params?.msisdn);

  useEffect(() => {
    if (isRefused) navigation.popTo('RoamingScreen');
  }, [isRefused, navigation]);

  return msisdn && !isRefused ? <Switches key={msisdn} msisdn={msisdn} /> : null;
}

function Switches({msisdn}: {msisdn: string}) {
  const {types, isOn, pending, isLocked, change, balance, isWaiting, isRetrying, retry} = useRoamingSwitches(msisdn);
  const {buy, countryList} = useRoamingPurchase(msisdn);
  // Asked again whenever the page comes back into view: a bundle may have been bought.
  const bundles = useQuery({
    queryKey: [`getRoamingBundle${msisdn}`],
    queryFn: () => getRoamingBundle(msisdn),
    staleTime: 0,
    enabled: useIsFocused(),
  });
  const [showsBundles, setShowsBundles] = useState(false);

  const rows = types.map(type => ({
    title: textOf(type.title),
    titleSize: 18,
    boldTitle: true,
    subTitle: textOf(type.description),
    subTitleSize: 12,
    customContent: <TypeSwitch type={type} isLocked={isLocked(type)} onChange={change} />,
  }));

  if (isWaiting) return <LoadingPage />;
  return (
    <Sky
      pageError={rows.length === 0}
      pageErrorTitle="Roaming couldn't load."
      pageErrorSubTitle="Please refresh the page or try again later."
      pageErrorBusyLoading={isRetrying}
      pageErrorBtnPressed={retry}>
      <View style={styles.page}>
        {isOn && <Balance balance={balance} onBuy={buy} onDetail={() => setShowsBundles(true)} />}
        {pending && (
          <ZolvaAlert
            title={textOf(pending.title)}
            boldTitle
            customTitleSize={16}
            description={textOf(pending.body)}
            icon={textOf(pending.icon)}
            color={pending.color}
          />
        )}
        <RoamingToggle value={isOn} msisdn={formatPhoneNumberWithSpacing(msisdn) ?? msisdn} />
        <View>
          <ZolvaHeading size="small">Roaming type</ZolvaHeading>
          <MenuCard items={rows} hitState={false} />
        </View>
        <ZolvaButton text="Buy" align="center" disabled={!isOn} onPress={buy} />
      </View>
      <ZolvaBottomSheet
        aria-label="Roaming bundles"
        open={showsBundles}
        setOpen={setShowsBundles}
        minHeightPercent={95}
        closeButtonText="Close"
        paddingContent={false}>
        <QueryView query={bundles}>{list => <BundleHistory bundles={list} msisdn={msisdn} />}</QueryView>
      </ZolvaBottomSheet>
      <CountryList {...countryList} />
    </Sky>
  );
}

type TypeSwitchProps = {type: RoamingType; isLocked: boolean; onChange: (type: RoamingType, isWanted: boolean) => void};

/** Shows the wish while its knob slides, and from then on what the network reports. */
function TypeSwitch({type, isLocked, onChange}: TypeSwitchProps) {
  const [wish, setWish] = useState<boolean>();
  return (
    <ZolvaSwitch
      aria-label={textOf(type.title)}
      align="right"
      changeOnPress={false}
      value={wish ?? isActive(type)}
      disabled={isLocked || wish !== undefined}
      onFlip={setWish}
      onPress={isWanted => {
        setWish(undefined);
        onChange(type, isWanted);
      }}
    />
  );
}

type BalanceProps = Pick<ReturnType<typeof useRoamingSwitches>, 'balance'> & {onBuy: () => void; onDetail: () => void};

function Balance({balance, onBuy, onDetail}: BalanceProps) {
  return (
    <View style={styles.balance}>
      <ZolvaIcon icon="Data" customSize={32} />
      <ZolvaText align="center">{balance ? textOf(balance.awarenessMessage?.title) : 'YOUR BALANCE IS '}</ZolvaText>
      <ZolvaHeading align="center" size="extraLarge" paddingBottom={false}>
        {balance ? writtenAmount(balance) : '0 MB'}
      </ZolvaHeading>
      <ZolvaText align="center">{textOf(balance?.awarenessMessage?.subtitle)}</ZolvaText>
      <View style={styles.buttons}>
        <ZolvaButton text="Recharge" theme="secondary" compact maxWidth={false} onPress={onBuy} />
        <ZolvaButton text="Show detail" theme="tertiary" compact maxWidth={false} onPress={onDetail} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {gap: 24, paddingHorizontal: 16, paddingTop: 8},
  balance: {alignItems: 'center', gap: 4},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 12},
});
