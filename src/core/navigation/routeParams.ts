import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import type {IRoutes, IRoutesStack} from './routeNames';

type HotSpotPayload = {
  isDarkMode: boolean;
  user: {msisdn?: string; token?: string; name?: string; isMsisdnValid: true};
};

export type WebviewScreenParams = {
  url?: string;
  title?: string;
  /** The top bar until the first page is known; from then on the page's address decides. */
  showNavbar?: boolean;
  isInSetTop?: boolean;
  gradientBg?: boolean;
  compactHeader?: boolean;
  custombgcolor?: string;
  custombuttoncolor?: string;
  /** "payment" gives the checkout look. */
  screen?: string;
  modalView?: boolean;
  hideClose?: boolean;
  /** Shows the bar with "I agree", which calls `onPress` with `value`. */
  showButtom?: boolean;
  onPress?: (value?: string) => void;
  value?: string;
  /** "Plexano": a completed payment opens the products of `msisdn`, the number that was paid for. */
  purchase_type?: string;
  msisdn?: string;
  /** "outstandingBill": a completed payment goes back instead of home. */
  source?: string;
  /** "spotlo": the hot-spot page, which is sent `payload`. */
  type?: string;
  payload?: HotSpotPayload;
};

/**
 * The parameters of each screen that takes any. A link can open every screen without them, or with texts in their
 * place. A feature adds its own beside the screen:
 *
 *     declare module '@/core/navigation/routeParams' {
 *       interface RouteParams {
 *         LinkedNumbersScreen: {isDefaultNumberDisabled?: boolean};
 *       }
 *     }
 */
export interface RouteParams {
  WebviewScreen: WebviewScreenParams;
  WebviewScreenModal: WebviewScreenParams;
}

/** Any record is accepted for a screen that has not declared its parameters. */
export type ParamsOf<Name extends IRoutes> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Record<string, unknown>;

/** A screen inside a stack, with its parameters. */
type StackTarget = {[Name in IRoutes]: {screen: Name; params?: ParamsOf<Name>}}[IRoutes];

export type AppParamList = {[Name in IRoutes]: ParamsOf<Name> | undefined} & {
  [Stack in IRoutesStack]: StackTarget | undefined;
};

/** The properties of a screen: `navigation`, and `route` with its parameters. */
export type ScreenProps<Name extends IRoutes> = NativeStackScreenProps<AppParamList, Name>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppParamList {}
  }
}
