import type {UserData} from '@/core/session/userData';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {updateAppStore, useAppStore} from '@/core/stores/useAppStore';

/** Copies what the service has accepted into the user's record on the phone. */
export async function storeProfile(changes: Pick<UserData, 'displayName' | 'avatar' | 'profileCompletion'>) {
  const value = {...useAppStore.getState().appStoreZust.userData, ...changes};
  await appStorage({key: STORAGE_KEY.USER_DATA, type: 'setItem', value});
  await updateAppStore();
}
