import {keys} from './keys';
import {queryClient} from './queryClient';

/** Renews the in-app notifications on every screen, so that none asks for what has just been paid or claimed. */
export const reloadNotifications = () => void queryClient.invalidateQueries({queryKey: keys.notifications()});
