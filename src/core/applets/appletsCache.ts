import {isRecord} from '@/core/helpers/json';
import {log} from '@/core/log';
import {appStorage} from '@/core/storage/appStorage';
import {appletsCacheArray, STORAGE_KEY} from '@/core/storage/keys';
import {useDashboardApplets} from './useDashboardApplets';

/** Forgets the last answer of every dashboard widget. Never fails. */
export async function removeAppletsCache() {
  await Promise.all(appletsCacheArray.map(key => appStorage({key, type: 'removeItem'})));
}

/** For when another number or person takes over, who must see neither the former's balances nor gift count. */
export function forgetAppletData() {
  useDashboardApplets.getState().clearGiftdetails();
  return removeAppletsCache();
}

/** The last answers of the widgets that have one, by cache key. */
export async function getCachedApplets(): Promise<Record<string, unknown>> {
  const entries = await Promise.all(
    appletsCacheArray.map(async key => [key, await appStorage({key, type: 'getItem'})] as const),
  );
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}

type CacheAccess = {appletKey: string; data?: unknown; type: 'getItem' | 'setItem'};

/** Reads or writes one applet's entry in the record that all applets share. Never fails. */
export async function appletsCache({appletKey, data, type}: CacheAccess): Promise<unknown> {
  const key = STORAGE_KEY.APPLETS_CACHE_DATA;
  const stored = await appStorage({key, type: 'getItem'});
  const entries = isRecord(stored) ? stored : {};

  if (type === 'getItem') return entries[appletKey] || null;
  if (data === undefined) return log.warn('Error with applets cache:', new Error('Data is required for setItem'));
  await appStorage({key, type, value: {...entries, [appletKey]: data}});
  return log.info(`Applet ${appletKey} data has been stored successfully.`);
}
