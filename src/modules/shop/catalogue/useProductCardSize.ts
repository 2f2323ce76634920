import { useWindowDimensions } from 'react-native';
import { Spacing } from '@/theme/Sizes';

/** Two product cards fit side by side. */
export function useProductCardSize(): { width: number; height: number } {
  const width = useWindowDimensions().width / 2 - Spacing.L;
  return { width, height: width * 1.5 };
}
