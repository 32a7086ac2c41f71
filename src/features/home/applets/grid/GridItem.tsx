/*
 * Draws one applet at its place in the grid and makes it draggable after a long press. The grid
 * owns the drag value, the wobble and the roles; an item turns its role into a stacking order and
 * a grip, and adds up the transforms for travel and lift. Gestures and the press on the badge go
 * back to the grid through callbacks, so an item never changes the order itself.
 */
import {useEffect, useMemo, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {useNativeDriver} from '@/platform/animation';
import {Pan, type Point} from '../Pan';
import type {SortableAppletItem} from '../sortableApplets';
import {useLingering} from '../useLingering';
import {useTravel} from '../useTravel';
import type {ItemLayout} from './geometry';

export type Role = 'dragged' | 'sibling' | 'target' | 'resting';

type GridItemProps = {
  item: SortableAppletItem;
  layout: ItemLayout;
  role: Role;
  drag: Animated.ValueXY;
  wobble: Animated.AnimatedMultiplication<number>;
  /** Off while another item is under a finger. */
  isDraggable: boolean;
  badge?: 'remove' | 'order';
  onStart: () => void;
  onMove: (way: Point) => void;
  onEnd: (way?: Point) => void;
  onRemove: () => void;
};

/**
 * The finger must rest this many milliseconds before the pan takes over; until then a swipe can
 * still scroll the page.
 */
const LONG_PRESS = 500;
const BADGE_FADE = 250;

/**
 * The dragged item and its sibling lie above the target, which in turn slides over the resting
 * ones.
 */
const looks = {
  dragged: {zIndex: 10, grip: 'held'},
  sibling: {zIndex: 10, grip: 'towed'},
  target: {zIndex: 9, grip: undefined},
  resting: {zIndex: 1, grip: undefined},
} as const;

/**
 * With stiffness 100 and the default mass of 1, a damping of 20 would stop without overshoot. Both
 * 15 and the 10 used for the lift stay below that, so items swing slightly past their goal.
 * `isInteraction: false` keeps these springs from holding back work that waits for interactions to
 * finish.
 */
const spring = (value: Animated.Value, toValue: number, damping = 15) =>
  Animated.spring(value, {toValue, damping, stiffness: 100, isInteraction: false, useNativeDriver});

export function GridItem({item, layout, role, drag, wobble, isDraggable, badge, onRemove, ...handlers}: GridItemProps) {
  const {width, height, isVisible} = layout;
  const {zIndex, grip} = looks[role];
  const travel = useTravel({place: layout, drag, grip, motion: spring});
  const lift = useLift(role === 'dragged', wobble);

  return (
    <Pan
      {...handlers}
      testID={`applet-${item.id}`}
      drag={drag}
      enabled={isDraggable && !item.loading}
      activateAfterLongPress={LONG_PRESS}
      touchAction="manipulation">
      <Animated.View
        style={[
          styles.item,
          {width, height, zIndex, transform: [...travel, ...lift]},
          item.loading && styles.untouchable,
          // Still mounted, so that its widget can ask to be shown.
          !isVisible && styles.hidden,
        ]}>
        {item.view}
        <Badge isShown={badge === 'remove'} left={-10}>
          <ZolvaButton {...BADGE} icon="Subtract" aria-label={`Remove ${item.title}`} onPress={onRemove} />
        </Badge>
        <Badge isShown={badge === 'order'} left={-8}>
          <View aria-hidden style={styles.untouchable}>
            <ZolvaButton {...BADGE} icon="UpAndDownArrows" pressable={false} />
          </View>
        </Badge>
      </Animated.View>
    </Pan>
  );
}

/** A lifted item grows and holds still while the others wobble. */
function useLift(isLifted: boolean, wobble: GridItemProps['wobble']) {
  const [lift] = useState(() => new Animated.Value(0));
  useEffect(() => spring(lift, isLifted ? 1 : 0, 10).start(), [lift, isLifted]);

  return useMemo(() => {
    // The lift takes the wobble away by degrees: a wobble of 0.5 turns a resting item by 0.5
    // degrees, a half-lifted one by 0.25 and a fully lifted one not at all. Negative values turn
    // it the other way, since the interpolation extends past its range.
    const angle = Animated.multiply(wobble, Animated.subtract(1, lift));
    return [
      {scale: lift.interpolate({inputRange: [0, 1], outputRange: [1, 1.1]})},
      {rotate: angle.interpolate({inputRange: [0, 1], outputRange: ['0deg', '1deg']})},
    ];
  }, [lift, wobble]);
}

const BADGE = {type: 'circle', theme: 'secondary', compact: true, darkContext: true, maxWidth: false} as const;

function Badge({isShown, left, children}: {isShown: boolean; left: number; children: ReactNode}) {
  const opacity = useGlide(isShown ? 1 : 0, BADGE_FADE, {isNative: true});
  // Keeps the badge mounted for its fade. During that time it is already hidden from screen
  // readers and deaf to touches, so a fading remove button cannot be pressed.
  const isDrawn = useLingering(isShown, BADGE_FADE);
  if (!isDrawn) return null;
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.badge, {left, opacity}, !isShown && styles.untouchable]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  item: {position: 'absolute', top: 0, left: 0, borderRadius: 5},
  hidden: {display: 'none'},
  untouchable: {pointerEvents: 'none'},
  badge: {position: 'absolute', top: -8},
});
