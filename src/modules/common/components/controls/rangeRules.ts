export type Range = readonly [low: number, high: number];
export type Scale = { min: number; max: number; step: number };
export type End = 'low' | 'high';

/** The range after one end was moved: to the nearest step, and never past the other end. */
export function moveEnd([low, high]: Range, end: End, wished: number, { min, max, step }: Scale): Range {
  const stepped = min + Math.round((wished - min) / step) * step;
  return end === 'low'
    ? [Math.max(min, Math.min(stepped, high - step)), high]
    : [low, Math.min(max, Math.max(stepped, low + step))];
}
