import {StyleSheet, View} from 'react-native';
import {useChange} from '@/core/changes/useChange';
import {InfoNotice} from '@/design-system/InfoNotice';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {setConsent} from '../changes';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {LoadingPage} from '../components/LoadingPage';
import {MenuCard} from '../components/MenuCard';
import {namesConsent, type ConsentItem} from './catalogue';
import {useConsent} from './useConsent';

export function ManageConsent() {
  const {msisdn, groups, consents, isFirstLoad, hasFailed} = useConsent();

  const rowOf = (item: ConsentItem) => ({
    title: item.title,
    titleNumberOfLines: 2,
    subTitle: item.description,
    customContent: <ConsentSwitch key={item.ApiTitle} msisdn={msisdn} item={item} />,
  });

  const isEmpty = groups.length === 0;

  if (isFirstLoad) return <LoadingPage />;
  return (
    <ZolvaSafeAreaView
      {...CLOSE_AT_RIGHT}
      pageTitle="Manage consent"
      pageError={hasFailed || (isEmpty && namesConsent(consents.data))}
      pageErrorTitle="Your manage consent couldn't load."
      pageErrorSubTitle="Please refresh the page"
      pageErrorBusyLoading={consents.isFetching}
      pageErrorBtnPressed={() => void consents.refetch()}>
      {isEmpty && <InfoNotice title="You have no consents to manage." />}
      {groups.map(({name, list}) => (
        <View key={name} style={styles.group}>
          <ZolvaHeading size="small">{name}</ZolvaHeading>
          <MenuCard items={list.map(rowOf)} hitState={false} />
        </View>
      ))}
    </ZolvaSafeAreaView>
  );
}

function ConsentSwitch({msisdn, item}: {msisdn: string; item: ConsentItem}) {
  const {run: set, isBusy, sending} = useChange(setConsent(item));

  return (
    <ZolvaSwitch
      aria-label={item.title}
      align="right"
      changeOnPress={false}
      value={sending?.status ?? item.status}
      disabled={isBusy}
      onFlip={status => set({msisdn, status})}
    />
  );
}

const styles = StyleSheet.create({group: {padding: 16, paddingBottom: 8}});
