import {useQuery} from '@tanstack/react-query';
import {useCallback, useState} from 'react';
import {getCardDetails} from '@/core/api/billing';
import type {SavedCard} from '@/core/api/records/billing';
import {useChange} from '@/core/changes/useChange';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {useAppStore} from '@/core/stores/useAppStore';
import {isNumberRefused} from '@/features/buy';
import {cardsKey, deletePaymentCard, openCardCheckout} from './changes';
import {isPlexanoCard} from './savedCard';

/** The default number's saved cards, and the ways to add and delete one. Card numbers are typed on the web only. */
export function usePaymentMethods() {
  const {msisdn, dashboardData} = useDataContext();
  const sub = useAppStore(state => state.appStoreZust.userData?.sub ?? '');
  const ppid = textOf(dashboardData.data?.subscriber?.ppid);
  const [selectedCard, selectCard] = useState<SavedCard>();
  const deletion = useChange(deletePaymentCard, {ownLoader: true, ownEnding: true});
  const checkout = useChange(openCardCheckout);

  const {data, isFetching, isPending, isError, refetch} = useQuery({
    queryKey: [...cardsKey(msisdn), ppid],
    queryFn: () => getCardDetails(msisdn, ppid, sub),
    enabled: msisdn !== '',
    gcTime: 0,
  });
  const cards = data ?? [];
  // A Plexano card is found by what the dashboard tells. Without that, no cards does not mean that there are none.
  const isDashboardComing = cards.length === 0 && dashboardData.isLoading;
  const lacksDashboard = cards.length === 0 && dashboardData.isLoadingError && !isNumberRefused(dashboardData.error);
  const refreshPaymentCard = useCallback(() => {
    if (!msisdn) return;
    void refetch();
    void queryClient.refetchQueries({queryKey: keys.dashboard(msisdn), predicate: ({state}) => !state.data});
  }, [msisdn, refetch]);

  useRefetchOnFocus(refreshPaymentCard, 0);

  const getCardsByType = (isPlexano = false) => cards.filter(card => isPlexanoCard(card) === isPlexano);

  return {
    selectedCard,
    isDeleting: deletion.isBusy,
    isError: isError || (lacksDashboard && !isFetching),
    isLoading: isFetching || isDashboardComing,
    /** Nothing is known yet, not even that there are no cards. */
    isPending: (isPending && msisdn !== '') || isDashboardComing,
    isPlexanoUser: ppid !== '',
    hasCards: cards.length > 0,
    hasRegularCards: getCardsByType().length > 0,
    getCardsByType,
    selectCard,
    addPaymentCard: () => checkout.run({msisdn, ppid, sub, isPlexano: false}),
    addPlexanoPaymentCard: () => checkout.run({msisdn, ppid, sub, isPlexano: true}),
    deletePaymentCard: (card: SavedCard) => deletion.run({msisdn, ppid, card}),
    refreshPaymentCard,
  };
}
