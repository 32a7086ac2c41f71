/*
 * Rows lie on top of each other at the list's top, and a translation alone puts each in its place.
 * A drag runs through `lift`, `move` and `drop`: `lift` notes where the row starts, `move` swaps
 * it with the row whose position it has reached and scrolls the list at its edges, and `drop`
 * reports the result. React state drives the drawing, while `live` holds the same facts for
 * handlers that run before the next render.
 */
import {useMemo, useRef, useState, type ReactElement, type ReactNode} from 'react';
import {Animated, Easing, ScrollView, StyleSheet, View} from 'react-native';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {useNativeDriver} from '@/platform/animation';
import {Pan, type Point} from '../Pan';
import {useTravel, type Drag, type Motion} from '../useTravel';
import {
  DRAG_AREA_SIZE,
  exchange,
  getOrder,
  getPosition,
  HEIGHT,
  MARGIN,
  scrollStepOf,
  type Positions,
} from './listGeometry';

type SortableListProps = {
  /** The rows in their first order. `label` is what a screen reader calls a row. */
  children: ReactElement<{id: string; label: string}>[];
  /** Turns the drag handles on. */
  editing: boolean;
  /**
   * Called after every drop or accessibility step, even if no row has changed its position.
   */
  onDragEnd: (positions: Positions) => void;
};

const animationConfig = {duration: 350, easing: Easing.inOut(Easing.ease), isInteraction: false, useNativeDriver};
const glide: Motion = (value, toValue) => Animated.timing(value, {...animationConfig, toValue});

/** A scrolling list whose rows are moved by a handle. */
export function SortableList({children, editing, onDragEnd}: SortableListProps) {
  // Seeded once from the children, so a parent with other rows must mount the list anew.
  const [positions, setPositions] = useState<Positions>(() =>
    Object.fromEntries(children.map((child, index) => [child.props.id, index])),
  );
  // `from` stays fixed during the drag, as the finger's way is added to the place where the row
  // started.
  const [lifted, setLifted] = useState<{id: string; from: number}>();
  const [finger] = useState(() => new Animated.ValueXY());
  const [scrolled] = useState(() => new Animated.Value(0));
  // The row moves with the content, so the scrolled distance is added to keep it under the finger.
  // The object is memoised because `useTravel` rebuilds its transform for a new one.
  const drag = useMemo(() => ({x: finger.x, y: Animated.add(finger.y, scrolled)}), [finger, scrolled]);
  const scrollView = useRef<ScrollView>(null);
  // Moves come faster than drawings, so each one reads what the last has left here.
  const live = useRef({positions, offset: 0, height: Infinity, startTop: 0, scrolled: 0}).current;
  // Absolute rows give the content no height of their own, so it is set here, with one and a half
  // rows to spare.
  const contentHeight = (children.length + 1.5) * HEIGHT;

  // `exchange` returns the same map when nothing changes, so React can skip the render. Passing
  // rows one by one shifts them: b in a b c d gives a c b d, then a c d b.
  function place(id: string, position: number) {
    live.positions = exchange(live.positions, id, position);
    setPositions(live.positions);
  }

  // Both counts of the scrolled distance restart together: `live.scrolled` for the arithmetic,
  // `scrolled` for the drawing.
  function lift(id: string) {
    const from = live.positions[id]!;
    Object.assign(live, {startTop: getPosition(from).y, scrolled: 0});
    scrolled.setValue(0);
    setLifted({id, from});
  }

  // With a start at `HEIGHT` and a finger 0.6 * `HEIGHT` lower, the top is at 1.6 * `HEIGHT`,
  // which rounds to position 2.
  function move(id: string, way: Point) {
    const top = live.startTop + live.scrolled + way.y;
    place(id, getOrder(top, children.length - 1));

    // Until the layout is measured, the height is `Infinity` and the list cannot scroll down.
    const step = scrollStepOf(top, {...live, contentHeight});
    if (step === 0) return;
    // `onScroll` leaves the offset alone during a drag, so it must be advanced here, or the next
    // move would repeat the step.
    live.offset += step;
    live.scrolled += step;
    scrolled.setValue(live.scrolled);
    scrollView.current?.scrollTo({y: live.offset, animated: false});
  }

  // Reports from `live`, since the `positions` of this render may lag behind the last move.
  function drop() {
    setLifted(undefined);
    onDragEnd(live.positions);
  }

  return (
    <ScrollView
      ref={scrollView}
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => void (lifted || (live.offset = nativeEvent.contentOffset.y))}
      onLayout={({nativeEvent}) => (live.height = nativeEvent.layout.height)}
      contentContainerStyle={{height: contentHeight}}>
      {children.map(child => {
        const {id, label} = child.props;
        // While one row is lifted, the handles of the others are off, so `lifted` and `live` serve
        // a single drag.
        const isLifted = lifted?.id === id;
        return (
          <Item key={id} position={isLifted ? lifted.from : positions[id]!} isLifted={isLifted} drag={drag}>
            {child}
            <Pan
              drag={finger}
              enabled={editing && (!lifted || isLifted)}
              minDist={0}
              onStart={() => lift(id)}
              onMove={way => move(id, way)}
              onEnd={drop}>
              <Animated.View
                accessible
                role="slider"
                aria-label={`Move ${label}`}
                aria-valuemin={1}
                aria-valuemax={children.length}
                aria-valuenow={positions[id]! + 1}
                accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
                onAccessibilityAction={({nativeEvent: {actionName}}) => {
                  // A step past either end finds no row to change with and leaves the map as it
                  // is.
                  place(id, positions[id]! + (actionName === 'increment' ? 1 : -1));
                  drop();
                }}
                style={styles.handle}>
                <ZolvaIcon icon="ChevronUp" size="large" />
                <View style={styles.raised}>
                  <ZolvaIcon icon="ChevronDown" size="large" />
                </View>
              </Animated.View>
            </Pan>
          </Item>
        );
      })}
    </ScrollView>
  );
}

type ItemProps = {position: number; isLifted: boolean; drag: Drag; children: ReactNode};

/**
 * On release the position changes from `from` to the new one while the finger's share fades, so
 * the row glides from where it was dropped.
 */
function Item({position, isLifted, drag, children}: ItemProps) {
  const transform = useTravel({place: getPosition(position), drag, grip: isLifted ? 'held' : undefined, motion: glide});
  return <Animated.View style={[styles.row, {zIndex: isLifted ? 100 : 1, transform}]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  row: {position: 'absolute', top: 0, left: 0, right: 0, height: HEIGHT},
  handle: {
    position: 'absolute',
    top: (HEIGHT - DRAG_AREA_SIZE) / 2,
    right: MARGIN - 5,
    width: DRAG_AREA_SIZE,
    height: DRAG_AREA_SIZE,
    alignItems: 'flex-end',
    justifyContent: 'center',
    opacity: 0.5,
  },
  raised: {marginTop: -10},
});
