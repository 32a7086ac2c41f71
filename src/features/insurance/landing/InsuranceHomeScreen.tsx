import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {InsuranceLanding} from './InsuranceLanding';

export function InsuranceHomeScreen() {
  const explore = useWhileShown(() => navigate('InsuranceStack', {screen: 'InsuranceQuoteOfferScreen'}));
  return <InsuranceLanding onExplore={explore} />;
}
