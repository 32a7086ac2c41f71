import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PricePlan} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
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
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {PlanSheet} from '../components/PlanSheet';
import {isNamed, isPlexano} from '../planFacts';
import {MigrationCard} from './MigrationCard';
import type {ChangingNumber} from './rules';
import {usePlanChange} from './usePlanChange';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProductsDetailsScreen: ChangingNumber;
  }
}

const BAR = {pageTitle: 'My plans and devices', customNavCloseButton: 'Close', navCloseButtonAlign: 'right'} as const;

export function ProductsDetailsScreen({route: {params}}: ScreenProps<'ProductsDetailsScreen'>) {
  if (params && isRecord(params.currentPlanDetails)) return <PlanChange {...params} />;
  return <DeadEndPage title={BAR.pageTitle} />;
}

function PlanChange(number: ChangingNumber) {
  const {targets, refetchPlans, change, isBusy, ask, switchTo, close} = usePlanChange(number);
  const cardWidth = useAppDimensions(({appDimensions: {width, colWidthFixed}}) => Math.min(width - 52, colWidthFixed));
  const isWide = useAppDimensions(state => state.appDimensions.showDrawer);
  const goBack = useGoBack();
  const open = useWhileShown(navigate);
  const isFlexible = isPlexano(number.currentPlanDetails);
  const [isDark, setDark] = useState(isFlexible);
  const plans = targets.data ?? [];
  const hasPlans = plans.length > 0;

  useLoadingOverlay(targets.isFetching && !change);

  function register() {
    close();
    open('ProductsStack', {screen: 'TribeoMigration', params: {selectedMsisdn: number.selectedMsisdn}});
  }

  function choose(plan: PricePlan) {
    if (!isFlexible && textOf(plan.name).includes('Tribeo')) register();
    else ask(plan);
  }

  function answer() {
    if (change?.sheet.status === 'swtichPlan') {
      return isNamed(change.target, 'tribeo') ? register() : void switchTo(change.target);
    }
    close();
    if (change?.sheet.status === 'Recharge') {
      open('BuyStack', {screen: 'BuyAirtimeScreen', params: {msisdn: number.selectedMsisdn}});
    } else goBack();
  }

  return (
    <>
      <ZolvaSafeAreaView
        {...BAR}
        navStackCloseButton
        navStackCloseButtonPressed={goBack}
        gradientBgColor={hasPlans ? (isDark ? 'bgDarkLight' : 'bgSunshine') : undefined}
        gradientBgHeight={hasPlans ? 640 : undefined}
        gradientBgColorLightContext={!isDark}
        pageError={!hasPlans && !targets.isLoading}
        pageErrorBusyLoading={targets.isFetching}
        pageErrorBtnPressed={refetchPlans}>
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
              onScrollEndDrag={index => setDark(isNamed(plans[index], 'plexano', 'tribeo', 'vrylo'))}>
              {plans.map((plan, index) => (
                <MigrationCard key={index} plan={plan} onPress={() => choose(plan)} />
              ))}
            </ZolvaGrid>
          </>
        )}
      </ZolvaSafeAreaView>
      <PlanSheet
        content={change?.sheet}
        isBusy={isBusy}
        onPress={answer}
        onClose={change?.sheet.btnTxt === 'Done' ? undefined : close}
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
