// Importing this gives each test the core of an app that has never run, talking to a fresh sandbox.
import {demo, DEMO_PIN, sandbox} from './sandbox';
import {getAppConfigKXL, useAppConfig} from '@/core/config/appConfig';
import {APP_CONFIG, APP_CONST, CLIENT_IP_ADDRESS} from '@/core/config/holders';
import {queryClient} from '@/core/query/queryClient';
import {authNativeLogin} from '@/core/session/login';
import {authNativeLoginSuccess, authNativeRemoveSessionToken} from '@/core/session/session';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {useAppStore} from '@/core/stores/useAppStore';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {useErrors} from '@/core/stores/useErrors';
import {useSession} from '@/core/stores/useSession';
import {useViewState} from '@/core/stores/useViewState';
import type {StoreApi} from 'zustand';

export type DemoName = keyof typeof demo;

const stores: StoreApi<unknown>[] = [
  useAppConfig,
  useAppStore,
  useCustomerProfileType,
  useErrors,
  useSession,
  useViewState,
];

// A query that loses its last reader after the test would keep the run alive with its timer.
const {queries, mutations} = queryClient.getDefaultOptions();
queryClient.setDefaultOptions({queries: {...queries, gcTime: Infinity}, mutations: {...mutations, gcTime: Infinity}});

beforeEach(() => {
  for (const store of stores) store.setState(store.getInitialState(), true);
  APP_CONFIG.value = undefined;
  CLIENT_IP_ADDRESS.value = undefined;
  Object.assign(APP_CONST, {isSimulator: false, deviceId: ''});
});

afterEach(() => {
  // Also calls off what a sign-in or a refresh still has under way.
  authNativeRemoveSessionToken();
  // Some queries bring a keeping time of their own.
  for (const query of queryClient.getQueryCache().getAll()) query.gcTime = Infinity;
  queryClient.clear();
});

/** Puts the sandbox's configuration in force. Change `sandbox.state.config` first. */
export const applyConfig = getAppConfigKXL;

/** Signs a demo subscriber in with the PIN, for tests that do not mount the whole app. */
export async function signInAs(name: DemoName) {
  if (!APP_CONFIG.value) await applyConfig();
  const result = await authNativeLogin({username: demo[name].username, password: DEMO_PIN});
  if (result.error) throw new Error(result.data);
  await authNativeLoginSuccess();
}

/** Leaves a subscriber's session on the phone, so that `<App />` or `startSession` begins signed in. */
export function keepSessionOf(name: DemoName) {
  const tokens = sandbox.tokensOf(name);
  storage.set(STORAGE_KEY.AUTH_TOKEN, JSON.stringify(tokens));
  return tokens;
}
