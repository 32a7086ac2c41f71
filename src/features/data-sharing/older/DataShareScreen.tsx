import {useEffect, useState} from 'react';
import {useBorrowedMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {navigate} from '@/core/navigation/navigationRef';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {NumberChoice, type DataShareNumberItem} from '../components/NumberChoice';
import {FRAME, REFRESH_HINT} from '../components/parts';
import {usePrefetchedGroups} from './queries';

const START_UP_DELAY = 900;

const PARAGRAPHS = [
  'DataShare allows you to easily share your contract or monthly data with up to 5 Orvane numbers.',
  'The main account holder can activate DataShare and manage beneficiaries on the app.',
  'DataShare is available to all Flowpay, Orvane Tarvix, and My OrvaneSelvano users.',
];

export function DataShareScreen() {
  const {linkedNumbersData: numbers} = useDataContext();
  const [, select] = useBorrowedMsisdn();
  const [isStarting, setIsStarting] = useState(true);

  usePrefetchedGroups(numbers.data);
  useEffect(() => {
    const timer = setTimeout(() => setIsStarting(false), START_UP_DELAY);
    return () => clearTimeout(timer);
  }, []);

  function pick({msisdn, shareableBundle}: DataShareNumberItem) {
    select(msisdn);
    navigate('SettingsStack', {screen: 'DataShareSubscriberScreen', params: {shareableBundle, contactReopen: 0}});
  }

  if (isStarting || numbers.isLoading) return <AppLoadingScreen blurBg />;
  return (
    <ZolvaSafeAreaView
      {...FRAME}
      pageError={numbers.isError || !numbers.data?.length}
      pageErrorTitle="Your Link numbers couldn't load."
      pageErrorSubTitle={REFRESH_HINT}
      pageErrorBusyLoading={numbers.isFetching}
      pageErrorBtnPressed={numbers.refetch}>
      <NumberChoice numbers={numbers.data} paragraphs={PARAGRAPHS} onPick={pick} />
    </ZolvaSafeAreaView>
  );
}
