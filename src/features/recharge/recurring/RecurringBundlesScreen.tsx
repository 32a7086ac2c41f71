import {useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {deleteRecurringBundles} from '@/core/api/account';
import type {RecurringBundle} from '@/core/api/records/purchase';
import {textOf} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {log} from '@/core/log';
import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {showLoading, showResult, useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaSafeAreaView, type ZolvaSafeAreaViewProps} from '@/shell/ZolvaSafeAreaView';
import {BundlesCard} from './BundlesCard';
import {useRecurringBundles} from './queries';

const RELOAD_DELAY = 300;

async function cancelBundle({msisdn, serviceOrderId, description = '', provisionSequenceId = ''}: RecurringBundle) {
  const release = showLoading();
  try {
    const reply = await deleteRecurringBundles(
      textOf(msisdn),
      textOf(serviceOrderId),
      description,
      provisionSequenceId,
    );
    showResult({
      title: reply?.message,
      description: 'This cancellation may take some time to reflect on your recurring bundle list.',
      icon: 'TickLarge',
      errorTriggerEvent: 'Done',
    });
  } catch (error) {
    log.warn('A recurring bundle could not be cancelled:', error);
    showResult(TECHNICAL_ISSUE);
  } finally {
    release();
  }
}

export function RecurringBundlesScreen() {
  const {groups, isLoading, isRefetching, isError, refetch, retry} = useRecurringBundles();
  const [chosen, choose] = useState<RecurringBundle>();

  useLoadingOverlay(isLoading);
  useRefetchOnFocus(refetch, 0);

  const openRecharge = useWhileShown(() => navigate('RechargeStack', {screen: 'RechargeDashboardScreen'}));

  const cancelChosen = useGuardedAction(async () => {
    if (!chosen) return;
    choose(undefined);
    await cancelBundle(chosen);
    setTimeout(refetch, RELOAD_DELAY);
  });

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
        minHeightPercent={75}
        contentIcon="question"
        title={`Are you sure you no longer want to receive ${textOf(chosen?.description)}?`}
        subTitle="You will not be billed again for this bundle."
        bottomButtonText="Cancel now"
        onBottomButtonPress={cancelChosen}
      />
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({list: {gap: 16, padding: 16, paddingBottom: 64}});
