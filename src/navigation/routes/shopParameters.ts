import type { CommissionType } from '@/api/generated/enumerations';
import type { CollectionFragment, CommerceCatalogLayoutQuery } from '@/api/generated/types';

/** Where picked products are added. Without an add mode, the user is only browsing the catalogue. */
export type AddMode =
  | { type: 'collection'; isPost: boolean; collectionId?: string }
  | { type: 'myProducts' }
  | { type: 'myShop' };

export type ProductAddType = 'CUSTOM_PRODUCT' | 'EXACT_PRODUCT' | 'SIMILAR_PRODUCTS';

export type ShopProductFields = {
  title: string;
  image: string;
  url: string | null;
  /** Shows in the shop on its own, not only inside collections or posts. */
  addedStandalone: boolean | null;
  /** In major units. */
  price: string;
  salePrice: string | null;
  currency: string;
  active: boolean | null;
  vendor: string;
  commissionType: CommissionType | null;
  commissionAmount: number | null;
  commissionCurrency: string;
  commissionEarned: number | null;
  validUrl?: 'unsafe' | 'sensitive';
};

/** A product as the shop's screens pass it to each other. */
export type ShopProduct = {
  id: string;
  /** Empty for a catalogue product that isn't in the creator's shop yet. */
  accountProductId: string;
  catalogInstanceId: string | null;
  catalogProductId: string | null;
  details: ShopProductFields;
  analytics: { clicks: number; views: number };
  productAddType?: ProductAddType;
};

type Sections = NonNullable<NonNullable<CommerceCatalogLayoutQuery['commerceCatalogLayout']>['sections']>;
type SectionOf<Type extends CatalogueSection['__typename']> = Extract<CatalogueSection, { __typename: Type }>;

/** What the service composes the catalogue of. */
export type CatalogueSection = NonNullable<NonNullable<Sections['edges']>[number]['node']>;
export type BannerSection = SectionOf<'CommerceCatalogLayoutBannerSection'>;
export type ProductsSection = SectionOf<'CommerceCatalogLayoutProductsSection'>;
export type VendorsSection = SectionOf<'CommerceCatalogLayoutVendorsSection'>;

/** What the shop's bottom sheet can show. */
export type ShopBottomSheetScreen =
  | { type: 'default' }
  | { type: 'product'; addMode: AddMode }
  | { type: 'productAdded' | 'addToCollection' | 'addToPost'; products: ShopProduct[] }
  | {
      type: 'collectionAdded';
      collectionId: string;
      products: NonNullable<CollectionFragment['storeProducts']>;
      published: boolean;
    }
  | { type: 'postAdded'; postId: string; published: boolean };

/** What contains products in an order of its own. A post also shows media from the creator's social accounts. */
export type GroupKind = 'collection' | 'post';
