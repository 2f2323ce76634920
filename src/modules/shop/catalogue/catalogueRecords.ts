/*
 * Derives the section types from the generated query type, stripping null and undefined at each
 * level, so that they follow the query. Each kind is picked out of the union by its `__typename`.
 */
import type { CommerceCatalogLayoutQuery } from '@/api/generated/types';

type Sections = NonNullable<NonNullable<CommerceCatalogLayoutQuery['commerceCatalogLayout']>['sections']>;

export type CatalogueSection = NonNullable<NonNullable<Sections['edges']>[number]['node']>;
type SectionOf<Type extends CatalogueSection['__typename']> = Extract<CatalogueSection, { __typename: Type }>;

export type BannerSection = SectionOf<'CommerceCatalogLayoutBannerSection'>;
export type ProductsSection = SectionOf<'CommerceCatalogLayoutProductsSection'>;
export type VendorsSection = SectionOf<'CommerceCatalogLayoutVendorsSection'>;
