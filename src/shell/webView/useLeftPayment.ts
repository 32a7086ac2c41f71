import {useContext, useEffect, useEffectEvent} from 'react';
import {NavigationContext} from '@react-navigation/native';
import {UNCONFIRMED_PURCHASE} from '@/core/changes/change';
import {renewAfterSpending} from '@/core/changes/renewal';
import {showNotice} from '@/design-system/ZolvaToast';

/** Warns whoever leaves a payment page that has not said how it ended: the card may have been charged. */
export function useLeftPayment(isPaying: boolean, hasEnded: () => boolean) {
  const navigation = useContext(NavigationContext);
  const leave = useEffectEvent(() => {
    if (hasEnded()) return;
    showNotice({...UNCONFIRMED_PURCHASE, title: "We couldn't confirm your payment."}, 10_000);
    void renewAfterSpending();
  });

  useEffect(() => {
    if (!isPaying) return;
    return navigation?.addListener('beforeRemove', leave);
  }, [isPaying, navigation]);
}
