import type {EdgeInsets} from 'react-native-safe-area-context';
import type {StoryType} from '@/design-tokens/enumerations';

/** One value for the whole run. Nobody is told when it changes: read it each time it is needed. */
type Holder<Value> = {value?: Value};

/** The remote configuration. Every value is a text except the list `PRE_LOGIN_MENU_ITEMS`. */
export type AppConfigMap = Record<string, unknown>;

/** The identity provider's token reply, kept whole, and when it came by this phone's clock. */
export type AuthTokenSet = {
  access_token?: string;
  id_token?: string;
  refresh_token?: string;
  received_at?: number;
  /** A renewal or a linking got no answer, so numbers that the user has changed since may be missing from the claims. */
  isRenewalOwed?: boolean;
  [other: string]: unknown;
};

/** The stories of one category, and how often they were opened in this run. */
export type SessionStoryGroup<Story = unknown> = {
  index: number;
  pageTitle: string;
  title: string;
  viewed: boolean;
  hits?: number;
  isRemoteStory: boolean;
  isRemoteViewed: boolean;
  storyCategory: string;
  storyType: StoryType;
  showOnboardingStory?: boolean;
  progressColor?: string;
  themeColor?: string;
  imgBg: string;
  data: Story[];
};

export const APP_CONFIG: Holder<AppConfigMap> = {};
export const CREDENTIALS: Holder<AuthTokenSet> = {};
export const AUTH0_CLIENT_MANAGEMENT_CREDENTIALS: Holder<AuthTokenSet> = {};
export const CLIENT_IP_ADDRESS: Holder<{ip: string}> = {};

/** Filled shortly after the start; `deviceId` is the installation id. */
export const APP_CONST = {isSimulator: false, deviceId: ''};

/** The safe-area insets, with the room that bottom-anchored content leaves as `bottom`. Set by the screen frame. */
export const appInsets: Holder<EdgeInsets> = {};

export const appSessionStories: SessionStoryGroup[] = [];
