import { formatNumber, type NumberPattern } from '@/core/numbers';

type Affixes = { prefix?: string; suffix?: string };

/** Formats a metric that may be missing. Undefined, unparsable and negative values show as "N/A". */
export function formatByPattern(
  value: number | string | null | undefined,
  pattern: NumberPattern = '0.[00]a',
  { prefix = '', suffix = '' }: Affixes = {},
): string {
  const parsed = toNumber(value);
  return `${prefix}${parsed >= 0 ? formatNumber(parsed, pattern) : 'N/A'}${suffix}`;
}

/** The service sends null for a count of zero. */
function toNumber(value: number | string | null | undefined): number {
  if (value === null) return 0;
  const parsed = typeof value === 'string' && value.trim() === '' ? Number.NaN : Number(value);
  return Number.isFinite(parsed) ? parsed : Number.NaN;
}
