/** Chance that falls the same way in every run: a number from 0 up to, but not including, 1 for what it is asked about. */
export function chance(...about: (string | number)[]): number {
  let hash = 2166136261;
  for (const character of about.join('|')) hash = Math.imul(hash ^ (character.codePointAt(0) ?? 0), 16777619);
  // Texts that differ in their last letter only would otherwise have much the same luck.
  hash = Math.imul(hash ^ (hash >>> 16), 2246822507);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

export const between = (least: number, most: number, ...about: (string | number)[]) =>
  least + (most - least) * chance(...about);

export const wholeBetween = (least: number, most: number, ...about: (string | number)[]) =>
  Math.floor(between(least, most + 1, ...about));

export function pick<Item>(from: readonly [Item, ...Item[]], ...about: (string | number)[]): Item {
  return from[Math.floor(chance(...about) * from.length)] ?? from[0];
}

/** A whole number that is the given one on average. */
export const roundedByChance = (value: number, ...about: (string | number)[]) => Math.floor(value + chance(...about));

/** Divides a count by weight into whole numbers that add up to it again. */
export function divide(count: number, weights: readonly number[], ...about: (string | number)[]): number[] {
  const whole = weights.reduce((sum, weight) => sum + weight, 0);
  const offset = chance(...about);
  let reached = 0;
  let given = 0;
  return weights.map((weight, index) => {
    reached += weight;
    const upTo = index === weights.length - 1 ? count : Math.floor((reached / whole) * count + offset);
    const part = Math.min(upTo, count) - given;
    given += part;
    return part;
  });
}
