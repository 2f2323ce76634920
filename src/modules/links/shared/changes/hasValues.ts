/** Whether a record has every value that an input sets. The comparison is shallow, so nested objects never match. */
export function hasValues(record: object | null | undefined, input: object): boolean {
  const values = new Map<string, unknown>(Object.entries(record ?? {}));
  return Object.entries(input).every(([name, value]) => value === undefined || values.get(name) === value);
}
