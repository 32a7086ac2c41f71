import {QueryClient} from '@tanstack/react-query';

// The library's default parks work while offline: a screen would load for ever, and a tap on "Buy" would be carried
// out whenever the network came back.
const networkMode = 'always';

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      retry: 0,
      staleTime: 180_000,
      gcTime: 360_000,
    },
    mutations: {networkMode},
  },
});

/** Query options for figures that are never shown from the cache. */
export const ALWAYS_ANEW = {staleTime: 0, gcTime: 0};

/**
 * Query options for a result that is handed down by a context. By default a query redraws only for the members that were
 * read so far, so a screen that opens after a failure would find it loading for ever.
 */
export const HANDED_DOWN = {notifyOnChangeProps: 'all'} as const;
