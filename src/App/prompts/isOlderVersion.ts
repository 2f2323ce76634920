const pattern =
  /^v?(0|[1-9]\d*)\.(0|[1-9]\d*)\.(0|[1-9]\d*)(?:-([\da-z-]+(?:\.[\da-z-]+)*))?(?:\+[\da-z-]+(?:\.[\da-z-]+)*)?$/i;

/** Compares by semantic versioning. An invalid version is never older. */
export function isOlderVersion(version: string, other: string): boolean {
  const [one, two] = [parse(version), parse(other)];
  if (!one || !two) return false;
  const numbers = firstDifference(one.numbers, two.numbers);
  if (numbers !== 0) return numbers < 0;
  // A pre-release is older than its release.
  if (!one.labels || !two.labels) return one.labels !== undefined && two.labels === undefined;
  return firstDifference(one.labels, two.labels) < 0;
}

function parse(version: string) {
  const match = pattern.exec(version.trim());
  return match && { numbers: match.slice(1, 4), labels: match[4]?.split('.') };
}

function firstDifference(one: readonly string[], two: readonly string[]): number {
  const length = Math.max(one.length, two.length);
  const differences = Array.from({ length }, (_, index) => difference(one[index], two[index]));
  return differences.find((value) => value !== 0) ?? 0;
}

/** Numeric identifiers compare as numbers and precede text ones; a list precedes any longer one that starts with it. */
function difference(one: string | undefined, two: string | undefined): number {
  if (one === undefined || two === undefined) return (one === undefined ? 0 : 1) - (two === undefined ? 0 : 1);
  const areNumbers = [one, two].map((label) => /^\d+$/.test(label));
  if (areNumbers[0] && areNumbers[1]) return Number(one) - Number(two);
  if (areNumbers[0] !== areNumbers[1]) return areNumbers[0] ? -1 : 1;
  return one === two ? 0 : one < two ? -1 : 1;
}
