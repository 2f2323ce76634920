/*
 * Resolves chart colours to strings: fixed ones pass through, themed ones follow the current
 * scheme, and the resolver is memoized per scheme.
 */
import { useCallback } from 'react';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor } from '@/theme/ColorTokens';
import type { ChartColor } from './series';

export function useChartColor(): (color: ChartColor) => string {
  const scheme = useColorScheme();
  return useCallback((color) => (typeof color === 'string' ? color : getColor(color, scheme)), [scheme]);
}
