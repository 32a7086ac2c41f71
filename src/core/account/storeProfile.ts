import type {UserProfile} from '@/core/api/records/user';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import type {UserData} from '@/core/session/userData';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {updateAppStore, useAppStore} from '@/core/stores/useAppStore';

/** Copies what the service has accepted into the user's record on the phone, and into the profile that is on show. */
export async function storeProfile(changes: Pick<UserData, 'displayName' | 'avatar' | 'profileCompletion'>) {
  const {userData} = useAppStore.getState().appStoreZust;
  const value = {...userData, ...changes};
  queryClient.setQueryData<UserProfile>(
    keys.userProfile(userData?.sub ?? ''),
    profile => profile && {...profile, ...changes},
  );
  await appStorage({key: STORAGE_KEY.USER_DATA, type: 'setItem', value});
  await updateAppStore();
}
