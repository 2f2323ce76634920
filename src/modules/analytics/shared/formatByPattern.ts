import { formatNumber, type NumberPattern } from '@/core/numbers';

type Surroundings = { prefix?: string; suffix?: string };

/** For figures that can be missing. Those that no measurement gives, missing or below zero, show as "N/A". */
export function formatByPattern(
  value: number | string | null | undefined,
  pattern: NumberPattern = '0.[00]a',
  { prefix = '', suffix = '' }: Surroundings = {},
): string {
  const figure = toFigure(value);
  return `${prefix}${figure >= 0 ? formatNumber(figure, pattern) : 'N/A'}${suffix}`;
}

/** The service sends null where there was nothing to count. */
function toFigure(value: number | string | null | undefined): number {
  if (value === null) return 0;
  const figure = typeof value === 'string' && value.trim() === '' ? Number.NaN : Number(value);
  return Number.isFinite(figure) ? figure : Number.NaN;
}
