import {create} from 'zustand';
import type {ViewState} from '@/design-tokens/enumerations';

type ViewStateStore = {viewState: ViewState; setViewState: (viewState: ViewState) => void};

/** What covers the navigation. Flows raise the loader and the result sheet through `overlay`, not here. */
export const useViewState = create<ViewStateStore>(set => ({
  viewState: 'root',
  setViewState: viewState => set({viewState}),
}));
