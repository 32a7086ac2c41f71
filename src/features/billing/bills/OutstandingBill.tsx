import {Fragment, useLayoutEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OverdueBill} from '@/core/api/records/balance';
import {useChange} from '@/core/changes/useChange';
import {centsOf, writtenRand} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {crimsonColor, hexCrimsonDark, hexGreenDark, hexSemanticGreen} from '@/design-tokens/palette';
import {QueryView} from '@/shell/QueryView';
import type {NumberChoice} from '../account';
import {payBill} from '../changes';
import {Fact, Panel, Section, SPACING} from '../components/layout';
import {NumberSwitch} from '../components/NumberSwitch';
import {NoBill} from './NoBill';
import {BILL_FAILED, reloadOverdueBill, useOverdueBill} from './queries';

type BillProps = {bill: OverdueBill};

const useGreen = () => (useIsDarkMode() ? hexGreenDark : hexSemanticGreen);

const FAILED = {title: BILL_FAILED, body: 'Swipe down to refresh the page or try again later.', icon: 'Fault'} as const;

export function OutstandingBill({msisdn, select}: NumberChoice) {
  function choose(chosen: string) {
    select(chosen);
    if (chosen === msisdn) reloadOverdueBill(msisdn);
  }

  return (
    <>
      <NumberSwitch msisdn={msisdn} select={choose} />
      {/* Whoever turns to another number has left this one's bill: its payment page must not open any more. */}
      <BillOfNumber key={msisdn} msisdn={msisdn} />
    </>
  );
}

function BillOfNumber({msisdn}: {msisdn: string}) {
  const query = useOverdueBill(msisdn);
  const {run: pay, isBusy} = useChange(payBill, {ownLoader: true});
  useLoadingOverlay(query.isLoading);

  return (
    <Section>
      <Panel jaggeredEdge minHeight={210} paddingLarge alignJustifyContent="center">
        <QueryView query={query} failed={FAILED} empty={query.isAsked && <NoBill />}>
          {bill => (
            <>
              <Headline bill={bill} />
              {bill.inArrears ? <Arrears bill={bill} /> : <Periods bill={bill} />}
              {Number(centsOf(bill.overdueAmount)) > 0 && (
                <PayBlock
                  bill={bill}
                  isPaying={isBusy}
                  isCurrent={!query.isFetching && !query.isError}
                  onPay={() => void pay({msisdn, bill})}
                />
              )}
            </>
          )}
        </QueryView>
      </Panel>
    </Section>
  );
}

function Headline({bill}: BillProps) {
  const green = useGreen();
  const red = useIsDarkMode() ? hexCrimsonDark : crimsonColor;
  const [amount, words, color] = bill.inArrears
    ? [bill.overdueAmount, bill.message, red]
    : [bill.amount, bill.status, undefined];

  return (
    <View style={styles.headline}>
      <ZolvaText sentenceCase customSize={16} align="center">
        {textOf(bill.label)}
      </ZolvaText>
      <ZolvaHeading customSize={40} numberOfLines={1} align="center" paddingBottom={false} colorFixed={color}>
        {writtenRand(amount)}
      </ZolvaHeading>
      <ZolvaText customSize={16} align="center" colorFixed={color ?? green}>
        {textOf(words).replace(/[^.]$/, '$&.')}
      </ZolvaText>
    </View>
  );
}

function Arrears({bill}: BillProps) {
  const lines = [{label: 'Bill due', amount: bill.overdueAmount}, ...recordsOf(bill.invoices)];
  return lines.map(({label, amount}, index) => (
    <Fragment key={index}>
      <Fact label={textOf(label)} value={writtenRand(amount)} isLarge={index === 0} />
      <ZolvaDivider thickness={3} cardContext />
    </Fragment>
  ));
}

function Periods({bill}: BillProps) {
  return recordsOf(bill.invoices).map(({billingPeriod, dueDate}, index) => (
    <Fragment key={index}>
      <Fact label="Billing period" value={textOf(billingPeriod)} />
      <Fact label="Due date" value={textOf(dueDate)} />
    </Fragment>
  ));
}

type PayBlockProps = BillProps & {isPaying: boolean; isCurrent: boolean; onPay: () => void};

/** Only an amount that has just been read can be paid: the one on show may have been paid already. */
function PayBlock({bill, isPaying, isCurrent, onPay}: PayBlockProps) {
  const green = useGreen();
  const {inArrears, metaData} = bill;
  const noteMovement = useNoteMovement();
  useLayoutEffect(noteMovement, [noteMovement, isCurrent]);

  return (
    <View style={[styles.payBlock, !inArrears && styles.apart]}>
      {!inArrears && (
        <ZolvaText bold customSize={16} align="center" colorFixed={green}>
          {textOf(metaData?.message)}
        </ZolvaText>
      )}
      <ZolvaText align="center">
        {inArrears ? 'Your payment might take up to 3 days to reflect.' : textOf(metaData?.disclaimer)}
      </ZolvaText>
      <View style={styles.button}>
        <ZolvaButton
          testID="billing-item-due-pay-now"
          text="Pay Now"
          align="center"
          showLoader={isPaying}
          disabled={isPaying || !isCurrent}
          onPress={onPay}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  headline: {gap: 4, paddingVertical: SPACING},
  payBlock: {gap: 4, paddingBottom: 24},
  apart: {marginTop: SPACING},
  button: {marginTop: 44},
});
