import type {ContentIcon} from '@/design-tokens/enumerations';
import type {ZolvaIconName} from '@/design-tokens/icons/zolvaIcons';
import {
  hexBlue,
  hexBlueDark,
  hexCrimson,
  hexCrimsonDark,
  hexPearl,
  hexRaven,
  hexSunshine,
} from '@/design-tokens/palette';

type Look = {iconName: ZolvaIconName; light: string; dark: string};

const ink = {light: hexRaven, dark: hexPearl};
const unknownLook: Look = {iconName: 'Info', light: hexBlue, dark: hexBlue};

const looks = new Map<unknown, Look>([
  ['success', {iconName: 'Tick', ...ink}],
  ['info', {iconName: 'Info', light: hexBlue, dark: hexBlueDark}],
  ['error', {iconName: 'Fault', light: hexCrimson, dark: hexCrimsonDark}],
  ['question', {iconName: 'Help', ...ink}],
  ['Union', {iconName: 'Union', ...ink}],
  ['Rating', {iconName: 'StarRating', ...ink}],
  ['VoucherSuccess', {iconName: 'Tick', light: hexSunshine, dark: hexSunshine}],
] satisfies [ContentIcon, Look][]);

const contentIconsByName = new Map<unknown, ContentIcon>([
  ['TickLarge', 'success'],
  ['Fault', 'error'],
  ['Help', 'question'],
  ['Union', 'Union'],
  ['Rating', 'Rating'],
  ['VoucherSuccess', 'VoucherSuccess'],
]);

/** The icon and colour that head a result sheet or an alert. */
export function getIconByContentIcon({contentIcon, isDarkMode}: {contentIcon?: string | null; isDarkMode?: boolean}) {
  const {iconName, light, dark} = looks.get(contentIcon) ?? unknownLook;
  return {iconName, iconColor: isDarkMode ? dark : light};
}

export const getContentIconFromString = (iconName?: string | null): ContentIcon =>
  contentIconsByName.get(iconName) ?? 'info';
