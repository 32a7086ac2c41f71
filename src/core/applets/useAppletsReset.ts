import {create} from 'zustand';

/** True while the applets are being handed to another profile. */
export const useAppletsReset = create<{resetApplets: boolean; setAppletsReset: (resetApplets: boolean) => void}>(
  set => ({resetApplets: false, setAppletsReset: resetApplets => set({resetApplets})}),
);
