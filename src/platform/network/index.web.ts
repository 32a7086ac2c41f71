import type {Network} from './types';

// Not the phone's library, which in the browser keeps polling the page's own server.
export const network: Network = {
  watch(listener) {
    const watching = new AbortController();
    const report = () => listener(navigator.onLine);
    window.addEventListener('online', report, {signal: watching.signal});
    window.addEventListener('offline', report, {signal: watching.signal});
    report();
    return () => watching.abort();
  },
};
