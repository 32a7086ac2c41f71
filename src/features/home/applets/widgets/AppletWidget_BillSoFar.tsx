/*
 * Shows the next bill date and the total owed, and leads to the account management screen. The
 * bill has its own query and passes through the cache, while the dashboard answer settles whether
 * the host should keep the widget and which of the two queries a retry repeats. The error face
 * waits until no fetch that matters is running.
 */
import {StyleSheet, View} from 'react-native';
import {parseIsPrepaid} from '@/core/format/balances';
import {writtenRand} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaText} from '@/design-system/ZolvaText';
import {useWidgetCache} from '../useWidgetCache';
import {useHostAction, type AppletWidgetProps} from '../widgetFrame';
import {AppletCard, AppletPicture, AppletTitle} from './AppletCard';

export function AppletWidget_BillSoFar({iconAddRemove, onPress}: AppletWidgetProps) {
  const {dashboardData, billSoFarData} = useDataContext();
  const {width, smallDeviceBreakpoint} = useAppDimensions(state => state.appDimensions);
  const bill = useWidgetCache('AppletWidget_BillSoFar', billSoFarData.data);
  const dashboard = dashboardData.data;
  // Each fetch of the bill shows the loading state, even with a bill at hand. A dashboard fetch
  // counts only while there is no bill, because the bill request depends on it. When the waiting
  // is over, a failed bill query shows the error even if a stored bill exists.
  const isWaiting = billSoFarData.isFetching || (dashboardData.isFetching && !bill);

  // Nothing is told during the first load of the bill. After that a prepaid account gives false
  // and so 'removeApplet', and others give 'addApplet'. Passing the dashboard repeats the message
  // with each new dashboard answer.
  useHostAction(onPress, billSoFarData.isLoading ? undefined : !parseIsPrepaid(dashboard?.kyc), dashboard);

  return (
    <AppletCard
      target={{
        navStack: 'AccountManagementStack',
        navScreen: 'AccountManagementScreen',
        navParams: {index: 'Current'},
      }}
      iconAddRemove={iconAddRemove}
      contentLoading={isWaiting}
      showError={!isWaiting && (billSoFarData.isError || !bill)}
      ErrorText1="Billing Info applet didn't load."
      ErrorButtonText="Retry"
      // The bill cannot be asked for before the dashboard has named the billing system.
      onRetry={dashboard?.kyc?.system ? billSoFarData.refetch : dashboardData.refetch}
      contentStyle={styles.content}>
      {isDark => (
        <>
          <View style={styles.row}>
            <AppletTitle>Billing Info</AppletTitle>
            {width > smallDeviceBreakpoint && (
              <AppletPicture name={isDark ? 'barcodeDark' : 'barcode'} style={styles.barcode} />
            )}
          </View>
          <View style={styles.row}>
            <ZolvaText>Next bill date</ZolvaText>
            <ZolvaText bold>{textOf(bill?.dueDate)}</ZolvaText>
          </View>
          <ZolvaDivider cardContext />
          <View style={styles.row}>
            <ZolvaText bold customSize={24}>
              Total
            </ZolvaText>
            <ZolvaText bold customSize={24}>
              {writtenRand(bill?.amount)}
            </ZolvaText>
          </View>
          <ZolvaDivider cardContext />
          <AppletPicture name={isDark ? 'zigzag2' : 'zigzag1'} contentFit="fill" style={styles.zigzag} />
        </>
      )}
    </AppletCard>
  );
}

/**
 * The zigzag is pinned to the bottom edge, outside the flow, and is 23 high; the bottom padding of
 * 32 keeps the rows 9 above it.
 */
const styles = StyleSheet.create({
  content: {justifyContent: 'space-between', paddingBottom: 32},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  barcode: {width: 41, height: 20},
  zigzag: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 23},
});
