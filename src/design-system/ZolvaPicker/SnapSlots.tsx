import {useEffectEvent, useLayoutEffect, useMemo, useRef, useState, type ComponentType, type ReactNode} from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import {hapticFeedback} from '@/core/interaction/haptics';
import {useFollowed} from '@/core/interaction/useFollowed';
import {PRESS_DELAY} from '@/core/interaction/usePressDelay';
import {useNativeDriver} from '@/platform/animation';
import {useSnapList} from '@/platform/snapList';
import {insideList, slotAt} from './slots';
import {useMotion} from './useMotion';

export type PickingProps = {
  testID?: string;
  'aria-label'?: string;
  /** The index at the centre; followed whenever it changes. */
  activeIndex?: number;
  /** The index on which the list has come to rest, or to which an arrow has stepped. */
  onChange?: (index: number) => void;
  /** The index under the centre, at every scroll event. */
  onScroll?: (index: number) => void;
  /** Told true when the list starts to move and false when it rests: save or buy nothing in between. */
  onMovingChange?: (isMoving: boolean) => void;
};

/** The steps that can be taken from the selected slot, and the spoken name of what they change. */
export type ArrowsProps = {
  subject?: string;
  back?: () => void;
  forward?: () => void;
  /** Called at the tap on an arrow, before its step. */
  onHit: () => void;
};

type SnapSlotsProps = PickingProps & {
  count: number;
  itemSize: number;
  horizontal: boolean;
  /** The length of the box along the axis, until it has been measured. */
  length: number;
  /** Pads both ends, so that the first and the last slot reach the centre. */
  isPadded?: boolean;
  spokenValueOf?: (index: number) => string;
  renderSlot: (index: number, offset: Animated.Value) => ReactNode;
  Arrows?: ComponentType<ArrowsProps>;
};

/** Only slots near the centre are mounted. Their window moves by this many at a time, and reaches twice as far unseen. */
const STRIDE = 6;
const anchorOf = (index: number) => Math.round(index / STRIDE) * STRIDE;
const ACTIONS = [{name: 'increment'}, {name: 'decrement'}];

