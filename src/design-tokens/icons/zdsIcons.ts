import {lookUp} from '../lookUp';
import {createIcons, type Icon} from './createIcon';
import {zdsDrawings} from './zdsDrawings';

export type {Icon};

export const zdsIcons = createIcons(zdsDrawings);

/** The icon of this name in any capitalisation, or nothing. */
export const findZdsIcon = (name: unknown) =>
  typeof name === 'string' ? lookUp(zdsIcons, name.toLowerCase()) : undefined;

/** The first of these names that draws something. Services also name icons that the app does not have. */
export const zdsIconAmong = (...names: (string | undefined)[]) => names.find(findZdsIcon) ?? 'Offer';
