import {remoteValue} from '@/core/config/appConfig';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';
import {readHeldTokens} from '@/core/session/tokens';
import {useAppStore} from '@/core/stores/useAppStore';

/** The parameters that open a hot-spot page. Read them at the tap: they hold the access token of the moment. */
export function readSpotloParams(page: 'spotlo' | 'offers' = 'spotlo'): WebviewScreenParams {
  const {isDarkMode = false, userData} = useAppStore.getState().appStoreZust;
  return {
    type: 'spotlo',
    url: `${remoteValue('SPOTLO_URL') ?? ''}/${page}`,
    title: 'Spotlo',
    modalView: true,
    hideClose: true,
    payload: {
      isDarkMode,
      user: {
        msisdn: userData?.defaultLinkedNumber?.msisdn,
        token: readHeldTokens().access_token,
        name: userData?.displayName,
        isMsisdnValid: true,
      },
    },
  };
}

/** The same for a component, with the access token of its last drawing. */
export function useSpotloParams() {
  useAppStore(state => state.appStoreZust);
  return readSpotloParams();
}
