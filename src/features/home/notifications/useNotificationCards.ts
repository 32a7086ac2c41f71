import {useQuery, useQueryClient} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {payMissedPayment} from '@/core/account/changes';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {removeNotification} from '@/core/api/notification';
import type {InAppNotification} from '@/core/api/records/notification';
import {useChange} from '@/core/changes/useChange';
import {pause} from '@/core/helpers/pause';
import {useNotificationsQuery} from '@/core/homeData/inAppNotifications';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {showLoading, showResult} from '@/core/stores/overlay';
import {useAppRatingApi} from '@/shell/rating/appRating';
import type {AppletWidgetProps} from '../applets/widgetFrame';
import {cardOf, contentField, MISSED_PAYMENT, RATING, type NotificationCardItem} from './cards';
import {openCard} from './openCard';

export type CardHandlers = {
  onAction: (card: NotificationCardItem) => void;
  onCloseCard: (card: NotificationCardItem) => void;
};

export type CardListProps = CardHandlers & {cards: NotificationCardItem[]; leavingId?: number};

/**
 * The cards for all linked numbers and what their controls do. Tells the host whether there are any. With a `leaveTime`
 * a closed card stays for so long, named by `leavingId`.
 */
export function useNotificationCards(tellHost: AppletWidgetProps['onPress'], leaveTime = 0): CardListProps {
  const {proceedRateNow, declineRating} = useAppRatingApi();
  const queryClient = useQueryClient();
  const [closed, setClosed] = useState<InAppNotification[]>([]);
  const [leavingId, setLeavingId] = useState<number>();
  const closesUnderWay = useRef(0);

  const query = useNotificationsQuery();
  const {queryKey} = query;
  const {data: inAppNotificationsData, refetch, isPlaceholderData} = useQuery(query);
  const cards = useMemo(
    () =>
      inAppNotificationsData?.flatMap((notification, id) =>
        closed.includes(notification) ? [] : cardOf(notification, id),
      ),
    [inAppNotificationsData, closed],
  );

  const report = useEffectEvent((hasCards: boolean) => tellHost?.(hasCards ? 'addApplet' : 'removeApplet'));
  useEffect(() => {
    if (cards) report(cards.length > 0);
  }, [cards]);

  async function close(card: NotificationCardItem, beforeRequest?: () => Promise<void>) {
    // A list that the service wrote before it heard of every close would bring a card back.
    void queryClient.cancelQueries({queryKey});
    closesUnderWay.current += 1;
    if (leaveTime > 0) {
      setLeavingId(card.id);
      await pause(leaveTime);
      setLeavingId(undefined);
    }
    setClosed(before => before.concat(inAppNotificationsData?.[card.id] ?? []));
    await beforeRequest?.();
    await removeNotification(card);
    closesUnderWay.current -= 1;
    if (closesUnderWay.current === 0) await queryClient.invalidateQueries({queryKey});
  }

  const {run: openPaymentPage} = useChange(payMissedPayment);

  function pay({content}: NotificationCardItem) {
    const [msisdn = '', pricePlanId = ''] = ['msisdn', 'pricePlanId'].map(name => contentField(content, name));
    // After a payment the card may ask for what has been paid, so it only reads the list anew.
    const isOld = isPlaceholderData || queryClient.getQueryState(queryKey)?.isInvalidated;
    return isOld ? readAnew() : openPaymentPage({msisdn, pricePlanId});
  }

  async function readAnew() {
    const {isError} = await refetch().finally(showLoading());
    if (isError) showResult(TECHNICAL_ISSUE);
  }

  const handlers: CardHandlers = {
    onAction: useGuardedAction(card => {
      if (card.type === RATING) void close(card, proceedRateNow);
      else if (card.type === MISSED_PAYMENT) void pay(card);
      else openCard(card);
    }),
    // The next card moves under the finger, and the second half of a double tap must not close it unread.
    onCloseCard: useGuardedAction(card => void close(card, card.type === RATING ? declineRating : undefined)),
  };

  return {cards: cards ?? [], leavingId, ...handlers};
}
