import BlobUtil from 'react-native-blob-util';
import {device} from '../device';
import type {SaveDownload} from './types';

export const saveDownload: SaveDownload = async ({name, base64, mimeType}) => {
  const {fs, MediaCollection} = BlobUtil;
  if (device.readFacts().apiLevel < 29) {
    await fs.writeFile(`${fs.dirs.LegacyDownloadDir || fs.dirs.DocumentDir}/${name}`, base64, 'base64');
    return;
  }

  // From Android 10 on, the way into the Downloads folder is through the media store.
  const draft = `${fs.dirs.CacheDir}/${name}`;
  await fs.writeFile(draft, base64, 'base64');
  try {
    await MediaCollection.copyToMediaStore({name, parentFolder: '', mimeType}, 'Download', draft);
  } finally {
    await fs.unlink(draft);
  }
};
