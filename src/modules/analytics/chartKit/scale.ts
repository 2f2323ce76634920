const maxIntervals = 6;
const roundSteps = [1, 2, 2.5, 5, 10];

/** The ticks of the count axis: from 0, at a round distance, to `max` or just above it. */
export function countTicks(max: number): number[] {
  const step = roundUp(max / maxIntervals);
  return multiplesOf(step, Math.max(1, Math.ceil(max / step)));
}

/** The ticks of the rate axis, on the same grid lines as the counts. */
export function rateTicks(max: number, intervals: number): number[] {
  return multiplesOf(roundUp((max * 100) / intervals) / 100, intervals);
}

/** Always a whole number. */
function roundUp(distance: number): number {
  const magnitude = 10 ** Math.max(0, Math.floor(Math.log10(distance)));
  const steps = roundSteps.map((step) => step * magnitude).filter(Number.isInteger);
  return steps.find((step) => step >= distance) ?? 10 * magnitude;
}

const multiplesOf = (step: number, count: number): number[] =>
  Array.from({ length: count + 1 }, (_, index) => index * step);
