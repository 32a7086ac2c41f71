import {imageAssets, type ImageKey} from '@/design-tokens/images';

const pictures = new Map<unknown, ImageKey>([
  ['airtime', 'phoneIcon'],
  ['voice', 'microphoneIcon'],
  ['sms', 'smsIcon'],
]);

/** The picture of a bearer; any but airtime, voice and SMS is drawn as data. */
export function getIconByBearerType({bearerName, isDarkMode}: {bearerName?: string | null; isDarkMode?: boolean}) {
  return imageAssets[pictures.get(bearerName?.toLowerCase()) ?? (isDarkMode ? 'dataIconDark' : 'dataIconLight')];
}
