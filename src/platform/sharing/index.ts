import {Share as ShareSheet} from 'react-native';
import {sharedText} from './sharedText';
import type {Share} from './types';

export const share: Share = async content => {
  const {action} = await ShareSheet.share({title: content.title, message: sharedText(content)});
  return action === 'dismissedAction' ? 'dismissed' : 'shared';
};
