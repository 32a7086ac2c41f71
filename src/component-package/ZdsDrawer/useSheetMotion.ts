import {useEffect, useLayoutEffect, useState} from 'react';
import {Animated} from 'react-native';
import {useNativeDriver} from '@/platform/animation';
import {snapsOf, type SnapState} from './geometry';
import {createSheetDrag, type ZdsDragPosition, type ZdsDragResult} from './sheetDrag';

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

  const [drag] = useState(() => createSheetDrag(offset));
  useLayoutEffect(() => {
    drag.update({
      canDrag: open && Boolean(props.draggable),
      height,
      snaps,
      restsAt: target,
      onMove: props.onDragMove,
      onRest(result) {
        setRestsAt(result.state);
        if (result.state === 'closed') props.onClose?.();
        props.onDrag?.(result);
      },
    });
  });

  return {isShown, placement: {height, transform: [{translateY: offset}]}, dragHandlers: drag.panHandlers};
}
