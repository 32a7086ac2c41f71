import {remoteValue} from '@/core/config/appConfig';
import {log} from '@/core/log';
import {openLink} from '@/platform/links';

type InsurerPage = 'INSURANCE_DEVICE_COVER_URL' | 'INSURANCE_CLAIMS_URL' | 'INSURANCE_CALL_ME_BACK_URL';

/** Opens one of the insurer's pages outside the app. */
export async function openInsurerPage(page: InsurerPage) {
  const url = remoteValue(page);
  const isOpened = url && (await openLink(url));
  if (!isOpened) log.error('Error opening URL:', page);
}
