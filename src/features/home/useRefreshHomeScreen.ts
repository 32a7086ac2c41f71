import {create} from 'zustand';

const REDRAW_TIME = 500;

let ending: ReturnType<typeof setTimeout> | undefined;

/** `setRefresh(true)` puts the loader over the home screen, which then starts afresh. The flag falls by itself. */
export const useRefreshHomeScreen = create<{isRefresh: boolean; setRefresh: (isRefresh: boolean) => void}>(set => ({
  isRefresh: false,
  setRefresh(isRefresh) {
    clearTimeout(ending);
    if (isRefresh) ending = setTimeout(() => set({isRefresh: false}), REDRAW_TIME);
    set({isRefresh});
  },
}));
