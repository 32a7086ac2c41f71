import {View} from 'react-native';
import type {UpcomingBill} from '@/core/api/records/balance';
import {writtenRand} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {QueryView} from '@/shell/QueryView';
import type {NumberChoice} from '../account';
import {Fact, MUTED, Panel, Section, SPACING} from '../components/layout';
import {NumberSwitch} from '../components/NumberSwitch';
import {NoBill} from './NoBill';
import {BILL_FAILED, useBillSoFar} from './queries';

export function BillSoFarDetails({msisdn, select}: NumberChoice) {
  const query = useBillSoFar(msisdn);
  useLoadingOverlay(query.isFetching);

  function choose(chosen: string) {
    select(chosen);
    if (chosen === msisdn && query.isAsked) query.refetch();
  }

  return (
    <>
      <NumberSwitch msisdn={msisdn} select={choose} />
      <Section>
        <Panel testID="bill-item-bill-card" jaggeredEdge minHeight={210} paddingLarge alignJustifyContent="center">
          <QueryView query={query} failed={{title: BILL_FAILED}} empty={<NoBill />}>
            {bill => <Figures bill={bill} />}
          </QueryView>
        </Panel>
      </Section>
    </>
  );
}

function Figures({bill}: {bill: UpcomingBill}) {
  const label = textOf(bill.label);
  const amount = writtenRand(bill.amount);
  const status = textOf(bill.status);
  const period = textOf(bill.billingPeriod);
  const dueDate = textOf(bill.dueDate);

  return (
    <>
      <View style={{gap: 4, paddingVertical: SPACING}}>
        <ZolvaText testID={`bill-item-bill-sofar-title-${label}`} customSize={16} align="center">
          {label}
        </ZolvaText>
        <ZolvaHeading
          testID={`bill-item-bill-sofar-amount-${amount}`}
          size="large"
          align="center"
          paddingBottom={false}>
          {amount}
        </ZolvaHeading>
        <ZolvaText
          testID={`bill-item-bill-sofar-subtitle-${status}`}
          customSize={16}
          align="center"
          mutedOpacity={MUTED}>
          {status}
        </ZolvaText>
      </View>
      <Fact label="Billing period" value={period} testID={`bill-item-bill-period-${period}`} />
      <Fact label="Due date" value={dueDate} testID={`bill-item-bill-due-data-${dueDate}`} />
    </>
  );
}
