import {StackActions, useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';

/** Puts the Recharge tab in the place of a screen that can have no catalogue. */
export function useGiveWay(hasNoCatalogue: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (hasNoCatalogue && isFocused) navigation.dispatch(StackActions.popTo('LandingBuyScreen'));
  }, [hasNoCatalogue, isFocused, navigation]);
}
