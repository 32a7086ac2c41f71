import {useEffect} from 'react';
import type {ViewState} from '@/design-tokens/enumerations';
import {useErrors, type ErrorData} from './useErrors';
import {useViewState} from './useViewState';

const owners = new Set<object>();
let viewUnderLoader: ViewState = 'root';

// Whatever takes the loader's place (a result, the back key, a sign-out) voids all claims on it.
useViewState.subscribe(({viewState}) => {
  if (viewState !== 'loading') owners.clear();
});

/**
 * Covers the app with the loader and gives back the caller's own release. The loader goes with its last owner.
 * Neither showing nor releasing ever removes a result sheet.
 */
export function showLoading(): () => void {
  const {viewState, setViewState} = useViewState.getState();
  const owner = {};
  if (viewState !== 'error') {
    if (viewState !== 'loading') viewUnderLoader = viewState;
    owners.add(owner);
    setViewState('loading');
  }
  return () => {
    if (owners.delete(owner) && owners.size === 0) setViewState(viewUnderLoader);
  };
}

/** Shows the loader while `isLoading` holds and the caller is mounted. */
export function useLoadingOverlay(isLoading: boolean) {
  useEffect(() => (isLoading ? showLoading() : undefined), [isLoading]);
}

/** Raises the result sheet, in place of the loader if that is showing. */
export function showResult(errorData: ErrorData) {
  useErrors.getState().setErrorData(errorData);
  useViewState.getState().setViewState('error');
}
