import type {SaveDownload} from './types';

const KEEP_FOR_DOWNLOAD_MS = 60000;

export const saveDownload: SaveDownload = async ({name, base64, mimeType}) => {
  const bytes = Uint8Array.from(atob(base64), character => character.charCodeAt(0));
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([bytes], {type: mimeType}));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEEP_FOR_DOWNLOAD_MS);
};
