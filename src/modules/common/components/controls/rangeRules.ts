export type Range = readonly [low: number, high: number];
export type Scale = { min: number; max: number; step: number };
export type End = 'low' | 'high';

/** Moves one end to the step nearest to `target`, within the scale and at least a step from the other end. */
export function moveEnd([low, high]: Range, end: End, target: number, { min, max, step }: Scale): Range {
  const stepped = min + Math.round((target - min) / step) * step;
  return end === 'low'
    ? [Math.max(min, Math.min(stepped, high - step)), high]
    : [low, Math.min(max, Math.max(stepped, low + step))];
}
