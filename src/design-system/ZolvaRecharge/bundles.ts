import {lower} from '@/core/format/values';
import {arrayOf} from '@/core/helpers/json';
import {lookUp} from '@/design-tokens/lookUp';

/** What the slider reads of a catalogue bundle. */
export type SliderBundle = {
  id?: string | number;
  value?: string | number;
  /** The unit of `value`. */
  type?: string;
  /** The price as it is shown. */
  displayName1?: string;
  text?: string;
  bundleType?: string;
  bundleIcon?: string;
  bundleOrigin?: string;
  catalogueType?: string;
  comboSize?: readonly {value?: string | number; uom?: string}[];
  socialIcons?: readonly string[];
  serviceFee?: string;
  primary?: boolean;
};

const STANDARD_ORIGINS = ['static', 'advance', 'roaming'];
const PLAIN_ORIGINS = [...STANDARD_ORIGINS, 'tribeo'];

/** Personal offers stand out in the strip. */
export const isPrimary = ({bundleOrigin, primary = false}: SliderBundle) =>
  primary || !PLAIN_ORIGINS.includes(lower(bundleOrigin));

export const hasRibbon = ({bundleType, bundleIcon, bundleOrigin}: SliderBundle) =>
  (!!bundleType || ['tribeo', 'fitmine'].includes(lower(bundleIcon))) &&
  !STANDARD_ORIGINS.includes(lower(bundleOrigin));

const socialIcons = {
  facebook: 'FacebookColoured',
  instagram: 'InstagramColoured',
  socialx: 'SocialXColoured',
  whatsapp: 'WhatsappSquare',
  youtube: 'YoutubeColoured',
  linkedin: 'Linkedin',
  twitter: 'TwitterColoured',
  tribeo: 'Tribeo',
  socivo: 'Orvane',
  tiktok: 'Tiktok',
  'amazon prime': 'AmazonePrimeColoured',
  'disney+': 'DisneyPlusColoured',
  'dstv now': 'DstvNowColoured',
  messenger: 'MessengerColoured',
  netflix: 'NetflixColoured',
  pluto: 'PlutoColoured',
  showmax: 'ShowmaxColoured',
  viu: 'ViuColoured',
  pinterest: 'Pinterest',
} as const;

export const socialIconsOf = ({socialIcons: names}: SliderBundle) =>
  arrayOf(names).flatMap(name => lookUp(socialIcons, lower(name)) ?? []);

/** More than the id, which many lists count from 1. */
export const bundleKeyOf = ({id, value, type, displayName1, text}: SliderBundle) =>
  `${id} ${value}${type} ${displayName1} ${text}`;

export const isLifestyle = ({catalogueType}: SliderBundle) => lower(catalogueType) === 'lifestyle';

/** The rows that any bundle of a list needs. All get room for them, or the strip would jump under the finger. */
export const neededRowsOf = (bundles: readonly SliderBundle[]) => ({
  services: bundles.some(isLifestyle),
  fee: bundles.some(bundle => bundle.serviceFee),
});
