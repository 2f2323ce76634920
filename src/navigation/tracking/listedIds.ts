/** The route params that monitoring receives: ids and types, never user content. */
const listed = new Set([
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

/** Records within the parameters are looked through in the same way. */
const records = new Set(['addMode', 'product', 'link']);

export function listedIds(parameters: object | undefined): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(parameters ?? {}).flatMap(([name, value]) => {
      if (records.has(name) && typeof value === 'object' && value !== null) return [[name, listedIds(value)]];
      return listed.has(name) && isPlain(value) ? [[name, value]] : [];
    }),
  );
}

const isPlain = (value: unknown): boolean => ['string', 'number', 'boolean'].includes(typeof value);
