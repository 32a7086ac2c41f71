import {create} from 'zustand';
import {listOf} from '@/core/gateway/replies';
import {plainRequest} from '@/core/gateway/request';
import {APP_CONFIG, type AppConfigMap} from '@/core/config/holders';
import {textOrNone} from '@/core/format/values';
import {isRecord, parseJson} from '@/core/helpers/json';
import {settings} from '@/core/settings';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {AppConfigFlags, type FlagKey, type PreLoginMenuItem, type RemoteTextKey} from './keys';

type AppConfigState = {
  /** A map is in force, cached or fresh. */
  hasConfig: boolean;
  /** Unset until the fetch has ended. */
  isAppConfigError?: boolean;
  getAppConfigKXL: () => Promise<void>;
};

export const useAppConfig = create<AppConfigState>(() => ({hasConfig: false, getAppConfigKXL}));

export const remoteValue = (key: RemoteTextKey) => textOrNone(APP_CONFIG.value?.[key]);

export const isFlagOn = (key: FlagKey) => remoteValue(key) === 'true';

// For drawing: a screen that came up on the cached map is drawn again when the fresh one differs.

export const useFlag = (key: FlagKey) => useAppConfig(() => isFlagOn(key));

export const useRemoteValue = (key: RemoteTextKey) => useAppConfig(() => remoteValue(key));

export function usePreLoginMenu(): PreLoginMenuItem[] {
  const items = useAppConfig(() => APP_CONFIG.value?.PRE_LOGIN_MENU_ITEMS);
  return Array.isArray(items) ? items.filter(isRecord) : [];
}

/** Replaces the map in force as a whole, and the cache with it. Flags are kept as texts, however they came. */
export function setAppConfigs(sent: AppConfigMap) {
  const map = Object.fromEntries(
    Object.entries(sent).map(([key, value]) => [key, typeof value === 'boolean' ? String(value) : value]),
  );
  const flags = Object.fromEntries(AppConfigFlags.map(flag => [flag, String(map[flag] === 'true')]));
  APP_CONFIG.value = {...map, ...flags};
  storage.set(STORAGE_KEY.APP_CONFIGS, JSON.stringify(APP_CONFIG.value));
  useAppConfig.setState({hasConfig: true});
}

export function getCacheAppConfigs() {
  const cached = parseJson(storage.getString(STORAGE_KEY.APP_CONFIGS));
  if (isRecord(cached)) setAppConfigs(cached);
}

/** Fetches the configuration. A failure, and a reply without entries, leave map and cache as they are. */
export async function getAppConfigKXL() {
  const rows = await listOf<{key?: unknown; value?: unknown}>(
    plainRequest({
      method: 'get',
      baseURL: settings.KXL_CONFIG_URL,
      url: 'v1/configs',
      headers: {Accept: 'application/json', 'x-api-key': settings.KXL_API_KEY},
    }),
  ).catch(() => []);
  const entries = rows.flatMap(({key, value}) => (typeof key === 'string' ? [[key, value] as const] : []));
  if (entries.length > 0) setAppConfigs(Object.fromEntries(entries));
  useAppConfig.setState({isAppConfigError: entries.length === 0});
}
