import {useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';

/** A view's width, 0 until it is known, and its `onLayout`. A covered screen's views report 0: the last width stays. */
export function useWidth() {
  const [width, setWidth] = useState(0);
  function measure({nativeEvent: {layout}}: LayoutChangeEvent) {
    if (layout.width > 0) setWidth(layout.width);
  }
  return [width, measure] as const;
}
