import {useBorrowedMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {navigate} from '@/core/navigation/navigationRef';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {NumberChoice, type DataShareNumberItem} from '../components/NumberChoice';
import {FRAME, REFRESH_HINT} from '../components/parts';

const PARAGRAPHS = [
  'DataShare allows you to share your monthly or contract data with up to 5 Orvane numbers.',
  'The main account holder can activate DataShare and manage beneficiaries in-app.',
  'Available to Flowpay, Orvane Tarvix, and My OrvaneSelvano users.',
];

export function DataShareLandingScreen() {
  const {linkedNumbersData: numbers} = useDataContext();
  const [, select] = useBorrowedMsisdn();

  function pick({msisdn}: DataShareNumberItem) {
    select(msisdn);
    navigate('DataShareStack', {screen: 'NewDataShareManageScreen', params: {msisdn}});
  }

  return (
    <ZolvaSafeAreaView
      {...FRAME}
      pageError={numbers.isError || (!numbers.isLoading && !numbers.data?.length)}
      pageErrorTitle="Your linked numbers couldn't load."
      pageErrorSubTitle={REFRESH_HINT}
      pageErrorBusyLoading={numbers.isFetching}
      pageErrorBtnPressed={numbers.refetch}>
      {numbers.isLoading ? (
        <AppLoadingScreen blurBg />
      ) : (
        <NumberChoice numbers={numbers.data} paragraphs={PARAGRAPHS} onPick={pick} />
      )}
    </ZolvaSafeAreaView>
  );
}
