import {create} from 'zustand';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {useIsMounted} from '@/core/interaction/useIsMounted';
import {onSignOut} from '@/core/session/signOuts';
import {showResult} from '@/core/stores/overlay';
import {renewGroupsOf} from './queries';

export type ButtonAction = 'done' | 'retry' | 'add_contact';

/** What the user is told of a change that failed. */
export type Failure = {title: string; description: string; buttonAction?: ButtonAction};

/** `numbers` are those whose sharing it alters. */
type Change = {kind: 'optIn' | 'optOut' | 'save' | 'remove'; numbers: string[]};

/** The change that is under way. It outlives the sheet or screen that began it, which may be closed and opened again. */
export const useRunningChange = create<Change | null>(() => null);

onSignOut(() => useRunningChange.setState(null, true));

/** Carries out one change at a time. */
export async function runChange(change: Change, steps: () => Promise<void>, onFailure: (error: unknown) => void) {
  if (useRunningChange.getState()) return;
  useRunningChange.setState(change, true);
  try {
    await steps();
  } catch (error) {
    onFailure(error);
    // A change whose answer was lost may have gone through.
    renewGroupsOf(...change.numbers);
  } finally {
    useRunningChange.setState(null, true);
  }
}

/** Hands an outcome to the caller only while it is there. A failure then goes to the app's result sheet instead. */
export function useOutcomes(show: (failure: Failure) => void) {
  const isMounted = useIsMounted();

  return {
    whileMounted(step: () => void) {
      if (isMounted()) step();
    },
    showFailure(failure: Failure) {
      if (isMounted()) show(failure);
      else showResult({...TECHNICAL_ISSUE, title: failure.title, description: failure.description});
    },
  };
}
