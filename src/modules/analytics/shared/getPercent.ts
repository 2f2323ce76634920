type Count = number | string | null | undefined;

/** A share as a plain fraction: 1 of 4 is 0.25, and anything of nothing is 0. */
export function getPercent({ numerator, denominator }: { numerator?: Count; denominator?: Count }): number {
  const whole = toCount(denominator);
  return whole > 0 ? toCount(numerator) / whole : 0;
}

const toCount = (count: Count): number => (typeof count === 'number' ? count : Number.parseInt(count ?? '', 10) || 0);
