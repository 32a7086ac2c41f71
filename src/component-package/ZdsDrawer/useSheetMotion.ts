import {useEffect, useLayoutEffect, useRef, useState} from 'react';
import {Animated, PanResponder, type PanResponderGestureState} from 'react-native';
import {useNativeDriver} from '@/platform/animation';
import {clamp, restingSnap, snapsOf, type SnapState} from './geometry';

type Direction = 'up' | 'down';

export type ZdsDragPosition = {direction: Direction; offset: number; progress: number};
export type ZdsDragResult = {state: SnapState; direction: Direction};

export type SheetMotionProps = {
  open?: boolean;
  /** The visible height at the lowest snap. With one, the sheet cannot be dragged shut. */
  minHeight?: number;
  /** The visible height at the middle snap. */
  maxHeight?: number;
  draggable?: boolean;
  /** Asks the owner to close: the drawer never closes by itself. */
  onClose?: () => void;
  onDrag?: (result: ZdsDragResult) => void;
  onDragMove?: (position: ZdsDragPosition) => void;
};

const OPEN_MS = 300;
const CLOSE_MS = 250;
const DRAG_SLOP = 8;

/** Slides a sheet of this height in and out and lets it be dragged. It is shown until it has slid away. */
export function useSheetMotion(props: SheetMotionProps, height: number) {
  const {open = false} = props;
  const [offset] = useState(() => new Animated.Value(open ? 0 : height));
  const [isShown, setShown] = useState(open);
  const [restsAt, setRestsAt] = useState<SnapState>('open');
  if (open && !isShown) setShown(true);
  if (!open && restsAt !== 'open') setRestsAt('open');

  const snaps = snapsOf(height, props.minHeight, props.maxHeight);
  const target = open ? (snaps.find(snap => snap.state === restsAt)?.offset ?? 0) : height;

  useEffect(() => {
    if (!isShown) return offset.setValue(target);
    const slide = Animated.timing(offset, {toValue: target, duration: open ? OPEN_MS : CLOSE_MS, useNativeDriver});
    slide.start(({finished}) => finished && !open && setShown(false));
    return () => slide.stop();
  }, [offset, open, isShown, target]);

  // A drag outlives drawings, and must end with the height and the callbacks of the latest.
  const latest = useRef({...props, height, snaps});
  useLayoutEffect(() => {
    latest.current = {...props, height, snaps};
  });

  const [drag] = useState(() => {
    let start = 0;
    const canDrag = () => Boolean(latest.current.draggable && latest.current.open);
    const offsetAfter = (travel: number) => clamp(start + travel, latest.current.height);

    function settle(_event: unknown, {dy, vy}: PanResponderGestureState) {
      if (!latest.current.open) return;
      const {state, offset: toValue} = restingSnap(latest.current.snaps, offsetAfter(dy), vy);
      // An overshoot would lift the sheet off the bottom edge.
      Animated.spring(offset, {toValue, overshootClamping: true, useNativeDriver}).start(({finished}) => {
        if (!finished) return;
        setRestsAt(state);
        if (state === 'closed') latest.current.onClose?.();
        latest.current.onDrag?.({state, direction: dy > 0 || vy > 0 ? 'down' : 'up'});
      });
    }

    return PanResponder.create({
      onStartShouldSetPanResponder: canDrag,
      onMoveShouldSetPanResponder: (_event, {dx, dy}) => canDrag() && Math.abs(dy) > Math.max(DRAG_SLOP, Math.abs(dx)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => offset.stopAnimation(current => (start = current)),
      onPanResponderMove(_event, {dy}) {
        if (!latest.current.open) return;
        const now = offsetAfter(dy);
        offset.setValue(now);
        latest.current.onDragMove?.({
          direction: dy > 0 ? 'down' : 'up',
          offset: now,
          progress: now / (latest.current.height || 1),
        });
      },
      onPanResponderRelease: settle,
      onPanResponderTerminate: settle,
    });
  });

  return {isShown, placement: {height, transform: [{translateY: offset}]}, dragHandlers: drag.panHandlers};
}
