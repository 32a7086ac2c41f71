import Constants from 'expo-constants';
import type {Device} from './types';

const UNIQUE_ID_KEY = 'browser_unique_id';
const GIB = 1024 ** 3;

export const device: Device = {
  readFacts: () => ({
    model: 'Browser',
    brand: navigator.vendor,
    manufacturer: navigator.vendor,
    device: '',
    deviceID: '',
    product: '',
    deviceType: 'unknown',
    systemName: 'Web',
    systemVersion: '',
    apiLevel: 0,
    fingerprint: navigator.userAgent,
    hasDynamicIsland: false,
    appVersion: Constants.expoConfig?.version ?? '1.0.0',
    buildNumber: String(Constants.expoConfig?.android?.versionCode ?? 1),
    bundleId: Constants.expoConfig?.android?.package ?? '',
  }),
  async readUniqueId() {
    const id = localStorage.getItem(UNIQUE_ID_KEY) ?? crypto.getRandomValues(new Uint32Array(2)).join('-');
    localStorage.setItem(UNIQUE_ID_KEY, id);
    return id;
  },
  readIpAddress: async () => '',
  readHardware: async () => '',
  // Not every browser tells; those that do not count as an average phone.
  readTotalMemory: async () => ((navigator as {deviceMemory?: number}).deviceMemory ?? 3) * GIB,
  async readFreeDisk() {
    const {quota = 0, usage = 0} = (await navigator.storage?.estimate()) ?? {};
    return quota - usage;
  },
  isEmulator: async () => false,
};
