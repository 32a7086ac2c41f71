import type {AlertButton} from '@/platform/alert';
import type {PhoneContact} from '@/platform/contacts';
import type {Permission, PermissionAnswer} from '@/platform/permissions';
import type {PickedPicture} from '@/platform/pictures';

const newPhone = () => ({
  // What the phone answers; a test changes these.
  device: {isEmulator: false, ipAddress: '10.0.0.7', hardware: 'qcom', totalMemory: 6 * 1024 ** 3},
  permissions: {} as Partial<Record<Permission, PermissionAnswer>>,
  contacts: [] as (Partial<PhoneContact> & Pick<PhoneContact, 'recordID'>)[],
  biometrics: 'none' as 'none' | 'passes' | 'cancels' | 'fails',
  /** What the camera and the gallery give. */
  picture: 'cancelled' as PickedPicture | 'cancelled' | 'refused',
  pushToken: 'push-token',
  /** False for a build without the settings file of analytics and push. */
  hasServiceSettings: true,
  isConnected: true as boolean | null,

  // What the app did.
  alerts: [] as {title: string; message?: string; buttons?: AlertButton[]}[],
  analyticsEvents: [] as {name: string; fields: object}[],
  clipboard: '',
  openedLinks: [] as string[],
  shared: [] as {title?: string; message?: string}[],
  downloads: [] as {name: string; mimeType: string}[],
  settingsOpened: 0,
  restarts: 0,
  secureStore: new Map<string, string | boolean>(),
  asyncStore: new Map<string, string>(),
});

/** The phone under the tests. Each test finds it as new: stores empty, online, every permission granted. */
export const phone = {
  ...newPhone(),
  backListeners: [] as (() => boolean | null | undefined)[],
  networkListeners: new Set<(state: {isConnected: boolean | null}) => void>(),

  /** Answers whether anybody took the key. */
  pressBack: (): boolean => phone.backListeners.toReversed().some(listener => listener()),

  setConnected(isConnected: boolean | null) {
    phone.isConnected = isConnected;
    phone.networkListeners.forEach(listener => listener({isConnected}));
  },

  reset: (): void => void Object.assign(phone, newPhone()),
};
