import {useSyncExternalStore} from 'react';
import {Keyboard, KeyboardAvoidingView, type ViewProps} from 'react-native';

function watchKeyboard(onChange: () => void) {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', onChange),
    Keyboard.addListener('keyboardDidHide', onChange),
  ];
  return () => listeners.forEach(listener => listener.remove());
}

/**
 * A view that ends above the keyboard. Android draws the app edge to edge, and so no longer shrinks the window for it.
 * Left enabled, React Native's view would stay lifted by both system bars after the keyboard has closed.
 */
export function AboveKeyboard(props: ViewProps) {
  const isShown = useSyncExternalStore(watchKeyboard, () => Keyboard.isVisible());
  return <KeyboardAvoidingView {...props} behavior="padding" enabled={isShown} />;
}
