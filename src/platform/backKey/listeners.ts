import {BackHandler} from 'react-native';

export function addBackKeyListener(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** On the phone the navigator itself takes a back key that nobody else wants. */
export const onUnclaimedBackKey = (_goBack: () => void) => () => {};
