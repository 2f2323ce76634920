/*
 * Reads the facts about device and app once, on import, as plain constants. Text that the system
 * doesn't report becomes empty, so readers needn't handle null.
 */
import * as Application from 'expo-application';
import { DeviceType, deviceType, modelId, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

export type PlatformName = 'ios' | 'android';

/** The platform whose styles and conventions to follow. A browser simulates one of them. */
export const platform: PlatformName = Platform.OS === 'android' ? 'android' : 'ios';

/**
 * `type` is the enum's key in lower case, such as "tablet", or "unknown" if there is none.
 */
export const device = {
  isTablet: deviceType === DeviceType.TABLET,
  type: DeviceType[deviceType ?? DeviceType.UNKNOWN].toLowerCase(),
  model: modelName ?? '',
  modelId: modelId ?? '',
  systemVersion: osVersion ?? '',
};

export const app = {
  id: Application.applicationId ?? '',
  version: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
};
