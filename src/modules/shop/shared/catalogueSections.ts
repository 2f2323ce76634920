/*
 * Derives the section types from the generated layout query, so that they change with it, and
 * picks single kinds by their `__typename`.
 */
import type { CommerceCatalogLayoutQuery } from '@/api/generated/types';

type Sections = NonNullable<NonNullable<CommerceCatalogLayoutQuery['commerceCatalogLayout']>['sections']>;
/**
 * The constraint rejects a misspelt name, for which Extract would silently give never.
 */
type SectionOf<Type extends CatalogueSection['__typename']> = Extract<CatalogueSection, { __typename: Type }>;

/** What the service composes the catalogue of. */
export type CatalogueSection = NonNullable<NonNullable<Sections['edges']>[number]['node']>;
export type BannerSection = SectionOf<'CommerceCatalogLayoutBannerSection'>;
export type ProductsSection = SectionOf<'CommerceCatalogLayoutProductsSection'>;
export type VendorsSection = SectionOf<'CommerceCatalogLayoutVendorsSection'>;
