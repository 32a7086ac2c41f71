import {create} from 'zustand';

type AnimState = {canExit: boolean; isExitAnimation: boolean};

/** Tells animated views when to play their exit. */
export const useAnimatedViewState = create<{animState: AnimState; setAnimState: (animState: AnimState) => void}>(
  set => ({
    animState: {canExit: false, isExitAnimation: false},
    setAnimState: animState => set({animState}),
  }),
);
