import {options} from './options';
import {semantic} from './semantic';

/** The packaged components' own tokens: primitives under `options`, roles under `semantic`. */
export const zdsTokens = {options, semantic} as const;
