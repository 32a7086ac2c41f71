import {phone} from '@test/phone';
import {device} from '@/platform/device';
import {AnimationOptimization, getDevicePerformanceMetrics, isLowEndDevice, MemoryManager} from './deviceTier';
import {log} from '@/core/log';

const GIB = 1024 ** 3;

test.each([
  ['arm cortex-a53 rev 4', 8 * GIB, 'low'],
  ['qcom', 3 * GIB - 1, 'low'],
  ['qcom', 3 * GIB, 'medium'],
  ['qcom', 4 * GIB, 'high'],
])('%s with %i bytes is %s', async (hardware, totalMemory, tier) => {
  Object.assign(phone.device, {hardware, totalMemory});
  expect(await getDevicePerformanceMetrics()).toMatchObject({tier});
});

test('a device that does not answer counts as medium', async () => {
  jest.spyOn(log, 'warn').mockImplementationOnce(() => {});
  jest.spyOn(device, 'readHardware').mockRejectedValueOnce(new Error('no answer'));
  expect(await getDevicePerformanceMetrics()).toMatchObject({tier: 'medium', cpuModel: 'Unknown'});
});

test('the tier is medium until it is known, and then stays', async () => {
  expect(AnimationOptimization.getAnimationDuration()).toBe(300);
  phone.device.totalMemory = GIB;
  await isLowEndDevice();
  phone.device.totalMemory = 8 * GIB;
  expect(await isLowEndDevice()).toBe(true);
  expect(AnimationOptimization.getAnimationDuration()).toBe(150);
});

test('used memory is not reckoned from the free disk', async () => {
  expect(await MemoryManager.monitorMemory()).not.toHaveProperty('usedMemory');
});
