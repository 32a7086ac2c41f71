import {Fragment, useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {replayMask} from '@/platform/sessionReplay';
import {PageErrorBlock} from '@/shell/ZolvaSafeAreaView/PageError';
import {MUTED, Section, SPACING} from '../components/layout';
import {AccountRow} from './AccountRow';
import {NumbersCard} from './NumbersCard';
import {paymentSectionsOf, type BillingAccountInfo} from './paymentLayouts';
import {DETAILS_FAILED, useBillingAccount} from './useBillingAccount';

export function BillDetails() {
  const isDarkMode = useIsDarkMode();
  const {data, isFetching, hasFailed, hasAccount, refetch} = useBillingAccount();
  useLoadingOverlay(isFetching);
  useRefetchOnFocus(
    useCallback(() => hasAccount && refetch({cancelRefetch: false}), [hasAccount, refetch]),
    0,
  );

  if (hasFailed) {
    return (
      <PageErrorBlock
        pageErrorTitle={DETAILS_FAILED}
        pageErrorSubTitle="Refresh the page or try again later."
        isDarkMode={isDarkMode}
      />
    );
  }
  if (!data?.msisdnList.length) return null;
  return (
    <Section>
      <AccountRow accounts={data.filterList} sheetTitle="View billing details for." />
      <NumbersCard numbers={data.msisdnList} minHeight={160} />
      <PaymentDetails info={data.info} />
    </Section>
  );
}

/** Stands at the foot of the page while the details have failed. */
export function BillDetailsFooter() {
  const {isFetching, hasFailed, refetch} = useBillingAccount();
  if (!hasFailed) return null;
  return (
    <ZolvaButton
      testID="billing-details-refresh-button"
      text="Refresh"
      align="center"
      showLoader={isFetching}
      onPress={() => void refetch({cancelRefetch: false})}
    />
  );
}

function PaymentDetails({info}: {info: BillingAccountInfo}) {
  return (
    <View {...replayMask} style={styles.details}>
      {paymentSectionsOf(info).map(({heading, items}, index) => (
        <Fragment key={index}>
          {!!heading && (
            <ZolvaText bold customSize={22}>
              {heading}
            </ZolvaText>
          )}
          {items.map(({label, icon, value}) => (
            <View key={label} style={styles.item}>
              <ZolvaIcon icon={icon} customSize={24} />
              <View style={styles.texts}>
                <ZolvaText mutedOpacity={MUTED}>{label}</ZolvaText>
                <ZolvaText bold capitalize customSize={18}>
                  {value}
                </ZolvaText>
              </View>
            </View>
          ))}
          <ZolvaDivider />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  details: {gap: SPACING, marginTop: SPACING / 2},
  item: {flexDirection: 'row', alignItems: 'center', gap: SPACING},
  texts: {flex: 1, gap: 2},
});
