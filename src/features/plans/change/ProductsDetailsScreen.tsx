import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PricePlan} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack, useWhileShown} from '@/core/navigation/useGoBack';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {PlanSheet} from '../components/PlanSheet';
import {isNamed, isPlexano} from '../planFacts';
import {MigrationCard} from './MigrationCard';
import {usePlanChange} from './usePlanChange';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProductsDetailsScreen: {selectedMsisdn?: string};
  }
}

export function ProductsDetailsScreen({route}: ScreenProps<'ProductsDetailsScreen'>) {
  const [msisdn] = useManagedMsisdn(route.params?.selectedMsisdn);
  const {
    current,
    targets = [],
    isLoading,
    refetch,
    asked,
    isBusy,
    isWaiting,
    ask,
    switchTo,
    close,
  } = usePlanChange(msisdn);
  const cardWidth = useAppDimensions(({appDimensions: {width, colWidthFixed}}) => Math.min(width - 52, colWidthFixed));
  const isWide = useAppDimensions(state => state.appDimensions.showDrawer);
  const goBack = useGoBack();
  const open = useWhileShown(navigate);
  const isFlexible = isPlexano(current);
  const [shownCard, setShownCard] = useState<number>();
  const isDark = shownCard === undefined ? isFlexible : isNamed(targets[shownCard], 'plexano', 'tribeo', 'vrylo');
  const hasPlans = targets.length > 0;

  useLoadingOverlay(isLoading && !asked);

  function register() {
    close();
    open('ProductsStack', {screen: 'TribeoMigration', params: {selectedMsisdn: msisdn}});
  }

  function choose(plan: PricePlan) {
    if (!isFlexible && textOf(plan.name).includes('Tribeo')) register();
    else ask(plan);
  }

  function answer() {
    if (asked?.sheet.status === 'swtichPlan') {
      return isNamed(asked.change.target, 'tribeo') ? register() : void switchTo(asked.change);
    }
    close();
    if (asked?.sheet.status === 'Recharge') open('BuyStack', {screen: 'BuyAirtimeScreen', params: {msisdn}});
    else goBack();
  }

  return (
    <>
      <ZolvaSafeAreaView
        pageTitle="My plans and devices"
        customNavCloseButton="Close"
        navCloseButtonAlign="right"
        navStackCloseButton
        navStackCloseButtonPressed={goBack}
        gradientBgColor={hasPlans ? (isDark ? 'bgDarkLight' : 'bgSunshine') : undefined}
        gradientBgHeight={hasPlans ? 640 : undefined}
        gradientBgColorLightContext={!isDark}
        pageError={!hasPlans && !isLoading}
        // Without a number there is nothing to ask for.
        pageErrorBtnText={msisdn ? 'Refresh' : ''}
        pageErrorBtnPressed={refetch}>
        {hasPlans && (
          <>
            <Invitation isFlexible={isFlexible} color={isDark ? hexPearl : hexRaven} />
            <ZolvaGrid
              scrollEnabled
              fullscreen
              navArrows
              style={isWide && styles.roomForArrows}
              navigationTicker={false}
              colMinWidth={cardWidth}
              colCustomSpacing={16}
              marginFirstChild
              marginFirstChildGap={16}
              onScrollEndDrag={setShownCard}>
              {targets.map((plan, index) => (
                <MigrationCard key={index} plan={plan} onPress={() => choose(plan)} />
              ))}
            </ZolvaGrid>
          </>
        )}
      </ZolvaSafeAreaView>
      <PlanSheet
        content={asked?.sheet}
        isBusy={isBusy}
        isWaiting={isWaiting}
        onPress={answer}
        onClose={asked?.sheet.btnTxt === 'Done' ? undefined : close}
      />
    </>
  );
}

function Invitation({isFlexible, color}: {isFlexible: boolean; color: string}) {
  return (
    <View style={styles.invitation}>
      <ZolvaHeading colorFixed={color} paddingBottom={false}>
        {isFlexible ? 'Choose your data allocation.' : 'Which plan do you want to switch to?'}
      </ZolvaHeading>
      {!isFlexible && (
        <View style={styles.note}>
          <ZolvaIcon icon="Info" customSize={24} customColor={color} />
          <ZolvaText bold colorFixed={color}>
            You can change your plan twice a day.
          </ZolvaText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  invitation: {gap: 12, padding: 16, paddingBottom: 24},
  roomForArrows: {marginHorizontal: 40},
  note: {flexDirection: 'row', alignItems: 'center', gap: 8},
});
