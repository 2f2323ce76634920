import dayjs from 'dayjs';
import { formatNumber, type NumberPattern } from '@/core/numbers';

type Value = number | string;

const formatters: Record<string, (value: Value, isShort: boolean) => string> = {
  count: (value, isShort) => formatFinite(Number(value), isShort ? '0.[00]a' : '0,0.[00]'),
  currency: formatMoney,
  percent: (value, isShort) => formatFinite(Number(value), isShort ? '0%' : '0.[00]%'),
  date: formatDay,
};

/**
 * Formats a value for display by its kind: "count", "currency" (in hundredths, whatever the currency; without its symbol),
 * "percent" (a fraction) or "date". Other kinds are only converted to a string, and a missing value becomes "".
 */
export function formatValue(value: Value | null | undefined, kind: string, abbreviated = false): string {
  if (value === undefined || value === null) return '';
  const format = Object.hasOwn(formatters, kind) ? formatters[kind] : undefined;
  return format ? format(value, abbreviated) : String(value);
}

const formatFinite = (value: number, pattern: NumberPattern): string =>
  Number.isFinite(value) ? formatNumber(value, pattern) : '';

function formatMoney(hundredths: Value, isShort: boolean): string {
  const value = (typeof hundredths === 'string' ? Number.parseInt(hundredths, 10) : hundredths) / 100;
  if (Number.isInteger(value)) return formatFinite(value, isShort ? '0a' : '0,0');
  return formatFinite(value, isShort ? '0.00a' : '0,0.00');
}

/** dayjs parses a date without a time as local, so the day doesn't shift with the device's time zone. */
function formatDay(value: Value): string {
  const day = dayjs(value);
  return day.isSame(dayjs(), 'day') ? 'Today' : day.format('MMM DD');
}
