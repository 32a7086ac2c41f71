import {nearestSlot} from './slots';
import type {ScrollerRef, SnapOptions, SnapProps} from './types';

/** Makes a scroller snap and tell when it is at rest. Spread the result on it; `onScroll` stays free. */
export function useSnapList(_scroller: ScrollerRef, options: SnapOptions): SnapProps {
  const {horizontal, interval, offsets, isOnePerFling, onGrab, onRest} = options;
  return {
    horizontal,
    snapToInterval: interval,
    snapToOffsets: offsets,
    decelerationRate: interval || offsets ? 'fast' : 'normal',
    disableIntervalMomentum: isOnePerFling,
    onTouchStart: onGrab,
    onScrollBeginDrag: onGrab,
    onMomentumScrollEnd: ({nativeEvent: {contentOffset}}) => {
      const offset = horizontal ? contentOffset.x : contentOffset.y;
      onRest?.(offset, nearestSlot(offset, options));
    },
  };
}
