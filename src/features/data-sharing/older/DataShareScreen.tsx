import {useEffect, useState} from 'react';
import {navigate} from '@/core/navigation/navigationRef';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {DataShareLandingScreenContent} from '../components/DataShareLandingScreenContent';
import {FRAME, REFRESH_HINT} from '../components/parts';
import {useDataShare, type DataShareNumberItem} from '../logic/landing';
import {usePrefetchedGroups} from './queries';

const START_UP_DELAY = 900;

const PARAGRAPHS = [
  'DataShare allows you to easily share your contract or monthly data with up to 5 Orvane numbers.',
  'The main account holder can activate DataShare and manage beneficiaries on the app.',
  'DataShare is available to all Flowpay, Orvane Tarvix, and My OrvaneSelvano users.',
];

export function DataShareScreen() {
  const {linkedNumbers, isLoading, isError, isRefreshing, handleRefresh} = useDataShare();
  const [isStarting, setIsStarting] = useState(true);

  usePrefetchedGroups(linkedNumbers);
  useEffect(() => {
    const timer = setTimeout(() => setIsStarting(false), START_UP_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const pick = ({msisdn, shareableBundle}: DataShareNumberItem) =>
    navigate('SettingsStack', {
      screen: 'DataShareSubscriberScreen',
      params: {msisdn, shareableBundle, contactReopen: 0},
    });

  return (
    <ZolvaSafeAreaView
      {...FRAME}
      pageError={isError}
      pageErrorTitle="Your Link numbers couldn't load."
      pageErrorSubTitle={REFRESH_HINT}
      pageErrorBusyLoading={isRefreshing}
      pageErrorBtnPressed={handleRefresh}>
      {isStarting || isLoading ? (
        <AppLoadingScreen bgColor="transparent" />
      ) : (
        <DataShareLandingScreenContent linkedNumbers={linkedNumbers} paragraphs={PARAGRAPHS} onPick={pick} />
      )}
    </ZolvaSafeAreaView>
  );
}
