import {useWhileShown} from '@/core/navigation/useGoBack';
import {useViewState} from '@/core/stores/useViewState';

/**
 * For a press that orders. A stalled phone can deliver the second tap of a double tap after the answer to the first,
 * however long a guard waits. By then the payment page or the result sheet covers the screen, and `order` does not run.
 */
export const useWhileUncovered = <Args extends unknown[]>(order: (...args: Args) => unknown) =>
  useWhileShown((...args: Args) => useViewState.getState().viewState !== 'error' && order(...args));
