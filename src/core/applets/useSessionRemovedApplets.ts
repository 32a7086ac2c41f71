import {create} from 'zustand';

export type AppletFlags = {show?: boolean; selected?: boolean; showOnInit?: boolean};

type SessionApplets = {
  sessionRemovedApplets: Record<string, AppletFlags>;
  /** Replaces the whole map. */
  addSessionRemovedApplets: (flagsById: Record<string, AppletFlags>) => void;
};

/** The live flags of the dashboard's applets, by applet id, for this run only. */
export const useSessionRemovedApplets = create<SessionApplets>(set => ({
  sessionRemovedApplets: {},
  addSessionRemovedApplets: sessionRemovedApplets => set({sessionRemovedApplets}),
}));
