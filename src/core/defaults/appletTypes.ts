import type {AppletType, ClientType} from '@/design-tokens/enumerations';

/** One tile of the dashboard. */
export type Applet = {
  id: string;
  title: string;
  /** A route name, or a web address when `appletURLType` is "remote". */
  url: string;
  urlParams?: string;
  order: number;
  /** The half-width applet drawn beside this one, once the user has arranged them. */
  orderSiblingId?: string;
  show: boolean;
  /** Absent counts as true. */
  showOnInit?: boolean;
  /** False once the user has removed it. */
  selected: boolean;
  clientType?: ClientType;
  appletType?: AppletType;
  appletURLType?: 'default' | 'remote';
  fullWidth: boolean;
  customHeight?: number;
  /** A key of the widget registry, the card style "CardHeroStyle1", or the card itself. */
  appletData: string | InlineCard;
  cardHeroStyleProps?: HeroCard;
};

type InlineCard = {
  title: string;
  body: string;
  customFontColor: string;
  largeContent: boolean;
  shadow: boolean;
  minHeight: number;
  imgBg: string;
};

export type HeroCard = {
  title: string;
  titleColor: string;
  subTitle: string;
  subTitleColor: string;
  price: string;
  priceColor: string;
  pricePmx: string;
  pricePmxColor: string;
  imgBg: string;
  cardHeroSmall: boolean;
};
