import {log} from '@/core/log';
import {openLink} from '@/platform/links';

/** Hands a link to the dialler, the mail program or the browser. */
export async function openOutside(url: string) {
  if (!(await openLink(url))) log.warn('Error opening link:', url);
}
