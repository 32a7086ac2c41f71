/*
 * Draws the page of a prepaid plan: a banner with the plan's picture, the list of details and,
 * where allowed, a button to cancel. The banner holds either a notice about a scheduled change or
 * the button to change the plan, never both. Nothing is changed here; the callbacks report what
 * was pressed.
 */
import {StyleSheet, View} from 'react-native';
import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {withAlpha} from '@/design-system/theme/shadows';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {hexRaven, hexSunshine} from '@/design-tokens/palette';
import {GradientView} from '@/platform/gradient';
import type {Cancellation} from '../changes';
import {PlanPicture} from '../components/PlanPicture';
import {effectiveDateOf, hasDarkBanner, isPlexano, PLAN_MIGRATION_CONSTANT} from '../planFacts';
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
  /**
   * The kind tells the two uses apart: the notice withdraws a scheduled change, the button at the
   * end cancels the plan itself.
   */
  onCancel: (kind: Cancellation) => void;
};

export function PrepaidMigration({data, coveredHeight, onChangePlan, onCancel, ...plans}: PrepaidMigrationProps) {
  const {currentPlanDetails: current, scheduledPlanDetails: scheduled = {}} = plans;
  const {migrationDetails, showCancel} = data.subscriber?.migrationPlanDetails ?? {};
  // An empty record counts as no scheduled plan, so the notice can't appear without details of its
  // target. The default above makes a missing plan look the same.
  const isScheduled = Boolean(migrationDetails?.isScheduled) && Object.keys(scheduled).length > 0 && isPlexano(current);
  // The allocation names the target only when showCancel is set and the formatted text isn't
  // empty; otherwise the plan's name stands in the notice.
  const target = (showCancel && formatAllocation(scheduled)) || textOf(scheduled.name);
  const isDark = hasDarkBanner(current);
  // PlanPicture chooses its ground by the same rule, so banner, picture and seam share one colour.
  const ground = isDark ? hexRaven : hexSunshine;

  // At least 320 of the banner stays below a notice: 100 covered gives 440, 200 covered gives 520.
  // The picture starts where the notice ends, and the seam fades the ground into it to hide the
  // hard edge.
  return (
    <>
      {current && (
        <>
          <View style={[styles.banner, {minHeight: Math.max(440, coveredHeight + 320), backgroundColor: ground}]}>
            <View style={[StyleSheet.absoluteFill, {top: coveredHeight}]}>
              <PlanPicture plan={current} />
              {coveredHeight > 0 && <GradientView colors={[ground, withAlpha(ground, 0)]} style={styles.seam} />}
            </View>
            {isScheduled && (
              <ScheduledNotice
                text={`Your plan change to ${target} is scheduled for ${effectiveDateOf(data)}.`}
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
  banner: {justifyContent: 'flex-end', gap: 16, padding: 16, paddingBottom: 24},
  seam: {height: 96},
});
