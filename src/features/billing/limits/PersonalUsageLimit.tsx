/*
 * Shows how much of a personal spend limit is used and opens the form to change it. The chosen
 * number is kept here and not in the caller's selection, which is set to the default number
 * instead. That local number decides which usage record is loaded, and the record feeds both the
 * figures and the parameters of the form.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {UsageLimitRecord} from '@/core/api/records/billing';
import {centsOf, writtenRand} from '@/core/format/money';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaProgress} from '@/design-system/ZolvaProgress';
import {ZolvaText} from '@/design-system/ZolvaText';
import {QueryView} from '@/shell/QueryView';
import type {NumberChoice} from '../account';
import {Fact, Panel, Section, SPACING} from '../components/layout';
import {NumberSwitch} from '../components/NumberSwitch';
import {Figure, Hint, Strong, useLimitForm} from './parts';
import {useUsageLimit} from './queries';
import {LIMITS_FAILED, percentageOf} from './rules';

/** Starts from the default number, whichever the other tabs showed, and leaves that selected. */
export function PersonalUsageLimit({select}: Pick<NumberChoice, 'select'>) {
  const defaultMsisdn = useDefaultMsisdn();
  // Undefined until the user picks a number, so the view follows the default number if that
  // changes. After a pick, the pick stays.
  const [msisdn = defaultMsisdn, setMsisdn] = useState<string>();
  // Only converged contracts are offered. Until the linked numbers are there this is undefined,
  // and the switch gets an empty list.
  const contracts = useDataContext().linkedNumbersData.data?.filter(
    ({subscriberType}) => subscriberType === 'CONVERGED',
  );
  const query = useUsageLimit(msisdn);

  // Runs on mount and again when either dependency changes. `select` should keep its identity
  // between renders, or the caller's selection would be set back after each of them.
  useEffect(() => select(defaultMsisdn), [select, defaultMsisdn]);

  return (
    <>
      <View style={styles.intro}>
        <ZolvaText>Manage and track your spend over the month for out-of-bundle usage.</ZolvaText>
      </View>
      <NumberSwitch title="View limits for." numbers={contracts ?? []} msisdn={msisdn} select={setMsisdn} />
      <Section>
        <QueryView query={query} failed={LIMITS_FAILED}>
          {limits => <Spend limits={limits} msisdn={msisdn} />}
        </QueryView>
      </Section>
    </>
  );
}

/**
 * Gets the number beside the record, because the form needs to know whose limit to change.
 */
function Spend({limits, msisdn}: {limits: UsageLimitRecord; msisdn: string}) {
  const {personalLimit, allocatedLimit, usedValue, remainingValue} = limits;
  const {open, isBusy} = useLimitForm();

  // The form expects the shape of a bill limit, so the spend limit goes in as the price and the
  // bill limit as the ceiling. With a spend limit of R200 and a bill limit of R500, the field
  // starts at 200 and refuses anything above 500.
  const change = () =>
    open({
      beneficiaryCredit: {beneficiaryId: msisdn, price: personalLimit},
      isPersonalLimit: true,
      allocatedCredit: allocatedLimit,
    });

  // The bar measures what is spent against the spend limit, not the bill limit: R150 of R200 gives
  // 75. The sentence about spending is left out when the amount is unknown, but shown for zero.
  return (
    <>
      <Panel>
        <Figure caption="Remaining Spend" amount={writtenRand(remainingValue)}>
          {centsOf(usedValue) !== undefined && (
            <ZolvaText size="small">
              You have spent <Strong>{writtenRand(usedValue)}</Strong> of your spend limit.
            </ZolvaText>
          )}
        </Figure>
        <ZolvaProgress
          aria-label="Spent"
          percentage={percentageOf(usedValue, personalLimit)}
          gradientProgress={false}
        />
        <Fact label="Spend limit" value={writtenRand(personalLimit)} />
        <Fact label="Bill limit" value={writtenRand(allocatedLimit)} />
        <Hint>
          <ZolvaText>
            This is the total amount allocated to you. You can set your spend limit up to this amount.
          </ZolvaText>
        </Hint>
      </Panel>
      <ZolvaButton text="Change spend limit" align="center" disabled={isBusy} onPress={change} />
    </>
  );
}

const styles = StyleSheet.create({
  intro: {paddingHorizontal: SPACING, paddingTop: SPACING},
});
