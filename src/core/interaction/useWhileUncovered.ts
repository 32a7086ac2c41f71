import {useIsStillShown} from '@/core/navigation/useGoBack';
import {useViewState} from '@/core/stores/useViewState';
import {maySpend} from './movement';

/** Gives a way to ask at a press whether its screen is the one shown, and no result lies over it. */
export function useIsUncovered() {
  const isStillShown = useIsStillShown();
  return () => isStillShown() && useViewState.getState().viewState !== 'error';
}

/**
 * For a press that orders, or prepares an order. A stalled phone can deliver the second tap of a double tap after the
 * answer to the first, however long a guard waits. By then a payment page or the result sheet covers the screen. Nor does
 * a press count on what has only just come to lie under the finger.
 */
export function useWhileUncovered<Args extends unknown[], Result>(order: (...args: Args) => Result) {
  const isUncovered = useIsUncovered();
  return (...args: Args) => (isUncovered() && maySpend() ? order(...args) : undefined);
}
