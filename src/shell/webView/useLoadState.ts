import {useEffect, useRef, useState} from 'react';
import {log} from '@/core/log';
import {originOf} from '@/platform/webView/origin';

const ERROR_DELAY = 1000;

type LoadState = 'loading' | 'shown' | 'failed';

/** Only the first load counts as "loading", and a failure is final. What is no web address fails at once. */
export function useLoadState(url: string) {
  const [state, setState] = useState<LoadState>(originOf(url) ? 'loading' : 'failed');
  const [wasShown, setWasShown] = useState(false);
  const startedAt = useRef(0);
  const failure = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(failure.current), []);

  return {
    state,
    /** Stays on when a later step of the page cannot be loaded. */
    wasShown,
    onLoadStart() {
      startedAt.current = Date.now();
      log.info('🌐 WebView: Load started');
    },
    onLoadEnd() {
      log.info(`🌐 WebView: Load completed in ${Date.now() - startedAt.current}ms`);
      if (failure.current) return;
      setState('shown');
      setWasShown(true);
    },
    onError(reason: string) {
      log.info('🌐 WebView: Load error', reason);
      failure.current ??= setTimeout(() => setState('failed'), ERROR_DELAY);
    },
  };
}
