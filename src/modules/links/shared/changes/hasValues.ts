const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Whether a record has every value that an input sets, at any depth. A list must match row by row. */
export function hasValues(record: object | null | undefined, input: object): boolean {
  const values = new Map<string, unknown>(Object.entries(record ?? {}));
  return Object.entries(input).every(([name, value]) => value === undefined || matches(values.get(name), value));
}

function matches(stored: unknown, value: unknown): boolean {
  // The service may store an empty string as unset.
  if (value === '' && stored === null) return true;
  if (!isObject(stored) || !isObject(value)) return stored === value;
  if (Array.isArray(value) && !(Array.isArray(stored) && stored.length === value.length)) return false;
  return hasValues(stored, value);
}
