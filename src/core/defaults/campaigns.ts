import type {ViewState} from '@/design-tokens/enumerations';

export const ICampaignScreens = {
  BetaBannerCampaignScreen: 'BetaBannerCampaignScreen',
  CreateOrvaneIDCampaignScreen: 'CreateOrvaneIDCampaignScreen',
} as const;
export type ICampaignScreens = (typeof ICampaignScreens)[keyof typeof ICampaignScreens];

/** A full-screen page shown once, and where the app goes on when it closes. */
export type CampaignEntry = {
  screen: ICampaignScreens;
  targetViewState: ViewState;
  returningViewState: ViewState;
  returningStack?: string;
  returningScreen: string;
  returningScreenParams: Record<string, unknown>;
  viewedCount: number;
  themeColor?: string;
};

/** One list for the whole run: counts are raised in place, and restored into these rows at start. */
export const campaignsDefaultList: CampaignEntry[] = [
  {
    screen: 'CreateOrvaneIDCampaignScreen',
    targetViewState: 'campaign',
    returningViewState: 'loginRegister',
    returningScreen: 'LoginRegisterScreen',
    returningScreenParams: {screen: 'register'},
    viewedCount: 0,
  },
];

/** The campaign of that screen, seen or not; without a screen, the first one not yet seen. */
export function getActiveCampaignScreen(screen?: string | null): CampaignEntry | null {
  return campaignsDefaultList.find(entry => (screen ? entry.screen === screen : entry.viewedCount === 0)) ?? null;
}
