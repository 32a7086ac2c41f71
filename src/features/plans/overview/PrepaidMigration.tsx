import {StyleSheet, View} from 'react-native';
import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import type {Cancellation} from '../changes';
import {PlanPicture} from '../components/PlanPicture';
import {billingDateOf, hasDarkBanner, isPlexano, PLAN_MIGRATION_CONSTANT} from '../planFacts';
import {ScheduledNotice} from './notices';
import {ProductsItemList} from './ProductsItemList';
import {formatAllocation} from './usePlanCancellation';

type PrepaidMigrationProps = {
  data: PlanDetails;
  currentPlanDetails?: PricePlan;
  scheduledPlanDetails?: PricePlan;
  /** How far a notice that lies over the top reaches down. */
  coveredHeight: number;
  onChangePlan: () => void;
  onCancel: (kind: Cancellation) => void;
};

export function PrepaidMigration({data, coveredHeight, onChangePlan, onCancel, ...plans}: PrepaidMigrationProps) {
  const {currentPlanDetails: current, scheduledPlanDetails: scheduled = {}} = plans;
  const {migrationDetails, showCancel} = data.subscriber?.migrationPlanDetails ?? {};
  const isScheduled = Boolean(migrationDetails?.isScheduled) && Object.keys(scheduled).length > 0 && isPlexano(current);
  const target = (showCancel && formatAllocation(scheduled)) || textOf(scheduled.name);
  const isDark = hasDarkBanner(current);

  return (
    <>
      {current && (
        <>
          <View style={[styles.banner, {paddingTop: coveredHeight + 16}]}>
            <PlanPicture plan={current} />
            {isScheduled && (
              <ScheduledNotice
                text={`Your plan change to ${target} is scheduled for ${billingDateOf(data).displayValue}.`}
                onCancel={() => onCancel(PLAN_MIGRATION_CONSTANT.PLEXANO_CHANGE_REQUEST)}
              />
            )}
            {!isScheduled && Boolean(current.migration?.canMigrate) && (
              <ZolvaButton
                align="center"
                text="Change plan"
                {...(!isDark && {theme: 'secondary', lightContext: true})}
                onPress={onChangePlan}
              />
            )}
          </View>
          <ZolvaDivider />
        </>
      )}
      <ProductsItemList data={data} currentPlanDetails={current} />
      {Boolean(showCancel) && (
        <ZolvaButton
          align="center"
          theme="tertiary"
          text="Cancel plan"
          onPress={() => onCancel(PLAN_MIGRATION_CONSTANT.PLEXANO_CANCEL)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  banner: {minHeight: 440, justifyContent: 'flex-end', gap: 16, padding: 16, paddingBottom: 24},
});
