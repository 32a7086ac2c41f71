import {useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import type {RecurringBundle} from '@/core/api/records/purchase';
import {useChange} from '@/core/changes/useChange';
import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaSafeAreaView, type ZolvaSafeAreaViewProps} from '@/shell/ZolvaSafeAreaView';
import {BundlesCard} from './BundlesCard';
import {cancelRecurringBundle, nameOf} from './changes';
import {useRecurringBundles} from './queries';

export function RecurringBundlesScreen() {
  const {groups, isLoading, isRefetching, isError, refetch, retry} = useRecurringBundles();
  const [chosen, choose] = useState<RecurringBundle>();
  const {run: cancel, isBusy} = useChange(cancelRecurringBundle, {ownLoader: true});

  useLoadingOverlay(isLoading);
  useRefetchOnFocus(refetch, 0);

  const openRecharge = useWhileShown(() => navigate('RechargeStack', {screen: 'RechargeDashboardScreen'}));

  // The question stays until it is answered, or half a double tap would close what is told then.
  async function cancelChosen() {
    if (chosen && (await cancel(chosen))) choose(undefined);
  }

  const failed: ZolvaSafeAreaViewProps = {
    pageErrorTitle: "Recurring bundles couldn't load.",
    pageErrorSubTitle: '',
    pageErrorBusyLoading: isRefetching,
    pageErrorBtnPressed: retry,
  };
  const empty: ZolvaSafeAreaViewProps = {
    pageErrorTitle: 'You have no recurring bundles for any linked numbers yet.',
    pageErrorSubTitle: 'Start recharging with recurring bundles \ntoday.',
    pageErrorIcon: 'Info',
    pageErrorIconInfo: true,
    pageErrorBtnText: 'Recharge',
    pageErrorBtnPressed: openRecharge,
  };

  return (
    <ZolvaSafeAreaView
      pageTitle="Recurring bundles"
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      scrollEnabled={false}
      pageError={isError || groups?.length === 0}
      {...(isError ? failed : empty)}>
      <FlatList
        data={groups}
        renderItem={({item}) => <BundlesCard bundles={item} onCancel={choose} />}
        keyExtractor={(_group, index) => String(index)}
        windowSize={5}
        contentContainerStyle={styles.list}
      />
      <ZolvaBottomSheet
        open={chosen !== undefined}
        onDismiss={() => choose(undefined)}
        dismissible={!isBusy}
        loadingIndicator={isBusy}
        minHeightPercent={75}
        contentIcon="question"
        title={chosen && `Are you sure you no longer want to receive ${nameOf(chosen)}?`}
        subTitle="You will not be billed again for this bundle."
        bottomButtonText="Cancel now"
        onBottomButtonPress={cancelChosen}
      />
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({list: {gap: 16, padding: 16, paddingBottom: 64}});
