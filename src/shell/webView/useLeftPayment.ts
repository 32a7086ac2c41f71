import {useContext, useEffect, useEffectEvent} from 'react';
import {NavigationContext} from '@react-navigation/native';
import {UNCONFIRMED_PURCHASE} from '@/core/changes/change';
import {renewAfterSpending} from '@/core/changes/renewal';
import {showNotice} from '@/design-system/ZolvaToast';

export const UNCONFIRMED_PAYMENT = {...UNCONFIRMED_PURCHASE, title: "We couldn't confirm your payment."};

type Payment = {
  /** The page has reached its success. */
  isPaid: boolean;
  /** What the page says itself is acted on elsewhere. */
  hasAnswered: () => boolean;
};

/** Renews the balances for whoever leaves a payment page early, with a warning if the card may have been charged. */
export function useLeftPayment(isPaying: boolean, {isPaid, hasAnswered}: Payment) {
  const navigation = useContext(NavigationContext);
  const leave = useEffectEvent(() => {
    if (hasAnswered()) return;
    if (!isPaid) showNotice(UNCONFIRMED_PAYMENT, 10_000);
    void renewAfterSpending();
  });

  useEffect(() => {
    if (!isPaying) return;
    return navigation?.addListener('beforeRemove', leave);
  }, [isPaying, navigation]);
}
