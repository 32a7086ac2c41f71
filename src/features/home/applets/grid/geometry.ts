import type {AppletFlags} from '@/core/applets/useSessionRemovedApplets';
import {ZolvaConst} from '@/design-tokens/enumerations';
import type {Point} from '../Pan';

type Rectangle = Point & {width: number; height: number};
export type ItemLayout = Rectangle & {fullWidth: boolean; isVisible: boolean};

/** What a drop would do now. Each member is a position in the list, or `NONE`. */
export type Aim = {targetIndex: number; draggedIntoEmptySpaceIndex: number; siblingIndex: number};

export const NONE = -1;
export const NO_AIM: Aim = {targetIndex: NONE, draggedIntoEmptySpaceIndex: NONE, siblingIndex: NONE};

export const ITEM_MARGIN = 8;
const GAP = 2 * ITEM_MARGIN;
/** Negative: rectangles must share more than this on each axis before they count as overlapping. */
const overlapTolerance = -32;
const EMPTY_SPACE_DISTANCE = ZolvaConst.appletDefaultHeight;
const SIBLING_DISTANCE = EMPTY_SPACE_DISTANCE / 2;

export const isVisible = ({show, selected, showOnInit}: AppletFlags) => Boolean(show && selected && showOnInit);

/** The width of an applet in a grid of this width. */
export const itemWidthOf = (fullWidth: boolean, gridWidth: number) =>
  fullWidth ? gridWidth - 2 * GAP : (gridWidth - 3 * GAP) / 2;

/** Wraps the visible items into two columns. A hidden one gets the place that it would take, without taking it. */
export function layOut(items: readonly (AppletFlags & {fullWidth: boolean; height: number})[], gridWidth: number) {
  let rowTop = 0;
  let bottom = 0;
  let hasRoomBeside = false;

  const layouts = items.map((item): ItemLayout => {
    const {fullWidth, height} = item;
    const isBeside = hasRoomBeside && !fullWidth;
    const top = isBeside ? rowTop : bottom;
    if (isVisible(item)) {
      rowTop = top;
      bottom = Math.max(bottom, top + height + GAP);
      hasRoomBeside = !fullWidth && !isBeside;
    }
    const place = {x: isBeside ? gridWidth / 2 : ITEM_MARGIN, y: top + ITEM_MARGIN};
    return {...place, width: itemWidthOf(fullWidth, gridWidth), height, fullWidth, isVisible: isVisible(item)};
  });
  return {layouts, height: bottom};
}

const overlaps = (one: Rectangle, other: Rectangle) =>
  one.x < other.x + other.width + overlapTolerance &&
  one.x + one.width > other.x - overlapTolerance &&
  one.y < other.y + other.height + overlapTolerance &&
  one.y + one.height > other.y - overlapTolerance;

const centreDistance = (one: Rectangle, other: Rectangle) =>
  Math.hypot(one.x - other.x + (one.width - other.width) / 2, one.y - other.y + (one.height - other.height) / 2);

/** The position of the first of the visible layouts in this order; of equals, the earlier. */
function positionOfFirst(
  layouts: readonly ItemLayout[],
  among: readonly ItemLayout[],
  compare: (one: ItemLayout, other: ItemLayout) => number,
) {
  const [first] = among.filter(layout => layout.isVisible).sort(compare);
  return first ? layouts.indexOf(first) : NONE;
}

/** Of the items under the dragged rectangle, the one whose centre is nearest. */
export const findTargetIndex = (layouts: readonly ItemLayout[], dragged: Rectangle) =>
  positionOfFirst(
    layouts,
    layouts.filter(layout => overlaps(dragged, layout)),
    (one, other) => centreDistance(dragged, one) - centreDistance(dragged, other),
  );

/** The nearest item of the nearest row. */
const findClosestItemWithXPreferenceAndIndex = (layouts: readonly ItemLayout[], {x, y}: Point) =>
  positionOfFirst(
    layouts,
    layouts,
    (one, other) => Math.abs(y - one.y) - Math.abs(y - other.y) || Math.abs(x - one.x) - Math.abs(x - other.x),
  );

/** The first full-width item between two positions. */
const findNextValidSibling = (layouts: readonly ItemLayout[], first: number, last: number) =>
  layouts.findIndex(
    (layout, position) => position >= first && position <= last && layout.isVisible && layout.fullWidth,
  );

/** Where the item at `from` is headed after the finger has gone this `way`. */
export function aimOf(layouts: readonly ItemLayout[], from: number, way: Point): Aim {
  const draggedItem = layouts[from];
  if (!draggedItem) return NO_AIM;
  const dragged = {...draggedItem, x: draggedItem.x + way.x, y: draggedItem.y + way.y};
  const targetIndex = findTargetIndex(layouts, dragged);

  if (targetIndex === NONE && Math.abs(way.y) > EMPTY_SPACE_DISTANCE) {
    const nearest = findClosestItemWithXPreferenceAndIndex(layouts, dragged);
    return {...NO_AIM, draggedIntoEmptySpaceIndex: findNextValidSibling(layouts, nearest, from)};
  }

  const adjacentDraggedActive =
    Math.abs(way.y) > SIBLING_DISTANCE && !draggedItem.fullWidth && layouts[targetIndex]?.fullWidth;
  const siblingIndex = adjacentDraggedActive
    ? layouts.findIndex(layout => layout !== draggedItem && layout.isVisible && layout.y === draggedItem.y)
    : NONE;
  return {...NO_AIM, targetIndex, siblingIndex};
}

/** Each slot takes the item of the slot after it, and the last one that of the first. */
const rotate = <Item>(items: readonly Item[], slots: number[]) =>
  items.map((item, position) =>
    slots.includes(position) ? items[slots[(slots.indexOf(position) + 1) % slots.length]!]! : item,
  );

export const updateItems = <Item>(items: readonly Item[], from: number, to: number) => rotate(items, [from, to]);

/** A pair changes places with a full-width item, and keeps its left and right. */
export function updateItemsSibling<Item>(items: readonly Item[], from: number, sibling: number, to: number) {
  const [left, right] = [Math.min(from, sibling), Math.max(from, sibling)];
  return rotate(items, from > to ? [to, left, right] : [to, right, left]);
}

/** The list after a drop; nothing when the drop changes nothing. */
export function afterDrop<Item>(items: readonly Item[], from: number, aim: Aim) {
  const to = aim.targetIndex === NONE ? aim.draggedIntoEmptySpaceIndex : aim.targetIndex;
  if (to === NONE || to === from) return undefined;
  const hasSibling = aim.siblingIndex !== NONE;
  return hasSibling ? updateItemsSibling(items, from, aim.siblingIndex, to) : updateItems(items, from, to);
}
