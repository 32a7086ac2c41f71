import {showAlert} from '../alert';
import {sharedText} from './sharedText';
import type {Share} from './types';

export const share: Share = async content => {
  const text = sharedText(content);
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    await new Promise<void>(onPress =>
      showAlert('Copied, ready to share', text, [{text: 'OK', style: 'cancel', onPress}]),
    );
    return 'copied';
  }
  try {
    await navigator.share({title: content.title, text});
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
};
