// Stand-ins for the libraries that need a phone under them. Tests steer them through `phone`.
import {phone as mockPhone} from './phone';

beforeEach(mockPhone.reset);

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

jest.mock('react-native-mmkv', () => {
  const read = (type: string) => (key: string) => {
    const value = mockPhone.secureStore.get(key);
    return typeof value === type ? value : undefined;
  };
  return {
    existsMMKV: () => false,
    createMMKV: () => ({
      getString: read('string'),
      getBoolean: read('boolean'),
      set: (key: string, value: string | boolean) => void mockPhone.secureStore.set(key, value),
      remove: (key: string) => mockPhone.secureStore.delete(key),
    }),
  };
});

jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockPhone.asyncStore.get(key) ?? null,
  setItem: async (key: string, text: string) => void mockPhone.asyncStore.set(key, text),
  removeItem: async (key: string) => void mockPhone.asyncStore.delete(key),
  multiRemove: async (keys: string[]) => keys.forEach(key => mockPhone.asyncStore.delete(key)),
  getAllKeys: async () => [...mockPhone.asyncStore.keys()],
}));

jest.mock('react-native-device-info', () => ({
  getModel: () => 'Test Phone',
  getBrand: () => 'Testco',
  getManufacturerSync: () => 'Testco',
  getDeviceSync: () => 'testphone',
  getDeviceId: () => 'testboard',
  getProductSync: () => 'testphone',
  getDeviceType: () => 'Handset',
  getSystemName: () => 'Android',
  getSystemVersion: () => '14',
  getApiLevelSync: () => 34,
  getFingerprintSync: () => 'testco/phone:14',
  hasDynamicIsland: () => false,
  getVersion: () => '1.0.0',
  getBuildNumber: () => '1',
  getBundleId: () => 'com.orvaneapp',
  getUniqueId: async () => 'test-phone-id',
  getFreeDiskStorage: async () => 20 * 1024 ** 3,
  getIpAddress: async () => mockPhone.device.ipAddress,
  getHardware: async () => mockPhone.device.hardware,
  getTotalMemory: async () => mockPhone.device.totalMemory,
  isEmulator: async () => mockPhone.device.isEmulator,
}));

jest.mock('@react-native-community/netinfo', () => ({
  addEventListener(listener: (state: {isConnected: boolean | null}) => void) {
    mockPhone.networkListeners.add(listener);
    listener({isConnected: mockPhone.isConnected});
    return () => void mockPhone.networkListeners.delete(listener);
  },
}));

jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  isSensorAvailable: async () => ({available: mockPhone.biometrics !== 'none', biometryType: 'Biometrics'}),
  async authenticateWithOptions() {
    if (mockPhone.biometrics === 'passes') return {success: true};
    const code = mockPhone.biometrics === 'cancels' ? 'USER_CANCELED' : 'BIOMETRIC_UNAVAILABLE';
    throw Object.assign(new Error(code), {code});
  },
  createKeys: async () => ({publicKey: mockPhone.biometrics === 'none' ? '' : 'public-key'}),
  signWithOptions: async ({data}: {data: string}) => ({
    success: mockPhone.biometrics === 'passes',
    signature: `signed:${data}`,
  }),
}));

jest.mock('@react-native-firebase/app', () => ({getApps: () => (mockPhone.hasServiceSettings ? [{}] : [])}));
jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => ({}),
  logEvent: (_service: object, name: string, fields: object) => void mockPhone.analyticsEvents.push({name, fields}),
}));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => mockPhone.pushToken,
  onMessage: () => () => {},
}));

jest.mock('expo-contacts', () => ({
  ContactField: {},
  Contact: {
    getAllDetails: async () =>
      mockPhone.contacts.map(entry => ({
        ...entry,
        id: entry.recordID,
        fullName: entry.displayName,
        phones: entry.phoneNumbers,
      })),
  },
}));

jest.mock('react-native-blob-util', () => ({
  fs: {dirs: {CacheDir: 'cache'}, writeFile: async () => {}, unlink: async () => {}},
  MediaCollection: {copyToMediaStore: async (file: {name: string; mimeType: string}) => mockPhone.downloads.push(file)},
}));

jest.mock('react-native-pdf', () => 'Pdf');

jest.mock('lottie-react-native', () => 'LottieView');

// React Native's own modules of these kinds do nothing without a phone, so their wrappers are replaced.
jest.mock('@/platform/alert', () => ({
  showAlert: (title: string, message?: string, buttons?: []) => void mockPhone.alerts.push({title, message, buttons}),
}));
jest.mock('@/platform/backKey/listeners', () => ({
  ...jest.requireActual('@/platform/backKey/listeners'),
  addBackKeyListener(listener: () => boolean) {
    mockPhone.backListeners.push(listener);
    return () => void mockPhone.backListeners.splice(mockPhone.backListeners.indexOf(listener), 1);
  },
}));
jest.mock('@/platform/permissions', () => ({
  permissions: {
    ask: async (permission: keyof typeof mockPhone.permissions) => mockPhone.permissions[permission] ?? 'granted',
    openSettings: () => void mockPhone.settingsOpened++,
  },
}));
jest.mock('@/platform/links', () => ({openLink: async (url: string) => mockPhone.openedLinks.push(url) > 0}));
jest.mock('@/platform/sharing', () => ({
  async share(content: {message: string}) {
    mockPhone.shared.push(content);
    return 'shared';
  },
}));
jest.mock('@/platform/pictures', () => ({
  pickPicture: async () => mockPhone.picture,
  appendPicture: async (form: FormData, part: string, {mime}: {mime: string}, name: string) =>
    form.append(part, new Blob(['picture'], {type: mime}), name),
}));
jest.mock('expo-clipboard', () => ({setStringAsync: async (text: string) => (mockPhone.clipboard = text) === text}));
jest.mock('@/platform/restart', () => ({restartApp: () => void mockPhone.restarts++}));
jest.mock('react-native-webview', () => ({WebView: 'WebView'}));
jest.mock('@react-native-community/datetimepicker', () => ({DateTimePickerAndroid: {open() {}, dismiss() {}}}));

// The preset's native views make six mock functions for each one drawn, and an icon alone is several of them.
function mockNativeView(name: string) {
  const {Component, createElement}: typeof import('react') = require('react');
  return class extends Component {
    static displayName = name;
    blur() {}
    focus() {}
    measure() {}
    measureInWindow() {}
    measureLayout() {}
    setNativeProps() {}
    render() {
      return createElement(name, this.props);
    }
  };
}
jest.mock('react-native/Libraries/NativeComponent/NativeComponentRegistry', () => ({
  get: mockNativeView,
  getWithFallback_DEPRECATED: mockNativeView,
  setRuntimeConfigProvider() {},
}));
