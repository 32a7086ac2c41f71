import {useState} from 'react';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {AppletWidget_LinkYourNumber} from '@/features/home';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {hasFailed} from './balance';
import {HelvoBucksRegisteredScreen} from './HelvoBucksRegisteredScreen';
import {RegisterHelvoBucks} from './RegisterHelvoBucks';

/** The way into HelvoBucks: a member's points, or the registration. */
export function HelvoBucksScreen() {
  const {hasUsableNumber} = useDataContext();
  const [msisdn, select] = useManagedMsisdn();
  const balance = useHelvobucksBalances({selectedMsisdn: msisdn});
  // Outlasts a missing answer, so that a number that fails to load can be switched away from.
  const [isRegistered, setIsRegistered] = useState<boolean>();
  if (balance.data && balance.data.registered !== isRegistered) setIsRegistered(balance.data.registered);

  if (!hasUsableNumber) {
    return (
      <ZolvaSafeAreaView pageTitle="HelvoBucks" customNavCloseButton="Close" navCloseButtonAlign="right">
        <AppletWidget_LinkYourNumber />
      </ZolvaSafeAreaView>
    );
  }
  if (isRegistered) return <HelvoBucksRegisteredScreen msisdn={msisdn} balance={balance} onNumberChosen={select} />;
  if (balance.isLoading && !hasFailed(balance)) return <AppLoadingScreen blurBg />;
  return <RegisterHelvoBucks key={msisdn} msisdn={msisdn} balance={balance} />;
}
