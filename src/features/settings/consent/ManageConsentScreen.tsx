import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {LoadingPage} from '../components/LoadingPage';
import {MenuCard} from '../components/MenuCard';
import type {ConsentItem} from './catalogue';
import {useConsent} from './useConsent';

export function ManageConsent() {
  const {updatedConsentList, isLoading, consentListIsError, isRefreshing, refetch, updateConsent} = useConsent();

  const rowOf = (item: ConsentItem) => ({
    title: item.title,
    titleNumberOfLines: 2,
    subTitle: item.description,
    customContent: <ConsentSwitch key={item.ApiTitle} item={item} onChange={updateConsent} />,
  });

  if (isLoading) return <LoadingPage />;
  return (
    <ZolvaSafeAreaView
      {...CLOSE_AT_RIGHT}
      pageTitle="Manage consent"
      pageError={consentListIsError}
      pageErrorTitle="Your manage consent couldn't load."
      pageErrorSubTitle="Please refresh the page"
      pageErrorBusyLoading={isRefreshing}
      pageErrorBtnPressed={() => void refetch()}>
      {updatedConsentList.map(({name, list}) => (
        <View key={name} style={styles.group}>
          <ZolvaHeading size="small">{name}</ZolvaHeading>
          <MenuCard items={list.map(rowOf)} hitState={false} />
        </View>
      ))}
    </ZolvaSafeAreaView>
  );
}

type ConsentSwitchProps = {item: ConsentItem; onChange: (status: boolean, item: ConsentItem) => Promise<void>};

/** Shows the wish while it is under way, and from then on what the service holds. */
function ConsentSwitch({item, onChange}: ConsentSwitchProps) {
  const [wish, setWish] = useState<boolean>();

  const change = useGuardedAction(async (status: boolean) => {
    setWish(status);
    await onChange(status, item);
    setWish(undefined);
  });

  return (
    <ZolvaSwitch
      aria-label={item.title}
      align="right"
      changeOnPress={false}
      value={wish ?? item.status}
      disabled={wish !== undefined}
      onFlip={change}
    />
  );
}

const styles = StyleSheet.create({group: {padding: 16, paddingBottom: 8}});
