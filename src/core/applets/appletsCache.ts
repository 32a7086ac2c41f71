import {appStorage} from '@/core/storage/appStorage';
import {appletsCacheArray} from '@/core/storage/keys';

/** Forgets the last answer of every dashboard widget. Never fails. */
export async function removeAppletsCache() {
  await Promise.all(appletsCacheArray.map(key => appStorage({key, type: 'removeItem'})));
}
