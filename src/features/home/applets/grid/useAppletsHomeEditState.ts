import {create} from 'zustand';

type EditState = {isApletsHomeEditState: boolean; setAppletsHomeEditState: (isEditing: boolean) => void};

/** On from the start of a drag in the grid. Turning it off ends the grid's edit mode. */
export const useAppletsHomeEditState = create<EditState>(set => ({
  isApletsHomeEditState: false,
  setAppletsHomeEditState: isApletsHomeEditState => set({isApletsHomeEditState}),
}));
