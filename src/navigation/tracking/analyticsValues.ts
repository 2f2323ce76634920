/**
 * The `analyticsValues` of a route's params, as its screen-view event sends them. The caller chose them for the event,
 * so they pass unchanged, except that a whole record (a nested object with an `id`) is reduced to its id.
 */
export function analyticsValuesOf(params: object | undefined): object | undefined {
  const values = params && 'analyticsValues' in params ? params.analyticsValues : undefined;
  return typeof values === 'object' && values !== null ? reduceFields(values) : undefined;
}

const reduceFields = (fields: object): object =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, reduceRecords(value)]));

function reduceRecords(value: unknown): unknown {
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (Array.isArray(value)) return value.map(reduceRecords);
  return 'id' in value ? { id: value.id } : reduceFields(value);
}
