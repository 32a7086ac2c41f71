import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {launchCameraAsync, launchImageLibraryAsync, type ImagePickerOptions} from 'expo-image-picker';
import {permissions} from '../permissions';
import type {PickedPicture, PictureSource} from './types';

export {appendPicture} from './appendPicture';
export type {PickedPicture, PictureSource};

type Size = {width: number; height: number};

/** Only the phone lets the user crop, and it sets neither size nor format: what is still too much goes from both sides. */
async function fit(uri: string, size: Size): Promise<PickedPicture> {
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const scale = Math.min(original.width / size.width, original.height / size.height);
  const [width, height] = [Math.floor(size.width * scale), Math.floor(size.height * scale)];
  const middle = {
    originX: Math.floor((original.width - width) / 2),
    originY: Math.floor((original.height - height) / 2),
  };
  const fitted = await ImageManipulator.manipulate(uri)
    .crop({...middle, width, height})
    .resize(size)
    .renderAsync();
  return {path: (await fitted.saveAsync({format: SaveFormat.JPEG, compress: 0.9})).uri, mime: 'image/jpeg'};
}

/** A photo from the camera or the gallery as a JPEG of exactly this size. Fails when the file is no picture. */
export async function pickPicture(source: PictureSource, size: Size): Promise<PickedPicture | 'cancelled' | 'refused'> {
  if (source === 'camera' && (await permissions.ask('camera')) !== 'granted') return 'refused';
  const options: ImagePickerOptions = {
    mediaTypes: 'images',
    allowsEditing: true,
    shape: 'oval',
    aspect: [size.width, size.height],
  };
  try {
    const picked = (await (source === 'camera' ? launchCameraAsync : launchImageLibraryAsync)(options)).assets?.[0];
    return picked ? await fit(picked.uri, size) : 'cancelled';
  } catch (error) {
    // Older versions of Android have the picker ask for the storage by itself.
    if (/PERMISSION/.test(String((error as {code?: unknown} | null)?.code))) return 'refused';
    throw error;
  }
}
