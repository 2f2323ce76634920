/** Whether a record holds everything that an input sets. Objects in the input never match. */
export function hasValues(record: object | null | undefined, input: object): boolean {
  const values = new Map<string, unknown>(Object.entries(record ?? {}));
  return Object.entries(input).every(([name, value]) => value === undefined || values.get(name) === value);
}
