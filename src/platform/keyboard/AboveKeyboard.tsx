import {useState, useSyncExternalStore} from 'react';
import {Keyboard, View, type ViewProps} from 'react-native';

function watchKeyboard(onChange: () => void) {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', onChange),
    Keyboard.addListener('keyboardDidHide', onChange),
  ];
  return () => listeners.forEach(listener => listener.remove());
}

const readKeyboardTop = () => (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined);

/**
 * A view that ends above the keyboard. Android draws the app edge to edge, and so no longer shrinks the window for it.
 * React Native's own view misses a keyboard that is already up, and stays lifted by both system bars after it has closed.
 */
export function AboveKeyboard({style, ...props}: Omit<ViewProps, 'onLayout'>) {
  const keyboardTop = useSyncExternalStore(watchKeyboard, readKeyboardTop);
  const [bottom, setBottom] = useState(0);
  const paddingBottom = Math.max(0, bottom - (keyboardTop ?? bottom));

  return (
    <View
      {...props}
      style={[style, {paddingBottom}]}
      onLayout={({nativeEvent: {layout}}) => setBottom(layout.y + layout.height)}
    />
  );
}
