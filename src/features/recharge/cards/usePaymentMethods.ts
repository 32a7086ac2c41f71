import {useQuery} from '@tanstack/react-query';
import {useCallback, useState} from 'react';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {addCard, addPlexanoCard, deleteCardDetails, getCardDetails} from '@/core/api/billing';
import type {CardCheckout, SavedCard} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useWhileUncovered} from '@/core/interaction/useWhileUncovered';
import {log} from '@/core/log';
import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {showLoading, showResult, useLoadingOverlay} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {isPlexanoCard} from './savedCard';

const isAccepted = ({statusMessage, statusCode}: CardCheckout, isPlexano: boolean) =>
  isPlexano ? statusMessage === 'Success' : textOf(statusMessage).toLowerCase() === 'success' || statusCode === 0;

/** The default number's saved cards, and the ways to add and delete one. Card numbers are typed on the web only. */
export function usePaymentMethods() {
  const {msisdn, dashboardData} = useDataContext();
  const sub = useAppStore(state => state.appStoreZust.userData?.sub ?? '');
  const ppid = textOf(dashboardData.data?.subscriber?.ppid);
  const [selectedCard, selectCard] = useState<SavedCard>();
  const [isDeleting, setIsDeleting] = useState(false);

  const {data, isFetching, isPending, isError, refetch} = useQuery({
    queryKey: ['getCardDetails', msisdn, ppid],
    queryFn: () => getCardDetails(msisdn, ppid, sub),
    enabled: msisdn !== '',
    gcTime: 0,
  });
  const cards = data ?? [];
  const refreshPaymentCard = useCallback(() => msisdn && refetch(), [msisdn, refetch]);

  // The delete sheet has a loader of its own.
  useLoadingOverlay(isFetching && !isDeleting);
  useRefetchOnFocus(refreshPaymentCard, 0);

  const openCheckout = useWhileShown((url: string) => navigate('WebviewScreen', {url}));

  const startCheckout = useGuardedAction(async (isPlexano: boolean) => {
    const release = showLoading();
    const reply = await (isPlexano ? addPlexanoCard(msisdn, ppid, sub) : addCard(msisdn, sub))
      .catch(error => log.warn('A card could not be added:', error))
      .finally(release);
    const url = reply && isAccepted(reply, isPlexano) && textOf(reply.orderRedirectUrl);
    if (url) openCheckout(url);
    else showResult(TECHNICAL_ISSUE);
  });

  async function deletePaymentCard(card: SavedCard) {
    const {cardTokenisedValue, surname: cardNickName, cardNumber} = card;
    setIsDeleting(true);
    try {
      await deleteCardDetails(msisdn, {
        cardTokenisedValue,
        cardNickName,
        cardNumber,
        ...(isPlexanoCard(card) && {ppid}),
      });
      await refetch();
      return {success: true};
    } catch (error) {
      log.warn('A card could not be deleted:', error);
      return {success: false};
    } finally {
      setIsDeleting(false);
    }
  }

  const getCardsByType = (isPlexano = false) => cards.filter(card => isPlexanoCard(card) === isPlexano);

  return {
    selectedCard,
    isDeleting,
    isError,
    isLoading: isFetching,
    /** Nothing is known yet, not even that there are no cards. */
    isPending: isPending && msisdn !== '',
    isPlexanoUser: ppid !== '',
    hasCards: cards.length > 0,
    hasRegularCards: getCardsByType().length > 0,
    getCardsByType,
    selectCard,
    addPaymentCard: useWhileUncovered(() => startCheckout(false)),
    addPlexanoPaymentCard: useWhileUncovered(() => startCheckout(true)),
    deletePaymentCard,
    refreshPaymentCard,
  };
}
