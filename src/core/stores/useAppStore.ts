import {Appearance} from 'react-native';
import {create} from 'zustand';
import {cacheSessionAppletData, type Applet} from '@/core/defaults/applets';
import {campaignsDefaultList, type CampaignEntry} from '@/core/defaults/campaigns';
import {coachMarksDefaultList, type CoachMark} from '@/core/defaults/coachMarks';
import {isRecord} from '@/core/helpers/json';
import {log} from '@/core/log';
import {isAdmitted} from '@/core/session/roads';
import {isNumberDisabled, type UserData} from '@/core/session/userData';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {useCustomerProfileType} from './useCustomerProfileType';

export type AppStoreSnapshot = {
  isUserLoggedIn: boolean;
  userData: UserData | null;
  isFirstTimeUser: boolean;
  /** Absent until the first reload. */
  isDarkMode?: boolean;
  /** Only records the choice that was made: later changes of the system's scheme are not followed. */
  useSystemDefaultTheme: boolean;
  applets: Applet[];
  coachMarks: CoachMark[];
  campaigns: CampaignEntry[];
};

export type AppStoreState = {
  appStoreZust: AppStoreSnapshot;
  isDarkMode: boolean;
  isFirstTimeUser: boolean;
  setAppStore: (appStoreZust: AppStoreSnapshot) => void;
  updateAppStore: typeof updateAppStore;
  setIsFirstTimeUser: typeof setIsFirstTimeUser;
};

/** A snapshot of the persisted state. To change a value, write it with `appStorage` and call `updateAppStore`. */
export const useAppStore = create<AppStoreState>(set => ({
  appStoreZust: {
    isUserLoggedIn: false,
    userData: null,
    isFirstTimeUser: true,
    useSystemDefaultTheme: false,
    applets: [],
    coachMarks: coachMarksDefaultList,
    campaigns: campaignsDefaultList,
  },
  isDarkMode: false,
  isFirstTimeUser: true,
  setAppStore: appStoreZust => set({appStoreZust}),
  updateAppStore,
  setIsFirstTimeUser,
}));

const LINK_NUMBER_APPLET = 'AppletLinkYourNumber';
const APPLETS_OFF_DASHBOARD = [
  LINK_NUMBER_APPLET,
  'AppletWidgetAccountManagement',
  'AppletWidgeOrvanePay',
  'AppletWidgetMyProducts',
  'TopDeals',
  'Play',
  'AppletWidgetHelp',
  'PaymentMethods',
  'Shop1',
  'AppletWidgetInstantRecharge',
  'AppletWidgetInsurance',
  'AppletWidgetSummerCampaign',
  'AppletWidgetStories',
];

function appletsOf(user: UserData | null): Applet[] {
  if (!user || Object.keys(user).length === 0) return cacheSessionAppletData;
  const hasUsableNumber = user.defaultLinkedNumber && !isNumberDisabled(user.defaultLinkedNumber);
  const kept = cacheSessionAppletData.filter(({id, show}) =>
    hasUsableNumber ? show && !APPLETS_OFF_DASHBOARD.includes(id) : id === LINK_NUMBER_APPLET,
  );
  // The dashboard changes its rows in place.
  return JSON.parse(JSON.stringify(kept));
}

/** Counts only grow: a view whose save has not landed yet must not be undone by a reload. */
function adoptViewCounts<Row extends {viewedCount: number}>(shared: Row[], stored: Row[], identity: keyof Row) {
  for (const row of shared) {
    const twin = stored.find(other => other[identity] === row[identity]);
    row.viewedCount = Math.max(row.viewedCount, twin?.viewedCount ?? 0);
  }
}

const read = <Value>(key: string, value: Value) => appStorage({key, type: 'getItem', value});

async function readList<Row>(key: string, defaults: Row[]) {
  const stored = await read(key, defaults);
  return Array.isArray(stored) && stored.every(isRecord) ? stored : defaults;
}

/** Another window, which stores the same user, may work in the other profile. */
function inThisProfile(user: UserData): UserData {
  const {customerProfileType} = useCustomerProfileType.getState();
  const defaultLinkedNumber = user.linkedCustomers.find(number => number.user_type === customerProfileType);
  return {...user, defaultLinkedNumber};
}

async function readSnapshot() {
  const [isDarkMode, useSystemDefaultTheme, coachMarks, campaigns, isFirstTimeUser, isStoredLoggedIn, storedUser] =
    await Promise.all([
      read(STORAGE_KEY.IS_DARK_MODE, Appearance.getColorScheme() === 'dark'),
      read(STORAGE_KEY.USE_SYSTEM_DEFAULT_THEME, false),
      readList(STORAGE_KEY.COACHMARKS, coachMarksDefaultList),
      readList(STORAGE_KEY.CAMPAIGNS, campaignsDefaultList),
      read(STORAGE_KEY.IS_FIRST_TIME_USER, true),
      read(STORAGE_KEY.IS_USER_LOGGED_IN, false),
      read<UserData | null>(STORAGE_KEY.USER_DATA, null),
    ]);
  // What is stored may be the session of another window, which opens nothing here.
  const isUserLoggedIn = isAdmitted() && isStoredLoggedIn;
  const userData = isAdmitted() && storedUser ? inThisProfile(storedUser) : null;
  const applets = appletsOf(userData);
  return {isDarkMode, useSystemDefaultTheme, coachMarks, campaigns, isFirstTimeUser, isUserLoggedIn, userData, applets};
}

let latestReload: Promise<AppStoreSnapshot | null>;

/** Rebuilds the snapshot from storage; null when that failed. A reload that is overtaken gives the later one's result. */
export function updateAppStore(): Promise<AppStoreSnapshot | null> {
  const reload: Promise<AppStoreSnapshot | null> = readSnapshot()
    .then(snapshot => {
      if (reload !== latestReload) return latestReload;
      adoptViewCounts(coachMarksDefaultList, snapshot.coachMarks, 'id');
      adoptViewCounts(campaignsDefaultList, snapshot.campaigns, 'screen');
      const {isDarkMode, isFirstTimeUser} = snapshot;
      useAppStore.setState({appStoreZust: snapshot, isDarkMode, isFirstTimeUser});
      return snapshot;
    })
    .catch(error => {
      log.warn('updateAppStore error:', error);
      return null;
    });
  latestReload = reload;
  return reload;
}

export async function setIsFirstTimeUser(isFirstTimeUser: boolean) {
  await appStorage({key: STORAGE_KEY.IS_FIRST_TIME_USER, type: 'setItem', value: isFirstTimeUser});
  useAppStore.setState(({appStoreZust}) => ({isFirstTimeUser, appStoreZust: {...appStoreZust, isFirstTimeUser}}));
}

/** Makes every default applet visible again. */
export async function RestoreApplets() {
  for (const applet of cacheSessionAppletData) applet.show = true;
  await appStorage({key: STORAGE_KEY.APPLETS, type: 'setItem', value: cacheSessionAppletData});
  await updateAppStore();
}

export const useApplets = () => ({RestoreApplets});
