import type {UseQueryResult} from '@tanstack/react-query';

/**
 * Tells a page's first load from a retry. The query library counts both as loading, which would take the page error
 * away from under its own busy button.
 */
export function loadStateOf({isLoading, isError, errorUpdateCount}: UseQueryResult) {
  const isRetrying = isLoading && errorUpdateCount > 0;
  return {isFirstLoad: isLoading && !isRetrying, hasFailed: isError || isRetrying};
}
