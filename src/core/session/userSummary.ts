import {create} from 'zustand';
import {textOf} from '@/core/format/values';
import {isRecord, parseJson} from '@/core/helpers/json';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import type {StoredUserSummary} from './userData';

// The key is also that of the full user record, which lives in the asynchronous store.

/** The last user of this phone; nothing when there is none to greet. */
export function readUserSummary(): StoredUserSummary | undefined {
  const stored = parseJson(storage.getString(STORAGE_KEY.USER_DATA));
  return isRecord(stored) && typeof stored.authId === 'string' && stored.authId
    ? (stored as StoredUserSummary)
    : undefined;
}

const useWrites = create(() => 0);

export function storeUserSummary(summary: StoredUserSummary) {
  storage.set(STORAGE_KEY.USER_DATA, JSON.stringify(summary));
  useWrites.setState(count => count + 1);
}

/** The picture of the summary, followed as that is stored anew. */
export const useRememberedAvatar = () => useWrites(() => textOf(readUserSummary()?.avatar));

export const removeUserSummary = () => storage.remove(STORAGE_KEY.USER_DATA);
