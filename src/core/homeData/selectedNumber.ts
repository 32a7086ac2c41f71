import {useId, useLayoutEffect} from 'react';
import {create} from 'zustand';
import {useAppStore, type AppStoreState} from '@/core/stores/useAppStore';

/** Without a number of its own, a claim stands for the default number. */
type Claim = {owner: string; msisdn?: string};

/** The app's own claim comes first, then those of the screens that borrow the number. The last one is the selection. */
const useClaims = create<{claims: Claim[]}>(() => ({claims: [{owner: 'app'}]}));

const changeClaims = (change: (claims: Claim[]) => Claim[]) =>
  useClaims.setState(({claims}) => ({claims: change(claims)}));

const defaultMsisdnOf = ({appStoreZust}: AppStoreState) =>
  (appStoreZust.isUserLoggedIn && appStoreZust.userData?.defaultLinkedNumber?.msisdn) || '';

// A choice outlives reloads of the store (a change of theme, say), but not its user or the default number.
useAppStore.subscribe((now, before) => {
  const isSameUser = now.appStoreZust.userData?.sub === before.appStoreZust.userData?.sub;
  if (!isSameUser || defaultMsisdnOf(now) !== defaultMsisdnOf(before)) {
    changeClaims(claims => claims.map(({owner}) => ({owner})));
  }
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

/** Selects a number. While a screen borrows the selection, the choice lasts until that screen leaves. */
export function setSelectedMsisdn(msisdn: string) {
  changeClaims(claims => claims.map(claim => (claim === claims.at(-1) ? {...claim, msisdn} : claim)));
}

/**
 * Borrows the selection for as long as the caller is mounted, starting from `msisdn` or else from the number selected
 * now. The former selection comes back however the screen leaves. Gives the caller's number, from the first drawing on.
 */
export function useBorrowedMsisdn(msisdn?: string): string {
  const owner = useId();
  const selected = useSelectedMsisdn();
  const defaultMsisdn = useDefaultMsisdn();
  const ownClaim = useClaims(({claims}) => claims.find(claim => claim.owner === owner));

  useLayoutEffect(() => {
    changeClaims(claims => [...claims, {owner, msisdn: claims.at(-1)?.msisdn}]);
    return () => changeClaims(claims => claims.filter(claim => claim.owner !== owner));
  }, [owner]);

  useLayoutEffect(() => {
    if (msisdn) changeClaims(claims => claims.map(claim => (claim.owner === owner ? {owner, msisdn} : claim)));
  }, [owner, msisdn]);

  return ownClaim ? (ownClaim.msisdn ?? defaultMsisdn) : msisdn || selected;
}

/**
 * Asks about the selected number outside the query cache. Gives nothing, not even a failure, when another
 * number was selected meanwhile.
 */
export async function askForSelectedMsisdn<Answer>(ask: (msisdn: string) => Promise<Answer>) {
  const msisdn = readSelectedMsisdn();
  const answer = ask(msisdn);
  await answer.catch(() => {});
  return msisdn === readSelectedMsisdn() ? answer : undefined;
}
