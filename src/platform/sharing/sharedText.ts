import type {ShareContent} from './types';

/** Android's sheet takes one text, so the address goes into the message, once. */
export const sharedText = ({message, url}: ShareContent) =>
  !url || message.includes(url) ? message : `${message} ${url}`;
