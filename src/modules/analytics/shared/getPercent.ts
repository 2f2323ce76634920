type Count = number | string | null | undefined;

/** Returns a fraction, not a percentage: 1 of 4 is 0.25. Returns 0 unless the denominator is positive. */
export function getPercent({ numerator, denominator }: { numerator?: Count; denominator?: Count }): number {
  const whole = toCount(denominator);
  return whole > 0 ? toCount(numerator) / whole : 0;
}

const toCount = (count: Count): number => (typeof count === 'number' ? count : Number.parseInt(count ?? '', 10) || 0);
