import {ZolvaConst} from '@/design-tokens/enumerations';
import type {Point} from '../Pan';

/** The place of each row from the top, by its id. */
export type Positions = Record<string, number>;

export const MARGIN = ZolvaConst.baseContainerSpacing;
export const HEIGHT = 170 + MARGIN;
export const DRAG_AREA_SIZE = 50;

export const getPosition = (position: number): Point => ({x: 0, y: position * HEIGHT});

/** The position that is nearest to a row's top. */
export const getOrder = (top: number, max: number) => Math.min(Math.max(Math.round(top / HEIGHT), 0), max);

/** A row takes a position, and the row that held it takes the other's. Gives the same map when nothing changes. */
export function exchange(positions: Positions, id: string, position: number): Positions {
  const holder = Object.keys(positions).find(other => positions[other] === position);
  return holder && holder !== id ? {...positions, [holder]: positions[id]!, [id]: position} : positions;
}

/** How far the list scrolls to follow a row that was dragged over its upper or lower edge. */
export function scrollStepOf(top: number, view: {offset: number; height: number; contentHeight: number}) {
  if (top < view.offset) return Math.max(top, 0) - view.offset;
  const bottom = Math.min(top + HEIGHT, view.contentHeight);
  return Math.max(bottom - view.offset - view.height, 0);
}
