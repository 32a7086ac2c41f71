import {useCallback, useLayoutEffect, useState} from 'react';
import {create} from 'zustand';
import {useAppStore, type AppStoreState} from '@/core/stores/useAppStore';

/** Whoever was drawn first has the lower rank. Without a number of its own, a claim stands for the default number. */
type Claim = {rank: number; msisdn?: string};

const APP = 0;

/** The app's own claim comes first, then those of the screens that borrow the number. The last one is the selection. */
const useClaims = create<{claims: Claim[]}>(() => ({claims: [{rank: APP}]}));

const changeClaims = (change: (claims: Claim[]) => Claim[]) =>
  useClaims.setState(({claims}) => ({claims: change(claims)}));

const name = (rank: number, msisdn?: string) =>
  changeClaims(claims => claims.map(claim => (claim.rank === rank ? {rank, msisdn} : claim)));

const defaultMsisdnOf = ({appStoreZust}: AppStoreState) =>
  (appStoreZust.isUserLoggedIn && appStoreZust.userData?.defaultLinkedNumber?.msisdn) || '';

// No choice outlives its user. The app's own also ends with the default number; that of a screen does not.
useAppStore.subscribe((now, before) => {
  if (now.appStoreZust.userData?.sub !== before.appStoreZust.userData?.sub) {
    changeClaims(claims => claims.map(({rank}) => ({rank})));
  } else if (defaultMsisdnOf(now) !== defaultMsisdnOf(before)) name(APP);
});

/** The signed-in user's default number; "" when there is none. */
export const useDefaultMsisdn = () => useAppStore(defaultMsisdnOf);

/** The number that the app shows and buys for. */
export function useSelectedMsisdn() {
  const defaultMsisdn = useDefaultMsisdn();
  return useClaims(({claims}) => claims.at(-1)?.msisdn) ?? defaultMsisdn;
}

export const readSelectedMsisdn = () =>
  useClaims.getState().claims.at(-1)?.msisdn ?? defaultMsisdnOf(useAppStore.getState());

/** Selects the number that holds while no screen borrows one. A screen uses the setter of `useBorrowedMsisdn`. */
export const setSelectedMsisdn = (msisdn: string) => name(APP, msisdn);

let ranks = APP;
/** The claim of a borrower that is drawn but not mounted yet: one inside it starts from that. */
let mounting: Claim | undefined;

function newClaim(msisdn?: string): Claim {
  const outer = mounting ?? useClaims.getState().claims.at(-1);
  mounting = {rank: ++ranks, msisdn: msisdn || outer?.msisdn};
  // A drawing that is thrown away never mounts.
  void Promise.resolve().then(() => (mounting = undefined));
  return mounting;
}

/**
 * Borrows the selection for as long as the caller is mounted, starting from `msisdn` or else from the number selected
 * now. The former selection comes back however the screen leaves. Gives the caller's number, from the first drawing on,
 * and the way to name another, which never changes the number of a screen above or below.
 */
export function useBorrowedMsisdn(msisdn?: string): [msisdn: string, select: (msisdn: string) => void] {
  const [first] = useState(() => newClaim(msisdn));
  const claim = useClaims(({claims}) => claims.find(({rank}) => rank === first.rank)) ?? first;
  const defaultMsisdn = useDefaultMsisdn();
  const select = useCallback((chosen: string) => name(first.rank, chosen), [first]);

  useLayoutEffect(() => {
    mounting = undefined;
    changeClaims(claims => [...claims, first].sort((one, other) => one.rank - other.rank));
    return () => changeClaims(claims => claims.filter(({rank}) => rank !== first.rank));
  }, [first]);

  useLayoutEffect(() => {
    if (msisdn) select(msisdn);
  }, [select, msisdn]);

  return [claim.msisdn ?? defaultMsisdn, select];
}
