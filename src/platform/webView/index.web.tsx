import {useEffect, useEffectEvent, useRef} from 'react';
import {markFrameHistory} from './frameHistory.web';
import {originOf} from './origin';
import type {WebViewProps} from './types';

// Everything but steering the app's own window.
const PAGE_MAY = 'allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox';

/** The page stands in a frame and posts its messages to `window.parent`. */
export function WebView({
  url,
  label,
  handOver,
  onLoadStart,
  onLoadEnd,
  onError,
  onPageChange,
  onMessage,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const leaveHistory = useRef<() => void>(undefined);

  const start = useEffectEvent(() => {
    onLoadStart();
    onPageChange({url, title: label});
  });
  const fail = useEffectEvent(onError);
  const receive = useEffectEvent(({source, origin, data}: MessageEvent) => {
    if (source === frame.current?.contentWindow && origin === originOf(url) && typeof data === 'string')
      onMessage(data, origin);
  });

  useEffect(() => {
    const shown = new AbortController();
    const {signal} = shown;
    start();
    window.addEventListener('message', event => receive(event), {signal});
    // A frame reports "loaded" even for the browser's own error page, so ask whether anybody answers there.
    fetch(url, {method: 'HEAD', mode: 'no-cors'}).catch((error: Error) => !signal.aborted && fail(error.message));
    return () => shown.abort();
  }, [url]);

  useEffect(() => () => leaveHistory.current?.(), []);

  function handleLoad() {
    leaveHistory.current ??= markFrameHistory();
    // The browser drops the message when the frame has moved on to another origin.
    if (handOver) frame.current?.contentWindow?.postMessage(handOver.data, handOver.origin);
    onLoadEnd();
  }

  return <iframe ref={frame} src={url} title={label} sandbox={PAGE_MAY} style={frameStyle} onLoad={handleLoad} />;
}

const frameStyle = {flex: 1, width: '100%', minHeight: 0, border: 0};
