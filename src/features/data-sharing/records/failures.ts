import {useEffect, useRef} from 'react';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {showResult} from '@/core/stores/overlay';

export type ButtonAction = 'done' | 'retry' | 'add_contact';

/** What the user is told of a change that failed. */
export type Failure = {title: string; description: string; buttonAction?: ButtonAction};

/** Hands a failure to `show`, or to the app's result sheet when the user has left while the change was under way. */
export function useFailureReport(show: (failure: Failure) => void) {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);

  return (failure: Failure) => {
    if (isMounted.current) show(failure);
    else showResult({...TECHNICAL_ISSUE, title: failure.title, description: failure.description});
  };
}
