import { accountState } from '../../base/state.ts';
import { between, chance, pick, intBetween } from '../../story/chance.ts';
import { DAY, MINUTE } from '../../story/days.ts';
import { CATALOGUE } from '../catalogue/products.ts';
import { productPicture } from '../catalogue/records.ts';

/** What a creator earned with one sale. Amounts are in cents. */
export type Commission = {
  productId: string;
  description: string;
  listValue: number;
  displayRate: number;
  displayValue: number;
  status: 'PENDING' | 'LOCKED' | 'APPROVED' | 'PAID' | 'RETRACTED';
  imageUrl: string | null;
  /** With or without a time. */
  displayDate: string;
  quantity: number;
  type: 'shop' | 'link';
};

const SALES = 64;

type RareCase = { sameDayAs?: number; sameProductAs?: number; isWithoutTime?: true; isWithoutPicture?: true };

/** By the number of the sale, counted from the newest. */
const RARE_CASES: Record<number, RareCase> = {
  2: { sameDayAs: 1, sameProductAs: 1 },
  3: { sameDayAs: 1, isWithoutTime: true },
  5: { isWithoutPicture: true },
};

/** Newest first. A sale is pending, then locked until it can't be returned, then approved, then paid out. */
export const commissionsOf = accountState(({ story, id }, world): Commission[] => {
  if (story !== 'potter') return [];
  return CATALOGUE.slice(0, SALES).map((newProduct, number) => {
    const { sameDayAs = number, sameProductAs, isWithoutTime, isWithoutPicture } = RARE_CASES[number] ?? {};
    const product = (sameProductAs !== undefined && CATALOGUE[sameProductAs]) || newProduct;
    const age = 1 + Math.floor(sameDayAs * 3.1 + between(0, 3, 'sold', id, sameDayAs));
    const quantity = chance('quantity', id, number) < 0.15 ? intBetween(2, 3, 'how many', id, number) : 1;
    const listValue = (product.salePrice ?? product.price) * quantity;
    const soldAt = new Date(noonOf(world.clock.now()) - age * DAY - number * MINUTE).toISOString();
    return {
      productId: product.productId,
      description: product.title,
      listValue,
      displayRate: product.commission,
      displayValue: Math.round((listValue * product.commission) / 100),
      status: statusAfter(age, chance('returned', id, number)),
      imageUrl: isWithoutPicture ? null : productPicture(world, product),
      displayDate: isWithoutTime ? soldAt.slice(0, 10) : soldAt,
      quantity,
      type: pick(['shop', 'shop', 'link'], 'through', id, number),
    };
  });
});

/** Noon UTC falls on the same date in nearly every time zone, so sales of one day stay together. */
const noonOf = (now: Date) => new Date(now).setUTCHours(12, 0, 0, 0);

function statusAfter(days: number, luck: number): Commission['status'] {
  if (days > 10 && luck < 0.06) return 'RETRACTED';
  if (days < 10) return 'PENDING';
  if (days < 30) return 'LOCKED';
  return days < 60 ? 'APPROVED' : 'PAID';
}

export const worthOf = (commissions: readonly Commission[]): number =>
  commissions.reduce((sum, { displayValue }) => sum + displayValue, 0);
