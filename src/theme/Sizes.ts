import { Dimensions } from 'react-native';
import { device } from '@/platform/device';

export const BorderRadiuses = {
  XXS: 2,
  XS: 4,
  SM: 8,
  SSM: 12,
  MD: 16,
  MML: 18,
  ML: 24,
  LG: 32,
  XL: 48,
  XXLa: 60,
  XXL: 64,
} as const;

export const Spacing = {
  XXS: 2,
  XS: 4,
  XSM: 6,
  SM: 8,
  SMD: 12,
  MD: 16,
  L: 24,
  LG: 32,
  XL: 48,
  XXL: 64,
} as const;

/** The narrowest phone that shows every size as designed. */
const designedWidth = 375;

/** Scales a text size to the screen: only down on phones, up or down on tablets. */
export function handleScaleFactor(size: number): number {
  const { width, height } = Dimensions.get('window');
  const scaled = (size * Math.min(width, height)) / designedWidth;
  return device.isTablet || scaled <= size ? scaled : size;
}
