import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useMemo} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {readInboxMessage} from '@/core/api/notification';
import {useDataContext} from '@/core/homeData/useDataContext';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {QueryView} from '@/shell/QueryView';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {inboxItemOf, inboxRowsOf, type InboxItem, type InboxRow} from './inbox';
import {MessageCard} from './MessageCard';

const FAILED = {title: 'Your notifications couldn’t load.', body: 'Please refresh the page or try again later.'};

export function NotificationScreen({navigation}: ScreenProps<'NotificationScreen'>) {
  const {notificationsData: inbox, linkedNumbersData: numbers} = useDataContext();
  const {data: messages, dataUpdatedAt: now, refetch} = inbox;
  const rows = useMemo(() => inboxRowsOf(messages ?? [], now), [messages, now]);
  const hasNumbers = Boolean(numbers.data?.length);
  const isLoading = inbox.isFetching || (numbers.isFetching && !hasNumbers);
  // The inbox is asked for the linked numbers, so it cannot load without them.
  const hasFailed = hasNumbers ? inbox.isError : numbers.isError;
  const insets = useSafeInsets();

  useLoadingOverlay(isLoading);

  useFocusEffect(
    useCallback(() => {
      if (hasNumbers) void refetch({cancelRefetch: false});
    }, [hasNumbers, refetch]),
  );

  const open = useWhileShown((selectItem: InboxItem) => {
    // For the bell on Home: the message may lead there without passing this page again.
    if (selectItem.status.toLowerCase() === 'new') void readInboxMessage(selectItem.selectedData).then(() => refetch());
    navigation.navigate('NotificationDetailsScreen', {selectItem});
  });

  const drawRow = ({item: row}: {item: InboxRow}) =>
    typeof row === 'string' ? (
      <ZolvaHeading size="small" paddingBottom={false} style={styles.group}>
        {row}
      </ZolvaHeading>
    ) : (
      <View style={styles.card}>
        <MessageCard item={inboxItemOf(row.message, now)} onOpen={open} />
      </View>
    );

  return (
    <ZolvaSafeAreaView
      {...CLOSE_AT_RIGHT}
      pageTitle="Notifications"
      scrollEnabled={false}
      pageError={hasFailed && rows.length === 0}
      pageErrorTitle={FAILED.title}
      pageErrorSubTitle={FAILED.body}
      pageErrorBtnPressed={() => void (hasNumbers ? refetch() : numbers.refetch())}>
      {rows.length === 0 ? (
        !isLoading && <NoMessages />
      ) : (
        <QueryView query={inbox} failed={FAILED}>
          {() => (
            <FlatList
              data={rows}
              renderItem={drawRow}
              keyExtractor={(_row, index) => String(index)}
              initialNumToRender={8}
              maxToRenderPerBatch={4}
              windowSize={3}
              contentContainerStyle={{paddingBottom: insets.bottom + 16}}
            />
          )}
        </QueryView>
      )}
    </ZolvaSafeAreaView>
  );
}

function NoMessages() {
  return (
    <View style={styles.empty}>
      <ZolvaGlow />
      <ZdsIcon name="Notifications" size={75} />
      <ZolvaHeading align="center">There are no new notifications.</ZolvaHeading>
    </View>
  );
}

const styles = StyleSheet.create({
  group: {paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12},
  card: {paddingHorizontal: 16, paddingBottom: 16},
  empty: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16, paddingBottom: 96},
});
