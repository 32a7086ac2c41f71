import {useImperativeHandle, useRef} from 'react';
import {Linking, StyleSheet} from 'react-native';
import {WebView as NativeWebView, type WebViewMessageEvent, type WebViewNavigation} from 'react-native-webview';
import {originOf} from './origin';
import type {WebViewProps} from './types';

/** Web pages load inside; any other address goes to the app that claims it, if there is one. */
function shouldLoadInside({url}: {url: string}) {
  if (originOf(url) || url === 'about:blank') return true;
  Linking.openURL(url).catch(() => {});
  return false;
}

const MOST_UNCLAIMED = 20;

const drawNothing = () => <></>;

/** An app cannot empty what sites store on the phone, so each site does so itself when it meets another visitor. */
const forgetOthers = (mark: string) => `try {
  var visitor = localStorage.getItem('orvaneVisitor');
  if (visitor && visitor !== '${mark}') localStorage.clear();
  localStorage.setItem('orvaneVisitor', '${mark}');
} catch (error) {}
true;`;

export function WebView({ref, url, label, pageScript, handOver, visitor, ...events}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const canGoBack = useRef(false);
  const pageOrigin = useRef(originOf(url));
  const unclaimed = useRef<{origin?: string; text: string}[]>([]);

  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

  // Android lets every frame inside a page post, an advertisement's too: only the page's own origin is heard. A page's
  // first messages can overtake the news that it is there, so the others wait for the next page change.
  function handleMessage({url: sender, data: text}: WebViewMessageEvent['nativeEvent']) {
    const origin = originOf(sender);
    if (origin === pageOrigin.current) events.onMessage(text, origin);
    else unclaimed.current = [...unclaimed.current, {origin, text}].slice(-MOST_UNCLAIMED);
  }

  function handlePageChange(page: WebViewNavigation) {
    canGoBack.current = page.canGoBack;
    pageOrigin.current = originOf(page.url);
    events.onPageChange(page);
    for (const {origin, text} of unclaimed.current.splice(0))
      if (origin === pageOrigin.current) events.onMessage(text, origin);
  }

  function handleLoadEnd(loadedUrl: string) {
    if (handOver && originOf(loadedUrl) === handOver.origin) {
      // The page may have moved on by the time that the script runs, so the script looks again.
      const [data, origin] = [JSON.stringify(handOver.data), JSON.stringify(handOver.origin)];
      view.current?.injectJavaScript(
        `if (location.origin === ${origin}) window.postMessage(${data}, ${origin}); true;`,
      );
    }
    events.onLoadEnd();
  }

  return (
    <NativeWebView
      ref={view}
      source={{uri: url}}
      aria-label={label}
      style={styles.view}
      injectedJavaScript={pageScript}
      injectedJavaScriptBeforeContentLoaded={forgetOthers(visitor.mark)}
      // On Android this only empties the cookies and the cache beforehand. What comes after is kept.
      incognito={visitor.isNew}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={shouldLoadInside}
      onLoadStart={events.onLoadStart}
      onLoadEnd={event => handleLoadEnd(event.nativeEvent.url)}
      onError={event => events.onError(event.nativeEvent.description)}
      onHttpError={event => events.onHttpError(`Status ${event.nativeEvent.statusCode}`)}
      onRenderProcessGone={() => events.onError('The page stopped running')}
      onMessage={event => handleMessage(event.nativeEvent)}
      onNavigationStateChange={handlePageChange}
      renderLoading={drawNothing}
      renderError={drawNothing}
      javaScriptEnabled
      domStorageEnabled
      cacheEnabled
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      setSupportMultipleWindows
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      textZoom={100}
      scalesPageToFit
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      allowFileAccess={false}
      allowFileAccessFromFileURLs={false}
      allowUniversalAccessFromFileURLs={false}
      mixedContentMode="never"
    />
  );
}

const styles = StyleSheet.create({view: {flex: 1, backgroundColor: 'transparent'}});
