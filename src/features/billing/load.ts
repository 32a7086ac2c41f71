/** What a tab needs to know of a query. `data` is undefined until there is an answer, and null for an empty one. */
export type Load<Data> = {
  data: Data | null | undefined;
  isLoading: boolean;
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
};

type Source = {isFetching: boolean; isRefetching: boolean; isError: boolean; refetch: () => unknown};

/**
 * A query whose request is made of another answer. While that answer is under way or has failed, the query counts as
 * loading or failed too; only a good answer that calls for no request makes it empty.
 */
export function loadAfter<Data>(source: Source, query: Load<Data> & {isEnabled: boolean}): Load<Data> {
  if (query.isEnabled) return query;
  const {isError, refetch} = source;
  const isLoading = source.isFetching && !source.isRefetching;
  return {data: isLoading || isError ? undefined : null, isLoading, isFetching: isLoading, isError, refetch};
}
