export type DeviceFacts = {
  model: string;
  brand: string;
  manufacturer: string;
  /** The maker's names for the design, its board and the product. */
  device: string;
  deviceID: string;
  product: string;
  deviceType: string;
  systemName: string;
  systemVersion: string;
  /** The Android API level; 0 elsewhere. */
  apiLevel: number;
  fingerprint: string;
  hasDynamicIsland: boolean;
  appVersion: string;
  buildNumber: string;
  bundleId: string;
};

export type Device = {
  /** What never changes during a run. Cheap enough to call while drawing. */
  readFacts(): DeviceFacts;
  readUniqueId(): Promise<string>;
  /** The empty text when the device has none or does not tell. */
  readIpAddress(): Promise<string>;
  readHardware(): Promise<string>;
  /** In bytes. */
  readTotalMemory(): Promise<number>;
  /** In bytes. */
  readFreeDisk(): Promise<number>;
  isEmulator(): Promise<boolean>;
};
