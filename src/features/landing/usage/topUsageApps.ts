import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {lower, textOf, withoutBlanks, type LooseValue} from '@/core/format/values';
import {lookUp} from '@/design-tokens/lookUp';
import {hexPearl, hexRaven} from '@/design-tokens/palette';

type AppLook = [icon: string, barColor: string];

const TOP_USAGE_APPS: Record<string, AppLook> = {
  facebook: ['FacebookColoured', '#2653D8'],
  instagram: ['InstagramColoured', '#d82670'],
  socialx: ['SocialXColoured', '#292929'],
  whatsapp: ['WhatsappSquare', '#36D826'],
  snapchat: ['Snapchat', '#FFCB05'],
  https: ['Https', '#36D826'],
  apple: ['Apple', '#292929'],
  httpdownloading: ['HttPdownload', '#C926D8'],
  httpbrowsing: ['HttpBrowser', '#27D8A9'],
  youtubevideo: ['YoutubeColoured', '#ff0905'],
  youtubebrowsing: ['YoutubeColoured', '#ff0905'],
  streaming: ['StreamingT', '#23A1C2'],
  linkedin: ['Linkedin', '#FFCB05'],
  twitter: ['TwitterColoured', '#000'],
  tribeo: ['Tribeo', '#FFCB05'],
  socivo: ['Orvane', '#FFCB05'],
  tiktok: ['Tiktok', '#FFCB05'],
  amazonprime: ['AmazonePrimeColoured', '#FFCB05'],
  disneyplus: ['DisneyPlusColoured', '#FFCB05'],
  dstvnow: ['DstvNowColoured', '#FFCB05'],
  messenger: ['MessengerColoured', '#FFCB05'],
  netflix: ['NetflixColoured', '#FFCB05'],
  pluto: ['PlutoColoured', '#FFCB05'],
  showmax: ['ShowmaxColoured', '#FFCB05'],
  viu: ['ViuColoured', '#FFCB05'],
  pinterest: ['Pinterest', '#FFCB05'],
  google: ['GoogleDark', '#ff1605'],
  other: ['OtherT', '#2653D8'],
  general: ['GeneralDark', '#FFCB05'],
  dstv: ['DSTV', '#1a8dc6'],
  games: ['GamesT', '#6522c2'],
  msteams: ['MsTeams', '#6264A7'],
  ssl: ['SSL', '#c22121'],
};

const IN_DARK_MODE: Record<string, AppLook> = {...TOP_USAGE_APPS, apple: ['AppleDark', '#ECECEC']};
const UNKNOWN_APP: AppLook = ['GeneralDark', '#FFCB05'];

export function lookOfApp(appName: LooseValue, isDarkMode: boolean) {
  const key = withoutBlanks(lower(appName));
  const known = lookUp(isDarkMode ? IN_DARK_MODE : TOP_USAGE_APPS, key);
  const [icon, barColor] = known ?? UNKNOWN_APP;
  const isBlack = key === 'streaming' || (isDarkMode ? key === 'apple' || !known : ['google', 'socivo'].includes(key));
  return {icon, barColor, tint: isBlack ? hexRaven : hexPearl};
}

/** An app's name, or a number as people read it. Short codes and foreign numbers stay as they came. */
export function titleOf(appName: LooseValue) {
  const number = textOf(formatPhoneNumberWithSpacing(appName));
  return /^0\d{2} \d{3} \d{4}$/.test(number) ? number : textOf(appName);
}
