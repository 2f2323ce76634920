import type { ObjectName } from '../drawings/objects.ts';
import type { Category, Vendor } from './vendors.ts';

/** A retailer's product. Amounts are in minor units, or in whole yen. */
export type CatalogueProduct = {
  instanceId: string;
  productId: string;
  title: string;
  vendor: Vendor;
  category: Category | 'imports';
  /** What its picture shows. Undefined without a picture. */
  subject: ObjectName | undefined;
  currency: string;
  price: number;
  salePrice: number | null;
  commissionType: 'PERCENT' | 'FIXED' | 'NONE';
  /** A percentage, or an amount if the type is "FIXED". */
  commission: number;
  url: string;
  /** Days since the retailer listed it. */
  age: number;
  /** Still listed, but nobody can add it any more. */
  isWithdrawn?: true;
};