/** Fixed slots that snap to the centre. A plain scroller, since a virtualised list may not stand in a scrolling page. */
export function SnapSlots(props: SnapSlotsProps) {
  const {count, itemSize, horizontal, activeIndex = 0, isPadded = true, onChange, onScroll, Arrows} = props;
  const axis = horizontal ? 'x' : 'y';
  const [chosen, setChosen] = useFollowed(activeIndex);
  const selected = insideList(chosen, count);
  const [start] = useState({x: 0, y: 0, [axis]: selected * itemSize});
  const [offset] = useState(() => new Animated.Value(start[axis]));
  const [anchor, setAnchor] = useState(anchorOf(selected));
  const [length, setLength] = useState(props.length);
  const scroller = useRef<ScrollView>(null);
  const centred = useRef(selected);
  /** Where code has sent the list. Coming to rest there is no choice of the user's, or one already reported. */
  const sentTo = useRef(selected > 0 ? selected : undefined);
  /** The user has held the list since it last came to rest. Android can tell of one rest twice. */
  const isGrabbed = useRef(false);
  const restedOn = useRef(selected);
  const countBefore = useRef(count);
  const arrowHitAt = useRef(-Infinity);

  const motion = useMotion(props.onMovingChange);

  const sendTo = (index: number, animated = true) => {
    if (index !== centred.current || sentTo.current !== undefined) sentTo.current = index;
    restedOn.current = index;
    scroller.current?.scrollTo({[axis]: index * itemSize, animated});
  };

  const choose = (index: number) => {
    setChosen(index);
    onChange?.(index);
  };

  const step = (by: number) => {
    // An arrow answers late, so a quick second tap counts from where the first has sent the list.
    const from = insideList(sentTo.current ?? centred.current, count);
    const target = insideList(from + by, count);
    motion.moved();
    sendTo(target);
    choose(target);
  };

  const noteHit = () => {
    arrowHitAt.current = performance.now();
    motion.moved();
  };

  /** A finger that takes the list between the tap on an arrow and its step decides where it rests. */
  const stepAfterHit = (by: number) => () => void (arrowHitAt.current > -Infinity && step(by));

  const grab = () => {
    arrowHitAt.current = -Infinity;
    isGrabbed.current = true;
    sentTo.current = undefined;
  };

  const rest = (at: number) => {
    const index = slotAt(at, itemSize, count);
    // A glide that the next one has cut short is no rest.
    if (sentTo.current !== undefined && sentTo.current !== index) return;
    if (sentTo.current === undefined && (isGrabbed.current || index !== restedOn.current)) choose(index);
    sentTo.current = undefined;
    isGrabbed.current = false;
    restedOn.current = index;
    // Between the tap on an arrow and its step, what rests is only the glide before.
    if (performance.now() - arrowHitAt.current >= PRESS_DELAY) motion.rested();
  };

  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = slotAt(Math.round(nativeEvent.contentOffset[axis]), itemSize, count);
    // A list that code has only just set moving would name the slot that it is leaving once more.
    if (index === centred.current && sentTo.current !== undefined) return;
    motion.moved();
    if (index !== centred.current) {
      if (centred.current === sentTo.current) sentTo.current = undefined;
      centred.current = index;
      hapticFeedback.impactHeavy();
      setAnchor(anchorOf(index));
    }
    onScroll?.(index);
  };

  const followCaller = useEffectEvent(() => {
    if (selected !== centred.current && selected !== sentTo.current) sendTo(selected);
  });
  useLayoutEffect(() => followCaller(), [activeIndex]);

  const reportShortening = useEffectEvent(() => {
    if (count > 0 && count < countBefore.current && chosen !== selected) choose(selected);
    countBefore.current = count;
  });
  useLayoutEffect(() => reportShortening(), [count]);

  const offsets = useMemo(() => Array.from({length: count}, (_, index) => index * itemSize), [count, itemSize]);
  const snap = useSnapList(scroller, {horizontal, offsets, onGrab: grab, onRest: rest});
  const mapping = useMemo(() => [{nativeEvent: {contentOffset: {[axis]: offset}}}], [axis, offset]);

  const reach = Math.ceil(length / itemSize / (isPadded ? 2 : 1)) + 2 * STRIDE;
  const first = insideList(anchor - reach, count);
  const mounted = Array.from({length: Math.min(2 * reach + 1, count - first)}, (_, place) => first + place);
  const padding = isPadded ? (length - itemSize) / 2 : 0;
  const [side, edge] = horizontal ? (['width', 'left'] as const) : (['height', 'top'] as const);

  return (
    <>
      <View
        accessible
        role="slider"
        aria-label={props['aria-label']}
        aria-valuemin={0}
        aria-valuemax={Math.max(count - 1, 0)}
        aria-valuenow={selected}
        aria-valuetext={props.spokenValueOf?.(selected)}
        accessibilityActions={ACTIONS}
        onAccessibilityAction={event => step(event.nativeEvent.actionName === 'increment' ? 1 : -1)}
        onLayout={({nativeEvent: {layout}}) => layout[side] > 0 && setLength(layout[side])}
        style={[styles.box, horizontal && Arrows && styles.betweenArrows]}>
        <Animated.ScrollView
          ref={scroller}
          testID={props.testID}
          {...snap}
          nestedScrollEnabled
          contentOffset={start}
          decelerationRate={0.991}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={1}
          // oxlint-disable-next-line react/refs -- the listener runs at scroll events, not while drawing
          onScroll={Animated.event(mapping, {useNativeDriver, listener: follow})}
          onContentSizeChange={(width, height) => width > 0 && height > 0 && sendTo(selected, false)}
          contentContainerStyle={{[side]: count * itemSize + 2 * padding}}>
          {mounted.map(index => (
            <View
              key={index}
              style={[
                styles.slot,
                horizontal ? styles.tall : styles.wide,
                {[edge]: padding + index * itemSize, [side]: itemSize},
              ]}>
              {props.renderSlot(index, offset)}
            </View>
          ))}
        </Animated.ScrollView>
      </View>
      {Arrows && (
        <Arrows
          subject={props['aria-label']}
          back={selected > 0 ? stepAfterHit(-1) : undefined}
          forward={selected < count - 1 ? stepAfterHit(1) : undefined}
          onHit={noteHit}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: {flex: 1},
  betweenArrows: {marginHorizontal: 32},
  slot: {position: 'absolute', alignItems: 'center', justifyContent: 'center'},
  tall: {height: '100%'},
  wide: {width: '100%'},
});
