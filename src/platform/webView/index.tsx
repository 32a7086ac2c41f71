import {useImperativeHandle, useRef} from 'react';
import {Linking, StyleSheet} from 'react-native';
import {WebView as NativeWebView} from 'react-native-webview';
import {originOf} from './origin';
import type {WebViewProps} from './types';

/** Web pages load inside; any other address goes to the app that claims it, if there is one. */
function shouldLoadInside({url}: {url: string}) {
  if (originOf(url) || url === 'about:blank') return true;
  Linking.openURL(url).catch(() => {});
  return false;
}

const drawNothing = () => <></>;

export function WebView({ref, url, label, pageScript, handOver, ...events}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const canGoBack = useRef(false);

  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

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
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={shouldLoadInside}
      onLoadStart={events.onLoadStart}
      onLoadEnd={event => handleLoadEnd(event.nativeEvent.url)}
      onError={event => events.onError(event.nativeEvent.description)}
      onRenderProcessGone={() => events.onError('The page stopped running')}
      onMessage={event => events.onMessage(event.nativeEvent.data)}
      onNavigationStateChange={page => {
        canGoBack.current = page.canGoBack;
        events.onPageChange(page);
      }}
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
