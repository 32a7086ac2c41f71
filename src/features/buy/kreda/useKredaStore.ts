import {create} from 'zustand';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {onSignOut} from '@/core/session/signOuts';

type KredaStore = {isBottomSheetOpen: boolean; kredaBundleData: CatalogueBundle; showKredaPolicy: boolean};

/** Joins the places where an advance is chosen to the one screen that sells it. */
export const useKredaStore = create<KredaStore>(() => ({
  isBottomSheetOpen: false,
  kredaBundleData: {},
  showKredaPolicy: false,
}));

onSignOut(() => useKredaStore.setState(useKredaStore.getInitialState()));

export const openKredaSheet = (kredaBundleData: CatalogueBundle) =>
  useKredaStore.setState({kredaBundleData, isBottomSheetOpen: true});

export const closeKredaSheet = () => useKredaStore.setState({kredaBundleData: {}, isBottomSheetOpen: false});

export const showPolicy = () => useKredaStore.setState({showKredaPolicy: true});

export const hidePolicy = () => useKredaStore.setState({showKredaPolicy: false});
