import {navigate} from '@/core/navigation/navigationRef';

type LinkedNumbersParams = {
  /** The screen only asks for a default number, and offers no linking. */
  isDefaultNumberDisabled?: boolean | string;
};

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    LinkedNumbersScreen: LinkedNumbersParams;
  }
}

export const openLinkedNumbers = (params?: LinkedNumbersParams) =>
  navigate('SettingsStack', {screen: 'LinkedNumbersScreen', params});
