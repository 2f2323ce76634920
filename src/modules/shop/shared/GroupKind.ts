/** What contains products in an order of its own. A post also shows media from the creator's social accounts. */
export type GroupKind = 'collection' | 'post';
