import {Animated, PanResponder, type PanResponderGestureState} from 'react-native';
import {useNativeDriver} from '@/platform/animation';
import {clamp, restingSnap, type Snap, type SnapState} from './geometry';

type Direction = 'up' | 'down';

export type ZdsDragPosition = {direction: Direction; offset: number; progress: number};
export type ZdsDragResult = {state: SnapState; direction: Direction};

type Sheet = {
  canDrag: boolean;
  height: number;
  snaps: Snap[];
  restsAt: number;
  onMove?: (position: ZdsDragPosition) => void;
  onRest?: (result: ZdsDragResult) => void;
};

/** Lets a finger move `offset`. A drag outlives drawings, so each drawing tells it of the sheet as it now is. */
export function createSheetDrag(offset: Animated.Value) {
  let sheet: Sheet = {canDrag: false, height: 0, snaps: [], restsAt: 0};
  let start = 0;
  const offsetAfter = (travel: number) => clamp(start + travel, sheet.height);

  function grab() {
    // The phone tells where the sheet is only after the first moves.
    start = sheet.restsAt;
    offset.stopAnimation(current => (start = current));
  }

  function follow(_event: unknown, {dy}: PanResponderGestureState) {
    if (!sheet.canDrag) return;
    const now = offsetAfter(dy);
    offset.setValue(now);
    sheet.onMove?.({direction: dy > 0 ? 'down' : 'up', offset: now, progress: now / (sheet.height || 1)});
  }

  function settle(_event: unknown, {dy, vy}: PanResponderGestureState) {
    if (!sheet.canDrag) return;
    const {state, offset: toValue} = restingSnap(sheet.snaps, offsetAfter(dy), vy);
    // An overshoot would lift the sheet off the bottom edge.
    Animated.spring(offset, {toValue, overshootClamping: true, useNativeDriver}).start(({finished}) => {
      if (finished) sheet.onRest?.({state, direction: dy > 0 || vy > 0 ? 'down' : 'up'});
    });
  }

  const {panHandlers} = PanResponder.create({
    onStartShouldSetPanResponder: () => sheet.canDrag,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: grab,
    onPanResponderMove: follow,
    onPanResponderRelease: settle,
    onPanResponderTerminate: settle,
  });
  return {panHandlers, update: (next: Sheet) => void (sheet = next)};
}
