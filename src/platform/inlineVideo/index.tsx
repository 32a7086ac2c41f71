import {WebView} from 'react-native-webview';
import type {InlineVideoProps} from './types';
import {videoPage} from './videoPage';

/** A video without controls that fills its parent and starts by itself, from the beginning after each pause. */
export function InlineVideo(props: InlineVideoProps) {
  return (
    <WebView
      source={{html: videoPage(props)}}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      mixedContentMode="always"
      androidLayerType="hardware"
      style={{backgroundColor: 'transparent'}}
    />
  );
}
