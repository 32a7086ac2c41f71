import {useIsStillShown} from '@/core/navigation/useGoBack';
import {useViewState} from '@/core/stores/useViewState';

/**
 * For a press that orders, or prepares an order. A stalled phone can deliver the second tap of a double tap after the
 * answer to the first, however long a guard waits. By then a payment page or the result sheet covers the screen.
 */
export function useWhileUncovered<Args extends unknown[], Result>(order: (...args: Args) => Result) {
  const isStillShown = useIsStillShown();
  return (...args: Args) =>
    isStillShown() && useViewState.getState().viewState !== 'error' ? order(...args) : undefined;
}
