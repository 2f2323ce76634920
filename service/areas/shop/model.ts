/** A product that a creator added from the catalogue or from a URL. Amounts are in minor units, or in whole yen. */
export type ShopProduct = {
  id: string;
  active: boolean;
  /** Whether it is listed in the shop by itself, not only in collections and posts. */
  addedStandalone: boolean;
  catalogInstanceId: string | null;
  catalogProductId: string | null;
  /** A percentage, or an amount if the type is "FIXED". */
  commissionAmount: number | null;
  commissionEarned: number | null;
  commissionType: string;
  currency: string;
  image: string;
  price: number;
  salePrice: number | null;
  priceVisible: boolean;
  title: string;
  url: string;
  vendor: string | null;
  vendorDisplayName: string | null;
  views: number;
};

export type Collection = {
  kind: 'collection';
  id: string;
  title: string;
  active: boolean;
  productIds: string[];
  views: number;
};

export type Media = {
  id: string;
  contentId: string;
  provider: string;
  thumbnailSrc: string;
  url: string;
  embedUrl: string;
  videoUrl: string;
};

export type Post = {
  kind: 'post';
  id: string;
  title: string;
  active: boolean;
  productIds: string[];
  media: Media[];
  views: number;
};

export type Shop = {
  /** Newest first, as are collections and posts. */
  products: ShopProduct[];
  collections: Collection[];
  posts: Post[];
  /** Ids of collections and standalone products, in display order. */
  order: string[];
};
