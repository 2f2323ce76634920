type Decimals = '' | '.00' | '.[00]';

/**
 * "0,0" groups thousands, ".00" shows two decimals, ".[00]" at most two, "a" shortens to "1.23k",
 * "%" shows a ratio as a percentage.
 */
export type NumberPattern = `${'0' | '0,0'}${Decimals}${'' | 'a' | '%'}`;

const units = ['', 'k', 'm', 'b', 't'];

/** Writes the digits as the device's region does: "1,234.5" in English, "1.234,5" in Portuguese. */
export function formatNumber(value: number, pattern: NumberPattern, locale?: string): string {
  if (pattern.endsWith('%')) return `${formatDigits(movePoint(value, 2), pattern, locale)}%`;
  return pattern.endsWith('a') ? abbreviate(value, pattern, locale) : formatDigits(value, pattern, locale);
}

function abbreviate(value: number, pattern: NumberPattern, locale?: string): string {
  const digits = decimalsOf(pattern);
  let unit = 0;
  while (unit < units.length - 1 && Math.abs(movePoint(value, -3 * unit)) >= 1000) unit += 1;
  // Rounding can reach the next unit: 999,999 is "1m".
  const reachesNext = unit > 0 && Math.abs(round(movePoint(value, -3 * unit), digits)) >= 1000;
  if (reachesNext && unit < units.length - 1) unit += 1;
  return `${formatDigits(movePoint(value, -3 * unit), pattern, locale)}${units[unit]}`;
}

const decimalsOf = (pattern: NumberPattern): number => (pattern.includes('.') ? 2 : 0);

// Adding zero turns a negative zero into a plain one.
const formatDigits = (value: number, pattern: NumberPattern, locale?: string): string =>
  digitFormatter(pattern, locale).format(round(value, decimalsOf(pattern)) + 0);

const digitFormatters = new Map<string, Intl.NumberFormat>();

/** Kept, because making one takes longer than formatting a list's numbers with it. */
function digitFormatter(pattern: NumberPattern, locale?: string): Intl.NumberFormat {
  const key = `${pattern} ${locale}`;
  const digits = decimalsOf(pattern);
  const formatter =
    digitFormatters.get(key) ??
    new Intl.NumberFormat(locale, {
      useGrouping: pattern.startsWith('0,0'),
      minimumFractionDigits: pattern.includes('[') ? 0 : digits,
      maximumFractionDigits: digits,
    });
  digitFormatters.set(key, formatter);
  return formatter;
}

const round = (value: number, digits: number): number => movePoint(Math.round(movePoint(value, digits)), -digits);

/** Multiplying would turn 1.005 into 100.49999999999999, which rounds the wrong way. */
function movePoint(value: number, places: number): number {
  const [digits = '', exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** A typed text with Latin digits and separators. Some regions, such as Egypt, write and type others. */
export function toLatinDigits(text: string, locale?: string): string {
  const written = `${formatNumber(9_876_543_210, '0', locale)}\u066C\u066B\u2019`;
  return text.trim().replace(/\D/g, (character) => "9876543210,.'"[written.indexOf(character)] ?? character);
}

/** The number at the start of a typed text. Keyboards and pasted texts use a point or a comma for decimals. */
export function leadingNumber(text: string): number | null {
  const [digits] = /^[+-]?(\d+[.,]?\d*|[.,]\d+)/.exec(toLatinDigits(text)) ?? [];
  return digits === undefined ? null : Number(digits.replace(',', '.'));
}

const percentage = new Intl.NumberFormat(undefined, { style: 'percent', maximumFractionDigits: 1 });

/** A rate that is stored as a percent number, in the device's format: 7.5 is "7.5%". */
export const constructPercentage = (rate: number | null | undefined): string => percentage.format((rate ?? 0) / 100);
