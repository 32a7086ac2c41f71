/*
 * Draws the page of a postpaid plan: a gradient header with the plan's name, then the list of its
 * details. The header needs a plan, while the list is drawn without one too. Only a router plan
 * gets the button that opens the form; onUpgrade is passed on to the list.
 */
import {StyleSheet} from 'react-native';
import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {hexRaven} from '@/design-tokens/palette';
import {GradientView} from '@/platform/gradient';
import {isRouterPlan} from '../planFacts';
import {ProductsItemList} from './ProductsItemList';

type PostpaidMigrationProps = {
  data: PlanDetails;
  currentPlanDetails?: PricePlan;
  selectedMsisdn: string;
  /** How far a notice that lies over the top reaches down. */
  coveredHeight: number;
  handleForm: () => void;
  onUpgrade: () => void;
};

export function PostpaidMigration({data, coveredHeight, handleForm, ...props}: PostpaidMigrationProps) {
  // What remains after the plan is taken out, selectedMsisdn and onUpgrade, becomes the contract.
  // A prop added to the type ends up in it too, unless it is taken out here or above.
  const {currentPlanDetails: plan, ...contract} = props;

  // The name keeps at least 140 from the top, and more when a notice reaches lower: 100 covered
  // still gives 140, 300 covered gives 316.
  return (
    <>
      {plan && (
        <GradientView
          colors={['#ECA700', '#FFCC00']}
          angle={45}
          style={[styles.header, {paddingTop: Math.max(140, coveredHeight + 16)}]}>
          <ZolvaHeading size="extraLarge" italic align="center" numberOfLines={2} colorFixed={hexRaven}>
            {textOf(plan.name) || textOf(plan.longDescription)}
          </ZolvaHeading>
          {isRouterPlan(plan) && (
            <ZolvaButton align="center" theme="secondary" lightContext text="Change plan" onPress={handleForm} />
          )}
        </GradientView>
      )}
      <ProductsItemList data={data} currentPlanDetails={plan} contract={contract} />
    </>
  );
}

const styles = StyleSheet.create({header: {minHeight: 360, justifyContent: 'center', padding: 16}});
