/** Where a tile or a banner leads. */
export type NavigationTarget = {
  nav_stack?: string;
  nav_screen?: string;
  nav_params?: Record<string, unknown>;
  pwa_url?: string;
  open_external_browser?: boolean;
  promo_name?: string;
  screen_name?: string;
  url?: string;
};

export type LandingApplet = NavigationTarget & {
  id?: string;
  type?: string;
  /** Containing spotlo (any case) runs the hot-spot gate first. */
  title?: string;
  subtitle?: string;
  value?: string;
  icon?: string;
  counter?: number;
};

export type LandingAppletLists = {applets?: LandingApplet[]; discover?: LandingApplet[]; more?: LandingApplet[]};

export type Banner = NavigationTarget & {
  id?: string;
  title?: string;
  subtitle?: string;
  button_title?: string;
  image_url?: string;
  content_alignment?: string;
  compact?: boolean;
};
