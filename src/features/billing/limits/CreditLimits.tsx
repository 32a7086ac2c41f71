/*
 * Shows the limits of an account and of its numbers. If the linked numbers yield a holder, two
 * tabs offer the account's bill limits and the personal spend limit; otherwise the spend limit
 * stands alone. The bill view loads the credit record of the holder's account and turns it into a
 * summary and one row for each linked number. A row's button passes that number, its present limit
 * and a computed ceiling to the form for a new limit. Nothing is changed here: the form does the
 * sending.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {BeneficiaryCredit, CreditLimitRecord} from '@/core/api/records/billing';
import {centsOf, plainRand, writtenRand} from '@/core/format/money';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {holderOf} from '@/core/homeData/overdueBill';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaProgress} from '@/design-system/ZolvaProgress';
import {ZolvaTabs} from '@/design-system/ZolvaTabs';
import {ZolvaText} from '@/design-system/ZolvaText';
import {QueryView} from '@/shell/QueryView';
import {useIsBusiness, type NumberChoice} from '../account';
import {Fact, MUTED, Panel, Section, SPACING} from '../components/layout';
import {Figure, Hint, Strong, useLimitForm} from './parts';
import {PersonalUsageLimit} from './PersonalUsageLimit';
import {useCreditLimit} from './queries';
import {ceilingOf, LIMITS_FAILED, percentageOf, withDefaultFirst} from './rules';

/**
 * The order matters: `view` is an index into this array, and 1 is tested below for the spend view.
 */
const VIEWS = [{title: 'Bill'}, {title: 'Spend'}];

export function CreditLimits({select}: NumberChoice) {
  const holder = holderOf(useDataContext().linkedNumbersData.data);
  // Selects the width alone, so that other changes in that store don't render this component
  // again. The tabs get this width less the padding on both sides.
  const width = useAppDimensions(state => state.appDimensions.width);
  const [view, setView] = useState(0);

  // Returned without the tabs, because the bill view needs the account of a holder. The hooks
  // stand above it so that their order stays the same when a holder turns up later.
  if (!holder) return <PersonalUsageLimit select={select} />;
  return (
    <>
      <View style={styles.toggle}>
        <ZolvaTabs
          testID="credit-bill-toggle"
          tabItems={VIEWS}
          activeIndex={view}
          width={width - 2 * SPACING}
          onPress={setView}
        />
      </View>
      {view === 1 ? <PersonalUsageLimit select={select} /> : <AccountLimits account={textOf(holder.account)} />}
    </>
  );
}

/**
 * Loads the record for one account. With an empty account the query rejects without a request, so
 * the view ends in the failure text and does not wait for an answer.
 */
function AccountLimits({account}: {account: string}) {
  const credit = useCreditLimit(account);
  // Follows `isLoading`, which is true only for a first load, so a refetch with a record already
  // on show does not raise the overlay.
  useLoadingOverlay(credit.isLoading);

  return (
    <Section>
      <QueryView query={credit} failed={LIMITS_FAILED}>
        {record => <AccountCredit credit={record} />}
      </QueryView>
    </Section>
  );
}

