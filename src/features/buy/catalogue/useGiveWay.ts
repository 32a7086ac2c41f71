import {StackActions, useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDataContext} from '@/core/homeData/useDataContext';

/**
 * Puts the Recharge tab in the place of a screen that can have no catalogue, or whose user has no number that could pay:
 * there the tab offers to link one. Tells whether it does.
 */
export function useGiveWay(hasNoCatalogue = false) {
  const {hasUsableNumber} = useDataContext();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const givesWay = hasNoCatalogue || !hasUsableNumber;

  useEffect(() => {
    if (givesWay && isFocused) navigation.dispatch(StackActions.popTo('LandingBuyScreen'));
  }, [givesWay, isFocused, navigation]);

  return givesWay;
}
