import {useEffect} from 'react';
import {useIsScreenShown} from '@/core/navigation/useIsScreenShown';
import {onSignOut} from '@/core/session/signOuts';
import type {ViewState} from '@/design-tokens/enumerations';
import {useErrors, type ErrorData} from './useErrors';
import {useViewState} from './useViewState';
import {withReadableTexts} from './withReadableTexts';

const owners = new Set<object>();
const waitingResults: ErrorData[] = [];
let viewUnderneath: ViewState = 'root';

const view = () => useViewState.getState().viewState;
const setView = (viewState: ViewState) => useViewState.getState().setViewState(viewState);
const isOverlay = (viewState: ViewState) => viewState === 'loading' || viewState === 'error';

useViewState.subscribe(({viewState}) => {
  if (!isOverlay(viewState)) viewUnderneath = viewState;
});

onSignOut(() => {
  owners.clear();
  waitingResults.length = 0;
  updateLoader();
});

function updateLoader() {
  if (view() !== 'error') setView(owners.size > 0 ? 'loading' : viewUnderneath);
}

/** The view that a loader or a result lies over, or would. */
export const useViewUnderOverlay = () =>
  useViewState(({viewState}) => (isOverlay(viewState) ? viewUnderneath : viewState));

/** Changes the view without taking a loader or a result away. */
export function setViewUnderOverlay(viewState: ViewState) {
  viewUnderneath = viewState;
  updateLoader();
}

/**
 * Covers the app with the loader and gives back the caller's own release. The loader goes with its last owner, with the
 * back key or at a sign-out. A result sheet stands in its place for as long as that is open.
 */
export function showLoading(): () => void {
  const owner = {};
  owners.add(owner);
  updateLoader();
  return () => {
    if (owners.delete(owner)) updateLoader();
  };
}

/** Shows the loader while `isLoading` holds and the caller's screen is the one shown: a covered one claims none. */
export function useLoadingOverlay(isLoading: boolean) {
  const isClaimed = useIsScreenShown() && isLoading;
  useEffect(() => (isClaimed ? showLoading() : undefined), [isClaimed]);
}

/** What the back key does to the loader. The work behind it goes on. */
export function dismissLoading() {
  owners.clear();
  updateLoader();
}

function open(result: ErrorData) {
  useErrors.getState().setErrorData(result);
  setView('error');
}

/** "Wait" has no button: only the outcome that it waits for ends it. */
const isWait = (result?: ErrorData) => result?.errorTriggerEvent === 'Wait';

/**
 * Raises the result sheet. Behind one that is open it waits its turn, unless it would only repeat what is told. Signed
 * out, only maintenance is told: anything else is the former user's, from a flow that waited for a query or a timer.
 */
export function showResult(errorData: ErrorData) {
  if (viewUnderneath === 'loginRegister' && !useErrors.getState().isInMaintenanceMode) return;
  const result = withReadableTexts(errorData);
  const shown = useErrors.getState().errorData;
  if (view() !== 'error' || isWait(shown)) return open(result);
  if (isWait(waitingResults.at(-1))) waitingResults.pop();
  const isTold = [shown, ...waitingResults].some(other => JSON.stringify(other) === JSON.stringify(result));
  if (!isTold) waitingResults.push(result);
}

/** Closes the result sheet: the next result follows, or a loader that is still claimed returns. */
export function closeResult() {
  const next = waitingResults.shift();
  if (next) open(next);
  else setView(owners.size > 0 ? 'loading' : viewUnderneath);
}
