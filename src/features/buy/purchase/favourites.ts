import {create} from 'zustand';
import type {PurchaseRequest} from '@/core/api/records/purchase';
import {recordsOf} from '@/core/helpers/json';
import {sortBy} from '@/core/helpers/lists';
import {STORAGE_KEY} from '@/core/storage/keys';
import {useAppStore} from '@/core/stores/useAppStore';
import {asyncStore} from '@/platform/asyncStore';
import type {FormattedBundle} from '../formatBundle';

type Favourite = FormattedBundle | (PurchaseRequest & {catalogueType: 'Airtime'});

/** A bundle, or for airtime the whole request, which is the one with a `bundlePrice`. */
export type InstantRechargeFavourite = Favourite & {timestamp: number};

const KEY = STORAGE_KEY.USER_INSTANT_RECHARGE_DATA;

/** The value of the flag means nothing: every change says that the favourites may have changed. */
export const useInstantRechargeFetch = create<{
  instantRechargeFetch: boolean;
  setInstantRechargeFetch: (instantRechargeFetch: boolean) => void;
}>(set => ({
  instantRechargeFetch: false,
  setInstantRechargeFetch: instantRechargeFetch => set({instantRechargeFetch}),
}));

const currentUser = () => useAppStore.getState().appStoreZust.userData?.sub;

type Stored = InstantRechargeFavourite & {owner?: string};

const readStored = async () => recordsOf<Stored>(JSON.parse((await asyncStore.getItem(KEY)) ?? '[]'));

/** Those stored before favourites had an owner are anybody's. */
const isOwn = ({owner}: Stored) => owner === undefined || owner === currentUser();

/** Favourites outlast a sign-out, which a mere pause brings about too. So each names its owner, and nobody else sees it. */
const ownOf = (stored: Stored[]) =>
  stored.filter(isOwn).map(({owner: _owner, ...favourite}): InstantRechargeFavourite => favourite);

/** Keeps one favourite of each catalogue type. Tells whether it was saved. */
export async function saveCatalogueItem(favourite: Favourite) {
  try {
    const stored = await readStored();
    const others = stored.filter(each => !isOwn(each));
    const favourites = ownOf(stored);
    const place = favourites.findIndex(({catalogueType}) => catalogueType === favourite.catalogueType);
    favourites[place < 0 ? favourites.length : place] = {...favourite, timestamp: Date.now()};
    const owned = favourites.map(each => ({...each, owner: currentUser()}));
    await asyncStore.setItem(KEY, JSON.stringify([...others, ...owned]));
    return true;
  } catch {
    return false;
  }
}

/** Newest first; none when they cannot be read. */
export const getAllCatalogueItems = () =>
  readStored().then(
    stored => ownOf(stored).sort(sortBy({name: 'timestamp', reverse: true})),
    (): InstantRechargeFavourite[] => [],
  );
