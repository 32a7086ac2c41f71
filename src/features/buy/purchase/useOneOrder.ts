import {useRef} from 'react';
import type {Change, Ending} from '@/core/changes/change';
import {useChange} from '@/core/changes/useChange';
import {isNotSent} from '@/core/changes/verdicts';

const isUnsent = (ending?: Ending) => ending?.kind === 'refused' && isNotSent(ending.error);

/**
 * `useChange` for a screen or sheet that sells once and tells itself how that ended. After its answer it orders no more,
 * however late a stalled phone delivers the second tap of a double tap. A payment page leaves it open, and so does an order
 * that never left the phone: then `isUnsent` is on, and `close` lets the user try again.
 */
export function useOneOrder<Order, Answer>(definition: Change<Order, Answer>, {ownLoader = false} = {}) {
  const {run, isBusy, ending, close} = useChange(definition, {ownLoader, ownEnding: true});
  const isAnswered = useRef(false);

  async function buy(order: Order) {
    if (isAnswered.current) return undefined;
    const outcome = await run(order);
    isAnswered.current = outcome !== undefined && outcome.kind !== 'page' && !isUnsent(outcome);
    return outcome;
  }

  return {buy, isBusy, ending, isUnsent: isUnsent(ending), close};
}
