/*
 * Holds the order of the applets and runs the editing: a long press lifts an item, moves update
 * the aim, and a drop applies it. The geometry functions turn the finger's way into an aim and the
 * aim into a new list; this component keeps the state between them and gives each item its role,
 * place and badge. Order lives in `list`, while the flags come from a shared store and are laid
 * over the items at each render. Drops and removals are written to storage at once.
 */
import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useSessionRemovedApplets} from '@/core/applets/useSessionRemovedApplets';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useBackKey} from '@/platform/backKey';
import {storeRemoved, updateOrder} from '../arrangement';
import type {Point} from '../Pan';
import {changeFlags} from '../sessionFlags';
import type {SortableAppletItem} from '../sortableApplets';
import {afterDrop, aimOf, isVisible, ITEM_MARGIN, layOut, NO_AIM, NONE, type Aim} from './geometry';
import {GridItem, type Role} from './GridItem';
import {useAppletsHomeEditState} from './useAppletsHomeEditState';
import {useWobble} from './useWobble';

/** The applets' flags. An emptied map, as a change of profile leaves it, changes nothing. */
function useFlags() {
  const published = useSessionRemovedApplets(state => state.sessionRemovedApplets);
  const [flags, setFlags] = useState(published);
  // Setting state while rendering makes React render again straight away. It ends there, because
  // `flags` then equals `published`.
  if (published !== flags && Object.keys(published).length > 0) setFlags(published);
  return flags;
}

/**
 * Compares by content, so that a finger moving within the same aim does not render the whole grid
 * anew.
 */
const isSameAim = (one: Aim, other: Aim) =>
  one.targetIndex === other.targetIndex && one.siblingIndex === other.siblingIndex;

/** Applets in two columns. A long press lifts one to be moved, and offers to remove the others. */
export function SortableGrid({applets}: {applets: SortableAppletItem[]}) {
  const flags = useFlags();
  // The prop only seeds the list; from then on drops alone change it.
  const [list, setList] = useState(applets);
  // Flags win over the item's own fields of the same name. `list` itself stays without them, so a
  // drop must start from `list`'s order but may carry flags along.
  const items = list.map(item => ({...item, ...flags[item.id]}));
  const [width, setWidth] = useState(() => useAppDimensions.getState().appDimensions.bodyWidthFixed);
  const [drag] = useState(() => new Animated.ValueXY());
  const [draggedIndex, setDraggedIndex] = useState(NONE);
  const [aim, setAim] = useState(NO_AIM);
  // Counts up and is not reset, so the order badge appears on the first drag after mounting and on
  // no later one.
  const [drags, setDrags] = useState(0);
  const {isApletsHomeEditState, setAppletsHomeEditState} = useAppletsHomeEditState();
  // From the first drag until edit mode ends.
  const panActive = isApletsHomeEditState && drags > 0;
  const showOrderIcon = drags === 1;
  const isFocused = useIsFocused();
  const wobble = useWobble(panActive && isFocused);
  const {layouts, height} = layOut(items, width);

  useBackKey(() => {
    setAppletsHomeEditState(false);
    return true;
  }, panActive && isFocused);

  function lift(index: number) {
    setDraggedIndex(index);
    setDrags(count => count + 1);
    setAppletsHomeEditState(true);
  }

  function move(index: number, way: Point) {
    const next = aimOf(layouts, index, way);
    if (!isSameAim(aim, next)) setAim(next);
  }

  function drop(index: number, way?: Point) {
    // Worked out afresh from the final way, as the `aim` in state may be that of an earlier move.
    // Without a way the touch was cancelled and nothing moves, but the two resets below must still
    // happen.
    const moved = way && afterDrop(items, index, aimOf(layouts, index, way));
    setDraggedIndex(NONE);
    setAim(NO_AIM);
    if (!moved) return;
    setList(moved);
    // The list includes hidden items, so they keep a position among the visible ones.
    void updateOrder(moved);
  }

  // Guarded: the next applet moves under the finger, and the second half of a double tap must not remove it.
  const remove = useGuardedAction((id: string) => {
    // The last visible applet cannot be removed: an empty grid would leave nothing to long-press.
    if (items.filter(isVisible).length < 2) return;
    // Storing replaces the whole map, so applets removed earlier are named again. The one being
    // removed still counts as selected here and is therefore added by its id.
    storeRemoved(items.filter(item => item.id === id || !item.selected).map(item => item.id));
    changeFlags(id, {selected: false});
  });

  function roleOf(index: number): Role {
    if (draggedIndex === NONE) return 'resting';
    if (index === draggedIndex) return 'dragged';
    if (index === aim.siblingIndex) return 'sibling';
    return index === aim.targetIndex ? 'target' : 'resting';
  }

  function badgeOf(role: Role) {
    if (role === 'dragged') return showOrderIcon ? 'order' : undefined;
    // Goes with the guard in `remove`: the last visible applet is not offered for removal.
    return panActive && items.filter(isVisible).length > 1 ? 'remove' : undefined;
  }

  return (
    <View style={styles.grid} onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setWidth(layout.width)}>
      <View style={{height}}>
        {items.map((item, index) => {
          const role = roleOf(index);
          const own = layouts[index]!;
          // The target shows what a drop would do: it slides to where the dragged item came from.
          const {x, y} = (role === 'target' && layouts[draggedIndex]) || own;
          // A full-width target takes over only the row of the dragged item. If that item came
          // from the right column, its x would push the target out of the grid.
          return (
            <GridItem
              key={item.id}
              item={item}
              layout={{...own, x: own.fullWidth ? own.x : x, y}}
              role={role}
              drag={drag}
              wobble={wobble}
              isDraggable={draggedIndex === NONE || role === 'dragged'}
              badge={own.isVisible ? badgeOf(role) : undefined}
              onStart={() => lift(index)}
              onMove={way => move(index, way)}
              onEnd={way => drop(index, way)}
              onRemove={() => void remove(item.id)}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({grid: {padding: ITEM_MARGIN, marginBottom: 160}});
