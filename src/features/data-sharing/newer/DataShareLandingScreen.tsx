import {navigate} from '@/core/navigation/navigationRef';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {DataShareLandingScreenContent} from '../components/DataShareLandingScreenContent';
import {FRAME, REFRESH_HINT} from '../components/parts';
import {useDataShare, type DataShareNumberItem} from '../logic/landing';

const PARAGRAPHS = [
  'DataShare allows you to share your monthly or contract data with up to 5 Orvane numbers.',
  'The main account holder can activate DataShare and manage beneficiaries in-app.',
  'Available to Flowpay, Orvane Tarvix, and My OrvaneSelvano users.',
];

export function DataShareLandingScreen() {
  const {linkedNumbers, isLoading, isError, isRefreshing, handleRefresh} = useDataShare();
  const pick = ({msisdn}: DataShareNumberItem) =>
    navigate('DataShareStack', {screen: 'NewDataShareManageScreen', params: {msisdn}});

  return (
    <ZolvaSafeAreaView
      {...FRAME}
      pageError={isError}
      pageErrorTitle="Your linked numbers couldn't load."
      pageErrorSubTitle={REFRESH_HINT}
      pageErrorBusyLoading={isRefreshing}
      pageErrorBtnPressed={handleRefresh}>
      {isLoading ? (
        <AppLoadingScreen bgColor="transparent" />
      ) : (
        <DataShareLandingScreenContent linkedNumbers={linkedNumbers} paragraphs={PARAGRAPHS} onPick={pick} />
      )}
    </ZolvaSafeAreaView>
  );
}
