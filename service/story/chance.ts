/** A deterministic pseudo-random number in [0, 1), hashed from the seed values. */
export function chance(...seed: (string | number)[]): number {
  let hash = 2166136261;
  const text = seed.join('|');
  for (let index = 0; index < text.length; index += 1) hash = Math.imul(hash ^ text.charCodeAt(index), 16777619);
  // Mixes the bits; otherwise seeds that differ only in their last character would give similar numbers.
  hash = Math.imul(hash ^ (hash >>> 16), 2246822507);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

export const between = (min: number, max: number, ...seed: (string | number)[]) => min + (max - min) * chance(...seed);

export const intBetween = (min: number, max: number, ...seed: (string | number)[]) =>
  Math.floor(between(min, max + 1, ...seed));

export function pick<Item>(from: readonly [Item, ...Item[]], ...seed: (string | number)[]): Item {
  return from[Math.floor(chance(...seed) * from.length)] ?? from[0];
}

/** Rounds up or down at random, so that the average equals `value`. */
export const roundedByChance = (value: number, ...seed: (string | number)[]) => Math.floor(value + chance(...seed));

/** Splits a count by weight into integers that add up to the count. */
export function divide(count: number, weights: readonly number[], ...seed: (string | number)[]): number[] {
  const totalWeight = weights.reduce((sum, weight) => sum + weight, 0);
  const offset = chance(...seed);
  let cumulative = 0;
  let assigned = 0;
  return weights.map((weight, index) => {
    cumulative += weight;
    const upTo = index === weights.length - 1 ? count : Math.floor((cumulative / totalWeight) * count + offset);
    const part = Math.min(upTo, count) - assigned;
    assigned += part;
    return part;
  });
}
