/** The route params that monitoring receives: ids and types, never user content. */
const allowedParams = new Set([
  'id',
  'linkId',
  'parentId',
  'collectionId',
  'postId',
  'productId',
  'accountProductId',
  'isPost',
  'isEditing',
  'inAddFlow',
  'type',
  'initialConfig',
  'activeChart',
  'tabToShow',
]);

/** Nested params that are filtered by the same allowlist. */
const nestedParams = new Set(['addMode', 'product', 'link']);

export function pickMonitoredParams(parameters: object | undefined): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(parameters ?? {}).flatMap(([name, value]) => {
      if (nestedParams.has(name) && typeof value === 'object' && value !== null)
        return [[name, pickMonitoredParams(value)]];
      return allowedParams.has(name) && isPrimitive(value) ? [[name, value]] : [];
    }),
  );
}

const isPrimitive = (value: unknown): boolean => ['string', 'number', 'boolean'].includes(typeof value);
