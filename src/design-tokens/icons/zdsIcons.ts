import {lookUp} from '../lookUp';
import {createIcons, type Icon, type IconProps} from './createIcon';
import {zdsDrawings} from './zdsDrawings';

export type {Icon, IconProps};
export type ZdsIconName = keyof typeof zdsDrawings;

export const zdsIcons = createIcons(zdsDrawings);

/** The icon of this name in any capitalisation, or nothing. */
export const findZdsIcon = (name: unknown) =>
  typeof name === 'string' ? lookUp(zdsIcons, name.toLowerCase()) : undefined;
