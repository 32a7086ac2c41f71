/*
 * Shows the billing page as a row of tabs whose set depends on whether the linked numbers include
 * an account holder. The open tab lives in the route's `index`, so a press on a tab and a link
 * from elsewhere take the same path. The chosen number is shared by the tabs: the body receives it
 * with its setter, and a pull to refresh passes it to the tab's own handler.
 */
import {holderOf} from '@/core/homeData/overdueBill';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {Delayed} from '@/core/layout/Delayed';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaCardNavigation} from '@/design-system/ZolvaCardNavigation';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaSpacer} from '@/design-system/ZolvaSpacer';
import {FallOut} from '@/shell/FallOut';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {HOLDER_TABS, OTHER_TABS} from './tabs';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** `index` is a tab's name, or a position in the user's own set of tabs. */
    AccountManagementScreen: {index?: number | string};
  }
}

export function AccountManagementScreen({route: {params}, navigation}: ScreenProps<'AccountManagementScreen'>) {
  const {data: numbers, isLoading, isError, refetch} = useDataContext().linkedNumbersData;
  const [msisdn, select] = useManagedMsisdn();

  const tabs = holderOf(numbers) ? HOLDER_TABS : OTHER_TABS;
  const index = params?.index;
  // A name wins over a position, and the first tab catches the rest. With '2' no name matches and
  // `tabs[2]` is taken; a missing index or an unknown name becomes NaN, which finds nothing.
  const tab = tabs.find(({bearerName}) => bearerName === index) ?? tabs[Number(index)] ?? tabs[0];

  // Without the numbers nobody knows whether a bill can be due here.
  if (!numbers && isLoading) return <AppLoadingScreen blurBg />;
  // An error counts only while there are no numbers; a failed later read leaves the page standing.
  if (!numbers && isError) {
    return (
      <ZolvaSafeAreaView pageTitle="Billing">
        <FallOut refetch={refetch} />
      </ZolvaSafeAreaView>
    );
  }
  return (
    <ZolvaSafeAreaView
      pageTitle="Billing"
      refreshControl={!!tab.onPull}
      onRefreshControlEvent={isPulled => isPulled && tab.onPull?.(msisdn)}
      stickyBottomContent={tab.Footer && <tab.Footer />}>
      <ZolvaCardNavigation
        items={tabs}
        selectedIndex={tabs.indexOf(tab)}
        onItemPress={(_tab, index) => navigation.setParams({index})}
      />
      <ZolvaSpacer height={8} />
      <ZolvaDivider />
      <Delayed waitBeforeShow={100}>
        <tab.Body msisdn={msisdn} select={select} />
      </Delayed>
    </ZolvaSafeAreaView>
  );
}
