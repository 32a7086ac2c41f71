import {baseRoles} from './baseRoles';
import {brightRoles} from './brightRoles';
import type {DesignToken} from './forms';
import {primitives} from './primitives';
import {twilightRoles} from './twilightRoles';

export type {DesignToken, DimensionToken, EffectToken} from './forms';

const table = {...primitives, ...baseRoles, ...brightRoles, ...twilightRoles} satisfies Record<string, DesignToken>;

/** Every design token by its full name. A gradient text is no colour: take its stops with `extractRGBAColors`. */
export const zolvaTokens: Readonly<typeof table> = table;
