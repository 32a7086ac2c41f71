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
