import {StyleSheet} from 'react-native';
import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {hexRaven} from '@/design-tokens/palette';
import {Gradient} from '@/platform/gradient';
import {isRouterPlan} from '../planFacts';
import {ProductsItemList} from './ProductsItemList';

type PostpaidMigrationProps = {
  data: PlanDetails;
  currentPlanDetails?: PricePlan;
  selectedMsisdn: string;
  handleForm: () => void;
  onUpgrade: () => void;
};

export function PostpaidMigration({data, currentPlanDetails: plan, handleForm, ...contract}: PostpaidMigrationProps) {
  return (
    <>
      {plan && (
        <Gradient colors={['#ECA700', '#FFCC00']} angle={45} style={styles.header}>
          <ZolvaHeading size="extraLarge" italic align="center" numberOfLines={2} colorFixed={hexRaven}>
            {textOf(plan.name) || textOf(plan.longDescription)}
          </ZolvaHeading>
          {isRouterPlan(plan) && (
            <ZolvaButton align="center" theme="secondary" lightContext text="Change plan" onPress={handleForm} />
          )}
        </Gradient>
      )}
      <ProductsItemList data={data} currentPlanDetails={plan} contract={contract} />
    </>
  );
}

const styles = StyleSheet.create({header: {height: 360, justifyContent: 'center', padding: 16, paddingTop: 140}});
