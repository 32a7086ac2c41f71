import {device} from '@/platform/device';

/** These phones get their updates from their maker's own store. */
export async function isHuaweiDevice(): Promise<boolean> {
  const {manufacturer, brand} = device.readFacts();
  return /huawei/i.test(`${manufacturer} ${brand}`);
}
