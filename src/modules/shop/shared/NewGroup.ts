import type { UgcContentInput } from '@/api/generated/types';
import type { ShopProduct } from './ShopProduct';

/** What a collection or post contains that doesn't exist yet. */
export type NewGroup = { products: readonly ShopProduct[]; media: readonly UgcContentInput[] };
