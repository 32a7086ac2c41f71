/*
 * Turns the drawings into components and finds them by exact name, with one icon, `Orvane`,
 * choosing between two drawings by its width.
 */
import {lookUp} from '../lookUp';
import {createIcon, createIcons, type Icon, type IconProps} from './createIcon';
import {logoWithName} from './logo';
import {zolvaDrawings} from './zolvaDrawings';

export type {Icon};
export type ZolvaIconName = keyof typeof zolvaDrawings;

const NARROWEST_READABLE_NAME = 64;

const icons = createIcons(zolvaDrawings);
const LogoWithName = createIcon(logoWithName);

function Orvane(props: IconProps) {
  // A missing width counts as 0 and gives the plain mark, in line with the default size of 16 in
  // `createIcon`.
  return (props.width ?? 0) < NARROWEST_READABLE_NAME ? <icons.Orvane {...props} /> : <LogoWithName {...props} />;
}

/**
 * `Orvane` must follow the spread to replace the plain icon of that name.
 */
export const zolvaIcons: Readonly<Record<ZolvaIconName, Icon>> = {...icons, Orvane};

/** The icon of exactly this name, letter case included, or nothing. */
export const findZolvaIcon = (name: unknown) => lookUp(zolvaIcons, name);
