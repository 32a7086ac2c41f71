import {Image} from 'expo-image';
import {device} from '@/platform/device';
import {log} from '@/core/log';

export const DeviceTier = {LOW: 'low', MEDIUM: 'medium', HIGH: 'high'} as const;
export type DeviceTier = (typeof DeviceTier)[keyof typeof DeviceTier];

const MIB = 1024 ** 2;
const GIB = 1024 ** 3;
const LOW_END_PROCESSORS = /ARMv7|Cortex-A5[35]|Snapdragon 4[01]0|MediaTek MT(6580|6735)|Exynos 7|Kirin 620/i;

export const PERFORMANCE_CONFIGS = {
  low: {
    animationDuration: 150,
    disableAnimations: false,
    imageOptimization: {maxWidth: 300, maxHeight: 300, quality: 0.7},
    renderingOptimizations: {
      disableHighFrequencyRenders: true,
      flatListInitialNumToRender: 5,
      flatListMaxToRenderPerBatch: 5,
      flatListUpdateCellsBatchingPeriod: 200,
      removeClippedSubviews: true,
    },
    caching: {enableImageCache: true, enableComponentCache: true, cacheSize: 10 * MIB},
    memory: {reduceMemoryFootprint: true, disableLargeListVirtualization: false, gc_interval: 30000},
    timeouts: {navigationDelay: 300, interactionTimeout: 500},
  },
  medium: {
    animationDuration: 300,
    disableAnimations: false,
    imageOptimization: {maxWidth: 600, maxHeight: 600, quality: 0.85},
    renderingOptimizations: {
      disableHighFrequencyRenders: false,
      flatListInitialNumToRender: 10,
      flatListMaxToRenderPerBatch: 10,
      flatListUpdateCellsBatchingPeriod: 100,
      removeClippedSubviews: true,
    },
    caching: {enableImageCache: true, enableComponentCache: true, cacheSize: 50 * MIB},
    memory: {reduceMemoryFootprint: false, disableLargeListVirtualization: false, gc_interval: 60000},
    timeouts: {navigationDelay: 100, interactionTimeout: 300},
  },
  high: {
    animationDuration: 500,
    disableAnimations: false,
    imageOptimization: {maxWidth: 1200, maxHeight: 1200, quality: 1},
    renderingOptimizations: {
      disableHighFrequencyRenders: false,
      flatListInitialNumToRender: 20,
      flatListMaxToRenderPerBatch: 20,
      flatListUpdateCellsBatchingPeriod: 50,
      removeClippedSubviews: false,
    },
    caching: {enableImageCache: true, enableComponentCache: true, cacheSize: 100 * MIB},
    memory: {reduceMemoryFootprint: false, disableLargeListVirtualization: false, gc_interval: 120000},
    timeouts: {navigationDelay: 0, interactionTimeout: 100},
  },
};

type PerformanceConfig = (typeof PERFORMANCE_CONFIGS)[DeviceTier];

const PAGE_SIZES = {low: 10, medium: 20, high: 50};

function metricsOf(totalMemory: number, freeDisk: number, hardware: string, isSimulator: boolean) {
  const isLowEndCPU = LOW_END_PROCESSORS.test(hardware);
  const isLowMemory = totalMemory < 3 * GIB;
  const tierByMemory = totalMemory < 4 * GIB ? DeviceTier.MEDIUM : DeviceTier.HIGH;
  const tier: DeviceTier = isLowEndCPU || isLowMemory ? DeviceTier.LOW : tierByMemory;
  const cpuModel = hardware || 'Unknown';
  return {tier, totalMemory, freememory: freeDisk, cpuModel, processorCount: 4, isLowEndCPU, isLowMemory, isSimulator};
}

/** `freememory` is the free disk storage. */
export type DevicePerformanceMetrics = ReturnType<typeof metricsOf>;

/** Asks the device anew on every call. One that does not answer counts as medium. */
export async function getDevicePerformanceMetrics(): Promise<DevicePerformanceMetrics> {
  try {
    const answers = await Promise.all([
      device.readTotalMemory(),
      device.readFreeDisk(),
      device.readHardware(),
      device.isEmulator(),
    ]);
    return metricsOf(...answers);
  } catch (error) {
    log.warn('Error detecting device performance:', error);
    return {...metricsOf(4 * GIB, 0, '', false), tier: DeviceTier.MEDIUM};
  }
}

let cachedTier: DeviceTier | undefined;

/** The first call, made at start, settles the tier for the rest of the run. */
export async function isLowEndDevice(): Promise<boolean> {
  cachedTier ??= (await getDevicePerformanceMetrics()).tier;
  return cachedTier === DeviceTier.LOW;
}

export const getCachedDeviceTier = (): DeviceTier => cachedTier ?? DeviceTier.MEDIUM;
export const getPerformanceConfig = (tier = getCachedDeviceTier()): PerformanceConfig => PERFORMANCE_CONFIGS[tier];

const isLowTier = (tier = getCachedDeviceTier()) => tier === DeviceTier.LOW;

export const AnimationOptimization = {
  getAnimationDuration: (tier?: DeviceTier) => getPerformanceConfig(tier).animationDuration,
  shouldDisableAnimations: (tier?: DeviceTier) => getPerformanceConfig(tier).disableAnimations,
};

export const ImageOptimization = {
  getOptimizedDimensions: (tier?: DeviceTier) => getPerformanceConfig(tier).imageOptimization,
  shouldLazyLoad: isLowTier,
};

export const ListOptimization = {
  getFlatListConfig(tier?: DeviceTier) {
    const rendering = getPerformanceConfig(tier).renderingOptimizations;
    return {
      initialNumToRender: rendering.flatListInitialNumToRender,
      maxToRenderPerBatch: rendering.flatListMaxToRenderPerBatch,
      updateCellsBatchingPeriod: rendering.flatListUpdateCellsBatchingPeriod,
      removeClippedSubviews: rendering.removeClippedSubviews,
    };
  },
  getPaginationSize: (tier = getCachedDeviceTier()) => PAGE_SIZES[tier] ?? PAGE_SIZES.medium,
};

export const WarmStartOptimization = {
  getInitializationStrategy(tier?: DeviceTier) {
    const isLow = isLowTier(tier);
    return {
      deferImageCaching: isLow,
      deferAnalytics: isLow,
      deferNotifications: isLow,
      prioritizeUI: true,
      minimizeBundle: isLow,
    };
  },
  shouldUseSimplifiedLayout: isLowTier,
};

export const MemoryManager = {
  async clearImageCache() {
    try {
      await Image.clearMemoryCache();
      log.info('Image cache cleared');
    } catch (error) {
      log.warn('Could not clear image cache:', error);
    }
  },
  /** `freeMemory` is the free disk storage, which says nothing of the memory in use: that figure is left out. */
  async monitorMemory() {
    try {
      return {totalMemory: await device.readTotalMemory(), freeMemory: await device.readFreeDisk()};
    } catch (error) {
      log.warn('Could not monitor memory:', error);
      return undefined;
    }
  },
};
