// Each screen has a number of its own in its parameters, and hands it on to the screen that it opens. There is no number
// for the whole app but the default one, so a choice can't reach a screen that it wasn't made for.
import {useNavigation, useRoute, type NavigationProp} from '@react-navigation/native';
import {useCallback} from 'react';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {isFromLink} from '@/core/navigation/fromLink';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {useAppStore, type AppStoreState} from '@/core/stores/useAppStore';
import {useDataContext} from './useDataContext';

const defaultMsisdnOf = ({appStoreZust}: AppStoreState) =>
  (appStoreZust.isUserLoggedIn && appStoreZust.userData?.defaultLinkedNumber?.msisdn) || '';

/** The signed-in user's default number; "" when there is none. */
export const useDefaultMsisdn = () => useAppStore(defaultMsisdnOf);

/** Who pays, whichever number receives: the user's default number, in the user's name. */
export function readPayer() {
  const {userData} = useAppStore.getState().appStoreZust;
  return {msisdn: userData?.defaultLinkedNumber?.msisdn ?? '', sub: userData?.sub ?? ''};
}

/** Among the parameters of every screen that serves a number. */
export type Served = {msisdn?: string};

const useParams = (): Served | undefined => useRoute().params;

/**
 * For a screen that buys: the number that it was opened for, which may be anybody's, else the default one. A link can't
 * name it, or its sender could have the user buy for him.
 */
export function useServedMsisdn() {
  const defaultMsisdn = useDefaultMsisdn();
  const params = useParams();
  return (!isFromLink(params) && textOf(params?.msisdn)) || defaultMsisdn;
}

/**
 * For a screen that manages something: the number that it was opened for (or else `named`), else the default one, and the
 * way to choose another. Only the user's own numbers count. While their list is on its way, one that it has to confirm
 * is "", under the loader.
 */
export function useManagedMsisdn(named?: string): [msisdn: string, select: (msisdn: string) => void] {
  const {msisdn: defaultMsisdn, linkedNumbersData: linked} = useDataContext();
  const navigation = useNavigation<NavigationProp<Record<string, Served>>>();
  const select = useCallback((msisdn: string) => navigation.setParams({msisdn}), [navigation]);
  const wanted = formatSouthAfricanPhoneNumber(useParams()?.msisdn ?? named);

  const isOther = wanted !== '' && wanted !== defaultMsisdn;
  const own = isOther ? linked.data?.find(({msisdn}) => formatSouthAfricanPhoneNumber(msisdn) === wanted) : undefined;
  const isWaiting = isOther && !own && linked.isLoading;
  useLoadingOverlay(isWaiting);

  return [isWaiting ? '' : textOf(own?.msisdn) || defaultMsisdn, select];
}
