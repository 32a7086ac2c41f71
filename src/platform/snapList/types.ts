import type {RefObject} from 'react';
import type {ScrollViewProps} from 'react-native';

/** The reference of a `ScrollView` or a `FlatList`, animated or not. */
export type ScrollerRef = RefObject<{getScrollableNode(): unknown} | null>;

export type SnapOptions = {
  horizontal?: boolean;
  /** Slots at every multiple of this. With neither this nor `offsets` the list rests wherever it stops. */
  interval?: number;
  /** Slots at these offsets, ascending. For long lists: Android cuts an interval to whole pixels, and that adds up. */
  offsets?: number[];
  /** A fling moves one slot at most, as pages do. */
  isOnePerFling?: boolean;
  /** The user has taken hold of the list, which ends any scroll made by code. */
  onGrab?: () => void;
  /**
   * The list has come to rest at this offset, in this slot.
   * Android also reports the end of a scroll made by code, even of one cut short.
   */
  onRest?: (offset: number, index: number) => void;
};

export type SnapProps = Pick<
  ScrollViewProps,
  | 'horizontal'
  | 'snapToInterval'
  | 'snapToOffsets'
  | 'decelerationRate'
  | 'disableIntervalMomentum'
  | 'onTouchStart'
  | 'onScrollBeginDrag'
  | 'onMomentumScrollEnd'
>;
