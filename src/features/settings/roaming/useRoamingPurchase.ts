import {useState} from 'react';
import type {RoamingCountry} from '@/core/api/records/catalogue';
import {useFlag} from '@/core/config/appConfig';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {navigateByName} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';

/** The way to the roaming bundles for a number, the default one when none is given, and the properties of `CountryList`. */
export function useRoamingPurchase(rechargeNumber?: string) {
  const isNewDesign = useFlag('FEATURE_NEW_DESIGN_BUY_ROAMING');
  const defaultMsisdn = useDefaultMsisdn();
  const [showCountryList, setShowCountryList] = useState(false);
  const closeCountryList = () => setShowCountryList(false);

  const buy = useWhileShown(() => {
    if (isNewDesign)
      navigateByName('BuyStack', {screen: 'BuyRoamingScreen', params: {currentIndex: 3, msisdn: rechargeNumber}});
    else setShowCountryList(true);
  });

  const onChoose = useWhileShown(({countryCode, countryName}: RoamingCountry) => {
    closeCountryList();
    const isForOther = rechargeNumber !== undefined && rechargeNumber !== defaultMsisdn;
    const params = {
      bundleType: 'Data',
      isRoaming: true,
      code: countryCode,
      country: countryName,
      ...(isForOther && {rechargeNumber: {name: '', phoneNumbers: {number: rechargeNumber}}}),
    };
    navigateByName('RechargeStack', {screen: 'RechargeScreen', params});
  });

  return {buy, countryList: {showCountryList, closeCountryList, onChoose}};
}
