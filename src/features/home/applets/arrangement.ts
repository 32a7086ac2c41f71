import {isRecord} from '@/core/helpers/json';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';

/** How the user has arranged the applets: positions by id, and the removed ids as keys. */
export type Arrangement = {appletsOrder: Record<string, unknown>; appletsRemoved: Record<string, unknown>};

async function readMap(key: string) {
  const stored = await appStorage({key, type: 'getItem'});
  return isRecord(stored) ? stored : {};
}

/** A map that is absent or damaged reads as empty. */
export const getAppletsStorageData = async (): Promise<Arrangement> => ({
  appletsOrder: await readMap(STORAGE_KEY.APPLETS_ORDER),
  appletsRemoved: await readMap(STORAGE_KEY.APPLETS_USER_REMOVED),
});

export function storedPositionOf(id: string, {appletsOrder}: Arrangement) {
  const position = appletsOrder[id];
  return typeof position === 'number' ? position : undefined;
}

/** Stores each applet's position in the list. Applets that are not in it keep theirs. */
export async function updateOrder(list: readonly {id: string}[]) {
  const key = STORAGE_KEY.APPLETS_ORDER;
  const positions = Object.fromEntries(list.map(({id}, position) => [id, position]));
  await appStorage({key, type: 'setItem', value: {...(await readMap(key)), ...positions}});
}

export function storeRemoved(ids: readonly string[]) {
  const value = Object.fromEntries(ids.map(id => [id, false]));
  void appStorage({key: STORAGE_KEY.APPLETS_USER_REMOVED, type: 'setItem', value});
}
