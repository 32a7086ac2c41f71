import DeviceInfo from 'react-native-device-info';
import type {Device, DeviceFacts} from './types';

let facts: DeviceFacts | undefined;

const orEmpty = (answer: string | null) => (!answer || answer === 'unknown' ? '' : answer);

export const device: Device = {
  readFacts: () =>
    (facts ??= {
      model: DeviceInfo.getModel(),
      brand: DeviceInfo.getBrand(),
      manufacturer: DeviceInfo.getManufacturerSync(),
      device: orEmpty(DeviceInfo.getDeviceSync()),
      deviceID: DeviceInfo.getDeviceId(),
      product: orEmpty(DeviceInfo.getProductSync()),
      deviceType: DeviceInfo.getDeviceType(),
      systemName: DeviceInfo.getSystemName(),
      systemVersion: DeviceInfo.getSystemVersion(),
      apiLevel: Math.max(DeviceInfo.getApiLevelSync(), 0),
      fingerprint: orEmpty(DeviceInfo.getFingerprintSync()),
      hasDynamicIsland: DeviceInfo.hasDynamicIsland(),
      appVersion: DeviceInfo.getVersion(),
      buildNumber: DeviceInfo.getBuildNumber(),
      bundleId: DeviceInfo.getBundleId(),
    }),
  readUniqueId: () => DeviceInfo.getUniqueId(),
  readIpAddress: async () => orEmpty(await DeviceInfo.getIpAddress()),
  readHardware: async () => orEmpty(await DeviceInfo.getHardware()),
  readTotalMemory: () => DeviceInfo.getTotalMemory(),
  readFreeDisk: () => DeviceInfo.getFreeDiskStorage(),
  isEmulator: () => DeviceInfo.isEmulator(),
};
