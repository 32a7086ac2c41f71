import {create} from 'zustand';

type SessionStore = {isSessionValid: true | null; setSession: (isSessionValid: true | null) => void};

/** `isSessionValid` is null while the start-up check runs and true after it, whether or not anybody is signed in. */
export const useSession = create<SessionStore>(set => ({
  isSessionValid: null,
  setSession: isSessionValid => set({isSessionValid}),
}));
