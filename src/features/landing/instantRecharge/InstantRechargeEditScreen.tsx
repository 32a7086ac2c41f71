import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {useRechargeCatalogue} from '@/core/api/products';
import {useDataContext} from '@/core/homeData/useDataContext';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack, useWhileShown} from '@/core/navigation/useGoBack';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaCardNavigation} from '@/design-system/ZolvaCardNavigation';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {AppletWidget_LinkYourNumber} from '@/features/home';
import {FallOut} from '@/shell/FallOut';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** `isNew` marks a first set-up. A `catalogueType` means that the choice has been made. */
    InstantRechargeEditScreen: {isNew?: boolean; catalogueType?: string};
  }
}

const TYPES = [
  {bearerName: 'Data', bearerIcon: 'Data'},
  {bearerName: 'Voice', bearerIcon: 'Voice'},
  {bearerName: 'Airtime', bearerIcon: 'Airtime'},
  {bearerName: 'SMS', bearerIcon: 'Sms'},
  {bearerName: 'Combo', bearerIcon: 'Dashboard'},
  {bearerName: 'Lifestyle', bearerIcon: 'Megaphone'},
];

export function InstantRechargeEditScreen({navigation, route}: ScreenProps<'InstantRechargeEditScreen'>) {
  const {msisdn, userEnabled, hasUsableNumber} = useDataContext();
  const catalogue = useRechargeCatalogue(msisdn, userEnabled);
  const isNew = String(route.params?.isNew) === 'true';
  const isChosen = Boolean(route.params?.catalogueType);
  const hasBundles = Boolean(catalogue.data?.length);
  const isLoading = catalogue.isFetching && !hasBundles;

  useLoadingOverlay(isLoading);

  const goBack = useEffectEvent(useGoBack());
  useEffect(() => {
    if (isChosen) goBack();
  }, [isChosen]);

  const {press: choose} = usePressDelay(
    useWhileShown((bundleType: string) => {
      const params = {bundleType, instantRechargeAdd: true, instantRechargeAddIsNew: isNew};
      if (isNew) navigation.replace('RechargeScreen', params);
      else navigation.push('RechargeScreen', params);
    }),
  );

  return (
    <ZolvaSafeAreaView pageTitle="Bundles" customNavCloseButton="Close" navCloseButtonAlign="right">
      {hasBundles ? (
        <>
          <View style={styles.question}>
            <ZolvaHeading>Which type of bundle do you use most often?</ZolvaHeading>
          </View>
          <ZolvaCardNavigation
            items={TYPES}
            columnView
            columnViewCols={3}
            scrollEnabled={false}
            selectedIndex={-1}
            onItemPress={({bearerName}) => choose(bearerName)}
          />
        </>
      ) : (
        !isLoading && (hasUsableNumber ? <FallOut refetch={catalogue.refetch} /> : <AppletWidget_LinkYourNumber />)
      )}
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({question: {padding: 16}});
