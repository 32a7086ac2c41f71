import {create} from 'zustand';
import {removeAppletsCache} from './appletsCache';
import {useSessionRemovedApplets} from './useSessionRemovedApplets';

const SETTLING_TIME = 50;

/** True while the applets are being handed to another profile. */
export const useAppletsReset = create<{resetApplets: boolean; setAppletsReset: (resetApplets: boolean) => void}>(
  set => ({resetApplets: false, setAppletsReset: resetApplets => set({resetApplets})}),
);

/** Drops the applets' caches and flags for a profile that takes over in `delay` milliseconds. */
export async function startAppletsAfresh(delay = 0) {
  const {setAppletsReset} = useAppletsReset.getState();
  await removeAppletsCache();
  setAppletsReset(true);
  useSessionRemovedApplets.getState().addSessionRemovedApplets({});
  setTimeout(() => setAppletsReset(false), delay + SETTLING_TIME);
}
