import {coral, sun, teal, white} from './colors';
import {type Look, skins} from './people';

/** The same few people appear throughout the app. */
export const cast = {
  naledi: {skin: skins.brown, top: sun, hair: 'afro'},
  sipho: {skin: skins.deep, top: teal, hair: 'short', beard: true},
  priya: {skin: skins.tan, top: coral, hair: 'long'},
  zanele: {skin: skins.deep, top: white, hair: 'bun'},
} satisfies Record<string, Look>;
