const tickCount = 5;
const roundSteps = [1, 2, 3, 4, 5, 6, 8, 10];

/**
 * The ticks of a vertical axis: 0 and five more at a round distance, the last one at or above `max`.
 * @param unit The smallest distance: 1 for counts, 0.01 for percentages.
 */
export function ticksUpTo(max: number, unit: number): number[] {
  const step = Math.max(1, max / unit / tickCount);
  const magnitude = 10 ** Math.floor(Math.log10(step));
  const roundStep = roundSteps.find((candidate) => candidate * magnitude >= step) ?? 10;
  return Array.from({ length: tickCount + 1 }, (_, index) => index * roundStep * magnitude * unit);
}
