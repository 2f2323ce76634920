import type { CommissionType } from '@/api/generated/enumerations';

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