function AccountCredit({credit}: {credit: CreditLimitRecord}) {
  const {creditLimit, allocatedCredit, unallocatedCredit} = credit;
  const defaultMsisdn = useDefaultMsisdn();
  const isBusiness = useIsBusiness();
  const form = useLimitForm();

  // The default number moves to the front and the others keep their order: with B as default, A,
  // B, C become B, A, C.
  const rows = withDefaultFirst(credit.beneficiaries, defaultMsisdn).map(beneficiaryCredit => {
    const change = () =>
      form.open({
        beneficiaryCredit,
        allocatedCredit: ceilingOf(unallocatedCredit, beneficiaryCredit.price),
        isPersonalLimit: false,
      });
    // Business accounts see the limits but get no button. Neither does a row without a number, as
    // the form would have nothing to send the change for.
    const canChange = !isBusiness && textOf(beneficiaryCredit.beneficiaryId) !== '';
    return rowOf(beneficiaryCredit, defaultMsisdn, canChange ? {onPress: change, disabled: form.isBusy} : undefined);
  });

  // The bar shows the allocated part of the credit limit: R750 of R1500 gives 50, and an unknown
  // amount on either side gives 0. The hint depends on whether the free credit is known, not on
  // its size, so a free credit of zero is still told. The heading and its list are left out
  // together when there are no rows.
  return (
    <>
      <ZolvaText>This is the limit available to you once all recurring monthly charges have been deducted.</ZolvaText>
      <Panel>
        <Figure caption="Bill Limit" amount={writtenRand(allocatedCredit)} />
        <ZolvaProgress
          aria-label="Bill limit"
          percentage={percentageOf(allocatedCredit, creditLimit)}
          gradientProgress={false}
        />
        {centsOf(unallocatedCredit) !== undefined && (
          <Hint>
            <ZolvaText>
              You can allocate <Strong>{plainRand(unallocatedCredit)}</Strong> more to your linked numbers.
            </ZolvaText>
            <ZolvaText size="small">This value takes into account your monthly deductions.</ZolvaText>
          </Hint>
        )}
        <ZolvaDivider cardContext />
        <Fact label="Credit limit" value={plainRand(creditLimit)} />
      </Panel>
      {rows.length > 0 && (
        <>
          <View style={styles.heading}>
            <ZolvaHeading customSize={24} paddingBottom={false}>
              Allocated limits.
            </ZolvaHeading>
            <ZolvaText>Set the account bill limit for each linked number to your account.</ZolvaText>
          </View>
          <Panel padding={false}>
            <ZolvaListView items={rows} hasItemsDivider hitState={false} alignItemsTop />
          </Panel>
        </>
      )}
    </>
  );
}

/**
 * What a row's button needs. `disabled` follows the limit change under way, so the buttons of all
 * rows are disabled together.
 */
type ChangeButton = {onPress: () => void; disabled: boolean};

/**
 * A plain function and not a component: it returns the contents of one list item, so it must not
 * call hooks. Without `button` the row is for reading only. The default number is recognised by
 * its unformatted text, because the spaced form is only for display.
 */
function rowOf({beneficiaryId, price}: BeneficiaryCredit, defaultMsisdn: string, button?: ChangeButton) {
  const number = formatPhoneNumberWithSpacing(textOf(beneficiaryId));
  return {
    customIconContent: (
      <View style={styles.owner}>
        <View style={styles.number}>
          <ZolvaAvatar source="defaultAvatar" size={34} pressable={false} cardContext />
          <View>
            <ZolvaText customSize={16}>{number}</ZolvaText>
            {textOf(beneficiaryId) === defaultMsisdn && (
              <ZolvaText size="small" mutedOpacity={MUTED}>
                Default number
              </ZolvaText>
            )}
          </View>
        </View>
        {button && (
          <ZolvaButton
            testID="credit-limit-change-bill-limit"
            text="CHANGE BILL LIMIT"
            aria-label={`Change bill limit of ${number}`}
            theme="tertiary"
            compact
            upperCase
            maxWidth={false}
            customFontSize={12}
            {...button}
          />
        )}
      </View>
    ),
    customContent: (
      <>
        <ZolvaText bold customSize={16} align="right">
          {writtenRand(price)}
        </ZolvaText>
        <ZolvaText upperCase size="small" align="right" mutedOpacity={MUTED}>
          Allocated
        </ZolvaText>
      </>
    ),
  };
}

const styles = StyleSheet.create({
  toggle: {paddingHorizontal: SPACING, paddingTop: SPACING},
  heading: {gap: SPACING / 2, marginTop: SPACING / 2},
  owner: {alignItems: 'flex-start', gap: 12},
  number: {flexDirection: 'row', alignItems: 'center', gap: SPACING / 2},
});
